import { AppMain } from '../AppMain';
import type { Thor } from '../ui/Thor';

type Popup = Thor & { setData?(...data: unknown[]): void };

/** Opens a popup and hands it its data, if it takes any; its component is named as the last piece of its path. */
export function openPopup(path: string, ...data: unknown[]): void {
  const name = path.slice(path.lastIndexOf('/') + 1);
  AppMain.Invoke.Loader.loadPrefab(path, 'Canvas', (node) => node.getComponent<Popup>(name)?.setData?.(...data));
}
