/*
 * Lays out the level race: a shaft with the cabin on the left and a column of floors on the right.
 * Cabin and rows share floorHeight, so one step of the cabin equals one row plus its gap.
 */
import { color } from '../../foundation/layout/look';
import { box, column, picture, screen, text } from '../../foundation/layout/pieces';
import { activityHead } from '../activityHead';
import { floorHeight, lowest } from './floorHeight';
import { openServerLvUpPrefab } from './openServerLvUpPrefab';

/**
 * Five rows of 84 with four gaps of 22 make 508, the same as 5 * 106 - 22.
 */
const floors = 5;
const rowsWidth = 752;

export default screen(openServerLvUpPrefab, [
  box('shaftSide', { left: 0, right: rowsWidth + 16, bottom: 0, height: 556 }, [
    picture('shaft', 'ui/event/liftShaft', { bottom: 0, width: 250, height: 556 }),
    // It stands on the lowest floor; what is higher is added to that.
    box('_cabin', { bottom: lowest, width: 150, height: 96 }, [
      picture('cabin', 'ui/event/liftCabin', { width: 150, height: 96 }),
      text('_labLevel', { centerY: 2, width: 90, size: 34, bold: true, align: 'center', color: color.onAmber }),
    ]),
  ]),
  column('_floors', {
    ...{ right: 16, bottom: 18, width: rowsWidth, height: floors * floorHeight - 22, gap: floorHeight - 84 },
  }),
  ...activityHead,
]);
