/*
 * Plays the arena through one test client: the tests open a screen, tap its nodes and wait with
 * client.pass until an answer has changed what is shown. Client, account and clock are shared, and
 * the clock only goes forward, so the order of the tests matters: the race is played on Thursday,
 * the ladder waits for Friday, and the stands go on from there to a later Saturday. Each test
 * removes what it has opened, because leftovers would lie over the next screen.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { COMBAT_DATA, GOLD } from '../../content/itemIds';
import { startTestClient } from '../app/startTestClient';
import { BATTLE_SCENE } from '../battle/BattleGNS';
import { BattleMgr } from '../battle/BattleMgr';
import { game } from '../engine/Game';
import type { Node } from '../engine/node/Node';
import { CurEmbattleMgr } from '../formation/CurEmbattleMgr';
import { AppMain } from '../foundation/AppMain';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import { EliteStands } from './elite/EliteStands';
import { pvpPointsRaceHelper } from './race/pvpPointsRaceHelper';

const folder = 'mainScene/prefabs/';
let client: Awaited<ReturnType<typeof startTestClient>>;

/**
 * The `!` is for the type checker alone: a misspelt name fails at the first use of the result.
 */
const shown = (screen: Node, name: string) => screen.find(name)!;

beforeAll(async () => {
  client = await startTestClient();
  // To Thursday.
  await client.passTime(24);
  await client.request('game.userHandler.modifyUserData', { nickname: 'Noor' });
  await client.request('game.testHandler.setPlayer', { level: 30, threadId: 10_020 });
  await client.give({ id: GOLD, num: 1_000_000 }, { id: COMBAT_DATA, num: 1_000_000 });
  const heroIdAliasList = ['unit_1', 'unit_2', 'unit_3'];
  for (const heroId of heroIdAliasList) await client.request('game.heroHandler.heroUpLevel', { heroId, addLevel: 9 });
  // Each scene keeps a lineup of its own, so the same three heroes are saved once for the race and
  // once for the ladder.
  for (const scene of [BATTLE_SCENE.PVP_ING, BATTLE_SCENE.PVP_QUALIFYING]) {
    const list = [{ heroIdAliasList, formationId: 1 }];
    await client.request('game.currencyHandler.setBattleData', { scene, mode: 1, list });
  }
});
afterAll(() => client.stop());

test('the posters lean over one another, and a finger means the one that it sees', async () => {
  const hub = await client.open(`${folder}pvpPrefab/pvpPrefab`);
  for (const name of ['_nodePointsRace', '_nodeRank']) {
    const poster = shown(hub, name);
    // The finger goes to the poster's own badge: whatever else reaches over that point, the touch
    // has to belong to the poster that carries it.
    const corner = poster.getChildByName('ReminderBadge')!.toWorld();
    expect(game.touch.tappableAt(corner)).toBe(poster);
  }
  hub.destroy();
});

