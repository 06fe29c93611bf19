import type { User } from '../data/users';
import type { StatusSeeder } from './statusSeeder';

const DOORS: Readonly<Record<string, readonly string[]>> = {
  en: ['Stairs.', 'Another door.', 'The dog.', 'My own handwriting.', 'Tea, still warm.', 'Tuesday.', 'The goose.'],
  zh: ['楼梯。', '另一扇门。', '还热着的茶。', '我自己的字迹。', '星期二。', '一盏灯。'],
  ja: ['階段。', 'もう一枚の扉。', '昨日の私。', 'まだ温かいお茶。', '海。'],
  ko: ['계단.', '또 다른 문.', '어제의 나.', '아직 따뜻한 차.'],
};

const TALE = [
  'The lift stopped between two floors, and somebody knocked from below.',
  'We knocked back. It seemed polite.',
  'The knocking asked a question. It had the rhythm of one.',
  'Nobody at the table knew Morse. The doctor claimed to.',
  'The doctor translated: “How many are you?”',
  'We were four. We knocked five times, to be safe.',
  'There was a long pause, and then an apology.',
  'The lift went on, upwards, past the top floor.',
  'That is where we stopped for the night.',
  'You cannot stop there.',
  'We did. Next session is on Friday.',
  'I will be counting the days, and the floors.',
];

/** A question with more answers than a page holds, one of which leads deep. */
export function addThread({ add }: StatusSeeder, someone: (language: string) => User) {
  const language = 'en';
  const teller = someone(language);
  const question = add(teller, 9, { content: 'In one word: what is behind the door?', language });
  Object.entries(DOORS).forEach(([spoken, answers], turn) => {
    answers.forEach((content, n) => {
      add(someone(spoken), 8.8 - n * 0.9 - turn * 0.2, { content, language: spoken, replyId: question.id });
    });
  });
  let last = question;
  TALE.forEach((content, n) => {
    last = add(n % 2 === 0 ? teller : someone(language), 8 - n * 0.5, { content, language, replyId: last.id });
  });
}
