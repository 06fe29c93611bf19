import type { Href } from 'expo-router';
import type { ParseKeys } from 'i18next';
import type { LucideIcon } from 'lucide-react-native';
import Activity from 'lucide-react-native/icons/activity';
import BookOpen from 'lucide-react-native/icons/book-open';
import Bookmark from 'lucide-react-native/icons/bookmark';
import FilePlus from 'lucide-react-native/icons/file-plus';
import Gift from 'lucide-react-native/icons/gift';
import Globe from 'lucide-react-native/icons/globe';
import Landmark from 'lucide-react-native/icons/landmark';
import Layers from 'lucide-react-native/icons/layers';
import Megaphone from 'lucide-react-native/icons/megaphone';
import MessageSquare from 'lucide-react-native/icons/message-square';
import MessagesSquare from 'lucide-react-native/icons/messages-square';
import ScrollText from 'lucide-react-native/icons/scroll-text';
import Shield from 'lucide-react-native/icons/shield';
import SquarePlay from 'lucide-react-native/icons/square-play';
import Upload from 'lucide-react-native/icons/upload';
import Users from 'lucide-react-native/icons/users';

/** A place that a menu leads to. */
export interface Destination {
  path: Extract<Href, string>;
  labelKey: ParseKeys<'discover'>;
  icon: LucideIcon;
}

export const BROWSE_DESTINATIONS: readonly Destination[] = [
  { path: '/timeline', labelKey: 'nav.timeline', icon: MessagesSquare },
  { path: '/forum', labelKey: 'nav.forum', icon: MessageSquare },
  { path: '/community', labelKey: 'nav.community', icon: Landmark },
  { path: '/systems', labelKey: 'nav.systems', icon: Layers },
  { path: '/collection', labelKey: 'nav.collections', icon: Bookmark },
  { path: '/replay', labelKey: 'nav.replay', icon: SquarePlay },
];

export const TIMELINE_DESTINATIONS: readonly Destination[] = [
  { path: '/timeline/local', labelKey: 'nav.localTimeline', icon: Users },
  { path: '/timeline/federated', labelKey: 'nav.federatedTimeline', icon: Globe },
];

export const COMMUNITY_DESTINATIONS: readonly Destination[] = [
  { path: '/community/activity', labelKey: 'nav.activity', icon: Activity },
  { path: '/community/changelog', labelKey: 'nav.changelog', icon: ScrollText },
  { path: '/feedback', labelKey: 'nav.feedback', icon: Megaphone },
  { path: '/community/moderation', labelKey: 'nav.moderation', icon: Shield },
];

export const CREATE_DESTINATIONS: readonly Destination[] = [
  { path: '/scenario/publish', labelKey: 'nav.publishScenario', icon: Upload },
  { path: '/scenario/contribute', labelKey: 'nav.contributeScenario', icon: FilePlus },
  { path: '/gift', labelKey: 'nav.gift', icon: Gift },
];

export const NOTICE_DESTINATIONS: readonly Destination[] = [
  { path: '/notice/about', labelKey: 'notice.about', icon: BookOpen },
  { path: '/notice/rule', labelKey: 'notice.rule', icon: BookOpen },
  { path: '/notice/terms', labelKey: 'notice.terms', icon: BookOpen },
  { path: '/notice/privacy', labelKey: 'notice.privacy', icon: BookOpen },
  { path: '/notice/rate', labelKey: 'notice.rate', icon: BookOpen },
  { path: '/notice/copyright', labelKey: 'notice.copyright', icon: BookOpen },
];
