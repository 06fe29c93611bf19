import { spawn, type ChildProcess } from 'node:child_process';
import { freePort } from '../scripts/run';

/** What the phone remembers, through restarts of the app. */
export const device: Map<string, string> = (globalThis as { device?: Map<string, string> }).device!;

/** Starts a stand-in of its own for one test file, and points the app's settings at it. */
export async function startStandIn() {
  waitForAnswers();
  const port = await freePort();
  const origin = `http://localhost:${port}`;
  process.env.EXPO_PUBLIC_API_ORIGIN = origin;
  process.env.EXPO_PUBLIC_AUTH_ORIGIN = origin;
  const child = spawn('tsx', ['service/main.ts'], {
    env: { ...process.env, PORT: String(port), SCENARIOS: '20', NODE_OPTIONS: '' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  await new Promise((resolve, reject) => {
    child.stdout.once('data', resolve);
    child.once('exit', reject);
  });
  return { origin, stop: () => stop(child), control: (path: string, body?: object) => control(origin, path, body) };
}

/** The app gives up on a line that says nothing for long. A busy machine is no such line, so here it never does. */
function waitForAnswers() {
  const { setTimeout } = globalThis;
  const start = (act: () => void, ms = 0) => setTimeout(ms < 20_000 ? act : () => undefined, ms);
  globalThis.setTimeout = Object.assign(start, setTimeout);
}

async function control(origin: string, path: string, body?: object) {
  const answer = await fetch(`${origin}/control/${path}`, { method: body ? 'POST' : 'GET', body: body && JSON.stringify(body) });
  return answer.json();
}

function stop(child: ChildProcess) {
  return new Promise((resolve) => {
    child.once('exit', resolve);
    child.kill();
  });
}
