/*
 * Pairs the Markdown editor with the reader's view of the same text. The page owns the text, and
 * ApiProvider reuses the query client of the surrounding layout.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useDeferredValue, useState } from 'react';
import { ApiProvider } from '@/frame/api/ApiProvider';
import { MarkdownContent } from '@/richtext/MarkdownContent';
import { MarkdownEditor } from '@/richtext/MarkdownEditor';
import { Page, Sample } from '../Page';
import { REMARK } from '../texts';

export default function EditorPage() {
  const [text, setText] = useState(REMARK);
  // Lets the typed text render first and the preview follow at lower priority, so it may briefly
  // lag behind.
  const readText = useDeferredValue(text);
  return (
    // Pictures and mentions ask the service.
    <ApiProvider queryClient={useQueryClient()}>
      <Page>
        <Sample title="The editor for long texts">
          <MarkdownEditor value={text} onChangeText={setText} placeholder="Write here" />
        </Sample>
        <Sample title="What readers see">
          <MarkdownContent markdown={readText} size="sm" />
        </Sample>
      </Page>
    </ApiProvider>
  );
}
