import { createContext, useContext, type ReactNode } from 'react';
import type { TextStyle } from 'react-native';
import { MARKDOWN_LOOKS, type MarkdownLook } from '../markdownLooks';

interface MarkdownViewValue {
  look: MarkdownLook;
  /** Of the running text. */
  textStyle: TextStyle;
  onLinkPress: (destination: string) => void;
  /** For what stands in running text and is more than text, such as custom emoji. */
  drawText?: (text: string) => ReactNode;
}

export const MarkdownViewContext = createContext<MarkdownViewValue>({
  look: MARKDOWN_LOOKS.base,
  textStyle: {},
  onLinkPress: () => undefined,
});

export const useMarkdownView = () => useContext(MarkdownViewContext);
