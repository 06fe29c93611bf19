import { useEffect, useState, type ComponentType } from 'react';

const NEXT_TRY = 5000;

interface LateProps {
  load: () => Promise<ComponentType>;
  /** Milliseconds, counted from when the screen stands. */
  after: number;
}

/** Loads what nobody needs for the first screen once that has had its turn. */
export function Late({ load, after }: LateProps) {
  const [Component, setComponent] = useState<ComponentType | null>(null);

  useEffect(() => {
    let timer = setTimeout(start, after);
    function start() {
      load().then(
        (component) => setComponent(() => component),
        () => (timer = setTimeout(start, NEXT_TRY)), // offline in the browser
      );
    }
    return () => clearTimeout(timer);
  }, [load, after]);

  return Component && <Component />;
}
