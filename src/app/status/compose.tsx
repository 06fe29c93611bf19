import { ComposeScreen } from '@/features/statuses/composer/ComposeScreen';
import { COMPOSER_MODES } from '@/features/statuses/statusPaths';
import { useTextParam } from '@/frame/links/routeParams';

export default function StatusComposeRoute() {
  const wished = useTextParam('mode');
  const mode = COMPOSER_MODES.find((known) => known === wished) ?? 'new';
  const statusId = useTextParam('statusId');
  const draft = useTextParam('draft');
  const media = useTextParam('media')?.split(',') ?? [];
  return <ComposeScreen key={`${mode} ${statusId}`} mode={mode} statusId={statusId} draft={draft} media={media} />;
}
