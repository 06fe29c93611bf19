import { useTranslation } from 'react-i18next';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { MascotScene, type MascotSceneName } from '@/mascot/MascotScene';
import { cn } from '@/theme/cn';
import { Button } from '../Button';
import { Text } from '../Text';

const LOOKS = {
  empty: { scene: 'emptyChest', texts: 'emptyState.empty' },
  search: { scene: 'search', texts: 'emptyState.notFound' },
  error: { scene: 'offline', texts: 'emptyState.error' },
  offline: { scene: 'offline', texts: 'emptyState.offline' },
} as const satisfies Record<string, { scene: MascotSceneName; texts: string }>;

interface EmptyStateProps {
  type?: keyof typeof LOOKS;
  scene?: MascotSceneName;
  title?: string;
  /** Null leaves the line out. */
  description?: string | null;
  actionLabel?: string;
  onAction?: () => void;
  /** While what the button does is under way. */
  isActing?: boolean;
  /** For what stands low on a page: its words are to be seen without scrolling. */
  compact?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** What stands where nothing is to be seen: an empty list, a search without a find, a load that failed. */
export function EmptyState({
  type = 'empty',
  scene,
  title,
  description,
  actionLabel,
  onAction,
  isActing,
  compact = false,
  style,
}: EmptyStateProps) {
  const { t } = useTranslation();
  const look = LOOKS[type];
  return (
    <View className={cn('w-full items-center justify-center px-6', compact ? 'py-4' : 'py-12')} style={style}>
      <MascotScene name={scene ?? look.scene} className={compact ? 'max-w-44' : 'max-w-80'} />
      <Text size="lg" weight="semibold" className="mt-4 text-center">
        {title || t(`${look.texts}.title`)}
      </Text>
      {description !== null && (
        <Text size="sm" className="mt-2 text-center text-muted-foreground">
          {description || t(`${look.texts}.description`)}
        </Text>
      )}
      {!!actionLabel && onAction && (
        <Button onPress={onAction} isLoading={isActing} className="mt-6">
          {actionLabel}
        </Button>
      )}
    </View>
  );
}
