import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { runInNewContext } from 'node:vm';

const FIRST_ROUTES = ['_layout', '(drawer)/_layout', '(drawer)/(tabs)/_layout', '(drawer)/(tabs)/index'];

/** What a browser loads until home shows: the scripts that the page names, and those of its routes. */
export async function startUpScripts(folder: string) {
  const page = await readFile(join(folder, 'index.html'), 'utf8');
  const named = [...page.matchAll(/src="([^"]+\.js)"/g)].map((match) => match[1]!);
  const entry = await readFile(join(folder, named.at(-1)!), 'utf8');
  const scriptsOf = readRouteTable(entry);
  const scripts = new Set([...named, ...FIRST_ROUTES.flatMap((route) => scriptsOf(`./${route}.tsx`))]);
  return [...scripts].map((script) => join(folder, script));
}

type Factory = (...parts: unknown[]) => void;
type Dependencies = { paths?: Record<string, string[]> };

/** The bundle's table of routes is the one module that loads dozens of others; run alone, it tells their scripts. */
function readRouteTable(bundle: string): (route: string) => string[] {
  const table = { exports: (_route: string): string[] => [] };
  const define = (factory: Factory, _id: number, dependencies?: Dependencies) => {
    if (Object.keys(dependencies?.paths ?? {}).length < 50) return;
    const load = () => (id: string, paths: Record<string, string[]>) => paths[id];
    factory(null, load, null, null, table, null, dependencies);
  };
  runInNewContext(bundle, { __d: define, __r: () => undefined });
  return table.exports;
}
