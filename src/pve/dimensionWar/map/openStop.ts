/*
 * Opens the popup that fits a stop's type. Fights, supports and shops first ask the helper for
 * their content and open in its callback; repair and revive open at once.
 */
import { openPopup } from '../../../foundation/loader/openPopup';
import { DimensionWarHelper as war } from '../DimensionWarHelper';
import { canMove, Stop } from '../runRules';

const folder = 'mainScene/prefabs/pveDimensionWar/';

/** What waits at a stop; from afar it can only be looked at. */
export function openStop(floor: number, index: number): void {
  const row = war.stopRow(floor, index);
  // Decides nothing here: the popup opens either way and gets the answer as canMove.
  const isOpen = canMove(war.getDimensionWarData(), floor, index);
  // A missing row or a type not listed opens nothing.
  switch (row?.type) {
    case Stop.fight:
      return war.battleGeneralData(floor, index, ({ enemyUserData: team }) => {
        const rewards = war.GetBattleRewardList(row.reward_list);
        openPopup(`${folder}DimensionWarBattle`, { team, floor, index, rewards, canMove: isOpen });
      });
    case Stop.support:
      return war.support(floor, index, (units) =>
        openPopup(`${folder}DimensionWarSupport`, { units, index, canMove: isOpen }),
      );
    case Stop.shop:
      return war.getShopList(floor, index, (goods) =>
        openPopup(`${folder}DimensionWarShop`, { goods, floor, index, canMove: isOpen }),
      );
    // Repair and revive share one popup, told apart by `kind`.
    case Stop.repair:
      return openPopup(`${folder}DimensionWarRepair`, { kind: 0, index, canMove: isOpen });
    case Stop.revive:
      return openPopup(`${folder}DimensionWarRepair`, { kind: 1, index, canMove: isOpen });
  }
}
