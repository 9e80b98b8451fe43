/*
 * Filters the gift tables down to the rows open to the player, and builds the sorted lists, the
 * record of seen gifts and the red dots from the result. Because these share `giftRows`, a gift
 * that is closed to the player is neither listed, marked as seen nor counted for a dot. The seen
 * record is stored by table and user id.
 */
import { orderBy } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { numberIn, type TableRow } from '../../foundation/config/Tables';
import { logger } from '../../foundation/tools/logger';
import { StorageEx } from '../../foundation/tools/StorageEx';
import { features } from '../features';
import { countPurchases, payRow, priceOf } from './purchases';

export interface RechargeGiftEntry {
  id: number;
  sort: number;
  tableName: GiftTable;
  /** Not yet seen by the player. */
  bNew: boolean;
}

/** The gift tables that remember what the player has seen. */
export const seenTables = ['rechargeDaily', 'rechargeWeekly', 'rechargeMonthly'] as const;
const openTable = 'rechargeOpen';
export type GiftTable = (typeof seenTables)[number] | typeof openTable | 'rechargeShop';

type GiftRow = TableRow<GiftTable>;

/** The gifts that the player may see, new ones first. */
export function listGifts(tableName: GiftTable): RechargeGiftEntry[] {
  return orderBy(
    giftRows(tableName).map(({ row, bNew }) => ({
      id: numberIn(row, 'id'),
      sort: numberIn(row, 'sort'),
      tableName,
      bNew,
    })),
    [({ bNew }) => (bNew ? 0 : 1), 'sort'],
    ['asc', 'asc'],
  );
}

function giftRows(tableName: GiftTable): { row: GiftRow; bNew: boolean }[] {
  const hasNews = (seenTables as readonly string[]).includes(tableName);
  // False for a table without such a record, so nothing in it is new; an empty object for a list
  // never seen, so everything is.
  const seen = hasNews && (seenGifts(tableName) ?? {});
  const rows: { row: GiftRow; bNew: boolean }[] = [];
  AppMain.Invoke.Config.forEachTable(tableName, (row) => {
    const pay = numberIn(row, 'pay');
    // Rows of the opening days may do without a payment. Elsewhere a row whose payment is missing
    // is dropped, as `priceOf` would give 0 for it and make it look free.
    if (tableName !== openTable && !payRow(pay)) logger.error(`--------pay表找不到支付ID， ${tableName}表，id:${pay}`);
    else if (isOpen(row)) rows.push({ row, bNew: !!seen && !seen[numberIn(row, 'id')] });
  });
  return rows;
}

function isOpen(row: GiftRow): boolean {
  const { userData, PrincipalLineMgr } = AppMain.Invoke;
  const level = userData.getLevel();
  // 0 sets no upper limit.
  const highest = numberIn(row, 'level_top');
  if (level < numberIn(row, 'level_bottom') || (highest && level > highest)) return false;

  const vip = numberIn(row, 'vip_limit');
  const [chapter, stage] = row.main_limit ?? [];
  const [subMode, floor] = row.virtual_limit ?? [];
  // The level range must hold in any case, but VIP, chapter and floor are alternatives: meeting
  // one of those that are set is enough.
  if (!vip && stage === undefined && floor === undefined) return true;
  if (vip && userData.getVip().vip >= vip) return true;
  if (floor !== undefined && features.getPveProgress(subMode) >= floor) return true;
  if (stage === undefined) return false;
  const [doneChapter, doneStage] = PrincipalLineMgr.GetFinishChapterLev();
  // With 3-2 finished, 2-9 and 3-2 are open and 3-3 is not.
  return chapter < doneChapter || (chapter === doneChapter && stage <= doneStage);
}

// --- what the player has seen

const seenKey = (tableName: GiftTable) => `${tableName}_${AppMain.Invoke.userData.getUserInfo().userId}`;

/** Row id to 1; nothing when the list was never seen. */
export const seenGifts = (tableName: GiftTable) => StorageEx.getObject<Record<string, 1>>(seenKey(tableName));

export function markSeen(tableName: GiftTable): void {
  // The record is replaced, not added to: a gift that is closed now drops out, and is new again if
  // it opens later.
  const seen = Object.fromEntries(giftRows(tableName).map(({ row }) => [numberIn(row, 'id'), 1]));
  StorageEx.set(seenKey(tableName), JSON.stringify(seen));
}

// --- red dots

const countedRows = (tableName: GiftTable, rowId: unknown) =>
  giftRows(tableName)
    .map(({ row }) => row)
    .filter((row) => !rowId || numberIn(row, 'id') === Number(rowId));

/** 1 when the list, or only the row named, holds a free gift with purchases left. */
export function countFreeGifts(tableName: GiftTable, rowId?: unknown): number {
  const hasFree = countedRows(tableName, rowId).some((row) => {
    const pay = numberIn(row, 'pay');
    return priceOf(pay) === 0 && countPurchases(pay) < numberIn(row, 'limit_buy');
  });
  return hasFree ? 1 : 0;
}

/** The same for the gifts of the opening days, which end at a time and count their claims themselves. */
export function countOpenServerGifts(rowId?: unknown): number {
  const { userData } = AppMain.Invoke;
  const { endTime = 0, rewardMap = {} } = userData.getUserInfo().createRoleGiftData ?? {};
  // Without gift data the end is 0, which counts as over.
  if (endTime <= userData.getServerTime()) return 0;
  const hasFree = countedRows(openTable, rowId).some((row) => {
    const pay = numberIn(row, 'pay');
    // No payment at all means free, but an id without a row in "pay" does not, although its price
    // also reads 0.
    const isFree = !pay || (!!payRow(pay) && priceOf(pay) === 0);
    // Claims are counted by the gift's own id here, not by its payment.
    return isFree && (rewardMap[numberIn(row, 'id')] ?? 0) < numberIn(row, 'limit_buy');
  });
  return hasFree ? 1 : 0;
}