test('whoever knows the race skips its fights; the fifth one opens a box, once', async () => {
  const screen = await client.open(`${folder}pvpPointsRace/pvpPointsRace`);
  await client.pass(() => shown(screen, '_own').active && shown(screen, '_rival3').active);
  // Answers come in order: after this one the opponents are known again.
  const settled = () => new Promise(pvpPointsRaceHelper.getBattleStatistics);
  // Nobody challenges whoever is about to leave: others come when they are asked for, and after each fight.
  const before = CurEmbattleMgr.getCurEmbattleParam();
  const refresh = () => game.touch.tap(shown(screen, '_btnRefresh'));
  // The event alone stands for a finished fight: the screen asks for new opponents without a
  // battle having been played.
  const endFight = () => Event.emit(EventKeyEnum.endBattle_callback, BATTLE_SCENE.PVP_ING);
  // More taps on "Refresh" ask nothing more. After two fights the first answer is out of date when it comes.
  for (const [replace, questions] of [[refresh, 1] as const, [endFight, 2] as const]) {
    // Called twice on purpose. Two taps on refresh make one question, two ended fights make two,
    // and the loop below taps the challenge once for each awaited answer; none of these taps may
    // lead to a fight.
    replace();
    replace();
    for (let answers = 0; answers < questions; answers++) {
      game.touch.tap(shown(shown(screen, '_rival0'), '_btnGo'));
      await settled();
    }
    // Now the others are there, and a hasty finger hasn't seen them yet.
    const place = shown(shown(screen, '_rival0'), '_btnGo').toWorld();
    // Begin and end go to a place remembered beforehand, so the finger meets whatever is there at
    // the very moment the new opponents have come.
    game.touch.begin(1, place);
    game.touch.end(1, place);
    await settled();
  }
  // toBe compares identity, so the same object here means that no hasty tap got as far as
  // preparing a fight.
  expect(CurEmbattleMgr.getCurEmbattleParam()).toBe(before);

  const [first, last] = ['_box0', '_box4'].map((name) => shown(screen, name));
  const bubbles = () => [first, last].map((box) => shown(box, '_bubble').active);
  // Taps first, last, last, first and notes both bubbles each time: a tap opens its bubble and
  // closes the other one, and a second tap on the same box closes it again. The background then
  // closes the one left open.
  const seen = [first, last, last, first].map((box) => {
    game.touch.tap(shown(box, '_closed'));
    return bubbles();
  });
  game.touch.tap(shown(screen, 'background'));
  expect([...seen, bubbles()]).toEqual([
    [true, false],
    [false, true],
    [false, false],
    [true, false],
    [false, false],
  ]);
  // With too few challenges behind the player the tap gives only a toast. The total is then set to
  // 10 in the client's record, which lets the next tap through without ten fights.
  game.touch.tap(shown(screen, '_skip'));
  await client.pass(() => client.toast() === '5_skip3');
  pvpPointsRaceHelper.getMyData()!.totalChallengeCount = 10;
  // The box with the tick is a part of the button.
  const tick = shown(shown(screen, '_skip'), '_tick');
  game.touch.tap(tick.parent!);
  expect(tick.active).toBe(true);
  const fought = () => pvpPointsRaceHelper.getMyData()!.everyChallengeCount;
  for (let fight = 1; fight <= 5; fight++) {
    const button = shown(shown(screen, '_rival0'), '_btnGo');
    // Two taps in a row have to count as one fight: if both went through, the first round would
    // end with a count of 2 instead of 1.
    const inHaste = () => {
      game.touch.tap(button);
      game.touch.tap(button);
    };
    // In the second round the answer to the challenge gets lost. The fight must still reach its
    // end and be counted once, so the count after it is 2.
    if (fight === 2) await client.loseAnswer(inHaste);
    else inHaste();
    // Who wins isn't fixed, so either result ends the wait, and a defeat has to raise the count as
    // well.
    const end = () => game.root.find('battleEndWin') ?? game.root.find('battleEndLose');
    await client.pass(() => end());
    end()!.destroy();
    await settled();
    expect(fought()).toBe(fight);
  }
  // The record was altered by hand above, so it is asked for again before the box is claimed.
  pvpPointsRaceHelper.requestMyData(() => {});
  await client.pass(() => pvpPointsRaceHelper.isReady(5));
  // The request above has an empty callback, so the screen has to be told to redraw; otherwise the
  // box might not be shown as open yet.
  screen.getComponent<import('./race/pvpPointsRace').pvpPointsRace>('pvpPointsRace')!.updateUI();
  // Only the gain is checked later, so it doesn't matter how many the bag already holds.
  const medals = AppMain.Invoke.Bag.getItemCount(7);
  const chest = shown(shown(screen, '_box0'), '_open');
  // The second tap must not claim again: the gain stays 25, where two claims would make it 50.
  game.touch.tap(chest);
  game.touch.tap(chest);
  await client.pass(() => !pvpPointsRaceHelper.isReady(5));
  await client.pass(() => AppMain.Invoke.Bag.getItemCount(7) > medals);
  expect(AppMain.Invoke.Bag.getItemCount(7) - medals).toBe(25);
  // In the last half hour before the next season.
  pvpPointsRaceHelper.getMyData()!.endTimestamp = AppMain.Invoke.userData.getServerTime();
  // The toast is expected right after the tap, with no wait between them, so the refusal has to
  // come from the local record and not from an answer.
  game.touch.tap(shown(shown(screen, '_rival0'), '_btnGo'));
  expect(client.toast()).toBe('5_pvpIngTime3');
  game.root.find('getItems')?.destroy();
  screen.destroy();
});

