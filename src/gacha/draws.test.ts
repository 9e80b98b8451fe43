/*
 * Plays the draws from end to end against a test client: it opens screens, taps nodes found by
 * name, and compares tickets, units and cards before and after. Most tests wait with client.pass
 * until a condition on the node tree or the data holds, so the order of taps and waits matters.
 * The last two check rules directly, without opening a screen. A fixed clock and a seeded random
 * source keep the runs repeatable.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { BUILD_TICKET, LIMITED_TICKET, WISH_TICKET } from '../../content/itemIds';
import { Random } from '../../server/battle/Random';
import { startTestClient } from '../app/startTestClient';
import { game } from '../engine/Game';
import type { Node } from '../engine/node/Node';
import { autoDismantle } from '../fleet/assembly/assemblyHelper';
import { AppMain } from '../foundation/AppMain';
import { TooltipText } from '../foundation/dialogs/TooltipText';
import type { HeroData } from '../net/protocol';
import { serverListHelper } from '../net/serverListHelper';
import { buildHelper } from './buildHelper';
import { PilotPool } from './pools/LastingPool';
import { isSpare, unitsAtWork } from './results/dismantle';

/**
 * Replaced before each test, so no bag, screen or draw count carries over through it.
 */
let client: Awaited<ReturnType<typeof startTestClient>>;
/** On the last day of a limited build. */
const clock = () => Date.parse('2026-01-11T12:00:00Z');
beforeEach(async () => {
  client = await startTestClient({ clock, random: new Random(7) });
  // Forty of each ticket are enough for the longest test here, which draws ten twice.
  await client.give(...[BUILD_TICKET, LIMITED_TICKET, WISH_TICKET].map((id) => ({ id, num: 40 })));
});
afterEach(() => client.stop());

/**
 * Hidden nodes do not count as found, so waiting for a name means waiting until it is shown.
 */
const findIn = (root: Node, name: string): Node | undefined =>
  [...root.walk()].find((node) => node.name === name && node.activeInHierarchy);
const found = (name: string) => findIn(game.root, name);
/**
 * Fails if the node is not there, which is why the tests wait for a name before they tap it.
 */
const tap = (name: string) => game.touch.tap(found(name)!);
const tickets = (id = BUILD_TICKET) => AppMain.Invoke.Bag.getPropertyCount(id);
const units = () => Object.keys(AppMain.Invoke.bagData.getBagData().heroMap).length;
/**
 * Walks the whole tree without asking whether a card is active, unlike findIn.
 */
const cards = () => [...game.root.walk()].filter(({ name }) => name === 'drawnCard').length;

async function openBuild(): Promise<void> {
  await client.open('mainScene/prefabs/buildPrefab/buildPrefab');
  await client.pass(() => found('_openLayer'));
}

/** From the crate, past whoever is revealed, to the cards. */
async function goOnToCards(): Promise<void> {
  // Runs again and again until the cards are ready: the reveal and the skip button may or may not
  // turn up, so each is tapped only if found. The cards count as ready when _again is shown and no
  // _blockLayer is left inside their screen.
  await client.pass(() => {
    if (found('buildDrawCardPrefab')) tap('buildDrawCardPrefab');
    if (found('_btnSkip')) tap('_btnSkip');
    const screen = found('buildCardPrefab');
    return screen && found('_again') && !findIn(screen, '_blockLayer');
  });
}

test('two taps on ten draws pay once, and ten cards lie there; once more pays again', async () => {
  await openBuild();
  const [before, owned] = [tickets(), units()];
  tap('_wishTen');
  // The second tap comes at once, before an answer can arrive; if it paid too, the difference
  // would be 20 tickets instead of 10.
  tap('_wishTen');
  await goOnToCards();
  expect([before - tickets(), units() - owned, cards()]).toEqual([10, 10, 10]);
  tap('_again');
  tap('_again');
  // The old cards must go first; otherwise goOnToCards would find their _again and return before
  // the new draw is shown.
  await client.pass(() => !found('_again'));
  await goOnToCards();
  expect([before - tickets(), units() - owned, cards()]).toEqual([20, 20, 10]);
  tap('_qure');
  await client.pass(() => !found('buildCardPrefab'));
});

