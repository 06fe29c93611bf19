import { formatHex, formatHex8, interpolate, parse } from './hexColors';

test.each([
  ['#000', '#000000ff'],
  ['#5A5FD8', '#5a5fd8ff'],
  ['#1234', '#11223344'],
  ['#0a0b0c80', '#0a0b0c80'],
])('%s is read as %s', (written, read) => {
  expect(formatHex8(parse(written)!)).toBe(read);
});

test('other colours stay as they are written', () => {
  expect(['rgba(255, 255, 255, 0.12)', 'red', '#12345', ''].map(parse)).toEqual(Array(4).fill(undefined));
});

test('thins and mixes as the styles ask', () => {
  expect(formatHex8({ ...parse('#000')!, alpha: 0.3 })).toBe('#0000004d');
  expect(formatHex(interpolate(['#000000', '#ff8000'])(0.5))).toBe('#804000');
});
