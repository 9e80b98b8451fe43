import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { TimeTool } from '../../foundation/tools/TimeTool';
import type { Countdown } from '../../foundation/widgets/Countdown';
import type { ItemEntry } from '../../net/protocol';
import type { RankEntry } from '../../rank/records';
import type { GuildAdventure } from '../GuildRecord';
import { doneToday } from '../GuildWork';
import { rankMembers } from '../memberFaces';
import { ownWork } from '../ownWork';
import { dayOf, groupAt, levelFor, type Place, raidsADay } from './board';
import { guildAdventureData } from './guildAdventureData';

export interface Enemy extends Place {
  /** A language key. */
  name: string;
  /** For each hit of a won fight. */
  reward: ItemEntry[];
}

const now = () => AppMain.Invoke.userData.getServerTime();
const ownId = () => AppMain.Invoke.userData.getUserInfo().userId ?? 0;
const guild = () => AppMain.Invoke.guildData.getData();

export const currentAdventure = (): GuildAdventure | undefined => guild()?.adventure;

export const isAdventureOpen = (): boolean =>
  (guild()?.level ?? 0) >= guildAdventureData.getInstance().getAdventureUnlockLv();

/** All who stand on the map. */
export const enemies = (): Enemy[] => rowsOf(AppMain.Invoke.Config, 'guild_adv_enemy');

/** Whom one sees on a square: the boss, or whoever leads the group of the middle way. */
export function figureOf(enemy: Enemy, level: number): number {
  if (enemy.boss) return enemy.boss;
  const [monster = 0] =
    AppMain.Invoke.Config.getRowAttr('npc', 'group', groupAt(enemy, levelFor(level, 2)), 'monster1') ?? [];
  return monster;
}

/** The relic has fallen, or the week is up: nobody fights there before the next adventure. */
export const isOver = ({ clearedAt, endTime }: GuildAdventure): boolean => clearedAt > 0 || now() >= endTime;

/** Counts to the end of the adventure, or to the next one once this one is over. */
export function countDays(countdown: Countdown, adventure: GuildAdventure): void {
  const next = TimeTool.calendar.endOf('week', adventure.startTime);
  if (isOver(adventure)) countdown.until(next, { around: 'guild_raidNext' });
  else countdown.until(adventure.endTime, { around: '9_guild_15' });
}

export const today = ({ startTime }: GuildAdventure): number => dayOf(startTime, now());

export const raidsLeft = (): number => raidsADay - doneToday(ownWork, 'raids');
export const ownBoxes = (): number => currentAdventure()?.boxes[ownId()] ?? 0;

export const canRaid = (): boolean => {
  const adventure = currentAdventure();
  return adventure !== undefined && isAdventureOpen() && !isOver(adventure) && raidsLeft() > 0;
};

/** The members by the hits that they have landed. */
export const contributions = (): RankEntry[] => rankMembers(currentAdventure()?.contribution);
