/*
 * Sends the handbook's requests through a test client and checks what the game's data says
 * afterwards. The tests share one client and one account, so what a test gives, claims or spends
 * is still so in the next ones. Successful requests mostly go through handbookHelper, while
 * refusals are checked with granted, which looks at the code of the answer.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { startTestClient } from '../../app/startTestClient';
import { AppMain } from '../../foundation/AppMain';
import { HandBookState } from './handbookData';
import { handbookHelper } from './handbookHelper';

/**
 * The first test expects an account that has owned 23401 without claiming its reward, and has
 * never owned 26502.
 */
const FALCON = 23401;
const NEVER_OWNED = 26502;
const PLATES = 1093;
let client: Awaited<ReturnType<typeof startTestClient>>;

beforeAll(async () => {
  client = await startTestClient();
  // The states are read from the stored list, so the tests must wait until it is there.
  await new Promise<void>((done) => handbookHelper.getList(done));
});
afterAll(() => client.stop());

const state = (heroId: number) => AppMain.Invoke.handbookData.getHandBookState(heroId);
/** Whether the request was granted. */
const granted = (route: 'receive' | 'usePro', message: object) =>
  new Promise<boolean>((resolve) => {
    // A refusal resolves to false instead of rejecting, so a test can expect it like any other
    // value. The cast is there because one function serves two routes with different messages.
    AppMain.Invoke.Net.request(`game.atlasHandler.${route}`, message as never, ({ code }) => resolve(code === 200));
  });

test('a type’s reward is claimed once, and only for a type that was owned', async () => {
  expect([state(FALCON), state(NEVER_OWNED)]).toEqual([HandBookState.rewardWaits, HandBookState.neverOwned]);
  expect(await granted('receive', { heroId: NEVER_OWNED })).toBe(false);
  const rewards = await new Promise((done) => handbookHelper.receive(FALCON, done));
  expect(rewards).toHaveLength(1);
  expect(state(FALCON)).toBe(HandBookState.claimed);
  expect(await granted('receive', { heroId: FALCON })).toBe(false);

  // No list is requested again here: the gift alone has to change the stored state.
  await client.give({ id: NEVER_OWNED, num: 1 });
  expect(state(NEVER_OWNED)).toBe(HandBookState.rewardWaits);
});

test('training raises every unit of the type and the account; what isn’t there trains nothing', async () => {
  const falcon = () => AppMain.Invoke.heroData.getDatas(true).find(({ id }) => id === FALCON)!;
  await client.give({ id: PLATES, num: 40 });
  // Read after the gift instead of assumed to be 40, as the account may have had some before.
  const count = AppMain.Invoke.Bag.getPropertyCount(PLATES);
  const { combat = 0 } = falcon();
  // Nothing, less than nothing, a fraction, and one more than there are: with 40 in the bag, the
  // last is 41.
  for (const num of [0, -1, 1.5, count + 1]) {
    expect(await granted('usePro', { heroId: FALCON, cost: [{ id: PLATES, num }] }), String(num)).toBe(false);
  }
  // A refused half takes the other half back.
  const halves = [
    { id: PLATES, num: 1 },
    { id: 1, num: 1 },
  ];
  expect(await granted('usePro', { heroId: FALCON, cost: halves })).toBe(false);
  expect(AppMain.Invoke.Bag.getPropertyCount(PLATES)).toBe(count);

  await new Promise<void>((done) => handbookHelper.usePro(FALCON, [{ id: PLATES, num: count }], done));
  const { data } = AppMain.Invoke.handbookData.getHandBookInfo();
  // The exact count also shows that none of the refused requests above was added to the training.
  expect(data?.data?.[FALCON].userProMap).toEqual({ [PLATES]: count });
  expect(data?.level).toBeGreaterThan(0);
  expect(AppMain.Invoke.Bag.getPropertyCount(PLATES)).toBe(0);
  expect(falcon().combat).toBeGreaterThan(combat);
});

test('units that know each other strengthen everybody once all of them have come', async () => {
  const falcon = () => AppMain.Invoke.heroData.getDatas(true).find(({ id }) => id === FALCON)!;
  const bonds = () => AppMain.Invoke.fetterData.getFetterInfo().starActiveCountMap ?? {};
  const { combat = 0 } = falcon();
  await client.give({ id: 21501, num: 1 });
  // With one of the two missing, the bond has no entry at all, so undefined is expected and not 0.
  expect([bonds()[1], falcon().combat]).toEqual([undefined, combat]);
  await client.give({ id: 26501, num: 1 });
  expect(bonds()[1]).toBe(1);
  expect(falcon().combat).toBeGreaterThan(combat);
});

test('a reward whose answer got lost is claimed all the same', async () => {
  // Relies on the unit 26501 from the test before. The state has to become claimed although the
  // answer to the claim is lost.
  await client.loseAnswer(() => handbookHelper.receive(26501));
  await client.pass(() => state(26501) === HandBookState.claimed);
});
