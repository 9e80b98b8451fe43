/*
 * Fetches the prefabs and pictures of a reveal ahead of time, so that pictures added to the crate
 * or the blast are loaded without a list to keep here.
 */
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { PathPicture } from '../../foundation/layout/PathPicture';
import { blast } from './Blast';
import { crate } from './Crate';

const folder = 'mainScene/prefabs/buildPrefab/';

/** Loads what a draw begins with and keeps it with the node, so that the crate comes at once. */
export function prepareReveal(node: Node): void {
  const { Loader } = AppMain.Invoke;
  for (const screen of ['buildDrawCardPrefab', 'buildCardPrefab']) Loader.loadPrefab(folder + screen);
  // Built only to read the paths of their pictures, then destroyed at once.
  const pieces = [crate('crate')(), blast('blast')()];
  const named = pieces.flatMap((piece) => piece.getComponentsInChildren(PathPicture)).map(({ path }) => path);
  for (const piece of pieces) piece.destroy();
  // These pictures are not named in the layouts, so they are added by hand.
  const chosen = [1, 2, 3].map((shift) => `ui/draw/crew${shift}`);
  const plates = Array.from({ length: 12 }, (_, index) => `ui/draw/plate${index + 1}`);
  for (const path of new Set(['ui/draw/dock', ...named, ...chosen, ...plates]))
    void Loader.bring('picture', path, node);
}
