import { View } from 'react-native';
import type { ModLicense } from '@/contract/license';
import { Text } from '@/ui/Text';
import { ccBadgeParts } from './licenseTexts';

const LETTERS = 'px-[3px] text-[10px] leading-[15px] font-black';

/** Drawn like the buttons that people know from the licence's own site. Terms of one's own have no badge. */
export function LicenseBadge({ license }: { license: ModLicense }) {
  const parts = ccBadgeParts(license);
  if (license.key === 'arr') return <Copyright />;
  if (parts.length === 0) return null;
  return (
    <View className="flex-row overflow-hidden rounded border-[1.5px] border-ink-700">
      <View className="bg-ink-700">
        <Text className={`${LETTERS} text-background`}>CC</Text>
      </View>
      {parts.map((part) => (
        <View key={part} className="border-l-[1.5px] border-ink-700">
          <Text className={`${LETTERS} text-ink-700`}>{part}</Text>
        </View>
      ))}
    </View>
  );
}

const Copyright = () => (
  <View className="h-[18px] w-[18px] items-center justify-center rounded-full border-[1.5px] border-ink-700">
    <Text className="text-[11px] leading-[14px] font-black text-ink-700">©</Text>
  </View>
);
