import { foe } from '../../content/enemies';
import { auditor } from './bosses/auditor';
import { carousel } from './bosses/carousel';
import { forgeWorm } from './bosses/forgeWorm';
import { grandRange } from './bosses/grandRange';
import { harvestQueen } from './bosses/harvestQueen';
import { landlord } from './bosses/landlord';
import { magnetWhale } from './bosses/magnetWhale';
import { oldIron } from './bosses/oldIron';
import { customs } from './customs';
import type { Enemy } from './Enemy';
import { fair } from './fair';
import { farm } from './farm';
import { house } from './house';
import { kitchen } from './kitchen';
import { salvage } from './salvage';
import { vermin } from './vermin';
import { yard } from './yard';

/** Every kind of enemy by its monster's number. */
export const enemies: Readonly<Record<number, Enemy>> = {
  ...vermin,
  ...salvage,
  ...customs,
  ...kitchen,
  ...yard,
  ...farm,
  ...fair,
  ...house,
  [foe.auditor]: auditor,
  [foe.magnetWhale]: magnetWhale,
  [foe.forgeWorm]: forgeWorm,
  [foe.oldIron]: oldIron,
  [foe.landlord]: landlord,
  [foe.grandRange]: grandRange,
  [foe.harvestQueen]: harvestQueen,
  [foe.carousel]: carousel,
};
