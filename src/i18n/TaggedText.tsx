import type { Namespace, ParseKeys, TFunction } from 'i18next';
import { cloneElement, Fragment, type ReactElement, type ReactNode } from 'react';
import { thinAccents } from '@/platform/thinAccents';

interface TaggedTextProps<Ns extends Namespace> {
  t: TFunction<Ns>;
  i18nKey: ParseKeys<Ns>;
  values?: Record<string, string | number>;
  /** What stands for `<name>…</name>` and `<name/>` of the text. */
  components: Record<string, ReactElement<{ children?: ReactNode }>>;
}

/**
 * A text in which tags mark stretches that are more than text, such as a link. Values are filled in last: a
 * scenario called "<b>" shows as it is called.
 */
export function TaggedText<Ns extends Namespace>({ t, i18nKey, values = {}, components }: TaggedTextProps<Ns>) {
  const translate = t as unknown as (key: ParseKeys<Ns>, options: object) => string;
  const template = translate(i18nKey, { count: values.count, skipInterpolation: true });
  const fill = (text: string) => text.replace(/{{(\w+)}}/g, (_, name: string) => thinAccents(String(values[name] ?? '')));

  const parts: ReactNode[] = [];
  let end = 0;
  for (const match of template.matchAll(/<(\w+)\s*\/>|<(\w+)>(.*?)<\/\2>/g)) {
    const [whole, single, wrapper, words] = match;
    const component = components[single ?? wrapper ?? ''];
    parts.push(fill(template.slice(end, match.index)));
    if (component) parts.push(wrapper ? cloneElement(component, undefined, fill(words ?? '')) : component);
    else parts.push(fill(words ?? ''));
    end = match.index + whole.length;
  }
  parts.push(fill(template.slice(end)));
  // The parts are told apart by their place alone, which only changes with the text.
  return parts.map((part, index) => <Fragment key={index}>{part}</Fragment>);
}
