import type { Node } from '../../engine/node/Node';
import { AppMain } from '../AppMain';
import type { Thor } from '../ui/Thor';

interface Takes<Data extends unknown[]> {
  setData(...data: Data): void;
}

/**
 * Opens a popup and hands it its data, if it takes any. Whoever names its class, `P`, has the data checked.
 */
export function openPopup<P extends Takes<never[]> = Takes<unknown[]>>(
  path: string,
  ...data: Parameters<P['setData']>
): void {
  openPopupOr<P>(() => {}, path, ...data);
}

/** For a popup on which something waits: when it can't be had, `goOn` does without. */
export function openPopupOr<P extends Takes<never[]> = Takes<unknown[]>>(
  goOn: () => void,
  path: string,
  ...data: Parameters<P['setData']>
): void {
  const open = (node: Node) => node.getComponent<Thor & Partial<Takes<unknown[]>>>('Thor')?.setData?.(...data);
  AppMain.Invoke.Loader.loadPrefab(path, 'Canvas', open, goOn);
}
