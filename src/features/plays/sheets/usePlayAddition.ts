import { useState } from 'react';
import type { PlayDetail } from '@/contract/play';
import { apiHooks } from '@/frame/api/apiHooks';
import { writeOnce } from '@/frame/api/writeOnce';
import { usePlayMutation } from '../queries';

interface PlayAddition<Input, Part> {
  partsOf: (play: PlayDetail) => Part[];
  write: (input: Input) => Promise<PlayDetail>;
  isSame: (part: Part, input: Input) => boolean;
  onDone: () => void;
}

/**
 * Adds a session or a seat. Whoever tries again after a lost answer doesn't get it twice: the play tells whether it has
 * come into being since the form was opened.
 */
export function usePlayAddition<Input, Part extends { id: string }>(
  play: PlayDetail,
  { partsOf, write, isSame, onDone }: PlayAddition<Input, Part>,
) {
  const { client } = apiHooks.useUtils();
  const [known] = useState(() => new Set(partsOf(play).map(({ id }) => id)));
  const findWritten = async (input: Input) => {
    const latest = await client.v2.play.detail.query({ id: play.id });
    return partsOf(latest).some((part) => !known.has(part.id) && isSame(part, input)) ? latest : undefined;
  };
  return usePlayMutation(
    play.id,
    (input: Input) => writeOnce(JSON.stringify(input), () => write(input), () => findWritten(input)),
    onDone,
  );
}
