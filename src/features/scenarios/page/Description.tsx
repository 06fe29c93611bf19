import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import { ContentSheet } from '@/ui/overlay/ContentSheet';
import { Text } from '@/ui/Text';

/** The beginning of the description; a press shows all of it. It is plain text, whatever it looks like. */
export function Description({ text }: { text: string }) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Pressable role="button" onPress={() => setIsOpen(true)} className="gap-1.5 active:opacity-70">
      <Text numberOfLines={4} className="text-[15px] leading-[26px] text-ink-700">
        {text}
      </Text>
      <Text weight="semibold" className="text-[14px] text-text-accent">
        {t('common.expand')}
      </Text>
      <ContentSheet visible={isOpen} onClose={() => setIsOpen(false)} title={t('scenario.fullDescription')}>
        <Text selectable className="text-[16px] leading-7">
          {text}
        </Text>
      </ContentSheet>
    </Pressable>
  );
}
