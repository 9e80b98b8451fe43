import {
  ACE_EQUIP_CRATE,
  ACE_FRAGMENT_CHOOSER,
  ACE_TICKET,
  ALLOY,
  BUILD_TICKET,
  COMBAT_DATA,
  DAILY_CRATE,
  DATA_PACK,
  DIAMOND,
  FINE_ALLOY,
  FINE_CHIP_BOX,
  FINE_OIL,
  FRAGMENT_CHOOSER,
  FRAGMENT_CRATE,
  GOLD,
  GOLD_POUCH,
  INSIGNIA,
  LIMITED_TICKET,
  LUCKY_BAG,
  MATERIAL_CHOOSER,
  MYSTERY_CRATE,
  OIL,
  PILOT_TICKET,
  RATION,
  STAR_CORE,
  sealedFrameOf,
} from './itemIds';
import { type ItemEntry, items } from './rows';

/** Where and how often a gift pack is sold: the type of its pay row. */
export const ONCE = 101;
export const A_DAY = 102;
const A_WEEK = 103;
export const A_MONTH = 104;

/** A pack of the recharge screens: its row, its pay row and its drop group share one id. */
export interface Gift {
  id: number;
  period: number;
  /** In cents; 0 = free. */
  price: number;
  limit: number;
  contents: ItemEntry[];
  /** Lowest player level. */
  level?: number;
}

const gift = (id: number, period: number, price: number, limit: number, contents: ItemEntry[], level = 0): Gift => ({
  id,
  period,
  price,
  limit,
  contents,
  level,
});

export const dailyGifts = [
  gift(1101, A_DAY, 0, 1, items([GOLD_POUCH, 1], [DIAMOND, 20])),
  gift(1102, A_DAY, 100, 1, items([DIAMOND, 60], [DAILY_CRATE, 3], [DATA_PACK, 2])),
  gift(1103, A_DAY, 600, 2, items([DIAMOND, 300], [BUILD_TICKET, 1], [ALLOY, 60])),
  gift(1104, A_DAY, 1200, 2, items([DIAMOND, 600], [FRAGMENT_CRATE, 5], [OIL, 40]), 15),
];

export const weeklyGifts = [
  gift(1201, A_WEEK, 0, 1, items([MATERIAL_CHOOSER, 1], [PILOT_TICKET, 1])),
  gift(1202, A_WEEK, 1200, 2, items([DIAMOND, 600], [BUILD_TICKET, 3], [GOLD_POUCH, 5])),
  gift(1203, A_WEEK, 3000, 2, items([DIAMOND, 1500], [FRAGMENT_CHOOSER, 20], [FINE_ALLOY, 30])),
  gift(1204, A_WEEK, 6800, 1, items([DIAMOND, 3400], [ACE_EQUIP_CRATE, 2], [FINE_OIL, 20]), 30),
];

export const monthlyGifts = [
  gift(1301, A_MONTH, 0, 1, items([BUILD_TICKET, 2], [LUCKY_BAG, 1])),
  gift(1302, A_MONTH, 6800, 1, items([DIAMOND, 3400], [BUILD_TICKET, 15], [STAR_CORE, 20])),
  gift(1303, A_MONTH, 12800, 1, items([DIAMOND, 6400], [ACE_FRAGMENT_CHOOSER, 30], [FINE_CHIP_BOX, 2])),
  gift(1304, A_MONTH, 32800, 1, items([DIAMOND, 16400], [MYSTERY_CRATE, 5], [sealedFrameOf(3), 50]), 40),
];

/** The packs of a new player's first days. */
export const openingGifts = [
  gift(1401, ONCE, 0, 1, items([BUILD_TICKET, 5], [GOLD, 100_000])),
  gift(1402, ONCE, 600, 1, items([DIAMOND, 300], [BUILD_TICKET, 5], [COMBAT_DATA, 20_000])),
  gift(1403, ONCE, 3000, 1, items([DIAMOND, 1500], [LIMITED_TICKET, 5], [ACE_FRAGMENT_CHOOSER, 10])),
  gift(1404, ONCE, 6800, 1, items([DIAMOND, 3400], [ACE_TICKET, 10], [INSIGNIA, 30], [RATION, 100])),
];

/** A few crates each day; the last one brings both that cost something, for less. */
export const dailyDeals = [
  gift(1501, A_DAY, 0, 1, items([DAILY_CRATE, 1])),
  gift(1502, A_DAY, 600, 1, items([DIAMOND, 300], [STAR_CORE, 5])),
  gift(1503, A_DAY, 1200, 1, items([DIAMOND, 600], [FINE_ALLOY, 5])),
  gift(1504, A_DAY, 1600, 1, items([DIAMOND, 900], [STAR_CORE, 5], [FINE_ALLOY, 5])),
];

/** Diamonds for money; the first purchase of each doubles them. */
export const diamondPacks = [
  { id: 1001, price: 600, diamonds: 60, extra: 0 },
  { id: 1002, price: 3000, diamonds: 300, extra: 30 },
  { id: 1003, price: 6800, diamonds: 680, extra: 80 },
  { id: 1004, price: 12_800, diamonds: 1280, extra: 180 },
  { id: 1005, price: 32_800, diamonds: 3280, extra: 560 },
  { id: 1006, price: 64_800, diamonds: 6480, extra: 1300 },
];

export const packs = [...dailyGifts, ...weeklyGifts, ...monthlyGifts, ...openingGifts, ...dailyDeals];
