import type { PrefabModule } from '../../engine/assets/assets';

type Prefabs = Record<string, () => Promise<PrefabModule>>;

const views = ['mainScene/prefabs/mainLinePrefab/', 'mainScene/prefabs/principalLinePrefab/'];
const pieces = `${views[1]}littleGamePrefab/`;

/** Each game under the path of either view of the campaign. */
const games: Prefabs = {
  'crossExaminationPrefab/crossExaminationPrefab': () => import('./crossExamination/crossExaminationPrefab.layout'),
  'littleGamePrefab/sneakInPrefab': () => import('./sneakIn/sneakInPrefab.layout'),
  'littleGamePrefab/decipherPrefab': () => import('./decipher/decipherPrefab.layout'),
  'unKnownSpacePrefab/unKnownSpacePrefab': () => import('./unknownSpace/unKnownSpacePrefab.layout'),
};

/** The small games that events of the story ask for. */
export const eventGamePrefabs: Prefabs = {
  ...Object.fromEntries(views.flatMap((view) => Object.entries(games).map(([path, load]) => [view + path, load]))),
  [`${views[0]}crossExaminationPrefab/crossExaminationHelpPrefab`]: () =>
    import('./crossExamination/crossExaminationHelpPrefab.layout'),
  [`${views[0]}littleGamePrefab/sneakInHelpPrefab`]: () => import('./sneakIn/sneakInHelpPrefab.layout'),
  [`${views[0]}littleGamePrefab/sneakInItemPrefab`]: () => import('./sneakIn/sneakInItemPrefab.layout'),
  [`${views[0]}unKnownSpacePrefab/unKnownSpaceHelpPrefab`]: () =>
    import('./unknownSpace/unKnownSpaceHelpPrefab.layout'),
  [`${pieces}dpLineHelpPrefab`]: () => import('./decipher/dpLineHelpPrefab.layout'),
  [`${pieces}dpLinePrefab`]: () => import('./decipher/dpLinePrefab.layout'),
  [`${pieces}dpLineItemPrefab`]: () => import('./decipher/dpLineItemPrefab.layout'),
  [`${pieces}dpLinePWPrefab`]: () => import('./decipher/dpLinePWPrefab.layout'),
  [`${pieces}dpLineBallPrefab`]: () => import('./decipher/dpLineBallPrefab.layout'),
};
