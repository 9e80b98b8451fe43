import { openPopup } from '../../foundation/loader/openPopup';
import type { ItemEntry } from '../../net/protocol';
import { workshopHelper } from '../workshop/workshopHelper';
import { risesOf } from './workshopSpeedToItem';

/** Tells how the rates have risen since they were `before`. */
export function openRise(popup: 'workshopUpgradeSucc' | 'workshopHeroAddTask', before: ItemEntry[]): void {
  openPopup(`mainScene/prefabs/workshop/${popup}`, risesOf(before, workshopHelper.getResourcesSpeedList()));
}
