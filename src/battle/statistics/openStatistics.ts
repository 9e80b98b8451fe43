/*
 * Opens the statistics screen on the canvas and hands it the battle once the prefab has loaded;
 * without a battle nothing opens.
 */
import { AppMain } from '../../foundation/AppMain';
import type { BattleInfo } from '../../net/protocol';
import type { battleStatistics } from './battleStatistics';

const path = 'battleScene/prefabs/battleStatistics';

/** What each unit has done in a battle. */
export function openStatistics(battle: BattleInfo | null | undefined): void {
  if (!battle) return;
  AppMain.Invoke.Loader.loadPrefab(path, 'Canvas', (node) => {
    node.getComponent<battleStatistics>('battleStatistics')?.setBattleInfo(battle);
  });
}
