import { execSync } from 'node:child_process';
import { readFile } from 'node:fs/promises';
import { chromium } from '@playwright/test';

const source = (name) => readFile(new URL(name, import.meta.url), 'utf8');
const mark = await source('mark.svg');
const logo = `<div style="width:28%">${mark}</div><div style="width:68%">${await source('wordmark.svg')}</div>`;

/** Draws the app's pictures from the drawings beside this file: `node assets/source/export.mjs`. */
const PICTURES = [
  { name: 'orvanel-mark', width: 256, content: mark, share: 1 },
  { name: 'orvanel-logo', width: 720, height: 240, content: logo, share: 1 },
  { name: 'icon', width: 1024, content: mark, share: 0.7, ground: 'radial-gradient(circle at 50% 30%, #ffffff, #dcdcff)' },
  // Launchers cut this one to shapes of their own; only a circle of 61% is never touched.
  { name: 'adaptive-icon', width: 1024, content: mark, share: 0.54 },
  { name: 'splash', width: 800, content: mark, share: 0.9 },
];

const installed = 'command -v chromium-headless-shell || command -v chromium';
const executablePath = process.env.CHROMIUM || execSync(installed, { encoding: 'utf8' }).trim();
const browser = await chromium.launch({ executablePath });
for (const { name, width, height = width, content, share, ground = 'none' } of PICTURES) {
  const page = await browser.newPage({ viewport: { width, height } });
  await page.setContent(`<body style="margin:0;height:100vh;display:grid;place-items:center;background:${ground}">
    <div style="width:${width * share}px;line-height:0;display:flex;align-items:center;justify-content:space-between">${content}</div>`);
  await page.screenshot({ path: `assets/${name}.png`, omitBackground: true });
  await page.close();
}
await browser.close();
