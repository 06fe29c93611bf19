import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { PlayDetail, PlaySession, UpdateSessionInput } from '@/contract/play';
import { apiHooks } from '@/frame/api/apiHooks';
import { Button } from '@/ui/Button';
import { hoursToMinutes, minutesToHours } from '../display/playDuration';
import { playDateOf, toPlayedAt } from '../fields/playDate';
import { WhenField } from '../fields/WhenField';
import { FormBody } from '../frame/FormBody';
import { FormSheet } from '../frame/FormSheet';
import { usePlayMutation } from '../queries';
import { NoteInput } from './NoteInput';

interface EditSessionSheetProps {
  play: PlayDetail;
  /** The sheet shows while there is one. */
  session: PlaySession | null;
  onClose: () => void;
}

export function EditSessionSheet({ play, session, onClose }: EditSessionSheetProps) {
  const { t } = useTranslation('people');
  return (
    <FormSheet visible={!!session} onClose={onClose} title={t('play.edit_session')}>
      {session && <EditSessionForm key={session.id} play={play} session={session} onDone={onClose} />}
    </FormSheet>
  );
}

interface EditSessionFormProps {
  play: PlayDetail;
  session: PlaySession;
  onDone: () => void;
}

function EditSessionForm({ play, session, onDone }: EditSessionFormProps) {
  const { t } = useTranslation('people');
  const { client } = apiHooks.useUtils();
  const [date, setDate] = useState(() => playDateOf(session));
  const [hours, setHours] = useState(() => minutesToHours(session.durationMinutes));
  const [note, setNote] = useState(session.note ?? '');
  const { mutate: updateSession, isPending } = usePlayMutation(
    play.id,
    (input: UpdateSessionInput) => client.v2.play.updateSession.mutate(input),
    onDone,
  );

  function save() {
    const before = playDateOf(session);
    const isMoved = date.date !== before.date || date.precision !== before.precision;
    updateSession({
      sessionId: session.id,
      // The hour that is stored may tell more than the form does.
      ...(isMoved && { playedAt: toPlayedAt(date), datePrecision: date.precision }),
      durationMinutes: hoursToMinutes(hours),
      note: note.trim() || null,
    });
  }
  return (
    <FormBody
      footer={
        <Button size="lg" isLoading={isPending} onPress={save}>
          {t('play.save')}
        </Button>
      }
    >
      <WhenField value={date} onChange={setDate} hours={hours} onHoursChange={setHours} allowFuture />
      <NoteInput value={note} onChange={setNote} />
    </FormBody>
  );
}
