/*
 * Shows what a sweep of the best suited floor can bring, and on confirmation asks the server to
 * carry it out. The floor is looked up from the quarry's type when the popup is filled, while the
 * request carries the type alone. The reply is announced as a finished battle, its rewards are
 * shown, and the popup closes.
 */
import { BATTLE_SCENE } from '../../battle/BattleGNS';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import { DataThor } from '../../foundation/ui/DataThor';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { getItems } from '../../home/items/rewards/getItems';
import type { ItemEntry } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import { sweepPopup } from '../pieces/sweepPopup';
import { dropsAt, huntMarks, sweepGrade } from './hunts';
import { pveMAHelper } from './pveMAHelper';

/** Repeats the furthest hunt that went well. */
export class pveMASweepPrefab extends DataThor<{ type: number }> {
  protected override show({ type }: { type: number }): void {
    const { _labPlace, _labWhy, _drops, _labLeft } = this.$ui;
    // The quarry's card opens this popup only if there is such a floor; opened without one, the
    // row lookup below would fail.
    const floor = pveMAHelper.sweepFloor(type)!;
    const row = pveMAHelper.floorsOf(type)[floor - 1];
    _labPlace.$i18nLabel.init('sorties_clearOf', [`LAN.${row.boss_name}`, floor]);
    // Of the drops only some come: their cards are turned at random.
    const why = [i18nMgr._getLabel('7_MA1', [sweepGrade.toUpperCase()]), i18nMgr._getLabel('4_battle1')];
    _labWhy.$i18nLabel.showPlain(why.join('\n'));
    _drops.$rewardRow.setData([...huntMarks, ...dropsAt(sweepGrade, row.reward)]);
    _labLeft.$i18nLabel.init('4_MA14', [`${pveMAHelper.fightsLeft()}/${pveMAHelper.fightsToday()}`]);
  }

  _onBtnSweepTouchEnd(): void {
    // No floor is sent, only the quarry's type.
    requestOnce('game.annihilationHandler.sweep', { type: this.content.type }, ({ rewards }) => this.take(rewards));
  }

  /** For the screen beneath it is a fight like any other. */
  @isComponentValid
  private take(getItemList: ItemEntry[]): void {
    // The camp listens for this event and then selects its quarry again and fetches the hub's
    // record, which renews the count of fights left.
    Event.emit(EventKeyEnum.endBattle_callback, BATTLE_SCENE.PVE_ANNI);
    getItems.show({ getItemList });
    this.close();
  }
}

export default sweepPopup(pveMASweepPrefab);
