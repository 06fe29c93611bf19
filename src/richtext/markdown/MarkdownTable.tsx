import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { MarkdownViewContext, useMarkdownView } from './MarkdownViewContext';
import type { MarkdownCell } from './markdownTree';

const NARROWEST = 88;

interface MarkdownTableProps {
  rows: MarkdownCell[][];
  children: (cell: MarkdownCell) => ReactNode;
}

/** Columns of one width that share the screen. Where they are too many for it, the table scrolls sideways. */
export function MarkdownTable({ rows, children }: MarkdownTableProps) {
  const { colors } = useTheme();
  const view = useMarkdownView();
  const columns = Math.max(...rows.map((row) => row.length));
  return (
    <ScrollView
      horizontal
      className="rounded-lg border"
      style={{ borderColor: colors.border }}
      contentContainerClassName="grow"
    >
      <View className="grow">
        {rows.map((row, index) => (
          <View
            key={index}
            className="flex-row"
            style={{ borderTopWidth: index && 1, borderColor: colors.border }}
          >
            {row.map((cell, column) => (
              <View key={column} className="p-2" style={widthOf(1)}>
                <MarkdownViewContext value={{ ...view, textStyle: { ...view.textStyle, ...cellStyle(cell) } }}>
                  {children(cell)}
                </MarkdownViewContext>
              </View>
            ))}
            {row.length < columns && <View style={widthOf(columns - row.length)} />}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

const widthOf = (columns: number) => ({ flexGrow: columns, flexBasis: 0, minWidth: columns * NARROWEST });
const cellStyle = (cell: MarkdownCell) =>
  ({ textAlign: cell.align, fontWeight: cell.isHead ? 'bold' : 'normal' }) as const;
