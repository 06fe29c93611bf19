import { screen } from '@testing-library/react-native';
import { StyleSheet, type TextStyle } from 'react-native';

interface Shown {
  type: string;
  props: Record<string, unknown>;
  children: (Shown | string)[] | null;
}

/** The screen as a person reads it: blocks apart by " | ", runs of another look as in "bold(not) silent". */
export function shownText() {
  const root = screen.toJSON() as unknown as Shown | Shown[] | null;
  return [root ?? []].flat().flatMap(blocksOf).join(' | ');
}

function blocksOf(node: Shown | string): string[] {
  if (typeof node === 'string') return [node];
  if (node.type === 'Text') return [named(node, runsOf(node))];
  const source = (node.props.source as { uri: string }[] | undefined)?.[0];
  if (source) return [`picture(${source.uri})`];
  const blocks = (node.children ?? []).flatMap(blocksOf);
  const style = node.props.className?.toString() ?? '';
  if (node.props.role === 'button') return [`[${blocks.join(' ')}]`];
  if (style.includes('border-l-4')) return [`quote(${blocks.join(' | ')})`];
  if (style === 'flex-row') return [blocks.join(' ')];
  return blocks;
}

const runsOf = (node: Shown): string =>
  (node.children ?? []).map((run) => (typeof run === 'string' ? run : styled(run, runsOf(run)))).join('');

function named(node: Shown, text: string) {
  return node.props.role === 'heading' ? `h${String(node.props['aria-level'])}(${text})` : text;
}

function styled(run: Shown, text: string) {
  if (run.props.role === 'link') return `link(${text})`;
  const style: TextStyle = StyleSheet.flatten(run.props.style as TextStyle) ?? {};
  const looks = [
    style.fontWeight === 'bold' && 'bold',
    style.fontStyle === 'italic' && 'italic',
    style.fontFamily === 'monospace' && 'code',
    style.textDecorationLine,
    style.color,
    style.fontFamily !== 'monospace' && style.backgroundColor && `on ${String(style.backgroundColor)}`,
  ].filter(Boolean);
  return looks.length ? `${looks.join(' ')}(${text})` : text;
}
