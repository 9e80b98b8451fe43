import { AppMain } from '../../foundation/AppMain';
import type { handbookInfoPrefab } from './handbookInfoPrefab';
import type { HandbookEntry } from './handbookItem';

const path = 'mainScene/prefabs/handbookPrefab/handbookInfoPrefab';

/** Shows all that is known of a type of unit. */
export function openUnitPage(entry: HandbookEntry): void {
  AppMain.Invoke.Loader.loadPrefab(path, 'TopFullScreen', (node) =>
    node.getComponent<handbookInfoPrefab>('handbookInfoPrefab')?.setData(entry),
  );
}

/** The same for who only knows its number. */
export function viewUnit(unitId: number): void {
  const config = AppMain.Invoke.Config.get('heroIndex')?.getRowFromColName('id', unitId);
  if (config) openUnitPage({ config });
}
