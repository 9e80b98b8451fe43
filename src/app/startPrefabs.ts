import { stagePrefabs } from '../battle/stage';
import type { PrefabModule } from '../engine/assets/assets';
import { foundationPrefabs } from '../foundation/prefabs';
import { homePrefabs } from '../home/base';
import { loginPrefabs } from '../net/login';
import { showPrefabs } from '../units/show';

/** What the way to the login screen opens. The other screens are listed while that shows: `prefabs.ts`. */
export const startPrefabs: Record<string, () => Promise<PrefabModule>> = {
  ...foundationPrefabs,
  ...homePrefabs,
  ...loginPrefabs,
  ...stagePrefabs,
  ...showPrefabs,
};
