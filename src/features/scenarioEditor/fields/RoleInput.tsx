import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { SCENARIO_LIMITS } from '@/contract/limitRules';
import { AskedInput } from '@/ui/fields/AskedInput';
import { Pill } from '../PillRow';

const AUTHOR_ROLES = ['author', 'translator', 'illustrator', 'editor', 'publisher'] as const;

/** A role of the app's own, or one in the person's own words. */
export function RoleInput({ value, onChange }: { value: string; onChange: (role: string) => void }) {
  const { t } = useTranslation('scenario', { keyPrefix: 'edit.form' });
  const [isAskedFor, setIsAskedFor] = useState(false);
  const isCustom = !AUTHOR_ROLES.some((role) => value === `$${role}`);
  const askForCustom = () => {
    setIsAskedFor(true);
    onChange('');
  };
  return (
    <View className="gap-2">
      <View className="flex-row flex-wrap gap-2">
        {AUTHOR_ROLES.map((role) => (
          <Pill
            key={role}
            label={t(`role_${role}`)}
            selected={value === `$${role}`}
            onPress={() => onChange(`$${role}`)}
          />
        ))}
        <Pill label={t('authors_role_custom')} selected={isCustom} onPress={() => !isCustom && askForCustom()} />
      </View>
      {isCustom && (
        <AskedInput
          isAskedFor={isAskedFor}
          aria-label={t('authors_role_custom_placeholder')}
          placeholder={t('authors_role_custom_placeholder')}
          value={value}
          onChangeText={onChange}
          maxLength={SCENARIO_LIMITS.role}
        />
      )}
    </View>
  );
}
