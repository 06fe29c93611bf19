import { useRouter, type Href } from 'expo-router';
import { useContentLocale } from '@/catalogue/contentLocale';
import { tagLabel } from '@/catalogue/gameSystemName';
import type { ModDetail } from '@/contract/mod';
import { hubPath, isHubIndexable } from '@/features/systems/hubs';
import { useSystemTags } from '@/features/systems/queries';
import { InfoLink } from './InfoRow';

interface TagLinksProps {
  scenario: Pick<ModDetail, 'gameSystem' | 'tagNames'>;
  tags: readonly string[];
}

/** A tag that many scenarios of the system carry has a page there; any other has its general one. */
export function TagLinks({ scenario: { gameSystem, tagNames }, tags }: TagLinksProps) {
  const router = useRouter();
  const locale = useContentLocale();
  const systemTags = useSystemTags(gameSystem.id).data?.tags ?? [];
  const hasHub = (tag: string) =>
    systemTags.some(({ name, modCount }) => name === tag && isHubIndexable(gameSystem.id, modCount));
  const pageOf = (tag: string): Href =>
    hasHub(tag) ? hubPath(gameSystem.id, { tag }) : { pathname: '/tag/[name]', params: { name: tag } };
  return tags.map((tag) => (
    <InfoLink
      key={tag}
      label={tagLabel({ name: tag, names: tagNames[tag] }, locale)}
      onPress={() => router.push(pageOf(tag))}
    />
  ));
}
