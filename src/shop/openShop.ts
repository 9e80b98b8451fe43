import type { Component } from '../engine/node/Component';
import { AppMain } from '../foundation/AppMain';

/** A screen of tabs, counted from 1. */
type TabScreen = Component & { setData(tab: number): void };

export const shopPath = 'mainScene/prefabs/shopPrefab/shopPrefab';
export const rechargePath = 'mainScene/prefabs/rechargePrefab/rechargePrefab';

/** The item shop and the recharge screen, as other screens open them: without loading a line of theirs before. */
export const shopPrefab = { show: (tab: number) => openOnTab(shopPath, 'shopPrefab', tab) };
export const rechargePrefab = { show: (tab: number) => openOnTab(rechargePath, 'rechargePrefab', tab) };

function openOnTab(path: string, component: string, tab: number): void {
  AppMain.Invoke.Loader.loadPrefab(path, 'TopFullScreen', (node) => {
    node.getComponent<TabScreen>(component)?.setData(tab);
  });
}
