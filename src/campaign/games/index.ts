/*
 * Maps prefab paths to functions that import their modules, so a game's code is loaded when its
 * prefab is asked for. The four games are listed once and spread under both view paths, which
 * makes eight entries; their helps and smaller parts follow with one path each.
 */
import type { PrefabModule } from '../../engine/assets/assets';

type Prefabs = Record<string, () => Promise<PrefabModule>>;

const views = ['mainScene/prefabs/mainLinePrefab/', 'mainScene/prefabs/principalLinePrefab/'];
/**
 * Built on the second view, so the decipher parts have no entry under the first.
 */
const pieces = `${views[1]}littleGamePrefab/`;

/** Each game under the path of either view of the campaign. */
const games: Prefabs = {
  'crossExaminationPrefab/crossExaminationPrefab': () => import('./crossExamination/crossExaminationPrefab.layout'),
  'littleGamePrefab/sneakInPrefab': () => import('./sneakIn/sneakInPrefab'),
  'littleGamePrefab/decipherPrefab': () => import('./decipher/decipherPrefab'),
  'unKnownSpacePrefab/unKnownSpacePrefab': () => import('./unknownSpace/unKnownSpacePrefab'),
};

/** The small games that events of the story ask for. */
export const eventGamePrefabs: Prefabs = {
  ...Object.fromEntries(views.flatMap((view) => Object.entries(games).map(([path, load]) => [view + path, load]))),
  // These keys have to match the paths used for opening them, such as `help.screen` in
  // sneakInPrefab, which names sneakInHelpPrefab under this first view.
  [`${views[0]}crossExaminationPrefab/crossExaminationHelpPrefab`]: () =>
    import('./crossExamination/crossExaminationHelpPrefab'),
  [`${views[0]}littleGamePrefab/sneakInHelpPrefab`]: () => import('./sneakIn/sneakInHelpPrefab'),
  [`${views[0]}littleGamePrefab/sneakInItemPrefab`]: () => import('./sneakIn/sneakInItemPrefab'),
  [`${views[0]}unKnownSpacePrefab/unKnownSpaceHelpPrefab`]: () => import('./unknownSpace/unKnownSpaceHelpPrefab'),
  [`${pieces}dpLineHelpPrefab`]: () => import('./decipher/dpLineHelpPrefab'),
  [`${pieces}dpLinePrefab`]: () => import('./decipher/dpLinePrefab'),
  [`${pieces}dpLineItemPrefab`]: () => import('./decipher/dpLineItemPrefab'),
  [`${pieces}dpLinePWPrefab`]: () => import('./decipher/dpLinePWPrefab'),
  [`${pieces}dpLineBallPrefab`]: () => import('./decipher/dpLineBallPrefab'),
};
