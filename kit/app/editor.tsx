import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { ApiProvider } from '@/frame/ApiProvider';
import { MarkdownContent } from '@/richtext/MarkdownContent';
import { MarkdownEditor } from '@/richtext/MarkdownEditor';
import { Page, Sample } from '../Page';
import { REMARK } from '../texts';

export default function EditorPage() {
  const [text, setText] = useState(REMARK);
  return (
    // Pictures and mentions ask the service.
    <ApiProvider queryClient={useQueryClient()}>
      <Page>
        <Sample title="The editor for long texts">
          <MarkdownEditor value={text} onChangeText={setText} placeholder="Write here" />
        </Sample>
        <Sample title="What readers see">
          <MarkdownContent markdown={text} size="sm" />
        </Sample>
      </Page>
    </ApiProvider>
  );
}
