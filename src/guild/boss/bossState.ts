/*
 * Works out the state of the guild boss for this player from the guild's record, the player's own
 * work and the config tables. Nothing is stored here, so each call reflects the data as it is at
 * that moment.
 */
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import type { ItemEntry } from '../../net/protocol';
import type { RankEntry } from '../../rank/records';
import type { GuildBoss } from '../GuildRecord';
import { doneToday } from '../GuildWork';
import { rankMembers } from '../memberFaces';
import { ownWork } from '../ownWork';
import { fightsADay, groupFor, supportsADay } from './bossLevel';

export const currentBoss = (): GuildBoss | undefined => AppMain.Invoke.guildData.getData()?.boss;

/** How much of its life is left; the last one has no end. */
export const lifeLeft = ({ life, hurt }: GuildBoss): number => (life ? Math.max(0, 1 - hurt / life) : 1);

export const fightsLeft = (): number => fightsADay - doneToday(ownWork, 'bossFights');
export const supportsLeft = (): number => supportsADay - doneToday(ownWork, 'supports');
export const ownDamage = (): number => ownWork.boss?.damage ?? 0;

const rowOf = ({ bossId }: GuildBoss) => AppMain.Invoke.guildData.getGuildBossData(bossId)!;

export const unitOf = (boss: GuildBoss): number => rowOf(boss).unit_id;

/** It grows with whoever fights it. */
export function enemiesOf(boss: GuildBoss): number {
  const [best] = AppMain.Invoke.heroData.selectHeros({}).sort((a, b) => b.level - a.level);
  // A player without units counts as level 1. A best level of 23 asks for the fifth group, as 23 /
  // 5 is rounded up.
  return groupFor(rowOf(boss).monster, best?.level ?? 1);
}

export interface DamageMark {
  id: number;
  goal: number;
  /** How far the player has come from the mark before. */
  progress: number;
  reward: ItemEntry[];
  state: 'open' | 'ready' | 'taken';
}

export function damageMarks(): DamageMark[] {
  // The fight noted in the player's own work counts before that of the current boss, and 1 serves
  // if there is neither.
  const fight = ownWork.boss?.fight ?? currentBoss()?.fight ?? 1;
  let before = 0;
  return rowsOf(AppMain.Invoke.Config, 'guildBossHurt').map((row) => {
    const id = row.id;
    const goal = Math.round(row.fights * fight);
    // Measured from the mark before, which is why before moves on only afterwards: with goals of
    // 100 and 300, a damage of 150 gives (150 - 100) / 200 = 0.25. The rows must come with rising
    // goals.
    const progress = Math.min(1, Math.max(0, (ownDamage() - before) / (goal - before)));
    before = goal;
    // Taken is tested first, since a claimed mark still has its goal reached and would otherwise
    // show as ready again.
    const state = ownWork.boss?.marks.includes(id) ? 'taken' : ownDamage() >= goal ? 'ready' : 'open';
    return { id, goal, progress, reward: row.reward, state };
  });
}

/** The members by what they have done to the boss. */
export const bossPlaces = (): RankEntry[] => rankMembers(currentBoss()?.damageMap);
