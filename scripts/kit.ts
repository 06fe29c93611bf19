import { freePort, run } from './run';

void kit();

/** The gallery of shared components, with live reload. */
async function kit() {
  const port = process.env.PORT || String(await freePort());
  console.log(`\nThe components of Orvanel: http://localhost:${port}\n`);
  const expo = run('expo', ['start', '--web', '--port', port], {
    // The gallery has routes of its own, and the types of the app's must stay.
    env: { ...process.env, ORVANEL_KIT: '1', EXPO_NO_TYPESCRIPT_SETUP: '1', EXPO_OFFLINE: '1' },
  });
  expo.on('exit', (code) => (process.exitCode = code ?? 0));
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, () => expo.kill());
}
