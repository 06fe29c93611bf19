import { makeOnce, triesOfForm } from './makeOnce';

interface Topic {
  title: string;
  text: string;
}

/** A service whose answers can get lost, before or after it has written. */
function service() {
  const topics: Topic[] = [];
  let lost: 'request' | 'answer' | undefined;
  const send = async (write: () => Topic) => {
    const fate = lost;
    lost = undefined;
    if (fate === 'request') throw new Error('offline');
    const written = write();
    if (fate === 'answer') throw new Error('offline');
    return written;
  };
  const tries = triesOfForm();
  return {
    topics,
    lose: (what: typeof lost) => (lost = what),
    make: (title: string, text = 'We meet at eight, bring dice.') =>
      makeOnce(tries, { title, text }, {
        wordsOf: (topic: Topic) => topic.title + topic.text,
        create: (topic) => send(() => (topics.push({ ...topic }), topics.at(-1)!)),
        find: async (sent) => topics.find((topic) => topic.title === sent.title && topic.text === sent.text),
        update: (made, topic) => send(() => Object.assign(made, topic)),
      }),
  };
}

test('what arrived without an answer is brought up to date by the next try, however many get lost', async () => {
  const { topics, lose, make } = service();
  lose('answer');
  await expect(make('Friday')).rejects.toThrow('offline');
  lose('request');
  await expect(make('Fridays')).rejects.toThrow('offline');
  lose('answer');
  await expect(make('Every Friday')).rejects.toThrow('offline');
  await make('Every second Friday');
  expect(topics.map(({ title }) => title)).toEqual(['Every second Friday']);

  // The next thing of the same name is another one.
  await make('Every second Friday');
  expect(topics).toHaveLength(2);
});

test('something quite different that is written after a lost answer takes the place of nothing', async () => {
  const { topics, lose, make } = service();
  lose('answer');
  await expect(make('Friday')).rejects.toThrow('offline');
  await make('House rules', 'Is anybody here who plays without a map? It went well for us last summer.');
  expect(topics.map(({ title }) => title)).toEqual(['Friday', 'House rules']);
});

test('a change that never arrived is sent again, also when the record is found by what has stayed the same', async () => {
  const tries = triesOfForm();
  const record = { title: 'Friday', text: '' };
  const write = async (text: string, fate?: 'lost') => {
    record.text = text;
    if (fate) throw new Error('offline');
    return record;
  };
  const make = (text: string, update: () => Promise<typeof record>) =>
    makeOnce(tries, text, { wordsOf: () => '', create: () => write(text, 'lost'), find: async () => record, update });
  await expect(make('first', () => write('never'))).rejects.toThrow('offline');
  await expect(make('second', () => Promise.reject(new Error('offline')))).rejects.toThrow('offline');
  await make('second', () => write('second'));
  expect(record.text).toBe('second');
});
