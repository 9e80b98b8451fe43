import { BATTLE_MODE, BATTLE_SCENE } from '../../battle/BattleGNS';
import { CurEmbattleMgr } from '../../formation/CurEmbattleMgr';
import { sellFirst } from '../../formation/results/spoils';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { dressFrame } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { getItems } from '../../home/items/getItems';
import { itemInfoPrefab } from '../../home/items/itemInfoPrefab';
import type { ItemEntry } from '../../net/protocol';
import { autoResolve } from './autoResolve';
import { type EverydayFloor, pveBattleHelper } from './pveBattleHelper';

const pictures = 'mainScene/img/pveBattlePrefab/';

/** A floor of the everyday battles: who waits there, what it drops, and what a fight costs now. */
export class pveBattleItemPrefab extends Thor {
  static override readonly className: string = 'pveBattleItemPrefab';

  private floor: EverydayFloor | null = null;
  private free = 0;

  setData(floor: EverydayFloor, index: number): void {
    this.floor = floor;
    this.free = Math.max(0, pveBattleHelper.setting('boss_free_num') - floor.battleCount);
    const { $ui } = this;
    const { line, lev, unlock } = floor;
    AppMain.Invoke.Loader.loadSpriteFrame(pictures + (index + 1), $ui._picture.$Sprite);
    $ui._labLev.$Label.string = `Lv.${lev}`;
    $ui._labName.$i18nLabel.init(line.getValFromColName('name'));
    $ui._labLeft.active = floor.time > 0;
    $ui._labLeft.$i18nLabel.init('4_battle2', [floor.time - floor.battleNum]);
    $ui._drops.$rewardRow.setData(this.shownDrops());
    $ui._mask.active = $ui._locked.active = !unlock;
    $ui._open.active = unlock;
    $ui._labLock.$i18nLabel.init('4_battle5', [line.getValFromColName('hero_lev')]);
    this.showButton(index);
    this.showCost();
  }

  /** The highest open floor is the one to fight. */
  private showButton(index: number): void {
    const { _btnGo } = this.$ui;
    const label = _btnGo.getChildByName('label')! as typeof _btnGo;
    label.$i18nLabel.init(this.isSwept ? '4_wish100' : '3_pveVirtualDrill1');
    const isHighest = index === pveBattleHelper.getPveBattleData().floorId;
    dressFrame(_btnGo, isHighest ? 'ui/buttonMain' : 'ui/button');
    label.$Label.color = isHighest ? color.onAmber : color.text;
    _btnGo.getChildByName('ReminderBadge')!.active = this.free > 0;
  }

  private showCost(): void {
    const { _cost, _ticket, _labCost } = this.$ui;
    const { id, num } = pveBattleHelper.ticket();
    _cost.active = this.free === 0;
    const img = AppMain.Invoke.Config.getRowAttr('item', 'id', id, 'img');
    AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/itemIconMin/${img}`, _ticket.$Sprite);
    _labCost.$Label.string = `X${num}`;
  }

  /** What is sold at once shows as the money that it brings. */
  private shownDrops(): ItemEntry[] {
    const [first, ...others] = this.floor!.line.getValFromColName('show_drop_items');
    const [money] = autoResolve.isOn() ? AppMain.Invoke.Bag.GetitemMoneyById(first.id) : [];
    return [money ? { id: money.id, num: money.num * first.num } : first, ...others];
  }

  private get isSwept(): boolean {
    return this.floor!.complete && AppMain.Invoke.userData.getLevel() >= pveBattleHelper.setting('sweep_open_lev');
  }

  _onTicketTouchEnd(): void {
    itemInfoPrefab.show({ id: pveBattleHelper.ticket().id, idAlias: '' });
  }

  _onBtnGoTouchEnd(): void {
    const { time, battleNum, battleCount, lev, line } = this.floor!;
    const { id } = pveBattleHelper.ticket();
    if (!this.free && !AppMain.Invoke.Bag.getPropertyCount(id)) return this._onTicketTouchEnd();
    if (time > 0 && time <= battleNum) return TooltipText.i18nShow('4_battle6');
    if (battleCount >= pveBattleHelper.setting('boss_limit_num')) return TooltipText.i18nShow('4_battle7');
    if (this.isSwept) return this.sweep(lev);
    CurEmbattleMgr.goEmbattle({
      ...{ battleScene: BATTLE_SCENE.PVE_BATTLE, battleMode: BATTLE_MODE.ATTACK },
      ...{ pveSceneParam: { pveFloor: lev }, npcGroup: line.getValFromColName('unit_id') },
      ...{ race_limit: [], job_limit: [] },
    });
  }

  private sweep(lev: number): void {
    pveBattleHelper.battleSweep(lev, async (rewards) => {
      pveBattleHelper.setPveBattleSweepData(lev);
      Event.emit(EventKeyEnum.pveBattleSweepnum);
      getItems.show({ getItemList: await sellFirst(rewards) });
    });
  }
}
