import type { PlayDetail, PlaySeat, UpdateSeatInput } from '@/contract/play';
import { apiHooks } from '@/frame/api/apiHooks';
import { writeOnce } from '@/frame/api/writeOnce';
import { usePlayMutation } from '../queries';

/** Changes a seat. Trying again after a lost answer makes a new character only once. */
export function useUpdateSeat(play: PlayDetail, seat: PlaySeat, onDone: () => void) {
  const { client } = apiHooks.useUtils();
  const findWritten = async ({ character }: UpdateSeatInput) => {
    const latest = await client.v2.play.detail.query({ id: play.id });
    const now = latest.seats.find(({ id }) => id === seat.id)?.character;
    return character && now?.name === character.name && now.id !== seat.character?.id ? latest : undefined;
  };
  return usePlayMutation(
    play.id,
    (input: UpdateSeatInput) =>
      writeOnce(
        JSON.stringify(input),
        () => client.v2.play.updateSeat.mutate(input),
        () => findWritten(input),
      ),
    onDone,
  );
}
