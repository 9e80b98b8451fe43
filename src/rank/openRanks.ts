import { AppMain } from '../foundation/AppMain';
import type { rankPrefab } from './hub/rankPrefab';

/** The leaderboards, on the tab of the mode that leads there. */
export function openRanks(tab: string): void {
  AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/rankPrefab/rankPrefab', 'TopFullScreen', (node) =>
    node.getComponent<rankPrefab>('rankPrefab')?.setDefaultRank(tab),
  );
}
