import type { Component } from '../engine/node/Component';
import { AppMain } from '../foundation/AppMain';

type RankScreen = Component & { setDefaultRank(tab: string): void };

/** The leaderboards, on the tab of the mode that leads there. */
export function openRanks(tab: string): void {
  AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/rankPrefab/rankPrefab', 'TopFullScreen', (node) =>
    node.getComponent<RankScreen>('rankPrefab')?.setDefaultRank(tab),
  );
}
