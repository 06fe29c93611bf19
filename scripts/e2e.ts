import { buildIfMissing } from './buildIfMissing';
import { conclude } from './checks';
import { flows } from './flows';

void test();

async function test() {
  await buildIfMissing();
  conclude(await flows(process.argv[2]));
}
