import X from 'lucide-react-native/icons/x';
import { useState, type ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { SearchBar } from '@/ui/fields/SearchBar';
import { IconButton } from '@/ui/IconButton';
import { ChoiceRow, type SheetChoice } from '@/ui/overlay/ChoiceSheet';
import { Overlay } from '@/ui/overlay/Overlay';
import { Loaded } from '@/ui/screen/Loaded';
import { LoadingBlock } from '@/ui/screen/LoadingBlock';
import { Text } from '@/ui/Text';

interface SearchableChoiceSheetProps {
  visible: boolean;
  title: string;
  choices: readonly SheetChoice[];
  /** What the choices are read with. */
  query: ComponentProps<typeof Loaded>['query'];
  /** The keys that carry a check mark. */
  selected: readonly string[];
  /** The caller decides what a press means and when the sheet closes. */
  onToggle: (key: string) => void;
  onClose: () => void;
}

/** One or several choices out of a list too long to read. */
export function SearchableChoiceSheet({
  visible,
  title,
  choices,
  query,
  selected,
  onToggle,
  onClose,
}: SearchableChoiceSheetProps) {
  const { t } = useTranslation();
  const window = useWindowDimensions();
  const [text, setText] = useState('');
  const found = choices.filter(matching(text));
  return (
    <Overlay
      visible={visible}
      onClose={onClose}
      placement="bottom"
      label={title}
      // The same height, however little is found.
      style={{ height: window.height * 0.75 }}
    >
      <View className="flex-1 overflow-hidden rounded-t-3xl bg-card pb-safe-offset-2">
        <SheetTitle title={title} onClose={onClose} />
        <View className="px-4 pb-2">
          <SearchBar
            value={text}
            onChangeText={setText}
            onClear={() => setText('')}
            placeholder={t('common.search')}
          />
        </View>
        <ScrollView keyboardShouldPersistTaps="handled" className="grow-0">
          <Loaded query={query} skeleton={<LoadingBlock />}>
            {() =>
              found.length > 0 ? (
                found.map((choice) => (
                  <ChoiceRow
                    key={choice.key}
                    choice={choice}
                    isSelected={selected.includes(choice.key)}
                    onPress={() => onToggle(choice.key)}
                  />
                ))
              ) : (
                <Text size="sm" className="py-8 text-center text-muted-foreground">
                  {t('emptyState.notFound.title')}
                </Text>
              )
            }
          </Loaded>
        </ScrollView>
      </View>
    </Overlay>
  );
}

/** By what is shown, and by the code behind it. */
const matching = (text: string) => {
  const wanted = text.trim().toLowerCase();
  return ({ label, hint = '', key }: SheetChoice) => `${label} ${hint} ${key}`.toLowerCase().includes(wanted);
};

function SheetTitle({ title, onClose }: { title: string; onClose: () => void }) {
  const { colors } = useTheme();
  const { t } = useTranslation();
  return (
    <View className="flex-row items-center justify-between py-2 pr-2 pl-4">
      <Text role="heading" size="lg" weight="semibold" className="shrink">
        {title}
      </Text>
      <IconButton aria-label={t('common.close')} onPress={onClose}>
        <X size={20} color={colors.mutedForeground} />
      </IconButton>
    </View>
  );
}
