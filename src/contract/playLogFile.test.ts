/*
 * Checks which file names count as logs, and that a log file is accepted only when its name and
 * its https address carry the same extension.
 */
import { playLogFileSchema } from './playLogFile';
import { isPlayLogFileName } from './playLogName';

test.each([
  ['Session.LOG', true],
  ['notes.tar.7z', true],
  ['.txt', true],
  ['notes', false],
  ['notes.', false],
  ['txt', false],
  ['notes.txt.exe', false],
])('is %s a log? %s', (name, expected) => {
  expect(isPlayLogFileName(name)).toBe(expected);
});

test.each([
  ['the same extension in capitals', 'log.txt', 'https://files.example/a/log.TXT?v=1.pdf', undefined],
  ['another file behind the address', 'log.txt', 'https://files.example/a/log.pdf', 'Not a log file'],
  ['an address without extension', 'log.txt', 'https://files.example/log', 'Not a log file'],
  ['a name that is no log', 'run.exe', 'https://files.example/run.exe', 'Not a log file'],
  ['a script in place of an address', 'log.txt', 'javascript:alert(1)//log.txt', 'Invalid URL'],
  ['plain http', 'log.txt', 'http://files.example/log.txt', 'Invalid URL'],
])('%s', (_, name, url, message) => {
  // A size of 0 is valid, so the result depends on name and address alone. An undefined message
  // means that parsing succeeded.
  expect(playLogFileSchema.safeParse({ name, url, size: 0 }).error?.issues[0]?.message).toBe(message);
});
