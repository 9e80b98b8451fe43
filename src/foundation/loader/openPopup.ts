import type { Node } from '../../engine/node/Node';
import { AppMain } from '../AppMain';
import type { Thor } from '../ui/Thor';

type Popup = Thor & { setData?(...data: unknown[]): void };

/** Opens a popup and hands it its data, if it takes any; its component is named as the last piece of its path. */
export function openPopup(path: string, ...data: unknown[]): void {
  openPopupOr(() => {}, path, ...data);
}

/** For a popup on which something waits: when it can't be had, `goOn` does without. */
export function openPopupOr(goOn: () => void, path: string, ...data: unknown[]): void {
  const name = path.slice(path.lastIndexOf('/') + 1);
  const open = (node: Node) => node.getComponent<Popup>(name)?.setData?.(...data);
  AppMain.Invoke.Loader.loadPrefab(path, 'Canvas', open, goOn);
}
