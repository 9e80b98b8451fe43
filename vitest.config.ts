import { execFileSync } from 'node:child_process';
import { setFlagsFromString } from 'node:v8';
import { defineConfig } from 'vitest/config';
import { quickFolder, TestOrder, testFiles } from './tools/testRun.ts';

// Each worker compiles the same functions for itself: only those that run often are worth the machine code.
// Newer releases of Node.js don't know the flag any more.
const flags = execFileSync(process.execPath, ['--v8-options'], { encoding: 'utf8' });
if (flags.includes('--interrupt-budget ')) setFlagsFromString('--interrupt-budget=400000');

// Tests run in the same place everywhere: one with summer time, and not that of their servers.
process.env.TZ = 'America/New_York';

export default defineConfig({
  test: {
    // Lighter than processes, of which most tests need none.
    pool: 'threads',
    // What a passing test logs is nobody's concern.
    silent: 'passed-only',
    // Nor is what one logs while its worker ends.
    onUnhandledError: ({ message }) => !message?.includes('"onUserConsoleLog" was pending'),
    // A busy machine is no fault.
    testTimeout: 120_000,
    hookTimeout: 120_000,
    expect: { poll: { timeout: 30_000 } },
    sequence: { sequencer: TestOrder },
    projects: [
      { extends: true, test: { name: 'alone', include: testFiles(true), globalSetup: 'tools/chromium.ts' } },
      {
        extends: true,
        test: {
          name: 'together',
          include: testFiles(false),
          isolate: false,
          env: { TMPDIR: quickFolder() },
        },
      },
    ],
  },
});
