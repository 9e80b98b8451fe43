/*
 * Lays out two bands for risen rates, alike but for their class and title. The column has to be
 * called `_rises`, since the class fills it under that name.
 */
import { color } from '../../foundation/layout/look';
import { column, type Piece, type ScreenClass, text } from '../../foundation/layout/pieces';
import { resultBand } from '../../foundation/layout/resultBand';
import * as rises from './stationRises';

const band = (type: ScreenClass, title: string): Piece =>
  resultBand(type, title, 350, [
    text('caption', { key: '3_workShopUpgradeSucc2', size: 20, weight: 600, color: color.dim, top: 40 }),
    column('_rises', { top: 78, width: 400, height: 210, gap: 4 }),
  ]);

export const stationRaised = band(rises.workshopUpgradeSucc, '3_workShopUpgradeSucc1');
export const facilityRaised = band(rises.workshopHeroAddTask, '3_workshopHeroAddTask1');
