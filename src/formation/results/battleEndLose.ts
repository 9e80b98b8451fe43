/*
 * Runs the screen of a lost battle and describes its layout. On start it sets the red dots of two
 * buttons and emits a guide event for the battle scene; showBlocks fills the notice and the
 * rewards. The ways out differ: Ok and the timeout report to the campaign, Back returns to the
 * mode, and the three buttons close the screen and open another one over home. Ok and Back both
 * pass through the inherited leave.
 */
import { BattleMgr } from '../../battle/BattleMgr';
import { Reminder } from '../../data/reminders/Reminder';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { panel, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { dressed, framed, type Piece, picture, placed, row, text } from '../../foundation/layout/pieces';
import type { ParentName } from '../../foundation/loader/LoaderManager';
import { type Door, lock, lockCover } from '../../home/menuButton';
import { areas } from '../../home/navigation/areas';
import rewardBlock from './blocks/rewardBlock';
import { backButton, blockWidth, countdown, endScreen, okButton } from './EndScreen';
import { OwnBattleEnd } from './OwnBattleEnd';
import { roundsRunOut } from './timeOut';

const guide = 'mainScene/prefabs/recommendedLineup/recommendedLineup';
/**
 * The home navigation's areas supply the reminder kinds and the screens to open, and for the fleet
 * the lock as well, so a change there shows up here.
 */
const { _btnJijia: units, _btnMujian: fleet } = areas;

/** The battle is lost, or was given up: what there is to take along, and where to grow stronger. */
export class battleEndLose extends OwnBattleEnd {
  protected readonly sound = 'battle_end_lose';

  override start(): void {
    super.start();
    const { _btnUnits, _btnFleet } = this.$ui;
    _btnUnits.$Reminder.refreshReminder(units.kinds);
    _btnFleet.$Reminder.refreshReminder(fleet.kinds);
    Event.emit(`guide_battle_lose_${this.place.battleScene}`);
  }

  override onDestroy(): void {
    super.onDestroy();
    // Set on destruction, so it happens whichever way the screen is left.
    AppMain.Invoke.mainLineData.setStartWayAllowState(true);
  }

  protected showBlocks(): void {
    const { rewards } = this;
    const { bGiveUp, battleInfo } = this.battleEndInfo!;
    // Giving up counts as 0 rounds, which keeps the notice hidden even if the clock had run out as
    // well. With 15 from roundsRunOut the notice appears and its text receives 15.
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
    // Battles outside the campaign stop here, so callers needn't check the mode themselves.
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

  /**
   * The order is close, switch the main view to home, then load the prefab, so that it opens over
   * home and not over the result. The default layer serves the two areas; the guide asks for
   * Canvas.
   */
  private leadTo(screen: string, layer: ParentName = 'TopFullScreen'): void {
    this.close();
    Event.emit(EventKeyEnum.switch_main, 'home');
    AppMain.Invoke.Loader.loadPrefab(screen, layer);
  }
}

/** A way to grow stronger: where it leads, and what waits there. */
const way = (name: string, icon: string, key: string, hint: string, door?: Door): Piece =>
  framed(
    name,
    'ui/button',
    dressed({ width: 204, height: 109 }, (node) => {
      node.addComponent(Button);
      node.addComponent(Reminder);
      // Lock and cover go together: both depend on the same door, and a way without one gets
      // neither.
      if (door) lock(node, door);
    }),
    [
      picture('icon', `ui/icon/${icon}`, { left: 16, top: 11, width: 32, height: 32, color: color.cyan }),
      picture('next', 'ui/next', { right: 16, top: 19, width: 10, height: 16 }),
      text('name', { key, size: 20, bold: true, left: 16, right: 12, top: 47 }),
      text('hint', {
        key: hint,
        size: 16,
        left: 16,
        right: 12,
        top: 72,
        height: 32,
        flow: 'fit',
        color: color.dim,
        valign: 'top',
      }),
      ...(door ? [lockCover(door, 0)] : []),
      redDot(),
    ],
  );

/**
 * The two blocks that depend on the result stay inactive until showBlocks has looked at it. The
 * row of ways ends at 42 + 109 = 151, 16 above the panel's lower edge, so a taller way needs a
 * taller row and panel.
 */
export default endScreen(
  battleEndLose,
  'lost',
  [
    framed('_timeOut', 'ui/panel', { width: blockWidth, height: 40, active: false }, [
      row('cause', { left: 20, right: 20, height: 32, gap: 12, justify: 'center' }, [
        picture('sign', 'ui/icon/time', { width: 24, height: 24, color: color.amber }),
        text('_labTimeOut', { size: 20, weight: 600 }),
      ]),
    ]),
    panel({ width: blockWidth, height: 167 }, [
      text('lead', { key: '3_battleEnd1', size: 18, weight: 600, top: 12, left: 22, right: 22, color: color.dim }),
      row('ways', { left: 20, right: 20, top: 42, height: 109, gap: 16, share: true }, [
        way('_btnUnits', 'mech', '3_battleEnd2', 'ui_lostUnits'),
        way('_btnFleet', 'ship', '3_battleEnd3', 'ui_lostFleet', fleet),
        way('_btnGuide', 'book', '3_battleEnd4', 'ui_lostGuide'),
      ]),
    ]),
    placed('_rewards', rewardBlock, { active: false }),
  ],
  [countdown, backButton, okButton],
);
