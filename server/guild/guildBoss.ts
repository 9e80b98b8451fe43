/*
 * Runs the fights of a guild against its shared boss. The start request plays the fight and books
 * its damage at once, on the guild and in the player's own work; the end request reports the total
 * and pays. Sweeps book damage without a fight, and supporters wait on the guild's boss until
 * another member's fight uses them up. The player's own part (sum, best hit, claimed marks and the
 * measure for them) lives in workOf(player).boss, apart from guild.boss.
 */
import { partition } from 'es-toolkit';
import { GOLD, GUILD_MERIT } from '../../content/itemIds';
import { items } from '../../content/rows';
import { guildBoss as bosses, guildBossHurt } from '../../content/tables/guild';
import { GUILD_BATTLES } from '../../content/taskTypes';
import { BATTLE_SCENE } from '../../src/battle/BattleGNS';
import {
  fightsADay,
  groupFor,
  mostSupporters,
  supportShare,
  supportsADay,
  sweepShare,
} from '../../src/guild/boss/bossLevel';
import { did } from '../activity/taskProgress';
import { strengthened } from '../battle/combatants';
import { endless } from '../battle/endless';
import { type Lineup, withUnits } from '../battle/Lineup';
import { npcLineup } from '../battle/teams';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { placeIn, settleBattle, startBattle } from '../rules/battles';
import { give } from '../rules/inventory';
import { bestLevel } from '../units/ownedUnits';
import { hurtBoss } from './bossLife';
import { guildsByDamage } from './bossWeek';
import { changeOwnGuild } from './changeGuild';
import type { Guild } from './Guild';
import { guildWith, ranksOf } from './guilds';
import { countToday, noteWork, workOf } from './work';

const maxRound = 10;
/**
 * The same for a fight and for a sweep, however much damage was done.
 */
const pay = items([GUILD_MERIT, 80], [GOLD, 10_000]);
const tenThousand = 10_000;