test('a draw whose answer is lost shows its cards when the line is back', async () => {
  await openBuild();
  const owned = units();
  await client.loseAnswer(() => tap('_wishTen'));
  await goOnToCards();
  // The units have arrived and are shown as cards, not in the general getItems window.
  expect([units() - owned, cards(), found('getItems')]).toEqual([10, 10, undefined]);
});

test('whoever has left before the answer comes is not torn back to the cards', async () => {
  const screen = await client.open('mainScene/prefabs/buildPrefab/buildPrefab');
  await client.pass(() => found('_openLayer'));
  const owned = units();
  tap('_wishTen');
  // The screen goes right after the tap, while the request is still on its way.
  screen.destroy();
  await client.pass(() => units() === owned + 10);
  // The units are already in the bag here; thirty more passes give a late reveal the time to open,
  // so that its absence means something.
  for (let frame = 0; frame < 30; frame++) await client.pass(() => true);
  expect([found('buildDrawCardPrefab'), found('buildCardPrefab')]).toEqual([undefined, undefined]);
});

test('an event that ends while its tab is open says so, takes nothing and goes', async () => {
  await openBuild();
  tap('_toggle4');
  await client.pass(() => found('_buildTimesRewards'));
  const [before, owned] = [tickets(LIMITED_TICKET), units()];
  const said = vi.spyOn(TooltipText, 'i18nShow').mockImplementation(() => {});
  // The clock stands on the last day of the event, so passing 24 takes it beyond the end while the
  // tab stays open.
  await client.passTime(24);
  tap('_wishTen');
  await client.pass(() => !found('_toggle4'));
  expect(said).toHaveBeenCalledWith('7_activity57');
  expect([tickets(LIMITED_TICKET), units()]).toEqual([before, owned]);
});

test('a survey first asks for a target; then two taps pay once, and what it brings is shown', async () => {
  await client.open('mainScene/prefabs/wishPrefab/wishPrefab');
  await client.pass(() => found('_empty'));
  // With no target chosen, this tap opens the candidates instead of drawing.
  tap('_wishTen');
  await client.pass(() => found('wishCandidate'));
  tap('wishCandidate');
  await client.pass(() => found('_info'));
  tap('_qure');
  await client.pass(() => !found('_qure') && !found('_empty'));
  const before = tickets(WISH_TICKET);
  // The first tap on _wishTen still holds its throttle; without this pause the next one could be
  // swallowed and nothing would be drawn.
  await new Promise((resolve) => setTimeout(resolve, 220));
  tap('_wishTen');
  tap('_wishTen');
  // While the beam sweeps, a finger pays for nothing, not even after the throttle.
  await client.pass(() => found('_blockLayer'));
  await new Promise((resolve) => setTimeout(resolve, 220));
  // Touches the point where the button lies instead of handing over the node, so that _blockLayer
  // can catch the finger.
  const { x, y } = found('_wishTen')!.toWorld();
  game.touch.begin(1, { x, y });
  game.touch.end(1, { x, y });
  await client.pass(() => found('getItems'));
  expect(before - tickets(WISH_TICKET)).toBe(10);
});

test('draws for diamonds that are limited by the day come back with it, for who stays', async () => {
  await client.give({ id: 3, num: 6000 });
  await AppMain.Invoke.Net.request('game.testHandler.setPlayer', { level: 60 }, () => {});
  const left = () => {
    // Type 1 selects the pool for aces, the same pool 10 that is drawn from below. A new PilotPool
    // is made for each reading.
    buildHelper.setPilotType(1);
    return new PilotPool().diamondDrawsLeft;
  };
  await client.pass(() => AppMain.Invoke.userData.getLevel() === 60);
  // Goes straight to the request, without a screen. Ten draws use up the whole allowance of the
  // day: 0 are left, and 10 again after the day has passed.
  buildHelper.operation({ id: 10, num: 10 });
  await client.pass(() => left() === 0);
  await client.passTime(24);
  await client.pass(() => left() === 10);
});

