import { useEffect, useState, type ComponentType } from 'react';

const FIRST_SCREEN = 1500;
const NEXT_TRY = 5000;

/** Loads the hosts once the first screen has had its turn. What was opened before then shows as they arrive. */
export function LateHosts() {
  const [Hosts, setHosts] = useState<ComponentType | null>(null);

  useEffect(() => {
    let timer = setTimeout(load, FIRST_SCREEN);
    function load() {
      import('./Hosts').then(
        (module) => setHosts(() => module.Hosts),
        () => (timer = setTimeout(load, NEXT_TRY)), // offline in the browser
      );
    }
    return () => clearTimeout(timer);
  }, []);

  return Hosts && <Hosts />;
}
