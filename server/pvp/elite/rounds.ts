import { mapValues } from 'es-toolkit';
import { ARENA_MEDAL } from '../../../content/itemIds';
import { letterOf } from '../../../content/letters';
import { items } from '../../../content/rows';
import { BATTLE_MODE, BATTLE_SCENE } from '../../../src/battle/BattleGNS';
import { RoundPhase } from '../../../src/pvp/elite/RoundPhase';
import { moment } from '../../Agenda';
import type { Hand } from '../../Hand';
import { elite } from '../../rank/leaderboards';
import { ageOf } from '../../rules/serverAge';
import { letter } from '../../social/letters';
import { duel, fighterLineup, uuidOf } from '../duel';
import { placesToEnter, raceToEnter } from './entrants';
import { endOf, firstKnockout, nextStep, type Step, settings, stageOf, startAround, stepAt } from './schedule';
import { coinsOf, stands, watchersOf } from './stands';
import { draw, type Match, rank, shownMatch, type Tournament, tournaments, zoneOf } from './tournament';
import { supportOf } from './view';

/** The server plays the tournament by itself, step by step; a step that it slept through it makes up for. */
moment('elite', nextStep, async (hand, at) => {
  const step = stepAt(at, hand.calendar);
  if (!step) return at;
  const start = startAround(at, hand.calendar);
  // One that nobody could see doesn't take place.
  if (step.does === 'field' && hand.now >= endOf(start)) return endOf(start);
  for (const [zone, gameIds] of zonesOf(hand, start)) await steps[step.does](hand, { zone, gameIds, start, step });
  return at;
});

interface Round {
  zone: string;
  gameIds: number[];
  start: number;
  step: Step;
}

const steps: Record<Step['does'], (hand: Hand, round: Round) => Promise<void>> = { field, phase, end, pay };

/** Servers that are old enough, together as far as they play together. */
function zonesOf(hand: Hand, start: number): Map<string, number[]> {
  const zones = new Map<string, number[]>();
  for (const gameId of new Set([...hand.game.briefs.values()].map((brief) => brief.gameId))) {
    if (ageOf(gameId, start, hand) < settings.pveElite_serverDay[0]) continue;
    const zone = zoneOf({ ...hand, now: start }, gameId);
    zones.set(zone, [...(zones.get(zone) ?? []), gameId]);
  }
  return zones;
}

/** The best of the points race, each with the best power of late. */
async function field(hand: Hand, { zone, gameIds: [gameId], start }: Round): Promise<void> {
  const then = { game: hand.game, calendar: hand.calendar, now: start };
  const best = raceToEnter(then, gameId).slice(0, placesToEnter(then, gameId));
  const tournament = await hand.shared.open(tournaments, zone);
  const power = Object.fromEntries(best.map(({ brief }) => [brief.userId, brief.bestPower]));
  Object.assign(tournament, { start, field: power, rounds: [] });
  Object.assign(await hand.shared.open(stands, zone), { start, bets: {} });
}

async function phase(hand: Hand, round: Round): Promise<void> {
  const { zone, start, step } = round;
  const seen = hand.game.shared.look(tournaments, zone)!;
  if (step.does !== 'phase' || seen.start !== start || !Object.keys(seen.field).length) return;
  const { index } = step;
  tellStage(hand, round);
  if (step.phase === RoundPhase.drawing && seen.rounds.length === index) {
    const tournament = await hand.shared.open(tournaments, zone);
    // Whoever has kept their growth for this evening is weighed anew: the odds of each round are those of its fighters.
    tournament.field = mapValues(tournament.field, (power, userId) =>
      Math.max(power, hand.game.briefs.get(Number(userId))?.bestPower ?? 0),
    );
    tournament.rounds.push(draw(tournament, index));
    await tellWatchers(hand, zone, tournament, true);
  } else if (step.phase === RoundPhase.battle && seen.rounds[index]) {
    const fought = await fight(hand, seen, index);
    const tournament = await hand.shared.open(tournaments, zone);
    tournament.rounds[index] = fought;
    await tellWatchers(hand, zone, tournament);
  } else await tellWatchers(hand, zone, seen);
}

/** So long matches are fought before others get their turn, in ms. */
const longestStretch = 8;

