import { AppMain } from '../../foundation/AppMain';
import type { pvpElite } from './pvpElite';

/** The tournament over whatever is open: its hall, or the match that runs. */
export function openElite(tab?: 'interact'): void {
  AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/pvpElite/pvpElite', 'Canvas', (node) => {
    if (tab) node.getComponent<pvpElite>('pvpElite')?.setSelectTab(tab);
  });
}
