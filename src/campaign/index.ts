/*
 * Maps the path of each campaign prefab to a function that imports its module, so a screen's code
 * is loaded when it is first asked for. The entries of the event games are spread in first, and a
 * path repeated below them would replace theirs.
 */
import type { PrefabModule } from '../engine/assets/assets';
import { eventGamePrefabs } from './games';

/**
 * A key is made of one of these prefixes and a name; it does not depend on the folder its module
 * lies in.
 */
const map = 'mainScene/prefabs/mainLinePrefab/';
const cards = 'mainScene/prefabs/principalLinePrefab/';

/**
 * The story. It can be played on two views, which show the same state: the map, whose names begin with `mainLine`, and
 * the stack of cards, `principalLine`.
 */
export const campaignPrefabs: Record<string, () => Promise<PrefabModule>> = {
  ...eventGamePrefabs,
  [`${map}mainLinePrefab`]: () => import('./map/mainLinePrefab'),
  [`${map}mainLineTopPrefab`]: () => import('./map/mainLineTopPrefab'),
  [`${map}mainLineChapterPrefab`]: () => import('./chapters/mainLineChapterPrefab'),
  [`${map}mainLineChapterBackPrefab`]: () => import('./chapters/mainLineChapterBackPrefab'),
  [`${map}mainLineChallengeResetPrefab`]: () => import('./chapters/mainLineChallengeResetPrefab'),
  [`${map}mainLineChapterHelpPrefab`]: () => import('./chapters/mainLineChapterHelpPrefab'),
  [`${map}mainLineChapterTaskPrefab`]: () => import('./chapters/rewards/mainLineChapterTaskPrefab'),
  [`${map}mainLineChapterRewardPrefab`]: () => import('./chapters/rewards/mainLineChapterRewardPrefab'),
  [`${map}mainLineEventPrefab`]: () => import('./events/mainLineEventPrefab'),
  // A key has to match the path used to open the prefab letter for letter: the map's stops open
  // this one by its full path.
  [`${map}mainLineEventDetailPrefab`]: () => import('./events/mainLineEventDetailPrefab'),
  [`${cards}principalLineTipsPrefab`]: () => import('./chapters/principalLineTipsPrefab'),
  [`${cards}principalLinePassChapterPrefab`]: () => import('./chapters/principalLinePassChapterPrefab'),
  // This entry and the next load layout modules, whose file names differ from their keys.
  [`${cards}principalLinePrefab`]: () => import('./cards/principalLinePrefab.layout'),
  [`${cards}principalLineItemTouch`]: () => import('./cards/principalLineItemTouch.layout'),
  [`${cards}principalLineChapterPrefab`]: () => import('./cards/principalLineChapterPrefab'),
  [`${cards}principalLineEventPrefab`]: () => import('./cards/principalLineEventPrefab'),
  [`${cards}principalLineSuccPrefab`]: () => import('./events/principalLineSuccPrefab'),
  [`${cards}principalLineCampBuyPrefab`]: () => import('./camps/principalLineCampBuyPrefab'),
  [`${cards}principalLineShopPrefab`]: () => import('./shop/principalLineShopPrefab'),
  [`${cards}principalLineSpaceTimePrefab`]: () => import('./gauge/principalLineSpaceTimePrefab'),
  'public/prefabs/plotTipsPrefab': () => import('./talk/plotTipsPrefab'),
};