/** All matches of a round; between them others get their turn. */
async function fight(hand: Hand, tournament: Tournament, index: number): Promise<Match[]> {
  const { game, now, random } = hand;
  const onShow = shownMatch(tournament, index, 0);
  let since = performance.now();
  const fought: Match[] = [];
  for (const match of tournament.rounds[index]) {
    if (!match.b) {
      fought.push(match.a ? { ...match, win: 1 } : match);
      continue;
    }
    const [attacker, defender] = await Promise.all([match.a, match.b].map((userId) => game.recordOf(userId)));
    if (!attacker || !defender) {
      // Of somebody whose file was deleted.
      fought.push({ ...match, win: attacker ? 1 : 2 });
      continue;
    }
    const [attack, defence] = [attacker, defender].map((record) =>
      fighterLineup(record, now, BATTLE_SCENE.PVP_ELITE, BATTLE_MODE.ATTACK),
    );
    const battle = duel(attack, defence, { mapId: String(BATTLE_SCENE.PVP_ELITE), at: now, random });
    const isOfPlayers = [match.a, match.b].some((userId) => !game.captains.find(userId));
    const isKept = index >= firstKnockout || isOfPlayers || match === onShow;
    if (isKept) await game.replays.save(battle);
    fought.push({ ...match, win: battle.winTeamId, ...(isKept && { uuid: uuidOf(battle) }) });
    if (performance.now() - since < longestStretch) continue;
    await new Promise((resolve) => setImmediate(resolve));
    since = performance.now();
  }
  return fought;
}

/** Also whoever looks at the hall, the bracket or the arena sees the tournament go on. */
function tellStage(hand: Hand, { gameIds, start }: Round): void {
  const { index: _, ...stage } = stageOf(start, hand.now);
  const online = gameIds.flatMap((gameId) => hand.game.playersOnline(gameId));
  hand.tellOthers(online, 'on_pve_elite_status_change', stage);
}

/** Each sees the own match, or the closest one: its players when they are drawn, its end when it is settled. */
async function tellWatchers(hand: Hand, zone: string, tournament: Tournament, isDrawn = false): Promise<void> {
  const { index } = stageOf(tournament.start, hand.now);
  for (const userId of watchersOf(hand, zone).filter((one) => hand.game.isOnline(one))) {
    const to = [userId];
    if (!shownMatch(tournament, index, userId)) continue;
    const { battleUuid, winTeamId, userA, userB, userABattleData, userBBattleData, ...support } = await supportOf(
      hand,
      zone,
      tournament,
      userId,
    );
    // Also when the drawing was a moment ago: a server that had to catch up is further by now.
    if (isDrawn) {
      hand.tellOthers(to, 'on_pve_elite_battle_change', { userA, userB, userABattleData, userBBattleData });
    }
    if (battleUuid) hand.tellOthers(to, 'on_pve_elite_battle_result_change', { battleUuid, winTeamId });
    hand.tellOthers(to, 'on_pve_elite_guss_change', { ...support });
  }
}

async function end(hand: Hand, round: Round): Promise<void> {
  const { zone, start } = round;
  const tournament = await hand.shared.open(tournaments, zone);
  if (tournament.start !== start || !tournament.rounds.length) return;
  Object.assign(tournament, { ranking: rank(tournament), ranked: start });
  tellStage(hand, round);
}

const coinsForMedal = 10;
const mostMedals = 300;

/** Places bring their prize, and what the stands have won turns into medals. */
async function pay(hand: Hand, { zone, gameIds, start, step }: Round): Promise<void> {
  const tournament = hand.game.shared.look(tournaments, zone)!;
  if (tournament.ranked !== start) return;
  await elite.pay(hand, { ...elite.rules.prize!, isDue: (gameId) => gameIds.includes(gameId) }, step.at);
  const { bets } = hand.game.shared.look(stands, zone)!;
  for (const [userId, own] of Object.entries(bets)) {
    const coins = coinsOf(tournament, own);
    const medals = Math.min(mostMedals, Math.floor(coins / coinsForMedal));
    const reward = items([ARENA_MEDAL, medals]);
    if (medals) hand.send(Number(userId), letter, { format: letterOf('elite_purse'), params: [coins], reward });
  }
}
