/**
 * The pages of the unit screen. It opens on the roster, or on training for whoever has called
 * `cardHelper.setTorvikJumpType(pageViewType.HeroHandBookInfo)`.
 */
export const pageViewType = {
  /** The roster. */
  HeroNormal: 0,
  HeroEquipAndUpgrade: 1,
  /** Training. */
  HeroHandBookCollect: 2,
  HeroUpgradeStar: 3,
  /** What the handbook tells. */
  HeroHandBookInfo: 4,
  HeroReform: 5,
} as const;
export type PageViewType = (typeof pageViewType)[keyof typeof pageViewType];

export interface UnitPage {
  /** Its panels, each with the node that holds it. */
  panels: { path: string; holder: string }[];
  /** The width that they take on the right; the unit stands in the middle of what is left. */
  width: number;
  /** Its tab on the left edge; those of the handbook have none. */
  tab?: string;
  /** Stays loaded for as long as the screen is open. */
  isKept?: boolean;
}

const folder = 'mainScene/prefabs/torvikPrefab/';
const handbook = 'mainScene/prefabs/handbookPrefab/';

export const unitPages: Record<Exclude<PageViewType, 0>, UnitPage> = {
  [pageViewType.HeroEquipAndUpgrade]: {
    panels: [
      { path: `${folder}torvikHeroEquipPrefab`, holder: '_node_slots' },
      { path: `${folder}torvikHeroDataPrefab`, holder: '_layout_node' },
      { path: 'mainScene/prefabs/pilotPrefab/pilotItemPrefab', holder: '_node_pilot' },
    ],
    width: 402,
    tab: '_toggle1',
    isKept: true,
  },
  [pageViewType.HeroUpgradeStar]: {
    panels: [{ path: `${folder}torvikUpStarPrefab`, holder: '_node_upStar' }],
    width: 632,
    tab: '_toggle2',
  },
  [pageViewType.HeroReform]: {
    panels: [{ path: `${folder}torvikReformPrefab`, holder: '_node_reform' }],
    width: 500,
    tab: '_toggle3',
  },
  [pageViewType.HeroHandBookCollect]: {
    panels: [{ path: `${handbook}handbookCollectPrefab`, holder: '_node_handbook' }],
    width: 463,
  },
  [pageViewType.HeroHandBookInfo]: {
    panels: [{ path: `${handbook}handbookInfoDataPrefab`, holder: '_node_handbookInfo' }],
    width: 460,
  },
};

/** Where the unit screen leads, in other features; an entry whose screen isn't there looks closed. */
export const screens = {
  pilots: 'mainScene/prefabs/pilotPrefab/pilotPrefab',
  resonance: 'mainScene/prefabs/CardDetails/cardEquip/equip_resonate',
  levelReset: 'mainScene/prefabs/assemblingPrefab/asRePreviewPrefab',
  starReset: 'mainScene/prefabs/assemblingPrefab/asInitPreviewPrefab',
};
