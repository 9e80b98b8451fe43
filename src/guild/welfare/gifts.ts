/*
 * Works out which guild gifts the player sees, can open and can hand out, from guild data, the
 * config table and the day's counts in ownWork.
 */
import { sumBy } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import type { GuildGift } from '../GuildRecord';
import { doneToday, partsADay } from '../GuildWork';
import { ownWork } from '../ownWork';

const ownId = () => AppMain.Invoke.userData.getUserInfo().userId ?? 0;

export interface Gift extends GuildGift {
  number: number;
  state: 'open' | 'taken' | 'empty';
}

export function gifts(): Gift[] {
  const all = Object.entries(AppMain.Invoke.guildData.getData()?.giftMap ?? {});
  // Expired gifts are dropped. Whole-number keys come in ascending order, so reversing puts the
  // highest number first.
  return all
    .filter(([, { endTime }]) => endTime > AppMain.Invoke.userData.getServerTime())
    .map(([number, gift]): Gift => {
      const isTaken = gift.taken.some(({ userId }) => userId === ownId());
      // Having taken a part outranks the gift being used up. With 3 parts and 3 takers it is
      // 'taken' for those three and 'empty' for everyone else.
      const state = isTaken ? 'taken' : gift.taken.length < gift.parts.length ? 'open' : 'empty';
      return { ...gift, number: Number(number), state };
    })
    .reverse();
}

export const giftsToOpen = (): number =>
  doneToday(ownWork, 'giftParts') < partsADay ? gifts().filter(({ state }) => state === 'open').length : 0;

/** What the player can hand out: bought gifts, and the lucky one once they have done enough today. */
export function giftsToSend(): number {
  const lucky = rowsOf(AppMain.Invoke.Config, 'guildGift', 'type', 2);
  const active = AppMain.Invoke.guildData.getData()?.userMap[ownId()]?.todayActive ?? 0;
  // Counts the lucky rows whose threshold is reached: thresholds 50 and 100 with 60 activity give
  // 1. One lucky gift handed out today makes it 0.
  const earned = doneToday(ownWork, 'luckyGifts') ? 0 : sumBy(lucky, (row) => Number(row.active <= active));
  return earned + (ownWork.packs?.length ?? 0);
}
