/*
 * Shows which rates have risen, one row for each Rise handed over. openRise compares the rates
 * before and after and opens a popup by its path; the station's prefab table answers with
 * stationRaised or facilityRaised, and the show they share fills the rows.
 */
import { color } from '../../foundation/layout/look';
import { column, type Piece, type ScreenClass, text } from '../../foundation/layout/pieces';
import { resultBand } from '../../foundation/layout/resultBand';
import { Achievement } from '../../foundation/ui/Achievement';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import speedToItem, { type Rise } from './workshopSpeedToItem';

/** The station makes more from now on. */
abstract class StationRise extends Achievement<Rise[]> {
  protected override show(rises: Rise[]): void {
    fillRows(this.$ui._rises, speedToItem, rises);
  }
}

export class workshopUpgradeSucc extends StationRise {}

/** A facility has reached its next level. */
export class workshopHeroAddTask extends StationRise {}

/**
 * The column's name is the one that show reads from `$ui`.
 */
const band = (type: ScreenClass, title: string): Piece =>
  resultBand(type, title, 350, [
    text('caption', { key: '3_workShopUpgradeSucc2', size: 20, weight: 600, color: color.dim, top: 40 }),
    column('_rises', { top: 78, width: 400, height: 210, gap: 4 }),
  ]);

/**
 * Has to come after the classes, which can't be used before their declarations have run.
 */
export const stationRaised = band(workshopUpgradeSucc, '3_workShopUpgradeSucc1');
export const facilityRaised = band(workshopHeroAddTask, '3_workshopHeroAddTask1');
