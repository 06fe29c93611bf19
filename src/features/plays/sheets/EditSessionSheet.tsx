import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { PlayDetail, PlaySession } from '@/contract/play';
import { changesOf } from '@/frame/write/changes';
import { editOnce, type Edit } from '@/frame/write/editOnce';
import { triesOfForm } from '@/frame/write/makeOnce';
import { mergedText } from '@/frame/write/mergedText';
import { useEditedValues } from '@/ui/fields/useEditedValues';
import { hoursToMinutes, minutesToHours } from '../display/playDuration';
import { playDateOf, toPlayedAt, type PlayDate } from '../fields/playDate';
import { WhenField } from '../fields/WhenField';
import { FormBody } from '../frame/FormBody';
import { FormSheet } from '../frame/FormSheet';
import { plays, usePlay, useWritePlay } from '../queries';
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
  const latest = usePlay(play.id).data?.sessions.find(({ id }) => id === session.id) ?? session;
  const { opened, values, change, showMerged } = useEditedValues(sessionValuesOf(latest));
  const { date, hours, note } = values;
  const { mutate: updateSession, ...saving } = useUpdateSession(play.id, session.id, opened.note, showMerged);
  const changes = changesOf(factsOf(opened), factsOf(values), saving.variables);
  const isChanged = Object.keys(changes).length > 0;
  const save = () => (isChanged ? updateSession(changes, { onSuccess: onDone }) : onDone());
  return (
    <FormBody isChanged={isChanged} isSaving={saving.isPending} onSave={save}>
      <WhenField
        value={date}
        onChange={(next) => change({ date: next })}
        hours={hours}
        onHoursChange={(next) => change({ hours: next })}
        allowFuture
      />
      <NoteInput value={note} onChange={(next) => change({ note: next })} />
    </FormBody>
  );
}

interface SessionValues {
  date: PlayDate;
  hours: string;
  note: string;
}

const sessionValuesOf = (session: PlaySession): SessionValues => ({
  date: playDateOf(session),
  hours: minutesToHours(session.durationMinutes),
  note: session.note ?? '',
});

/** The hour that is stored may tell more than the form does, and goes only with another day. */
const factsOf = ({ date, hours, note }: SessionValues) => ({
  when: { playedAt: toPlayedAt(date), datePrecision: date.precision },
  hours,
  note: note.trim(),
});

function useUpdateSession(playId: string, sessionId: string, openedNote: string, show: Edit<{ note: string }>['show']) {
  const [tries] = useState(triesOfForm);
  return useWritePlay(playId, async ({ when, hours, note }: Partial<ReturnType<typeof factsOf>>) => {
    const duration = hours !== undefined && { durationMinutes: hoursToMinutes(hours) };
    const input = { sessionId, ...when, ...duration };
    if (note === undefined) return plays.updateSession.mutate(input);
    const { sessions } = await plays.detail.query({ id: playId });
    const newest = { note: sessions.find(({ id }) => id === sessionId)?.note ?? '' };
    // Two people may write down the same evening.
    const edit = { opened: { note: openedNote }, now: { note }, newest, merges: { note: mergedText }, show };
    return editOnce(tries, edit, (merged) => plays.updateSession.mutate({ ...input, ...merged }));
  });
}
