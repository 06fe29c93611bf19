import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useAuthStore } from '@/frame/session/authStore';
import { Button } from '@/ui/Button';
import { ContentSheet } from '@/ui/overlay/ContentSheet';
import { TagMergeForm } from './TagMergeForm';
import { useMergeTag } from './useMergeTag';

/** For those who look after the catalogue: has a tag go up in another one. */
export function TagMergeButton({ tagName }: { tagName: string }) {
  const isSuperuser = useAuthStore((state) => !!state.user?.roles?.includes('superuser'));
  return isSuperuser ? <MergeButton tagName={tagName} /> : null;
}

function MergeButton({ tagName }: { tagName: string }) {
  const { t } = useTranslation('scenario');
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  // Held here and not in the form: it goes on when somebody closes the sheet.
  const merging = useMergeTag(tagName, close);
  return (
    <>
      <Button variant="outline" size="sm" className="self-start" onPress={() => setIsOpen(true)}>
        {t('tags.merge.open')}
      </Button>
      <ContentSheet visible={isOpen} onClose={close} title={t('tags.merge.title', { tag: tagName })}>
        {isOpen && <TagMergeForm tagName={tagName} isMerging={merging.isPending} onMerge={merging.merge} />}
      </ContentSheet>
    </>
  );
}
