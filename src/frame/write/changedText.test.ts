import { changedNames, changedText } from './changedText';

const fold = (plot: string, title = 'Spoiler') => `<details>\n<summary>${title}</summary>\n\n${plot}\n\n</details>`;
const text = (...paragraphs: string[]) => paragraphs.join('\n\n');

test.each<[string, ...string[]]>([
  // what was opened, what was made of it, what there is by now, and both
  ['a word and a paragraph', text('One.', 'Two.'), text('One!', 'Two.'), text('One.', 'Two.', 'Three.'), text('One!', 'Two.', 'Three.')],
  ['two first words', '', 'Here.', 'There.', text('There.', 'Here.')],
  ['lines of one paragraph', 'Dice\nTea\n\nThe end.', 'Two dice\nTea\n\nThe end.', 'Dice\nTea\nCake\n\nThe end.', 'Two dice\nTea\nCake\n\nThe end.'],
  ['a new last line', 'Dice\nTea', 'Dice\nTea\nCake', 'Dice\nTea\n\nThe end.', 'Dice\nTea\n\nThe end.\nCake'],
  ['an indented line', '- a\n- b', '- a\n  - b', '- a\n- b\n- c', '- a\n  - b\n- c'],
  ['equal lines', text('* * *', 'One.', '* * *'), text('* * *', 'One!', '* * *'), text('* * *', 'One.', '* * *', 'Two.'), text('* * *', 'One!', '* * *', 'Two.')],
  ['a fold each', fold('The goose.'), text(fold('The goose.'), fold('The cook.')), text(fold('The duck.'), fold('The goose.')), text(fold('The duck.'), fold('The goose.'), fold('The cook.'))],
  ['one fold of two removed', text(fold('The goose.'), fold('The cook.')), fold('The cook.'), text(fold('The goose.'), fold('The cook.'), 'Fun!'), text(fold('The cook.'), 'Fun!')],
  ['both in one fold', fold('The goose.'), fold('The goose!'), fold('A goose.'), text(fold('A goose.'), fold('The goose!'))],
  ['words that somebody else has folded', text('Fun.', 'A goose.'), text('Fun.', 'The goose.'), text('Fun.', fold('A goose.')), text('Fun.', fold('A goose.'), '<details>\n\nThe goose.\n\n</details>')],
  ['words folded here and changed elsewhere', 'A goose.', fold('A goose.'), 'The goose.', text('<details>\n\nThe goose.\n\n</details>', fold('A goose.'))],
  ['a fold within a fold', fold(text('One.', fold('Two.'), 'Three.')), fold(text('One.', fold('Two.'), 'Four.')), text('Fun!', fold(text('One.', fold('Two.'), 'Three.'))), text('Fun!', fold(text('One.', fold('Two.'), 'Four.')))],
])('a text that two people changed has both: %s', (_, opened, now, newest, both) => {
  expect(changedText(opened!, now!, newest!)).toBe(both);
});

test.each([
  ['Lamp, Beacon', 'Lamp, Light , Beacon ', 'Lamp, Beacon, Tower', 'Lamp, Light, Beacon, Tower'],
  ['灯、塔', '灯台、塔', '灯、塔、光', '灯台、塔、光'],
  ['Lamp', 'Lamps ', 'Lamp, Beacon', 'Lamps, Beacon'],
  ['', 'Lamp', 'Beacon', 'Beacon, Lamp'],
])('other names: %s made %s, on %s', (opened, now, newest, both) => {
  expect(changedNames(opened, now, newest)).toBe(both);
});
