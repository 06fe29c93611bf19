import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import { useShowInTab } from '@/catalogue/useShowInTab';
import { Text } from '@/ui/Text';
import { hubSortKey, hubTag, type HubView } from '../hubs';

interface ViewAllLinkProps {
  systemId: string;
  view: HubView;
  /** Of scenarios in the view. */
  count: number;
}

/** To the scenario tab, which finds the same scenarios and has all that people narrow them down by. */
export function ViewAllLink({ systemId, view, count }: ViewAllLinkProps) {
  const { t } = useTranslation('scenario');
  const showInTab = useShowInTab();
  const tag = hubTag(view);
  const choice = { system: systemId, tagsMode: 'all', sortKey: hubSortKey(view), ...(tag && { tag }) };
  if (count === 0) return null;
  return (
    <Pressable
      role="link"
      onPress={() => showInTab(choice)}
      className="mt-1 min-h-11 justify-center self-center px-5 active:opacity-70"
    >
      <Text weight="medium" className="text-center text-[14px] text-text-accent">
        {t('systems.viewAll', { count })}
      </Text>
    </Pressable>
  );
}
