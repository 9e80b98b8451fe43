import { type Browser, chromium } from 'playwright-core';
import { findChromium } from './chromium';

/** A headless browser that draws WebGL in software, so that pictures are the same on every machine. */
export async function openBrowser(): Promise<Browser> {
  const args = ['--use-gl=angle', '--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--ignore-gpu-blocklist'];
  const executablePath = await findChromium();
  return chromium.launch({ executablePath, channel: executablePath ? undefined : 'chrome', args, headless: true });
}
