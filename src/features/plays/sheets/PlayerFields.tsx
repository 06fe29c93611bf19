import { useTranslation } from 'react-i18next';
import type { PlayDetail, PlaySeat } from '@/contract/play';
import { Field } from '@/ui/fields/Field';
import { CharacterField } from '../fields/CharacterField';
import { HandoutPicker } from '../fields/HandoutPicker';
import { PortraitField } from '../fields/PortraitField';
import { useMyCharacters } from '../queries';
import { ResultField } from './ResultField';
import { editablePortrait, type SeatEditor, type SeatValues } from './seatValues';
import { takenHandouts } from './takenHandouts';

interface PlayerFieldsProps {
  play: PlayDetail;
  seat: PlaySeat;
  editor: SeatEditor;
  values: SeatValues;
  onChange: (part: Partial<SeatValues>) => void;
}

/** What a player has and a game master hasn't: a handout, a character, an end. */
export function PlayerFields({ play, seat, editor, values, onChange }: PlayerFieldsProps) {
  const { t } = useTranslation('people');
  const own = useMyCharacters();
  const isMine = play.viewer.seatId === seat.id;
  const current = seat.character ? [seat.character] : [];
  const others = isMine ? own.filter(({ id }) => id !== seat.character?.id) : [];
  return (
    <>
      <Field label={t('play.handout')} hint={t('play.optional')}>
        <HandoutPicker
          handouts={play.mod?.handouts ?? []}
          taken={takenHandouts(play.seats.filter(({ id }) => id !== seat.id))}
          value={values.handout}
          onChange={(handout) => onChange({ handout })}
        />
      </Field>
      <Field label={t('play.character')} hint={t('play.optional')}>
        <CharacterField
          characters={[...current, ...others]}
          value={values.character}
          onChange={(character) => onChange({ character })}
          role={values.role}
        />
        {editablePortrait(seat, values.character, editor) && (
          <PortraitField
            value={values.portrait}
            onChange={(portrait) => onChange({ portrait })}
            role={values.role}
          />
        )}
      </Field>
      <ResultField value={values.result} onChange={(result) => onChange({ result })} />
    </>
  );
}
