/*
 * Draws the form for one item of a changelog draft: its kind, its place among the others, two
 * numbers, a text for each language and a picture. Nothing is stored here. Each field reports only
 * what it changed as a partial item, and the owner of the list puts that into the item and passes
 * it down again. Moves and removal go up separately, since they concern the list and not the item.
 */
import ArrowDown from 'lucide-react-native/icons/arrow-down';
import ArrowUp from 'lucide-react-native/icons/arrow-up';
import Trash2 from 'lucide-react-native/icons/trash-2';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { CHANGELOG_LIMITS } from '@/contract/limitRules';
import { LANGUAGE_LABELS } from '@/i18n/languages';
import { useTheme } from '@/theme/ThemeContext';
import { FilterChips } from '@/ui/fields/FilterChips';
import { Input } from '@/ui/fields/Input';
import { IconButton } from '@/ui/IconButton';
import { readNumber, TEXT_LANGUAGES, type DraftItem } from './draftItems';
import { ImageField } from './ImageField';

interface ItemFieldsProps {
  item: DraftItem;
  index: number;
  /** Of all items. */
  count: number;
  /**
   * Reaches the number and text inputs only; the kind, the place buttons and the picture do not
   * look at it.
   */
  editable: boolean;
  onChange: (changes: Partial<DraftItem>) => void;
  /**
   * Takes the index the item is to have afterwards, counted from 0.
   */
  onMove: (to: number) => void;
  onRemove: () => void;
}

/**
 * `place` gathers index, count, onMove and onRemove, which go on to PlaceButtons untouched.
 */
export function ItemFields({ item, editable, onChange, ...place }: ItemFieldsProps) {
  const { colors } = useTheme();
  const { t } = useTranslation('forum');
  return (
    <View className="gap-3 rounded-xl border border-border p-3">
      <View className="flex-row items-center gap-2">
        <FilterChips
          value={item.kind}
          options={(['feat', 'fix'] as const).map((value) => ({ value, label: t(`changelog_kind_${value}`) }))}
          onChange={(kind) => onChange({ kind })}
        />
        <View className="flex-1" />
        <PlaceButtons {...place} />
      </View>
      {/* One label may take two lines. */}
      <View className="flex-row items-end gap-3">
        <NumberInput
          label={t('changelog_form_pr')}
          value={item.prNumber}
          editable={editable}
          onChange={(prNumber) => onChange({ prNumber })}
        />
        <NumberInput
          label={t('changelog_form_feedback')}
          value={item.feedbackIssue}
          editable={editable}
          onChange={(issue) => onChange({ feedbackIssue: issue || undefined })}
        />
      </View>
      {TEXT_LANGUAGES.map((language) => (
        <Input
          key={language}
          label={LANGUAGE_LABELS[language]}
          multiline
          maxLength={CHANGELOG_LIMITS.text}
          editable={editable}
          value={item.text[language]}
          onChangeText={(text) => onChange({ text: { ...item.text, [language]: text } })}
          inputContainerStyle={!item.text[language].trim() && { borderColor: colors.destructive }}
        />
      ))}
      <ImageField image={item.image} onChange={(image) => onChange({ image })} />
    </View>
  );
}

interface NumberInputProps {
  label: string;
  /**
   * Undefined and 0 both show as an empty input.
   */
  value: number | undefined;
  editable: boolean;
  onChange: (value: number) => void;
}

/**
 * Turns typed text into a number on every change, so the input shows what was understood: "12a" is
 * read as 12 and shown as 12, while "abc" is read as 0 and empties it. Nine characters keep the
 * value at 999999999 or below. An emptied input reports 0, which the feedback field above turns
 * into undefined and the other number keeps as not yet known.
 */
const NumberInput = ({ value, onChange, ...props }: NumberInputProps) => (
  <Input
    {...props}
    keyboardType="number-pad"
    maxLength={9}
    value={value ? String(value) : ''}
    onChangeText={(text) => onChange(readNumber(text))}
    containerClassName="w-auto flex-1"
  />
);

type PlaceButtonsProps = Pick<ItemFieldsProps, 'index' | 'count' | 'onMove' | 'onRemove'>;

/**
 * The three buttons share one look and differ only in the entries below.
 */
function PlaceButtons({ index, count, onMove, onRemove }: PlaceButtonsProps) {
  const { colors } = useTheme();
  const { t } = useTranslation('forum');
  // The ends of the list switch off the move that would leave it: of three items, index 0 cannot
  // go up and index 2 cannot go down. A single item has all three off, so the buttons never empty
  // the list.
  const buttons = [
    { Icon: ArrowUp, label: t('changelog_form_move_up'), isOff: index === 0, act: () => onMove(index - 1) },
    { Icon: ArrowDown, label: t('changelog_form_move_down'), isOff: index === count - 1, act: () => onMove(index + 1) },
    { Icon: Trash2, label: t('changelog_form_remove'), isOff: count === 1, act: onRemove },
  ];
  return buttons.map(({ Icon, label, isOff, act }) => (
    <IconButton
      key={label}
      aria-label={label}
      aria-disabled={isOff}
      disabled={isOff}
      onPress={act}
      style={isOff && { opacity: 0.4 }}
    >
      <Icon size={18} color={colors.mutedForeground} />
    </IconButton>
  ));
}
