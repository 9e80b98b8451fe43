import { reportBadData } from '../../data/badData';
import { BagType, ItemType, UseType, unitOfItem } from '../../data/bag/itemKinds';
import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { color } from '../../foundation/layout/look';

/** What an item icon is told. */
export interface ItemIconOptions {
  /** Item id, or monster id with `isMonsterId`. */
  id?: number | string;
  /** An owned unit or equipment whose own star, level or strengthening is shown. */
  idAlias?: string;
  /** Without it no count is shown. */
  num?: number | string;
  isClickShowInfo?: boolean;
  isMonsterId?: boolean;
  heroLevel?: number;
  heroSyncLevel?: number;
  /** Shows an owned unit's own level although it is synced. */
  hideHeroSyncLevel?: boolean;
  fixedStar?: number;
  /** Moves the star row from its usual place. */
  starPosOffset?: { x: number; y: number };
  fixedColor?: number;
  fixedHeroLevel?: number;
  /** For somebody else's equipment, whose `idAlias` may also be one of the player's own. */
  fixedStrong?: number;
  /** Plays the glow of the item's quality. */
  isPlayColorEffect?: boolean;
  /** Touches also reach what lies behind the icon. */
  isAllowPreventSwallow?: boolean;
  bHideStar?: boolean;
}

export interface Glow {
  skeleton: string;
  animation: string;
  loop: boolean;
}

/** What an item icon shows. Numbers that are 0 show nothing. */
interface ItemFace {
  frame: number;
  picture: string;
  star: number;
  race: number;
  job: number;
  strong: number;
  level: number;
  levelColor: string;
  /** Nothing is known of it but its id. */
  isUnknown: boolean;
  /** A part of a unit, not the unit. */
  isFragment: boolean;
  /** The item is marked as something special. */
  special: boolean;
  glow: Glow | null;
}

const heroHead = '$bundleRes/public/heroHead/';
const itemIcon = '$bundleRes/public/itemIcon/';
const white = '#ffffff';

/** From this star on a unit glows; the animations get richer with each further star. */
const glowingStar = 13;
const qualityGlows: Record<number, string> = {
  2: 'UI_0055_wpcx_1ls',
  3: 'UI_0055_wpcx_2zs',
  4: 'UI_0055_wpcx_3cs',
  5: 'UI_0055_wpcx_4hs',
  6: 'UI_0055_wpcx_5cs',
};

const plain: ItemFace = {
  frame: 0,
  picture: 'ui/icon/help',
  star: 0,
  race: 0,
  job: 0,
  strong: 0,
  level: 0,
  levelColor: white,
  isUnknown: false,
  isFragment: false,
  special: false,
  glow: null,
};

export function faceOf(options: ItemIconOptions): ItemFace {
  const id = Number(options.id);
  const { Config } = AppMain.Invoke;
  if (options.isMonsterId) {
    const monster = Config.get('monster')?.getRowFromColName('bid', id);
    return monster ? monsterFace(options, monster) : unknownFace('monster', options);
  }
  const row = Config.get('item')?.getRowFromColName('id', id);
  if (!row) return unknownFace('item', options);
  const type = row.itemType;
  if (type === ItemType.unit || type === ItemType.unitOfStar) return unitFace(options, id, type);
  const face = thingFace(options, row);
  if (row.bagType === BagType.equipment) return { ...face, ...equipmentMarks(options, id) };
  if (row.useType === UseType.sealedFrame) return { ...face, ...pieceMarks(options, id) };
  return face;
}

function unknownFace(kind: string, { id }: ItemIconOptions): ItemFace {
  reportBadData(`there is no ${kind} ${id}`);
  return { ...plain, isUnknown: true };
}

function monsterFace(options: ItemIconOptions, row: TableRow<'monster'>): ItemFace {
  const star = options.fixedStar || row.star;
  return {
    ...plain,
    frame: AppMain.Invoke.Card.GetHeroColoreByStar(star),
    picture: heroHead + row.head,
    star: options.bHideStar ? 0 : star,
    race: row.race ?? 0,
    level: options.fixedHeroLevel ?? 0,
  };
}

function unitFace(options: ItemIconOptions, itemId: number, type: number): ItemFace {
  const { Card, heroData } = AppMain.Invoke;
  const fixed = type === ItemType.unitOfStar ? unitOfItem(itemId) : { heroId: itemId, star: 0 };
  const owned = options.idAlias ? heroData.getMap(true)[options.idAlias] : undefined;
  const star = options.fixedStar || owned?.star || fixed.star || Card.GetStarById(fixed.heroId);
  return {
    ...plain,
    frame: Card.GetHeroColoreByStar(star),
    picture: heroHead + Card.GetIconById(fixed.heroId),
    star: options.bHideStar ? 0 : star,
    race: Card.GetRaceById(fixed.heroId),
    ...unitLevel(options, owned),
    glow: unitGlow(owned?.star ?? options.fixedStar ?? 0),
  };
}

function unitLevel(
  { fixedHeroLevel, heroSyncLevel, heroLevel, hideHeroSyncLevel }: ItemIconOptions,
  owned: { level: number; syncLevel: number } | undefined,
): Pick<ItemFace, 'level' | 'levelColor'> {
  if (fixedHeroLevel) return { level: fixedHeroLevel, levelColor: white };
  if (heroSyncLevel) return { level: heroSyncLevel, levelColor: color.synced };
  if (heroLevel) return { level: heroLevel, levelColor: white };
  if (owned?.syncLevel && !hideHeroSyncLevel) return { level: owned.syncLevel, levelColor: color.synced };
  return { level: owned?.level ?? 0, levelColor: white };
}

function unitGlow(star: number): Glow | null {
  if (star < glowingStar) return null;
  return { skeleton: 'UI_0095_jtkp_wp', animation: `skill${Math.min(2, star - glowingStar)}`, loop: true };
}

function thingFace(options: ItemIconOptions, row: TableRow<'item'>): ItemFace {
  const color = row.color ?? 0;
  const isUnitFragment = row.useType === UseType.unitFragment;
  const skeleton = options.isPlayColorEffect && qualityGlows[color];
  return {
    ...plain,
    frame: options.fixedColor || color,
    picture: (isUnitFragment ? heroHead : itemIcon) + row.img,
    isFragment: isUnitFragment,
    special: Boolean(row.showspine),
    glow: skeleton ? { skeleton, animation: 'skill0', loop: false } : null,
  };
}

function equipmentMarks(options: ItemIconOptions, id: number): Partial<ItemFace> {
  const { Config, equipData } = AppMain.Invoke;
  const row = Config.get('itemEquip')?.getRowFromColName('id', id);
  const owned = options.idAlias ? equipData.getMap(true)[options.idAlias] : undefined;
  return {
    job: row?.job ?? 0,
    strong: options.fixedStrong ?? owned?.strong ?? 0,
    star: shownStar(options, row?.star),
  };
}

function pieceMarks(options: ItemIconOptions, id: number): Partial<ItemFace> {
  const row = AppMain.Invoke.Config.get('itemPiece')?.getRowFromColName('id', id);
  return { star: shownStar(options, row?.star), race: row?.race ?? 0 };
}

function shownStar({ bHideStar, fixedStar }: ItemIconOptions, ofType = 0): number {
  return bHideStar ? 0 : fixedStar || ofType;
}
