import { activityPrefabs } from '../activity';
import { battlePrefabs } from '../battle';
import { campaignPrefabs } from '../campaign';
import type { PrefabModule } from '../engine/assets/assets';
import { equipmentPrefabs } from '../equipment';
import { robotPrefabs } from '../equipment/robots';
import { fleetPrefabs } from '../fleet';
import { formationPrefabs } from '../formation';
import { resultPrefabs } from '../formation/results';
import { gachaPrefabs } from '../gacha';
import { guildPrefabs } from '../guild';
import { bagPrefabs } from '../home/bag';
import { itemPrefabs } from '../home/items';
import { settingPrefabs } from '../home/setting';
import { portPrefabs } from '../port';
import { pvePrefabs } from '../pve';
import { pvpPrefabs } from '../pvp';
import { rankPrefabs } from '../rank';
import { shopPrefabs } from '../shop';
import { socialPrefabs } from '../social';
import { unitPrefabs } from '../units';
import { startPrefabs } from './startPrefabs';

/**
 * Every screen and widget of the client by its path. A feature adds the list of its own `index.ts` here. Their code comes in
 * this order while the login screen shows.
 */
export const prefabs: Record<string, () => Promise<PrefabModule>> = {
  ...startPrefabs,
  ...itemPrefabs,
  ...bagPrefabs,
  // A new player's first minute.
  ...formationPrefabs,
  ...battlePrefabs,
  ...settingPrefabs,
  ...shopPrefabs,
  ...unitPrefabs,
  ...equipmentPrefabs,
  ...fleetPrefabs,
  ...robotPrefabs,
  ...resultPrefabs,
  ...campaignPrefabs,
  ...portPrefabs,
  ...gachaPrefabs,
  ...activityPrefabs,
  ...pvePrefabs,
  ...pvpPrefabs,
  ...rankPrefabs,
  ...socialPrefabs,
  ...guildPrefabs,
};
