import { openWithSystem } from '@/platform/openWithSystem';
import { TextLink } from '@/ui/TextLink';

/** Leads out of the app, to where a licence can be read or checked. */
export const LicenseLink = ({ url, children }: { url: string; children: string }) => (
  <TextLink className="text-text-accent" onPress={() => openWithSystem(url)}>
    {children}
  </TextLink>
);
