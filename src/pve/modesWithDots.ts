import { pveMAHelper } from './annihilation/pveMAHelper';
import { DimensionWarHelper } from './dimensionWar/DimensionWarHelper';
import { pveVirtualDrillHelper } from './drill/pveVirtualDrillHelper';
import { pveBattleHelper } from './everyday/pveBattleHelper';
import { pveFortHelper } from './fortressAssault/pveFortHelper';
import { pveMobileFortressHelper } from './mobileFortress/pveMobileFortressHelper';
import { pveSpaceTimeHelper } from './rifts/pveSpaceTimeHelper';

/** The sorties that count red dots. */
export const modesWithDots = [
  pveBattleHelper,
  pveMAHelper,
  pveMobileFortressHelper,
  pveVirtualDrillHelper,
  pveFortHelper,
  pveSpaceTimeHelper,
  DimensionWarHelper,
];
