import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { SideScroll } from '@/ui/lists/SideScroll';
import { MarkdownViewContext, useMarkdownView } from './MarkdownViewContext';
import type { MarkdownCell } from './markdownTree';

interface MarkdownTableProps {
  rows: MarkdownCell[][];
  children: (cell: MarkdownCell) => ReactNode;
}

/** The columns share the screen by what they hold. Where they are too many for it, the table scrolls sideways. */
export function MarkdownTable({ rows, children }: MarkdownTableProps) {
  const { colors } = useTheme();
  const view = useMarkdownView();
  const columns = columnShares(rows);
  const widthOf = (shares: number[]) => {
    const share = shares.reduce((sum, one) => sum + one, 0);
    return { flexGrow: share, flexBasis: 0, minWidth: share * LETTER * view.look.fontSize };
  };
  return (
    <SideScroll
      style={{ borderWidth: 1, borderRadius: 8, borderColor: colors.border }}
      contentContainerStyle={{ flexGrow: 1 }}
    >
      <View className="grow">
        {rows.map((row, index) => (
          <View
            key={index}
            className="flex-row"
            style={{ borderTopWidth: index && 1, borderColor: colors.border }}
          >
            {row.map((cell, column) => (
              // A browser would make a column as wide as its longest text in one line.
              <View
                key={column}
                className="p-2 web:contain-inline-size"
                style={widthOf(columns.slice(column, column + 1))}
              >
                <MarkdownViewContext value={{ ...view, textStyle: { ...view.textStyle, ...cellStyle(cell) } }}>
                  {children(cell)}
                </MarkdownViewContext>
              </View>
            ))}
            {row.length < columns.length && <View style={widthOf(columns.slice(row.length))} />}
          </View>
        ))}
      </View>
    </SideScroll>
  );
}

/** The width of a letter as a share of its font size. */
const LETTER = 0.56;
const PADDING = 2;
const LONGEST = 10;

/** In letters. A long text may take more lines, so that a short one beside it keeps to one. */
function columnShares(rows: MarkdownCell[][]) {
  const shares: number[] = [];
  for (const row of rows) {
    row.forEach(({ text }, column) => {
      // Chinese characters are twice as wide as letters.
      const length = text.slice(0, LONGEST).replace(/[\u3000-\uffff]/g, 'xx').length;
      shares[column] = Math.max(shares[column] ?? 0, PADDING + Math.min(LONGEST, length));
    });
  }
  return shares;
}

const cellStyle = (cell: MarkdownCell) =>
  ({ textAlign: cell.align, fontWeight: cell.isHead ? 'bold' : 'normal' }) as const;
