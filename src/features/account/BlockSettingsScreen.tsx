/*
 * Shows what the user has blocked, one kind at a time. Chips set the chosen kind, which is handed
 * to the list both as its target and as its key; the key makes React mount a new list on a change,
 * so no state of the former kind is carried over.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { FilterChip } from '@/ui/fields/FilterChip';
import { SettingsFrame } from '@/ui/settings/SettingsFrame';
import { SettingsGroup } from '@/ui/settings/SettingsGroup';
import { Text } from '@/ui/Text';
import { BlockList } from './blocks/BlockList';

/**
 * `as const` narrows the names to literals, from which the type of the chosen state is drawn.
 */
const KINDS = [
  { targetName: 'User', labelKey: 'block_users' },
  { targetName: 'Mod', labelKey: 'block_mods' },
  { targetName: 'Rate', labelKey: 'block_rates' },
] as const;

export function BlockSettingsScreen() {
  const { t } = useTranslation('account');
  const [chosen, setChosen] = useState<(typeof KINDS)[number]['targetName']>('User');
  return (
    <SettingsFrame title={t('settings_block_title')}>
      <View className="flex-row flex-wrap items-center gap-2">
        <Text size="sm" className="text-muted-foreground">
          {t('settings_block_filter_label')}
        </Text>
        {KINDS.map(({ targetName, labelKey }) => (
          <FilterChip
            key={targetName}
            label={t(labelKey)}
            active={targetName === chosen}
            onPress={() => setChosen(targetName)}
          />
        ))}
      </View>
      <SettingsGroup footer={t('settings_block_section_desc')}>
        <BlockList key={chosen} targetName={chosen} />
      </SettingsGroup>
    </SettingsFrame>
  );
}