test('without room for ten units nothing is sent', async () => {
  const said = vi.spyOn(TooltipText, 'i18nShow').mockImplementation(() => {});
  await openBuild();
  const before = tickets();
  // Nine free places are one too few for ten units; below, with none free, even a single draw is
  // refused.
  AppMain.Invoke.bagData.getBagData().heroBagNum = units() + 9;
  tap('_wishTen');
  AppMain.Invoke.bagData.getBagData().heroBagNum = units();
  // Lets the throttle run out, so that the second refusal comes from the full bag and not from the
  // tap being ignored.
  await new Promise((resolve) => setTimeout(resolve, 220));
  tap('_wishOne');
  expect([said.mock.calls, tickets()]).toEqual([[['4_wish135'], ['4_wish118']], before]);
});

test('who has asked for it has spare units taken apart as the cards close, and sees what they give', async () => {
  await openBuild();
  const owned = units();
  autoDismantle.turn(true);
  tap('_wishTen');
  await goOnToCards();
  // Counted while the cards are still open, since the taking apart starts as they close.
  // Afterwards the number must lie below this one, but not below what was owned before the draw.
  const drawn = units();
  tap('_qure');
  await client.pass(() => found('getItems'));
  expect(units()).toBeLessThan(drawn);
  expect(units()).toBeGreaterThanOrEqual(owned);
});

test('only units that are as they were built, and on which nobody counts, are taken apart', () => {
  const plain = { id: 22301, idAlias: 'a', level: 1, steps: 0, star: 3, lock: 0, syncLevel: 0 } as unknown as HeroData;
  // Each case changes one thing about a unit that would otherwise be spare, so a failure points to
  // the rule that broke.
  const of = (change: Partial<HeroData>) => isSpare({ ...plain, wearChipMap: {}, ...change }, new Set(['placed']));
  expect(of({})).toBe(true);
  const kept: Partial<HeroData>[] = [
    { lock: 1 },
    { level: 2 },
    { steps: 1 },
    { star: 4 },
    { id: 26201, star: 3 },
    { syncLevel: 5 },
    { idAlias: 'placed' },
    { pilotIdAlias: 'pilot' },
    { wearChipMap: { 1: 'chip' } as never },
  ];
  expect(kept.map(of)).toEqual(kept.map(() => false));

  // Units can be busy in three places: workshop facilities, dispatches and guild errands. The null
  // in the first list stands before a real id, which must still be found.
  AppMain.Invoke.userData.setUserInfo({
    workShopData: { facilities: { 1: { heroIds: [null, 'helper'] } } },
    dispatchData: { processingList: [{ heroIds: ['scout'] }] } as never,
    guildWork: { interior: { errands: [{ heroIds: ['courier'] }] } } as never,
  });
  expect([...unitsAtWork()]).toEqual(expect.arrayContaining(['helper', 'scout', 'courier']));
});

test('the pilot in front has the same dates after midnight, until the game day is over', () => {
  const { userData } = AppMain.Invoke;
  // Fixes the opening of the server, from which the day within the span is counted.
  vi.spyOn(serverListHelper, 'getOpenServerTime').mockReturnValue(Date.parse('2026-01-10T12:00:00Z'));
  const datesAt = (time: string) => {
    userData.setServerTime(Date.parse(time));
    return buildHelper.getPilotByStepDataStr();
  };
  // Midnight falls between these times, but the game day does not change. The start is the refresh
  // moment less day - 1, so on day 3 it lies two days back; if one of the two moved on at midnight
  // without the other, the dates would shift.
  const evening = datesAt('2026-01-11T23:30:00Z');
  expect([datesAt('2026-01-12T00:30:00Z'), datesAt('2026-01-12T05:30:00Z')]).toEqual([evening, evening]);
});
