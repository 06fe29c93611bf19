// Runs before `npm start` and `npm test`, with whatever Node the machine has and nothing installed yet.
import { spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';

const LEAST_NODE = 20;

if (Number(process.versions.node.split('.')[0]) < LEAST_NODE) {
  stop(`Orvanel needs Node ${LEAST_NODE} or newer to begin with. This is Node ${process.versions.node}.`);
}
installPackages();
if (process.argv.includes('--browser')) installBrowser();

function installPackages() {
  const installed = 'node_modules/.package-lock.json';
  if (existsSync(installed) && statSync(installed).mtimeMs >= statSync('package-lock.json').mtimeMs) return;
  console.log('Installing what the app is built with. This takes a minute or two.');
  // Newer Node comes with the packages themselves, so warnings about this one would only confuse.
  const { status } = run('npm', ['install', '--loglevel=error', '--no-audit', '--no-fund']);
  if (status !== 0) stop('The packages could not be installed. Is this machine online?');
}

function installBrowser() {
  if (process.env.CHROMIUM || hasCommand('chromium-headless-shell')) return;
  // The whole browser does as well, with twice the work for the processor.
  const hasWhole = hasCommand('chromium');
  if (!hasCommand('apt-get')) {
    if (hasWhole) return;
    stop('The tests need Chromium. Install it, and name it in the setting CHROMIUM if it is not on the PATH.');
  }
  console.log('Installing a browser for the tests.');
  const root = process.getuid?.() === 0 ? [] : ['sudo'];
  const apt = [...root, 'env', 'DEBIAN_FRONTEND=noninteractive', 'apt-get', '-qq'];
  const packages = ['chromium-headless-shell', 'fonts-noto-cjk', 'fonts-noto-color-emoji'];
  run(apt[0], [...apt.slice(1), 'update']);
  const { status } = run(apt[0], [...apt.slice(1), '-y', 'install', ...packages], 'ignore');
  if (status !== 0 && !hasWhole) stop('The browser could not be installed. Is this machine online?');
}

function run(command, args, stdout = 'inherit') {
  return spawnSync(command, args, { stdio: ['ignore', stdout, 'inherit'] });
}

function hasCommand(name) {
  return spawnSync('sh', ['-c', `command -v ${name}`], { stdio: 'ignore' }).status === 0;
}

function stop(reason) {
  console.error(reason);
  process.exit(1);
}
