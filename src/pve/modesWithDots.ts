import { pveMAHelper } from './annihilation/pveMAHelper';
import { DimensionWarHelper } from './dimension/DimensionWarHelper';
import { pveVirtualDrillHelper } from './drill/pveVirtualDrillHelper';
import { pveBattleHelper } from './everyday/pveBattleHelper';
import { pveFortHelper } from './fortress/pveFortHelper';
import { pveSpaceTimeHelper } from './rifts/pveSpaceTimeHelper';
import { pveMobileFortressHelper } from './worldBoss/pveMobileFortressHelper';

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
