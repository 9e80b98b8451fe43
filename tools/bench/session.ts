import { merge } from 'es-toolkit';
import { tables } from '../../content/index';
import { services } from '../../src/app/services';
import { sessionFeatures } from '../../src/app/sessionFeatures';
import { mergeData } from '../../src/data/mergeData';
import { ReminderProxy } from '../../src/data/reminders/ReminderProxy';
import { AppMain } from '../../src/foundation/AppMain';
import { connectorHelper } from '../../src/net/connection/connectorHelper';
import { setFeatures } from '../../src/net/features';
import { netGameDataHelper } from '../../src/net/netGameDataHelper';
import type { PushBody } from '../../src/net/protocol';
import { atMost, type Figure, median, timeEach } from './figures';

const unitCount = 1000;
const itemCount = 3000;
const frame = 1000 / 60;

/** The stores of a running client with a big account, and what a push or a change of one thing costs there. */
export function session(): Figure[] {
  quietly(login);
  return [bigPush(), mergeRule(), ...accountBonus(), redDots()];
}

/** As many kinds of items as a big bag holds: those of the tables, again and again under new ids. */
const items = Array.from({ length: itemCount }, (_, i) => {
  const row = tables.item[i % tables.item.length];
  return i < tables.item.length ? row : { ...row, id: 9_000_000 + i };
});

function login(): void {
  AppMain.use(services);
  AppMain.Invoke.Config.take({ tables: { ...tables, item: items } });
  setFeatures(sessionFeatures);
  netGameDataHelper.addEvents();
  sessionFeatures.registerReminder!();
  push('on_login_data', { userData: { userId: 1, level: 60, vip: 3 }, bagData: bag() } as PushBody<'on_login_data'>);
  if (AppMain.Invoke.heroData.getDatas(true).length !== unitCount) throw new Error('the login data was refused');
}

function bag() {
  const types = tables.hero.map(({ id }) => id);
  const unit = (i: number) => ({
    id: types[i % types.length],
    idAlias: `u${i}`,
    level: 1 + (i % 90),
    steps: 1,
    star: 3,
    lock: 0,
    syncLevel: 0,
    syncHeroSteps: 0,
    pilotIdAlias: '',
  });
  return {
    heroList: Array.from({ length: unitCount }, (_, i) => unit(i)),
    propList: items.map(({ id }) => ({ id, num: 5 })),
  };
}

/** As it comes off the socket: checked against its type, decoded, merged, worked out, announced. */
function push<Name extends 'on_login_data' | 'on_bag_change'>(name: Name, body: PushBody<Name>): void {
  connectorHelper['receivePush'](name, body);
}

function bigPush(): Figure {
  const pushOf = (level: number): PushBody<'on_bag_change'> => ({
    heroMap: Object.fromEntries(Array.from({ length: unitCount }, (_, i) => [`u${i}`, { level }])),
  });
  const times = quietly(() =>
    Array.from({ length: 30 }, (_, round) => {
      const body = pushOf(10 + round);
      const begin = performance.now();
      push('on_bag_change', body);
      return performance.now() - begin;
    }),
  );
  return atMost(2 * frame, ' ms', 'a push that changes 1,000 units', median(times));
}

/** What strengthens every unit: no dearer than the units one by one, and spread over frames. */
function accountBonus(): Figure[] {
  const { heroData } = AppMain.Invoke;
  const units = heroData.getDatas(true);
  const [all, one, first] = quietly(() =>
    timeEach(
      21,
      1,
      () => heroData.updateHeroAttrs(units),
      () => {
        for (const unit of units) heroData.updateSingleHeroAttr(unit);
      },
      () => heroData.upateAllHeroAttr(),
    ),
  );
  return [
    atMost(1000, ' times one', 'a bonus for 1,000 units', (all / one) * unitCount),
    atMost(frame / 4, ' ms', 'what one frame has of it', first),
  ];
}

/** The merge rule against a plain deep merge, on the same change of the same record. */
function mergeRule(): Figure {
  const units = (level: number) =>
    Object.fromEntries(
      Array.from({ length: unitCount }, (_, i) => [
        `u${i}`,
        { id: i, idAlias: `u${i}`, level, star: 3, wearEquipMap: { [`e${i}`]: { pos: 1, id: 3 } }, reformMap: {} },
      ]),
    );
  const delta = Object.fromEntries(
    Array.from({ length: unitCount }, (_, i) => [`u${i}`, { level: i, wearEquipMap: { [`e${i}`]: { pos: 2 } } }]),
  );
  const [target, plainTarget] = [{ heroMap: units(1) }, { heroMap: units(1) }];
  const [ours, plain] = timeEach(
    31,
    20,
    () => mergeData(target, { heroMap: delta }),
    () => merge(plainTarget, { heroMap: delta }),
  );
  return atMost(2, ' × the plain one', "the merge rule against es-toolkit's deep merge", ours / plain);
}

/** A badge for each kind of dot that counts: one change, of each kind in turn, against counting everything. */
function redDots(): Figure {
  const registered = [...ReminderProxy['$registeredCmds']];
  const kinds = quietly(() => registered.flatMap(([kind, count]) => (needsUnit(count) ? [] : kind)));
  for (const kind of kinds) {
    ReminderProxy.registerReminder({}, kind, () => void ReminderProxy.getReminderCount(kind));
  }
  const changeOne = (call: number) => {
    ReminderProxy.changeValue(kinds[call % kinds.length]);
    ReminderProxy['runBatch']();
  };
  const [batch] = quietly(() => timeEach(5, kinds.length, changeOne));
  const [recount] = quietly(() => timeEach(11, 1, () => ReminderProxy.changeAllReminder()));
  // Their timers would count on beside the next benchmarks, whose tables know none of these items.
  ReminderProxy['$badgeDic'].clear();
  return atMost(25, ' %', 'red dots: a batch after one change, of a full recount', (100 * batch) / recount);
}

/** The dots of a single unit can't be counted without it. */
function needsUnit(count: unknown): boolean {
  try {
    if (typeof count === 'function') count();
    return false;
  } catch {
    return true;
  }
}

/** The client's log isn't what is measured here. */
function quietly<T>(work: () => T): T {
  const { log, info, debug, warn, error } = console;
  Object.assign(console, { log() {}, info() {}, debug() {}, warn() {} });
  try {
    return work();
  } finally {
    Object.assign(console, { log, info, debug, warn, error });
  }
}
