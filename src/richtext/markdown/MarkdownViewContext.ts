import { createContext, useContext } from 'react';
import type { TextStyle } from 'react-native';
import { MARKDOWN_LOOKS, type MarkdownLook } from '../markdownLooks';

interface MarkdownViewValue {
  look: MarkdownLook;
  /** Of the running text. */
  textStyle: TextStyle;
  onLinkPress: (destination: string) => void;
}

export const MarkdownViewContext = createContext<MarkdownViewValue>({
  look: MARKDOWN_LOOKS.base,
  textStyle: {},
  onLinkPress: () => undefined,
});

export const useMarkdownView = () => useContext(MarkdownViewContext);
