/*
 * Lays out the rewards popup: a column of three tabs at the left and the chosen content at the
 * right. Tabs 1 and 2 need the bands with their groups, tab 3 the steps, so _places and _steps
 * cover the same area and _steps begins inactive.
 */
import { ToggleGroup } from '../../engine/ui/Toggle';
import { list, popup, tab } from '../../foundation/layout/controls';
import { box, column, has, row, screen } from '../../foundation/layout/pieces';
import claimRow from '../../home/items/claimRow.layout';
import { bandRow } from '../../rank/rewards/bandRow.layout';
import { groupNames } from './groups';
import { pvpQualifyingReward } from './pvpQualifyingReward';
import { pvpQualifyingRewardItem } from './pvpQualifyingRewardItem';

/**
 * The popup is 264 wider than this: 206 go to the tabs, 58 remain for the space around and
 * between.
 */
const width = 900;

/**
 * The bands begin at 58, which is the 46 of the group row and a gap of 12.
 */
export default screen(pvpQualifyingReward, [
  popup('5_pvpQualifying19', { width: width + 264, height: 620 }, [
    column('_tabs', { left: 0, top: 0, bottom: 0, width: 206, with: has(ToggleGroup) }, [
      tab('_tab1', { key: '5_pvpQualifying32', width: 206 }),
      tab('_tab2', { key: '5_pvpQualifying33', width: 206 }),
      tab('_tab3', { key: '5_pvpQualifying34', width: 206 }),
    ]),
    box('_places', { right: 0, top: 0, bottom: 0, width }, [
      row(
        '_groups',
        { left: 0, right: 0, top: 0, height: 46, gap: 8, with: has(ToggleGroup) },
        [1, 2, 3].map((group) =>
          tab(`_group${group}`, { key: groupNames[group], align: 'center', width: 200, height: 46 }),
        ),
      ),
      list('_bands', { left: 0, right: 0, top: 58, bottom: 0, cell: bandRow(pvpQualifyingRewardItem, width) }),
    ]),
    list('_steps', { right: 0, top: 0, bottom: 0, width, cell: claimRow, active: false }),
  ]),
]);
