import { useQuery } from '@tanstack/react-query';
import { Image } from 'react-native';
import { posterPictureUrl } from '../cards/CardPicture';

const PAUSE = 30_000;

/** The cover, unless it can't be had: the designs look better without one than with an empty place. */
export function useCoverAtHand(url: string | null) {
  const { isError } = useQuery({
    queryKey: ['recruit-cover', url],
    queryFn: async () => {
      await Image.prefetch(posterPictureUrl(url!));
      return true;
    },
    enabled: !!url,
    staleTime: Infinity,
    refetchInterval: ({ state }) => state.status === 'error' && PAUSE,
  });
  return isError ? null : url;
}
