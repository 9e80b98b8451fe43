import { AppMain } from '../../foundation/AppMain';

type EliteScreen = import('../../engine/node/Component').Component & { setSelectTab(tab: 'interact'): void };

/** The tournament over whatever is open: its hall, or the match that runs. */
export function openElite(tab?: 'interact'): void {
  AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/pvpElite/pvpElite', 'Canvas', (node) => {
    if (tab) node.getComponent<EliteScreen>('pvpElite')?.setSelectTab(tab);
  });
}
