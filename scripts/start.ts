import type { ChildProcess } from 'node:child_process';
import { whenParentEnds } from '../service/whenParentEnds';
import { freePort, run } from './run';

void start();

/** The stand-in and Expo's server behind one address, with live reload. When one of them ends, so does the other. */
async function start() {
  const port = process.env.PORT || '4600';
  const expoPort = String(await freePort());
  const service = run('node', ['--import', 'tsx', 'service/main.ts'], {
    env: { ...process.env, PORT: port, EXPO_DEV_PORT: expoPort },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const expo = run('expo', ['start', '--web', '--port', expoPort], {
    env: { ...process.env, BROWSER: 'none', EXPO_OFFLINE: '1' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  // Its own address leads to the app without a service.
  const isOfUse = (line: string) => !line.includes(`localhost:${expoPort}`);
  expo.stdout?.on('data', (text) => process.stdout.write(String(text).split('\n').filter(isOfUse).join('\n')));
  endTogether([service, expo]);

  // Its first line says that it listens.
  service.stdout?.once('data', () => {
    const address = `http://localhost:${port}/phone`;
    console.log(`\nOrvanel at phone size: ${address}`);
    console.log('Sign in as reader@example.com with the password orvanel-demo.');
    console.log('At the first start the page stays empty for half a minute, until all is packed.\n');
    openBrowser(address);
  });
}

function endTogether(children: ChildProcess[]) {
  let isEnding = false;
  const end = (code: number) => {
    if (isEnding) return;
    isEnding = true;
    for (const child of children) child.kill();
    process.exitCode = code;
  };
  for (const child of children) child.on('exit', (code) => end(code ?? 0));
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, () => end(0));
  whenParentEnds(() => end(0));
}

const OPENERS: Partial<Record<NodeJS.Platform, string>> = { darwin: 'open', linux: 'xdg-open' };

function openBrowser(address: string) {
  const opener = OPENERS[process.platform];
  if (!opener || process.env.CI) return;
  // Without a desktop there is nothing to open it with; the address stands above.
  run(opener, [address], { stdio: 'ignore', detached: true }).on('error', () => undefined).unref();
}
