import { NoticeScreen } from '@/features/notices/NoticeScreen';
import { useTextParam } from '@/frame/links/routeParams';

export default function NoticeRoute() {
  return <NoticeScreen slug={useTextParam('slug')} />;
}
