import { openWithSystem } from '@/platform/openWithSystem';
import { useTheme } from '@/theme/ThemeContext';
import { TextLink } from '@/ui/TextLink';

/** Leads out of the app, to where a licence can be read or checked. */
export function LicenseLink({ url, children }: { url: string; children: string }) {
  const { colors } = useTheme();
  return (
    <TextLink color={colors.textAccent} onPress={() => openWithSystem(url)}>
      {children}
    </TextLink>
  );
}
