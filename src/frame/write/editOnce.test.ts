import { TRPCClientError } from '@trpc/client';
import { editOnce } from './editOnce';
import { triesOfForm } from './makeOnce';
import { mergedText } from './mergedText';

const tooLong = new TRPCClientError('Too long', { result: { error: { data: { httpStatus: 400 } } } } as never);

test('what can’t be saved together goes into the form, and is saved from there', async () => {
  let stored = { note: 'One.\n\nTheirs.' };
  const save = async (merged: typeof stored) => {
    if (merged.note.length > 20) throw tooLong;
    stored = merged;
  };
  let form = { opened: { note: 'One.' }, values: { note: 'One.\n\nMy long words.' } };
  const tries = triesOfForm();
  const press = () =>
    editOnce(tries, { opened: form.opened, now: form.values, newest: stored, merges: { note: mergedText }, show: (merged) => (form = merged) }, save);

  await expect(press()).rejects.toBe(tooLong);
  expect(form).toEqual({ opened: { note: 'One.\n\nTheirs.' }, values: { note: 'One.\n\nTheirs.\n\nMy long words.' } });
  form.values = { note: 'One.\n\nTheirs.\n\nMy.' };
  await press();
  expect(stored).toEqual(form.values);
});

test('a lost answer leaves the form alone, a mistake is told before anything is sent', async () => {
  const [save, show] = [jest.fn().mockRejectedValueOnce(new Error('offline')), jest.fn()];
  const edit = { opened: { least: 1, most: 4 }, now: { least: 4 }, newest: { least: 1, most: 3 }, show };
  await expect(editOnce(triesOfForm(), edit, save)).rejects.toThrow('offline');
  expect(show).not.toHaveBeenCalled();

  const check = ({ least, most }: typeof edit.opened) => (least > most ? 'Too few' : undefined);
  await expect(editOnce(triesOfForm(), { ...edit, check }, save)).rejects.toThrow('Too few');
  expect(show).toHaveBeenCalledWith({ opened: edit.newest, values: { least: 4, most: 3 } });
  expect(save).toHaveBeenCalledTimes(1);
});
