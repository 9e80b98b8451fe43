import { letterOf } from '../../../content/letters';
import { event_boss_dmg } from '../../../content/tables/sorties';
import { ActivityType } from '../../../src/activity/activities';
import { isSettling } from '../../../src/activity/challenges/settling';
import type { Deed } from '../../../src/activity/deeds';
import { BATTLE_SCENE } from '../../../src/battle/BattleGNS';
import { strengthened } from '../../battle/combatants';
import { endless } from '../../battle/endless';
import { type Lineup, withUnits } from '../../battle/Lineup';
import { npcLineup } from '../../battle/teams';
import { Code, refuse } from '../../codes';
import type { Player } from '../../players/Player';
import { bossChallenge as ranking } from '../../rank/leaderboards';
import { placeIn, settleBattle, startBattle } from '../../rules/battles';
import { atNewDay } from '../../rules/gameDay';
import { receiveLetter } from '../../social/letters';
import type { ActivityKind } from '../ActivityKind';
import { activitiesAt, played } from '../schedule';

interface State {
  /** The best hit of today. */
  damage?: number;
}

const scene = BATTLE_SCENE.ACTIVITY_BOSS;
const maxRound = 10;

/**
 * A wanted boss, fought as often as one likes: the best hit of each day pays, the best of all ranks. Who begins a fight can't
 * give it up, so it counts at once: whoever closes the game meanwhile may come back when all is over.
 */
export const bossChallenge: ActivityKind<State, Deed<'boosChallenge'>> = {
  isLateAnswer: ({ del }) => Boolean(del),
  async act(player, { info, end, state }, { mapId, del }) {
    const { bossType, activityId } = placeIn(scene, mapId).activityBossInfo!;
    if (activityId !== info.activityId || bossType !== info.dataList.bossType) throw refuse(Code.noSuchThing);
    if (del) return settle(player, mapId);
    if (isSettling(end, player.now)) throw refuse(Code.eventOver);
    const boss = event_boss_dmg.find(({ type }) => type === bossType) ?? event_boss_dmg[0];
    await startBattle(player, scene, {
      mapId,
      maxRound,
      enemy: endless(npcLineup(boss.monster)),
      own: (lineup) => withBonus(lineup, boss.boost_hero, boss.boost_atr[0]),
    });
    const { damage, beginTimestamp } = player.own.battles.running[scene];
    // Whoever comes back to yesterday's fight was paid for it.
    if (beginTimestamp >= player.calendar.startOf('day', player.now)) {
      state.damage = Math.max(state.damage ?? 0, damage);
      ranking.reach(player, damage);
    }
    return {};
  },
  end(player) {
    const battle = player.own.battles.running[scene];
    if (battle) settle(player, battle.mapId);
  },
};

const settle = (player: Player, mapId: string) =>
  settleBattle(player, scene, mapId, ({ damage }) => ({ totalDamage: damage }));

/** Some units know this boss from before. */
const withBonus = (lineup: Lineup, heroes: number[], bonus: Record<string, number>): Lineup =>
  withUnits(lineup, (unit) =>
    heroes.includes(unit.heroId) ? { ...unit, attr: strengthened(unit.attr, bonus) } : unit,
  );

/** What the best hit of the last day has earned comes by mail. */
atNewDay((player, lastVisit) => {
  const activity = activitiesAt(player, lastVisit).find(({ info }) => info.type === ActivityType.boosChallenge);
  if (!activity) return;
  const { info, state } = played<State>(player, activity);
  const { damage = 0 } = state;
  state.damage = 0;
  const reward = (info.dataList.damageReward ?? [])
    .filter((mark) => mark.damage <= damage)
    .flatMap((mark) => mark.reward);
  if (reward.length) receiveLetter(player, { format: letterOf('bounty'), params: [damage], reward });
});
