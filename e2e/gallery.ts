import type { Page, PlaywrightTestOptions } from '@playwright/test';
import { withStage } from './withStage';

// Expo's server may be running, but shows the app.
const test = withStage({ scenarios: 0, webRoot: 'dist/kit', devServerPort: undefined });

/** A flow through the component gallery, which shows what no service would send. */
export function galleryFlow(
  title: string,
  run: (page: Page) => Promise<void>,
  options: Partial<PlaywrightTestOptions> = {},
) {
  test.describe(() => {
    test.use({ reducedMotion: 'no-preference', ...options });
    test(title, ({ page }) => run(page));
  });
}
