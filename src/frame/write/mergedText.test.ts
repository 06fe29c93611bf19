import { mergedText } from './mergedText';

const fold = (plot: string, title = 'Spoiler') => `<details>\n<summary>${title}</summary>\n\n${plot}\n\n</details>`;
const text = (...paragraphs: string[]) => paragraphs.join('\n\n');
const code = (dark: string, late: string) => `\`\`\`\nif (${dark}) {\n  roll()\n\n}\nif (${late}) {\n  sleep()\n}\n\`\`\``;

test.each<[string, ...string[]]>([
  // what was opened, what was made of it, what there is by now, and both
  ['a word and a paragraph', text('One.', 'Two.'), text('One!', 'Two.'), text('One.', 'Two.', 'Three.'), text('One!', 'Two.', 'Three.')],
  ['two first words', '', 'Here.', 'There.', text('There.', 'Here.')],
  ['lines of one paragraph', 'Dice\nTea\n\nThe end.', 'Two dice\nTea\n\nThe end.', 'Dice\nTea\nCake\n\nThe end.', 'Two dice\nTea\nCake\n\nThe end.'],
  ['a new last line', 'Dice\nTea', 'Dice\nTea\nCake', 'Dice\nTea\n\nThe end.', 'Dice\nTea\nCake\n\nThe end.'],
  ['an indented line', '- a\n- b', '- a\n  - b', '- a\n- b\n- c', '- a\n  - b\n- c'],
  ['a sub-item and the next item', '- a\n- b', '- a\n  - x\n- b', '- a\n- B', '- a\n  - x\n- B'],
  ['a first item removed', 'Bring:\n\n- dice\n- tea', 'Bring:\n\n- tea', 'Bring this:\n\n- dice\n- tea', 'Bring this:\n\n- tea'],
  ['blanks taken away', '    One.', 'One.', text('    One.', 'Two.'), text('One.', 'Two.')],
  ['code whose lines occur twice', code('a', 'b'), code('A', 'b'), code('a', 'B'), code('A', 'B')],
  ['lines that a browser has ended its way', 'One.\r\nTwo.\r\nThree.', 'One!\nTwo.\nThree.', 'One.\r\nTwo.\r\nThree!', 'One!\nTwo.\nThree!'],
  ['one paragraph of both', text('One.', 'Two.', 'Three.'), text('One.', 'Mine.', 'Three.'), text('One.', 'Theirs.', 'Three.'), text('One.', 'Theirs.', 'Mine.', 'Three.')],
  ['words that stand there already', 'One.', text('One.', 'Mine.'), text('One!', 'Mine.', 'Theirs.'), text('One!', 'Mine.', 'Theirs.')],
  ['equal lines', text('* * *', 'One.', '* * *'), text('* * *', 'One!', '* * *'), text('* * *', 'One.', '* * *', 'Two.'), text('* * *', 'One!', '* * *', 'Two.')],
  ['a fold each', fold('The goose.'), text(fold('The goose.'), fold('The cook.')), text(fold('The duck.'), fold('The goose.')), text(fold('The duck.'), fold('The goose.'), fold('The cook.'))],
  ['one fold of two removed', text(fold('The goose.'), fold('The cook.')), fold('The cook.'), text(fold('The goose.'), fold('The cook.'), 'Fun!'), text(fold('The cook.'), 'Fun!')],
  ['both in one fold', fold('The goose.'), fold('The goose!'), fold('A goose.'), text(fold('A goose.'), fold('The goose!'))],
  ['words that somebody else has folded', text('Fun.', 'A goose.'), text('Fun.', 'The goose.'), text('Fun.', fold('A goose.')), text('Fun.', fold('A goose.'), '<details>\n\nThe goose.\n\n</details>')],
  ['one of the words that somebody else has folded', text('One.', 'Two.', 'Three.'), text('One.', 'Two!', 'Three.'), text(fold(text('One.', 'Two.')), 'Three.'), text(fold(text('One.', 'Two.')), '<details>\n\nTwo!\n\n</details>', 'Three.')],
  ['words folded here and changed elsewhere', 'A goose.', fold('A goose.'), 'The goose.', text('<details>\n\nThe goose.\n\n</details>', fold('A goose.'))],
  ['a fold within a fold', fold(text('One.', fold('Two.'), 'Three.')), fold(text('One.', fold('Two.'), 'Four.')), text('Fun!', fold(text('One.', fold('Two.'), 'Three.'))), text('Fun!', fold(text('One.', fold('Two.'), 'Four.')))],
])('a text that two people changed has both: %s', (_, opened, now, newest, both) => {
  expect(mergedText(opened!, now!, newest!)).toBe(both);
});
