import { useRouter } from 'expo-router';
import type { StyleProp, ViewStyle } from 'react-native';
import { Pressable } from 'react-native';
import type { CollectionDto } from '@/contract/collection';
import { useTheme } from '@/theme/ThemeContext';
import { flatCardStyle } from '@/ui/flatCardStyle';
import { CompactContent } from './card/CompactContent';
import { DefaultContent } from './card/DefaultContent';

interface CollectionCardProps {
  collection: CollectionDto;
  variant?: 'default' | 'compact';
  style?: StyleProp<ViewStyle>;
}

export function CollectionCard({ collection, variant = 'default', style }: CollectionCardProps) {
  const router = useRouter();
  const { colors, isDark } = useTheme();
  const isCompact = variant === 'compact';
  const Content = isCompact ? CompactContent : DefaultContent;
  return (
    <Pressable
      role="button"
      onPress={() => router.push({ pathname: '/collection/[id]', params: { id: collection._id } })}
      className="active:opacity-80"
      style={[flatCardStyle(colors, isDark), isCompact && { width: 140 }, style]}
    >
      <Content collection={collection} />
    </Pressable>
  );
}
