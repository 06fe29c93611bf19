/*
 * Shows empty states by type, one with its own content, and load errors for several causes. The
 * handlers do nothing, so retrying changes nothing here.
 */
import { TRPCClientError } from '@trpc/client';
import { EmptyState } from '@/ui/screen/EmptyState';
import { LoadError } from '@/ui/screen/LoadError';
import { Page, Sample } from '../Page';

const ignore = () => undefined;

export default function EmptyPage() {
  return (
    <Page>
      {(['empty', 'search', 'error', 'offline'] as const).map((type) => (
        <Sample key={type} title={`Type "${type}"`}>
          <EmptyState type={type} />
        </Sample>
      ))}
      <Sample title="With its own scene, words and action">
        <EmptyState scene="noReview" title="No reviews yet" description={null} actionLabel="Write one" onAction={ignore} />
      </Sample>
      <Sample title="A load that failed: no connection, refused, in a section">
        <LoadError error={new Error('Failed to fetch')} onRetry={ignore} />
        <LoadError error={refusal} onRetry={ignore} />
        <LoadError inline onRetry={ignore} />
      </Sample>
    </Page>
  );
}

/**
 * A tRPC error with a server's message and a 403 status, in contrast to the plain Error above. The
 * component may use this constant before its declaration because it reads it while rendering,
 * after the module has run.
 */
const refusal = TRPCClientError.from({
  error: { message: 'Only the owner of this list may read it.', code: -32003, data: { httpStatus: 403 } },
});
