import { CharacterScreen } from '@/features/plays/CharacterScreen';
import { useIdParam } from '@/frame/links/routeParams';

export default function CharacterRoute() {
  return <CharacterScreen id={useIdParam()} />;
}
