import type { Node } from '../../engine/node/Node';
import { AppMain } from '../AppMain';
import type { ParentName } from './LoaderManager';

const retryAfter = 3000;

/** Opens a screen that the player must not miss: when its code can't be loaded now, as soon as it can. */
export function openSoon(path: string, layer: ParentName, onOk: (node: Node) => void): void {
  AppMain.Invoke.Loader.loadPrefab(path, layer, onOk, () => setTimeout(() => openSoon(path, layer, onOk), retryAfter));
}
