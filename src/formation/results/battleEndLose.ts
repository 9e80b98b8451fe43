import { BattleMgr } from '../../battle/BattleMgr';
import { UnlockManager } from '../../data/UnlockManager';
import { assets } from '../../engine/assets/assets';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import type { ParentName } from '../../foundation/loader/LoaderManager';
import { areas } from '../../home/navigation/areas';
import { OwnBattleEnd } from './OwnBattleEnd';
import { roundsRunOut } from './timeOut';

const guide = 'mainScene/prefabs/recommendedLineup/recommendedLineup';
const { _btnJijia: units, _btnMujian: fleet } = areas;

/** The battle is lost, or was given up: what there is to take along, and where to grow stronger. */
export class battleEndLose extends OwnBattleEnd {
  static override readonly className: string = 'battleEndLose';
  protected readonly sound = 'battle_end_lose';

  override start(): void {
    super.start();
    const { _btnUnits, _btnFleet, _btnGuide } = this.$ui;
    _btnUnits.$Reminder.refreshReminder(units.kinds);
    _btnFleet.$Reminder.refreshReminder(fleet.kinds);
    // What a player can't open yet is no advice.
    _btnFleet.active = assets.hasPrefab(fleet.screen()) && UnlockManager.getInstance().isUnlockByCfgId(fleet.unlock);
    _btnGuide.active = assets.hasPrefab(guide);
    Event.emit(`guide_battle_lose_${this.place.battleScene}`);
  }

  override onDestroy(): void {
    super.onDestroy();
    AppMain.Invoke.mainLineData.setStartWayAllowState(true);
  }

  protected showBlocks(): void {
    const { rewards } = this;
    const { bGiveUp, battleInfo } = this.battleEndInfo!;
    const rounds = bGiveUp ? 0 : roundsRunOut(battleInfo);
    this.$ui._timeOut.active = rounds > 0;
    this.$ui._labTimeOut.$i18nLabel.init('ui_lostByClock', [rounds]);
    this.$ui._rewards.active = rewards.length > 0;
    if (rewards.length) this.$ui._rewards.$rewardBlock.setData({ rewards, rows: 1 });
  }

  /** The campaign hears how its event ended; nothing else opens by itself. */
  protected onTimeOut(): void {
    this.tellCampaign();
    this.close();
  }

  _onBtnOkTouchEnd(): void {
    this.leave(() => {
      this.tellCampaign();
      if (this.isBackBattleing) this.goBackToMode();
      else this.close();
    });
  }

  _onBtnBackTouchEnd(): void {
    this.leave(() => this.goBackToMode());
  }

  private tellCampaign(): void {
    if (!BattleMgr.isMainLineBattle(this.mapId)) return;
    Event.emit(EventKeyEnum.switch_principalLine, 'finishMainEvent', this.settlementInfo, true);
  }

  // ---- ways to grow stronger

  _onBtnUnitsTouchEnd(): void {
    this.leadTo(units.screen());
  }

  _onBtnFleetTouchEnd(): void {
    this.leadTo(fleet.screen());
  }

  _onBtnGuideTouchEnd(): void {
    this.leadTo(guide, 'Canvas');
  }

  private leadTo(screen: string, layer: ParentName = 'TopFullScreen'): void {
    this.close();
    Event.emit(EventKeyEnum.switch_main, 'home');
    AppMain.Invoke.Loader.loadPrefab(screen, layer);
  }
}
