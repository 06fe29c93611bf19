import { useNavigation } from 'expo-router';
import { DrawerActions } from 'expo-router/react-navigation';
import Menu from 'lucide-react-native/icons/menu';
import { useTranslation } from 'react-i18next';
import { useTheme } from '@/theme/ThemeContext';
import { IconButton } from '../IconButton';

/** Opens the side drawer from the header of a tab. */
export function DrawerMenuButton() {
  const navigation = useNavigation();
  const { colors } = useTheme();
  const { t } = useTranslation();
  return (
    <IconButton
      variant="surface"
      aria-label={t('common.menu')}
      onPress={() => navigation.dispatch(DrawerActions.openDrawer())}
    >
      <Menu size={20} color={colors.ink500} />
    </IconButton>
  );
}
