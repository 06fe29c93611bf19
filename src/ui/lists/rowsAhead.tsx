import { useLayoutState, type FlashListRef } from '@shopify/flash-list';
import { startTransition, useEffect, useState, type ReactNode, type RefObject } from 'react';
import { View } from 'react-native';

interface WaitingRow {
  index: number;
  draw: (isSeen: boolean) => void;
}

/**
 * For lists whose rows take long to draw. Those that come up beyond the screen are drawn one after the other, each a
 * little at a time, so that the list never keeps a finger waiting. What reaches the screen before its turn is drawn at
 * once. Put each row into a `RowAhead`, and call `drawSeen` whenever the list has moved.
 */
export function useRowsAhead<Item>(list: RefObject<FlashListRef<Item> | null>) {
  return useState(() => rowsAhead(list))[0];
}

type RowsAhead = ReturnType<typeof rowsAhead>;

function rowsAhead<Item>(list: RefObject<FlashListRef<Item> | null>) {
  const waiting = new Set<WaitingRow>();
  let current: WaitingRow | undefined;

  function drawNext() {
    const [next] = waiting;
    current = next;
    if (next) startTransition(() => next.draw(false));
  }

  /** What the list assumes; nothing for a row that people see already. */
  function heightBeyondScreen(index: number) {
    const place = list.current?.getLayout(index);
    if (!list.current || !place) return undefined;
    const top = place.y + list.current.getFirstItemOffset() - list.current.getAbsoluteLastScrollOffset();
    return top > list.current.getWindowSize().height || top + place.height < 0 ? place.height : undefined;
  }

  return {
    heightBeyondScreen,
    /** Gives what ends the waiting: the row was drawn, or isn't wanted any more. */
    wait(row: WaitingRow) {
      waiting.add(row);
      if (!current) drawNext();
      return () => {
        waiting.delete(row);
        if (current === row) drawNext();
      };
    },
    drawSeen() {
      for (const row of waiting) if (heightBeyondScreen(row.index) === undefined) row.draw(true);
    },
  };
}

interface RowAheadProps {
  ahead: RowsAhead;
  index: number;
  children: ReactNode;
}

/** Until it is drawn it takes the room that the list has planned for it, and nothing moves. */
export function RowAhead({ ahead, index, children }: RowAheadProps) {
  const [plannedHeight] = useState(() => ahead.heightBeyondScreen(index));
  const [isDrawn, setDrawn] = useLayoutState(plannedHeight === undefined);
  useEffect(() => {
    // Beyond the screen the list may find out about the new height by itself.
    return isDrawn ? undefined : ahead.wait({ index, draw: (isSeen) => setDrawn(true, !isSeen) });
  }, [ahead, index, isDrawn, setDrawn]);
  return isDrawn ? children : <View style={{ height: plannedHeight }} />;
}
