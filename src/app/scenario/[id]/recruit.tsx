import { RecruitScreen } from '@/features/recruiting/RecruitScreen';
import { useIdParam } from '@/frame/links/routeParams';

export default function ScenarioRecruitRoute() {
  return <RecruitScreen id={useIdParam()} />;
}
