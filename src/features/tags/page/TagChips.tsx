import { useRouter } from 'expo-router';
import { Pressable, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';

interface TagChipsProps {
  title: string;
  names: readonly string[];
  outlined?: boolean;
}

/** Ways to tags that are akin. */
export function TagChips({ title, names, outlined = false }: TagChipsProps) {
  const router = useRouter();
  const { colors } = useTheme();
  if (names.length === 0) return null;
  return (
    <View className="gap-2">
      <Text className="text-[12px] tracking-[0.5px] text-muted-foreground">{title}</Text>
      <View className="flex-row flex-wrap gap-2">
        {names.map((name) => (
          <Pressable
            key={name}
            role="link"
            hitSlop={{ top: 4, bottom: 4 }}
            onPress={() => router.push({ pathname: '/tag/[name]', params: { name } })}
            className="min-h-8 justify-center rounded-full border px-3 active:opacity-70"
            style={
              outlined
                ? { borderColor: colors.border }
                : { borderColor: 'transparent', backgroundColor: colors.tint8 }
            }
          >
            <Text className="text-[13px] text-text-accent">{name}</Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
}
