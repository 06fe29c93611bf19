import { RecruitScreen } from '@/features/posters/RecruitScreen';
import { useIdParam } from '@/frame/links/routeParams';

export default function ScenarioRecruitRoute() {
  return <RecruitScreen id={useIdParam()} />;
}
