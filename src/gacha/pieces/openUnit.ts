/*
 * Finds the unit's row in the heroIndex table and hands it to the handbook prefab once that has
 * loaded; an id without a row opens nothing.
 */
import { AppMain } from '../../foundation/AppMain';
import type { handbookInfoPrefab } from '../../units/handbook/handbookInfoPrefab';

/** Opens what the handbook tells of a type of unit. */
export function openUnit(heroId: number): void {
  const config = AppMain.Invoke.Config.get('heroIndex')?.getRowFromColName('id', heroId);
  if (!config) return;
  AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/handbookPrefab/handbookInfoPrefab', 'TopFullScreen', (node) =>
    node.getComponent<handbookInfoPrefab>('handbookInfoPrefab')?.setData({ config }),
  );
}
