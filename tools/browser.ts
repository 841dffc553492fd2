// A headless browser for screenshots and tests: the installed one, or one from npm that needs no installing.
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome', 'msedge'];
const PLACES = [
  ...(process.env.PATH ?? '').split(delimiter),
  ...['Google Chrome', 'Microsoft Edge'].map(name => `/Applications/${name}.app/Contents/MacOS`),
  ...[process.env.PROGRAMFILES, process.env['PROGRAMFILES(X86)'], process.env.LOCALAPPDATA].flatMap(folder =>
    ['Google\\Chrome', 'Microsoft\\Edge'].map(name => `${folder}\\${name}\\Application`),
  ),
];

function installed(): string | undefined {
  const names = [...NAMES, 'Google Chrome', 'Microsoft Edge', 'chrome.exe', 'msedge.exe'];
  return [process.env.CHROMIUM ?? '', ...PLACES.flatMap(place => names.map(name => join(place, name)))].find(file => file && existsSync(file));
}

/** Unpacks the browser and, when the machine lacks them, the libraries that it needs. */
async function unpacked(): Promise<string> {
  if (process.platform !== 'linux') throw new Error('This needs Chrome, Chromium or Edge: install one, or name its program in CHROMIUM.');
  // the package unpacks its libraries only where it believes that it runs on AWS Lambda
  process.env.AWS_EXECUTION_ENV ??= 'AWS_Lambda_nodejs20.x';
  const { default: pack } = await import('@sparticuz/chromium');
  return pack.executablePath();
}

/** The path of the browser's program. It is unpacked on first use, so call this once before several processes need it. */
export const findBrowser = async () => installed() ?? (await unpacked());

export async function openBrowser(...flags: string[]): Promise<Browser> {
  const executablePath = await findBrowser();
  const asRoot = process.getuid?.() === 0;
  return chromium.launch({
    executablePath,
    chromiumSandbox: !asRoot,
    args: ['--use-gl=angle', '--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--ignore-gpu-blocklist', '--mute-audio', ...flags],
  });
}
