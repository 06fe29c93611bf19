import { caretAt, splitAtSelection, type TextEdit } from './textEdit';

interface Block {
  markdown: string;
  /** Where in the block writing goes on; null for behind it. */
  caret: number | null;
}

/** Replaces the selection by a block with an empty line before and after it. */
function insertBlock(build: (selected: string) => Block): TextEdit {
  return (before) => {
    const { head, selected, tail } = splitAtSelection(before);
    const { markdown, caret } = build(selected);
    const lead = head === '' ? '' : missingBreaks(/\n{0,2}$/.exec(head));
    const trail = missingBreaks(/^\n{0,2}/.exec(tail));
    const start = head.length + lead.length;
    return {
      text: head + lead + markdown + trail + tail,
      selection: caretAt(start + (caret ?? markdown.length + trail.length)),
    };
  };
}

const missingBreaks = (breaks: RegExpExecArray | null) => '\n'.repeat(2 - (breaks?.[0].length ?? 0));

export function detailsBlock(summary: string): TextEdit {
  return insertBlock((selected) => {
    const start = `<details>\n<summary>${summary}</summary>\n\n${selected}`;
    return { markdown: `${start}\n\n</details>`, caret: start.length };
  });
}

export function imageBlock(name: string, url: string): TextEdit {
  return insertBlock(() => ({ markdown: `![${name.replace(/[[\]]/g, '')}](${url})`, caret: null }));
}
