import Camera from 'lucide-react-native/icons/camera';
import X from 'lucide-react-native/icons/x';
import { useLayoutEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, Pressable, View } from 'react-native';
import type { PlaySeatRole } from '@/contract/play';
import { isWebAddress } from '@/platform/isWebAddress';
import { Input } from '@/ui/fields/Input';
import { SmallIconButton } from '@/ui/SmallIconButton';
import { Text } from '@/ui/Text';
import { useImagePick } from '@/ui/useImagePick';
import { CharacterPortrait } from '../display/CharacterPortrait';

interface PortraitFieldProps {
  /** An address; empty for none. */
  value: string;
  onChange: (url: string) => void;
  role?: PlaySeatRole;
}

export function PortraitField({ value, onChange, role = 'pl' }: PortraitFieldProps) {
  const { t } = useTranslation(['people', 'scenario']);
  return (
    <View className="flex-row gap-3">
      <PortraitTile value={value} onChange={onChange} role={role} />
      <View className="flex-1 gap-2">
        <Text variant="caption">{t('play.portrait_hint')}</Text>
        <Input
          value={value}
          onChangeText={onChange}
          keyboardType="url"
          autoCapitalize="none"
          autoCorrect={false}
          placeholder={t('play.character_image')}
          error={value && !isWebAddress(value) ? t('scenario:edit.form.validation_invalid_url') : undefined}
          rightIcon={!!value && <SmallIconButton icon={X} label={t('play.remove')} onPress={() => onChange('')} />}
        />
      </View>
    </View>
  );
}

function PortraitTile({ value, onChange, role }: Required<PortraitFieldProps>) {
  const { t } = useTranslation('people');
  const { pick, isUploading } = useImagePick();

  // An upload takes its time: its address goes into the form as it then is, and nowhere if the field has gone.
  const report = useRef<((url: string) => void) | null>(null);
  useLayoutEffect(() => {
    report.current = onChange;
    return () => {
      report.current = null;
    };
  });

  const choose = () => pick((url) => report.current?.(url), { aspect: [3, 4] });
  return (
    <Pressable role="button" aria-label={t('play.upload_portrait')} disabled={isUploading} onPress={choose}>
      <CharacterPortrait character={{ avatarUrl: value }} role={role} style={{ width: 72, height: 96, borderRadius: 10 }} />
      <View className="absolute inset-x-0 bottom-0 h-6 items-center justify-center rounded-b-[10px] bg-black/45">
        {isUploading ? <ActivityIndicator size="small" color="#ffffff" /> : <Camera size={14} color="#ffffff" />}
      </View>
    </Pressable>
  );
}
