import { execFileSync } from 'node:child_process';
import { type Browser, chromium } from 'playwright-core';

/** A Chromium of this machine: the one that CHROMIUM names, or one on the PATH. */
function installed(): string | undefined {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  for (const name of ['chromium', 'chromium-browser', 'google-chrome']) {
    try {
      return execFileSync('which', [name], { encoding: 'utf8' }).trim();
    } catch {
      // Not this one.
    }
  }
  return undefined;
}

/** Else the Chromium that comes as a package; this setting makes it bring the system libraries along. */
async function packaged(): Promise<string> {
  process.env.AWS_EXECUTION_ENV ??= 'AWS_Lambda_nodejs22.x';
  const { default: bundled } = await import('@sparticuz/chromium');
  return bundled.executablePath();
}

/** A headless browser that draws WebGL in software, so that pictures are the same on every machine. */
export async function openBrowser(): Promise<Browser> {
  const args = ['--use-gl=angle', '--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--ignore-gpu-blocklist'];
  return chromium.launch({ executablePath: installed() ?? (await packaged()), args, headless: true });
}
