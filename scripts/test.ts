import { conclude, lint, nodeTests, tool, types, unitTests } from './checks';
import { FLOWS } from './flows';

void test();

async function test() {
  const first = await Promise.all([types(), lint()]);
  const build = await tool('builds for browser and Android', 'tsx', ['scripts/build.ts']);
  const rest = [await unitTests(), await nodeTests('service', ['service/**/*.test.ts'])];
  // Without a built app every flow would fail for one and the same reason.
  if (!build.failed) rest.push(await nodeTests('flows in the browser', FLOWS));
  conclude([...first, build, ...rest]);
}
