import { sumBy } from 'es-toolkit';
import { AppMain } from '../foundation/AppMain';
import { rowsOf } from '../foundation/config/Tables';
import type { GuildGift } from './GuildRecord';
import { doneToday, type Errand } from './GuildWork';
import { ownWork } from './ownWork';

/** What the council, the interior and the gifts have for the player now. */

const tables = () => AppMain.Invoke.Config;
const now = () => AppMain.Invoke.userData.getServerTime();
const ownId = () => AppMain.Invoke.userData.getUserInfo().userId ?? 0;
const ownMember = () => AppMain.Invoke.guildData.getData()?.userMap[ownId()];

// ---- donations and boxes

/** The next donation of the day; none when all are made. */
export const nextDonation = () => rowsOf(tables(), 'guildDonation')[doneToday(ownWork, 'donations')];

export interface ActiveBox {
  id: number;
  /** The activity of all members that opens it. */
  goal: number;
  state: 'open' | 'ready' | 'taken';
}

export function activeBoxes(): ActiveBox[] {
  const guild = AppMain.Invoke.guildData.getData();
  const members = Object.keys(guild?.userMap ?? {}).length;
  return rowsOf(tables(), 'guildActiveBox').map((row) => {
    const id = row.id;
    const goal = row.active * members;
    const isReached = guild !== null && guild.todayActive >= goal;
    return { id, goal, state: ownWork.boxes?.includes(id) ? 'taken' : isReached ? 'ready' : 'open' };
  });
}

// ---- errands

export const errands = (): Errand[] => ownWork.interior?.errands ?? [];
export const isBack = ({ endTime }: Errand): boolean => endTime > 0 && endTime <= now();
export const isWaiting = ({ endTime }: Errand): boolean => endTime === 0;

/** Units that nobody has sent out, those first that are missed least. */
export function unitsFor(count: number): string[] | null {
  const busy = errands().flatMap(({ heroIds }) => heroIds);
  const free = AppMain.Invoke.heroData.selectHeros({}).filter(({ idAlias }) => !busy.includes(idAlias));
  const chosen = free.sort((a, b) => a.level * a.star - b.level * b.star).slice(0, count);
  return chosen.length === count ? chosen.map(({ idAlias }) => idAlias) : null;
}

/** What the next level of the interior costs; nothing at the last one. */
export const interiorCost = () =>
  tables()
    .get('guildInteriorLevel')
    ?.getRowFromColName('level', ownWork.interior?.level ?? 1)?.cost ?? [];

// ---- gifts

export const partsADay = 5;

export interface Gift extends GuildGift {
  number: number;
  state: 'open' | 'taken' | 'empty';
}

export function gifts(): Gift[] {
  const all = Object.entries(AppMain.Invoke.guildData.getData()?.giftMap ?? {});
  return all
    .filter(([, { endTime }]) => endTime > now())
    .map(([number, gift]): Gift => {
      const isTaken = gift.taken.some(({ userId }) => userId === ownId());
      const state = isTaken ? 'taken' : gift.taken.length < gift.parts.length ? 'open' : 'empty';
      return { ...gift, number: Number(number), state };
    })
    .reverse();
}

export const giftsToOpen = (): number =>
  doneToday(ownWork, 'giftParts') < partsADay ? gifts().filter(({ state }) => state === 'open').length : 0;

/** What the player can hand out: bought gifts, and the lucky one once they have done enough today. */
export function giftsToSend(): number {
  const lucky = rowsOf(tables(), 'guildGift', 'type', 2);
  const active = ownMember()?.todayActive ?? 0;
  const earned = doneToday(ownWork, 'luckyGifts') ? 0 : sumBy(lucky, (row) => Number(row.active <= active));
  return earned + (ownWork.packs?.length ?? 0);
}
