import { conclude, lint, nativeModules, serviceTests, tool, types, unitTests } from './checks';
import { flows } from './flows';

void test();

async function test() {
  const first = await Promise.all([types(), lint(), nativeModules()]);
  const build = await tool('builds for browser and Android', 'node', ['--import', 'tsx', 'scripts/build.ts']);
  const rest = [await unitTests(), await serviceTests()];
  // Without a built app every flow would fail for one and the same reason.
  if (!build.failed) rest.push(...(await flows()));
  conclude([...first, build, ...rest]);
}