/** One boss for all members: each fight hurts it, whatever becomes of the fighter. */
export const guildBoss = feature({
  'game.guildBossHandler.battleStart': async (player, { mapId }) => {
    const boss = bosses.find(({ id }) => id === placeIn(BATTLE_SCENE.GUILD_BOSS, mapId).guildBossInfo?.bossId);
    if (!boss) throw refuse(Code.noSuchThing);
    // The opponent is fitted to the best level among the player's own units, not to the life that
    // the guild's boss has left.
    const enemy = endless(npcLineup(groupFor(boss.monster, bestLevel(player))));
    await changeOwnGuild(player, async (guild) => {
      const { boss: current } = guild;
      // Starting the same running fight again has to get through even if the boss has changed
      // since.
      const isBack = player.own.battles.running[BATTLE_SCENE.GUILD_BOSS]?.mapId === mapId;
      // Another member may have brought it down just now, or this very fight.
      if (current.bossId !== boss.id && !isBack) throw refuse(Code.tooLate);
      // Nobody stands by for themselves: those wait for the next one.
      const [own, others] = partition(current.supporters, (userId) => userId === player.user.userId);
      // With one entry of the player's own and three of others, three shares count and the own one
      // stays.
      const share = supportShare * others.length;
      const begun = await startBattle(player, BATTLE_SCENE.GUILD_BOSS, {
        mapId,
        maxRound,
        enemy,
        own: (lineup) => supported(lineup, share),
        // Supporters are used up only after the day's count has been accepted; a refusal there
        // leaves them waiting.
        pay: () => {
          countToday(player, 'bossFights', fightsADay);
          current.supporters = own;
        },
      });
      // Nobody can give it up, and by its end this boss, its week or the membership may be over.
      if (!begun) return;
      hurt(player, guild, begun.damage);
      // Moves the damage over to counted, so battleEnd reports it without booking it again: 1200
      // becomes counted 1200 and damage 0.
      Object.assign(begun, { counted: begun.damage, damage: 0 });
    });
    return {};
  },

  /** Whoever was put out of the guild meanwhile still has fought, and is paid for it. */
  'game.guildBossHandler.battleEnd': async (player, { mapId }) => {
    const { damage = 0, beginTimestamp = 0 } = player.own.battles.running[BATTLE_SCENE.GUILD_BOSS] ?? {};
    // An older server has left it uncounted. Last week's boss is gone.
    const isDue = damage > 0 && beginTimestamp >= player.calendar.startOf('week', player.now);
    if (isDue && guildWith(player, player.user.userId)) {
      await changeOwnGuild(player, (guild) => hurt(player, guild, damage));
    }
    // A fight booked at its start gives 1200 + 0, one that was left uncounted 0 + 1000. Pay does
    // not depend on either.
    return settleBattle(player, BATTLE_SCENE.GUILD_BOSS, mapId, ({ counted = 0 }) => ({
      totalHurt: counted + damage,
      rewardData: give(player, pay),
    }));
  },

  'game.guildBossHandler.sweep': async (player) => {
    const { best = 0 } = workOf(player).boss ?? {};
    if (!best) throw refuse(Code.notActive);
    // Shares its count with real fights, so a sweep uses up one of them.
    countToday(player, 'bossFights', fightsADay);
    const totalHurt = Math.round(best * sweepShare);
    await changeOwnGuild(player, (guild) => hurt(player, guild, totalHurt));
    return { totalHurt, rewardData: give(player, pay) };
  },

  /** Whoever stands by strengthens the next to fight. */
  'game.guildBossHandler.support': async (player) => {
    countToday(player, 'supports', supportsADay);
    await changeOwnGuild(player, ({ boss }) => {
      // The limit holds for the whole guild, on top of each member's own daily count.
      if (boss.supporters.length >= mostSupporters) throw refuse(Code.atItsLimit);
      boss.supporters.push(player.user.userId);
    });
    return {};
  },

  'game.guildBossHandler.receiveDamageReward': (player, { id }) => {
    const guild = guildWith(player, player.user.userId);
    if (!guild) throw refuse(Code.notInGuild);
    const row = guildBossHurt.find((one) => one.id === id);
    const boss = workOf(player).boss ?? { damage: 0, best: 0, marks: [] };
    const { damage, marks } = boss;
    // A row with 0.4 fights and a measure of 5000 asks for 2000 damage. The measure kept in the
    // player's own work wins over the guild's, so changing guilds doesn't move the goal.
    if (!row || damage < row.fights * (boss.fight ?? guild.boss.fight)) throw refuse(Code.notActive);
    if (marks.includes(id)) throw refuse(Code.alreadyTaken);
    noteWork(player, { boss: { ...boss, marks: [...marks, id] } });
    return { rewards: give(player, row.reward) };
  },

  /** The guilds by the damage of their week. */
  'game.guildBossHandler.getRankList': (player) => {
    const list = guildsByDamage(player, player.user.gameId);
    return { rankList: ranksOf(list, ({ boss }) => boss.weekDamage) };
  },
});

/**
 * Books damage for the player and for the guild together. The guild has to come from inside
 * changeOwnGuild, as it does at all three calls.
 */
function hurt(player: Player, guild: Guild, damage: number): void {
  did(player, GUILD_BATTLES);
  const own = workOf(player).boss ?? { damage: 0, best: 0, marks: [] };
  // A sum of 1000 with a best of 600 becomes, after a hit of 500, 1500 with the best still at 600.
  const [sum, best] = [own.damage + damage, Math.max(own.best, damage)];
  // The measure is fixed by the first hit and kept by later ones, even after a change of guild.
  noteWork(player, { boss: { ...own, damage: sum, best, fight: own.fight ?? guild.boss.fight } });
  hurtBoss(player, guild, player.user.userId, damage);
}

/**
 * A share of 0.1 is passed on as dam 1000, on copies of the units.
 */
const supported = (lineup: Lineup, share: number): Lineup =>
  withUnits(lineup, (unit) => ({ ...unit, attr: strengthened(unit.attr, { dam: share * tenThousand }) }));
