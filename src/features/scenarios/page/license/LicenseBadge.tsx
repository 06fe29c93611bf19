import { View } from 'react-native';
import type { ModLicense } from '@/contract/license';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';
import { ccBadgeParts } from './licenseTexts';

const LINE = 1.5;

/** Drawn like the buttons that people know from the licence's own site. Terms of one's own have no badge. */
export function LicenseBadge({ license }: { license: ModLicense }) {
  const { colors } = useTheme();
  const parts = ccBadgeParts(license);
  if (license.key === 'arr') return <Copyright />;
  if (parts.length === 0) return null;
  return (
    <View
      className="flex-row overflow-hidden rounded"
      style={{ borderWidth: LINE, borderColor: colors.ink700 }}
    >
      <View style={{ backgroundColor: colors.ink700 }}>
        <Cell text="CC" color={colors.background} />
      </View>
      {parts.map((part) => (
        <View key={part} style={{ borderLeftWidth: LINE, borderColor: colors.ink700 }}>
          <Cell text={part} color={colors.ink700} />
        </View>
      ))}
    </View>
  );
}

function Cell({ text, color }: { text: string; color: string }) {
  return (
    <Text color={color} className="px-[3px] text-[10px] leading-[15px] font-black">
      {text}
    </Text>
  );
}

function Copyright() {
  const { colors } = useTheme();
  return (
    <View
      className="h-[18px] w-[18px] items-center justify-center rounded-full"
      style={{ borderWidth: LINE, borderColor: colors.ink700 }}
    >
      <Text className="text-[11px] leading-[14px] font-black text-ink-700">©</Text>
    </View>
  );
}
