import type { PrefabModule } from '../engine/assets/assets';
import { eventGamePrefabs } from './games';

const map = 'mainScene/prefabs/mainLinePrefab/';
const cards = 'mainScene/prefabs/principalLinePrefab/';

/**
 * The story. It can be played on two views, which show the same state: the map, whose names begin with `mainLine`, and
 * the stack of cards, `principalLine`.
 */
export const campaignPrefabs: Record<string, () => Promise<PrefabModule>> = {
  ...eventGamePrefabs,
  [`${map}mainLinePrefab`]: () => import('./map/mainLinePrefab.layout'),
  [`${map}mainLineTopPrefab`]: () => import('./map/mainLineTopPrefab.layout'),
  [`${map}mainLineChapterPrefab`]: () => import('./chapters/mainLineChapterPrefab.layout'),
  [`${map}mainLineChapterBackPrefab`]: () => import('./chapters/mainLineChapterBackPrefab.layout'),
  [`${map}mainLineChallengeResetPrefab`]: () => import('./chapters/mainLineChallengeResetPrefab.layout'),
  [`${map}mainLineChapterHelpPrefab`]: () => import('./chapters/mainLineChapterHelpPrefab.layout'),
  [`${map}mainLineChapterTaskPrefab`]: () => import('./chapters/rewards/mainLineChapterTaskPrefab.layout'),
  [`${map}mainLineChapterRewardPrefab`]: () => import('./chapters/rewards/mainLineChapterRewardPrefab.layout'),
  [`${map}mainLineEventPrefab`]: () => import('./events/mainLineEventPrefab.layout'),
  [`${map}mainLineEventDetailPrefab`]: () => import('./events/mainLineEventDetailPrefab.layout'),
  [`${cards}principalLineTipsPrefab`]: () => import('./chapters/principalLineTipsPrefab.layout'),
  [`${cards}principalLinePassChapterPrefab`]: () => import('./chapters/principalLinePassChapterPrefab.layout'),
  [`${cards}principalLinePrefab`]: () => import('./cards/principalLinePrefab.layout'),
  [`${cards}principalLineItemTouch`]: () => import('./cards/principalLineItemTouch.layout'),
  [`${cards}principalLineChapterPrefab`]: () => import('./cards/principalLineChapterPrefab.layout'),
  [`${cards}principalLineEventPrefab`]: () => import('./cards/principalLineEventPrefab.layout'),
  [`${cards}principalLineSuccPrefab`]: () => import('./result/principalLineSuccPrefab.layout'),
  [`${cards}principalLineCampBuyPrefab`]: () => import('./camps/principalLineCampBuyPrefab.layout'),
  [`${cards}principalLineShopPrefab`]: () => import('./shop/principalLineShopPrefab.layout'),
  [`${cards}principalLineSpaceTimePrefab`]: () => import('./gauge/principalLineSpaceTimePrefab.layout'),
  'public/prefabs/plotTipsPrefab': () => import('./talk/plotTipsPrefab.layout'),
};
