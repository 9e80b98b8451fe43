/*
 * Runs the measurements one after another and prints a line for each figure, while `missed`
 * gathers the count that decides the exit code. The first six groups need no workbench; the rest
 * share the one opened after them, which is closed even when a measurement throws.
 */
import { battle } from './battle';
import { captains } from './captains';
import { download } from './download';
import { draws } from './draws';
import type { Figure } from './figures';
import { firstFight } from './firstFight';
import { leaks } from './leaks';
import { records } from './records';
import { requests } from './requests';
import { session } from './session';
import { simulation } from './simulation';
import { slowPhone } from './slowPhone';
import { tables } from './tables';
import { Workbench } from './Workbench';

/** npm run bench: what the client costs, each figure beside what it must reach. Exit code 1 when one is missed. */
let missed = 0;

/**
 * A figure without a limit is printed as information, yet its `ok` still counts: it has to be true
 * to leave the exit code at 0.
 */
function print(figures: Figure[]): void {
  for (const { name, measured, limit, ok } of figures) {
    const verdict = limit ? `${limit}: ${ok ? 'ok' : 'MISSED'}` : 'for information';
    console.log(`${name.padEnd(62)} ${measured.padEnd(22)} ${verdict}`);
    if (!ok) missed++;
  }
}

print(tables());
print(session());
print(simulation());
print(records());
print(await requests());
print(await captains());

const bench = await Workbench.open();
try {
  print(await bench.run('tree'));
  print(await bench.run('list'));
  print(await bench.run('stage'));
  print(await bench.run('salvo'));
  print(await download(bench));
  // These yield one figure at a time, so lines already printed remain if a later measurement
  // throws.
  for await (const figure of slowPhone(bench)) print([figure]);
  for await (const figure of firstFight(bench)) print([figure]);
  for await (const figure of battle(bench)) print([figure]);
  for await (const figure of draws(bench)) print([figure]);
  for await (const figure of leaks(bench)) print([figure]);
} finally {
  await bench.close();
}
// The stores of the session keep timers.
process.exit(missed ? 1 : 0);
