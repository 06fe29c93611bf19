import Check from 'lucide-react-native/icons/check';
import X from 'lucide-react-native/icons/x';
import { useState, type ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, ScrollView, useWindowDimensions, View } from 'react-native';
import { pressed } from '@/platform/pressed';
import { useTheme } from '@/theme/ThemeContext';
import { SearchBar } from '@/ui/fields/SearchBar';
import { Overlay } from '@/ui/overlay/Overlay';
import { Loaded } from '@/ui/screen/Loaded';
import { LoadingBlock } from '@/ui/screen/LoadingBlock';
import { Text } from '@/ui/Text';

export interface SheetOption {
  value: string;
  label: string;
  hint?: string;
}

interface OptionSheetProps {
  visible: boolean;
  title: string;
  options: readonly SheetOption[];
  /** What the options are read with, if they don't come with the app. */
  query?: ComponentProps<typeof Loaded>['query'];
  /** The values that carry a check mark. */
  selected: readonly string[];
  /** The caller decides what a press means and when the sheet closes. */
  onToggle: (value: string) => void;
  onClose: () => void;
  searchable?: boolean;
}

/** One or several choices out of a long list. */
export function OptionSheet({
  visible,
  title,
  options,
  query = KNOWN,
  selected,
  onToggle,
  onClose,
  searchable = false,
}: OptionSheetProps) {
  const { t } = useTranslation();
  const window = useWindowDimensions();
  const [text, setText] = useState('');
  const height = window.height * 0.75;
  const found = options.filter(matching(text));
  return (
    <Overlay
      visible={visible}
      onClose={onClose}
      placement="bottom"
      label={title}
      // With a search the sheet keeps its height, however little is found.
      style={searchable ? { height } : { maxHeight: height }}
    >
      <View className="shrink overflow-hidden rounded-t-3xl bg-card pb-safe-offset-2" style={searchable && { flex: 1 }}>
        <SheetTitle title={title} onClose={onClose} />
        {searchable && (
          <View className="px-4 pb-2">
            <SearchBar
              value={text}
              onChangeText={setText}
              onClear={() => setText('')}
              placeholder={t('common.search')}
            />
          </View>
        )}
        <ScrollView keyboardShouldPersistTaps="handled" className="grow-0">
          <Loaded query={query} skeleton={<LoadingBlock />}>
            {() =>
              found.length > 0 ? (
                found.map((option) => (
                  <OptionRow
                    key={option.value}
                    option={option}
                    isSelected={selected.includes(option.value)}
                    onPress={() => onToggle(option.value)}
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

const KNOWN = { data: true, error: null, refetch: async () => undefined };

/** By what is shown, and by the code behind it. */
const matching = (text: string) => {
  const wanted = text.trim().toLowerCase();
  return ({ label, hint = '', value }: SheetOption) => `${label} ${hint} ${value}`.toLowerCase().includes(wanted);
};

function SheetTitle({ title, onClose }: { title: string; onClose: () => void }) {
  const { colors } = useTheme();
  const { t } = useTranslation();
  return (
    <View className="flex-row items-center justify-between py-2 pr-2 pl-5">
      <Text role="heading" size="lg" weight="semibold" className="shrink">
        {title}
      </Text>
      <Pressable
        role="button"
        aria-label={t('common.close')}
        onPress={onClose}
        className="h-11 w-11 items-center justify-center rounded-full active:bg-accent"
      >
        <X size={20} color={colors.mutedForeground} />
      </Pressable>
    </View>
  );
}

interface OptionRowProps {
  option: SheetOption;
  isSelected: boolean;
  onPress: () => void;
}

function OptionRow({ option: { label, hint }, isSelected, onPress }: OptionRowProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      role="button"
      {...pressed(isSelected)}
      onPress={onPress}
      className="min-h-12 flex-row items-center justify-between gap-3 px-5 py-2 active:bg-accent"
    >
      <View className="shrink">
        <Text
          weight={isSelected ? 'semibold' : 'normal'}
          color={isSelected ? colors.textAccent : colors.foreground}
        >
          {label}
        </Text>
        {!!hint && (
          <Text size="xs" className="text-muted-foreground">
            {hint}
          </Text>
        )}
      </View>
      {isSelected && <Check size={20} color={colors.textAccent} />}
    </Pressable>
  );
}
