import { useEffect, useState, type ComponentType } from 'react';

const FIRST_SCREEN = 1500;
const NEXT_TRY = 5000;

/**
 * Loads what nobody needs for the first screen once that has had its turn. What was opened before then shows as it
 * arrives.
 */
export function Late({ load }: { load: () => Promise<ComponentType> }) {
  const [Component, setComponent] = useState<ComponentType | null>(null);

  useEffect(() => {
    let timer = setTimeout(start, FIRST_SCREEN);
    function start() {
      load().then(
        (component) => setComponent(() => component),
        () => (timer = setTimeout(start, NEXT_TRY)), // offline in the browser
      );
    }
    return () => clearTimeout(timer);
  }, [load]);

  return Component && <Component />;
}
