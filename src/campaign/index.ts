import type { PrefabModule } from '../engine/assets/assets';
import { eventGamePrefabs } from './games';

const map = 'mainScene/prefabs/mainLinePrefab/';
const cards = 'mainScene/prefabs/principalLinePrefab/';

/** The story: its map, its events and its dialogues. */
export const campaignPrefabs: Record<string, () => Promise<PrefabModule>> = {
  ...eventGamePrefabs,
  [`${map}mainLinePrefab`]: () => import('./map/mainLinePrefab.layout'),
  [`${map}mainLineTopPrefab`]: () => import('./map/mainLineTopPrefab.layout'),
  [`${map}mainLineEventPrefab`]: () => import('./events/mainLineEventPrefab.layout'),
  [`${map}mainLineEventDetailPrefab`]: () => import('./events/mainLineEventDetailPrefab.layout'),
  [`${cards}principalLineSuccPrefab`]: () => import('./result/principalLineSuccPrefab.layout'),
  'public/prefabs/plotTipsPrefab': () => import('./talk/plotTipsPrefab.layout'),
};
