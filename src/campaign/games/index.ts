import type { PrefabModule } from '../../engine/assets/assets';

type Prefabs = Record<string, () => Promise<PrefabModule>>;

const views = ['mainScene/prefabs/mainLinePrefab/', 'mainScene/prefabs/principalLinePrefab/'];
const pieces = `${views[1]}littleGamePrefab/`;

/** Each game under the path of either view of the campaign. */
const games: Prefabs = {
  'littleGamePrefab/decipherPrefab': () => import('./decipher/decipherPrefab.layout'),
};

/** The small games that events of the story ask for. */
export const eventGamePrefabs: Prefabs = {
  ...Object.fromEntries(views.flatMap((view) => Object.entries(games).map(([path, load]) => [view + path, load]))),
  [`${pieces}dpLineHelpPrefab`]: () => import('./decipher/dpLineHelpPrefab.layout'),
  [`${pieces}dpLinePrefab`]: () => import('./decipher/dpLinePrefab.layout'),
  [`${pieces}dpLineItemPrefab`]: () => import('./decipher/dpLineItemPrefab.layout'),
  [`${pieces}dpLinePWPrefab`]: () => import('./decipher/dpLinePWPrefab.layout'),
  [`${pieces}dpLineBallPrefab`]: () => import('./decipher/dpLineBallPrefab.layout'),
};
