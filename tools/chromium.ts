import { execFileSync } from 'node:child_process';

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

/** Else the Chromium that comes as a package, for Linux; this setting makes it bring the system libraries along. */
async function packaged(): Promise<string | undefined> {
  if (process.platform !== 'linux') return undefined;
  process.env.AWS_EXECUTION_ENV ??= 'AWS_Lambda_nodejs22.x';
  const { default: bundled } = await import('@sparticuz/chromium');
  return bundled.executablePath();
}

/** Where the browser lies that tests and tools use; nothing where only the Chrome of this computer can be it. */
export async function findChromium(): Promise<string | undefined> {
  return installed() ?? (await packaged());
}

/** Before all tests: two files that unpacked the packaged browser at once would be in each other's way. */
export async function setup(): Promise<void> {
  await findChromium();
}
