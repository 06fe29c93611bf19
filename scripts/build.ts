import { exportApp } from './exportApp';
import { sizes } from './sizes';

void build();

async function build() {
  // One after the other: each takes all cores as it is.
  for (const target of ['web', 'android'] as const) {
    const { code, output } = await exportApp(target);
    if (code !== 0) {
      console.error(output);
      process.exit(code);
    }
  }
  console.log(await sizes());
}
