import type { Component } from '../../engine/node/Component';
import { AppMain } from '../../foundation/AppMain';
import type { HandbookEntry } from './handbookItem';

type UnitPage = Component & { setData(entry: HandbookEntry): void };

const path = 'mainScene/prefabs/handbookPrefab/handbookInfoPrefab';

/** Shows all that is known of a type of unit. */
export function openUnitPage(entry: HandbookEntry): void {
  AppMain.Invoke.Loader.loadPrefab(path, 'TopFullScreen', (node) =>
    node.getComponent<UnitPage>('handbookInfoPrefab')?.setData(entry),
  );
}

/** The same for who only knows its number. */
export function viewUnit(unitId: number): void {
  const config = AppMain.Invoke.Config.get('heroIndex')?.getRowFromColName('id', unitId);
  if (config) openUnitPage({ config });
}
