import { useState, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import { Text } from '@/ui/Text';

interface FoldedRowsProps {
  count: number;
  startsOpen: boolean;
  children: ReactNode;
}

/** Rows of tags that few people choose by. */
export function FoldedRows({ count, startsOpen, children }: FoldedRowsProps) {
  const { t } = useTranslation('scenario');
  const [isOpen, setIsOpen] = useState(startsOpen);
  return (
    <>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        hitSlop={8}
        onPress={() => setIsOpen(!isOpen)}
        className="self-start py-1.5"
      >
        <Text className="text-[12px] text-text-accent">
          {isOpen ? `${t('systems.lessFilters')} ▴` : `${t('systems.moreFilters', { count })} ▾`}
        </Text>
      </Pressable>
      {isOpen && children}
    </>
  );
}
