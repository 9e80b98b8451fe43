import type { Component } from '../../engine/node/Component';
import { AppMain } from '../../foundation/AppMain';
import type { BattleInfo } from '../../net/protocol';

const path = 'battleScene/prefabs/battleStatistics';
type Statistics = Component & { setBattleInfo(battle: BattleInfo): void };

/** What each unit has done in a battle. */
export function openStatistics(battle: BattleInfo | null | undefined): void {
  if (!battle) return;
  AppMain.Invoke.Loader.loadPrefab(path, 'Canvas', (node) => {
    node.getComponent<Statistics>('battleStatistics')?.setBattleInfo(battle);
  });
}
