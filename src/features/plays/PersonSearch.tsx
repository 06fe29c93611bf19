import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { PlayUser } from '@/contract/play';
import { useTheme } from '@/theme/ThemeContext';
import { Input } from '@/ui/Input';
import { Text } from '@/ui/Text';
import { FoundList, FoundRow } from './FoundList';
import { usePersonSearch } from './queries';
import { SeatAvatar } from './SeatAvatar';

interface PersonSearchProps {
  onPickUser: (user: PlayUser) => void;
  /** Somebody without an account. */
  onPickName: (name: string) => void;
}

/** Keeps nothing of what was picked: picking somebody twice is for the owner to judge. */
export function PersonSearch({ onPickUser, onPickName }: PersonSearchProps) {
  const { colors } = useTheme();
  const { t } = useTranslation('people');
  const [text, setText] = useState('');
  const keyword = text.trim();
  const users = usePersonSearch(keyword);

  const pickName = () => {
    if (!keyword) return;
    onPickName(keyword);
    setText('');
  };
  return (
    <>
      <Input
        value={text}
        onChangeText={setText}
        onSubmitEditing={pickName}
        submitBehavior="submit"
        returnKeyType="done"
        maxLength={100}
        placeholder={t('play.search_person')}
      />
      {!!keyword && (
        <FoundList>
          {users.map((user) => (
            <FoundRow
              key={user._id}
              onPress={() => {
                onPickUser(user);
                setText('');
              }}
            >
              <SeatAvatar user={user} size={22} />
              <Text size="sm" numberOfLines={1} className="shrink">
                {user.nickName}
              </Text>
            </FoundRow>
          ))}
          <FoundRow onPress={pickName}>
            <Text size="sm" color={colors.primary}>
              {t('play.add_as_name', { name: keyword })}
            </Text>
          </FoundRow>
        </FoundList>
      )}
    </>
  );
}