test('a newcomer enters bronze; the gates open on Friday; a tap on the chosen rung leads to the fight for it', async () => {
  const screen = await client.open(`${folder}pvpQualifying/pvpQualifying`);
  // The middle stays hidden until the list has been answered, so its appearance tells that the
  // ladder is known.
  await client.pass(() => shown(screen, '_middle').active);
  // Nothing asks them first: whatever else the page has is free to be tapped.
  expect(game.root.find('pvpQualifyingGroup')).toBeFalsy();
  game.touch.tap(shown(screen, '_btnChallenge'));
  await client.pass(() => game.root.find('pvpQualifyingGroup'));
  game.touch.tap(shown(game.root.find('pvpQualifyingGroup')!, '_btnEnter1'));
  // The five rungs are the opponents of the list and the player's own rung, which is added only
  // for members of a group.
  await client.pass(() => shown(screen, '_rungs').children.length === 5);
  expect(shown(screen, '_gates').active).toBe(true);
  game.touch.tap(shown(screen, '_btnChallenge'));
  await client.pass(() => client.toast() === '5_pvpQualifying44');
  game.touch.tap(shown(screen, '_btnBuy'));
  // Outside the hours the button ends in a toast before any popup is loaded, so this can be
  // checked at once.
  expect(AppMain.Invoke.Loader.isOpenPrefab(`${folder}pvpQualifying/pvpQualifyingBuy`)).toBe(false);
  await client.passTime(24);
  // The screen stays open overnight: its timer looks at the hours every second and takes the gates
  // away by itself.
  await client.pass(() => !shown(screen, '_gates').active);
  expect(shown(screen, '_theirs').active).toBe(true);
  const rung = (index: number) => shown(screen, '_rungs').children[index];
  game.touch.tap(rung(0));
  // Choosing empties the team on the right before asking for the new one, so an active child here
  // belongs to the rung just tapped. Without a team the second tap would do nothing.
  await client.pass(() => shown(screen, '_teamRight').children.some(({ active }) => active));
  // The first tap on a rung that isn't chosen only moves the arrow there; the formation opens with
  // the second.
  expect([shown(rung(0), '_arrow').active, game.root.find('embattle')]).toEqual([true, null]);
  game.touch.tap(rung(0));
  await client.pass(() => game.root.find('embattle'));
  game.root.find('embattle')!.destroy();
  screen.destroy();
});

test('from the stands: support until the gates open, then the end of the round', async () => {
  // From Friday to the Saturday after next, 20:01:30.
  const start = Date.parse('2025-03-22T20:01:30Z');
  // passTime counts in hours, so the distance in milliseconds is divided by 3,600,000.
  await client.passTime((start - AppMain.Invoke.userData.getServerTime()) / 3_600_000);
  const screen = await client.open(`${folder}pvpElite/pvpElite`);
  // Waits for whichever comes first, the notice or the lobby; a notice is closed before the taps
  // below.
  await client.pass(() => game.root.find('pvpEliteNotMatch') || EliteStands.getLobbyInfo()?.isIn);
  game.root.find('pvpEliteNotMatch')?.destroy();
  screen.getComponent<import('./elite/pvpElite').pvpElite>('pvpElite')!.setSelectTab('interact');
  await client.pass(() => EliteStands.getGussInfo()?.userA && screen.find('_btnSupportLeft'));
  const button = shown(screen, '_btnSupportLeft');
  // Being found isn't enough for a tap: the button's parents have to be active too.
  await client.pass(() => button.activeInHierarchy);
  game.touch.tap(button);
  await client.pass(() => game.root.find('pvpEliteInteractBet'));
  game.touch.tap(shown(game.root.find('pvpEliteInteractBet')!, '_btnSupport'));
  await client.pass(() => EliteStands.getGussBetCoin() === 100);
  // The stake of 100 has left 900 of 1000 coins.
  expect([EliteStands.getGussCoin(), shown(screen, '_mineLeft').active]).toEqual([900, true]);
  // One minute, written in hours: from 20:01:30 to about 20:02:30, when support for the other side
  // is refused.
  await client.passTime(1 / 60);
  await client.pass(() => EliteStands.getGussInfo()?.status === 3);
  game.touch.tap(shown(screen, '_btnSupportRight'));
  await client.pass(() => client.toast() === '5_pvpElite760');
  const line = shown(screen, '_editLine').$EditBox;
  line.type('Go!');
  line.enter();
  await client.pass(() => line.string === '');
  // 1.6 minutes are 96 seconds, enough to bring the round to its winner.
  await client.passTime(1.6 / 60);
  await client.pass(() => EliteStands.getGussInfo()?.winTeamId);
  const { winTeamId, coin, oddsA } = EliteStands.getGussInfo()!;
  // The winner isn't fixed, so both ends are accepted. With oddsA at 80, a win of the supported
  // left side gives 1080 coins; a loss leaves 900.
  expect(coin).toBe(winTeamId === 1 ? 1000 + oddsA : 900);

  // The tournament ends while the player watches a fight, which goes on undisturbed.
  const isBracketShown = () => shown(screen, '_tabSchedule').$Toggle.isChecked;
  // The mark of a running fight is set by hand. While it stands, the end of the tournament may not
  // switch the tab; once it is null, the bracket and the closing popup have to follow.
  BattleMgr.setPlayingBattleScene(BATTLE_SCENE.PVP_ELITE);
  await client.passTime(1);
  await client.pass(() => EliteStands.getLobbyInfo()?.status === -1);
  expect(isBracketShown()).toBe(false);
  BattleMgr.setPlayingBattleScene(null);
  await client.pass(isBracketShown);
  await client.pass(() => game.root.find('pvpEliteEnd'));
  AppMain.Invoke.Loader.nodeTopRemoveAllChildren();
});
