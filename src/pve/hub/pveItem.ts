/*
 * Shows one mode of the sorties as a floating picture with a plate, and builds the widget for it.
 * Data given to the tile ends up in show, which settles the lock first and lets the name, icon,
 * state lines, frame and reward follow from it. Two events refresh the tile: one only when it
 * names the tile's own type, the other whenever a battle scene starts. A touch calls the enter
 * function in the data, so the tile needs no knowledge of how a screen opens.
 */
import type { BATTLE_SCENE } from '../../battle/BattleGNS';
import { modeRules } from '../../battle/modeRules';
import { modeOf } from '../../battle/modes';
import type { HubEntry } from '../../battle/modes/BattleMode';
import { RunningBattles } from '../../battle/running/RunningBattles';
import { Reminder } from '../../data/reminders/Reminder';
import { Unlock } from '../../data/unlocks/Unlock';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { tween, tweens } from '../../engine/time/Tween';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { redDot, tag } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { dressFrame, fill, framed, type Piece, picture, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import type { Line } from '../../home/items/rewards/claimRow';
import { ENUM_PVE_TYPE, pveHelper } from '../pveHelper';
import { type PlaceName, places, towerFloors } from './places';

interface PveTile {
  scene: number;
  entry: HubEntry;
  reward?: number;
  enter(): void;
}

const unlockOf = (scene: number) => modeRules[scene as BATTLE_SCENE].unlock;
const floorsOfTower = 100;

/** A mode of the sorties as a place of the sky: open or not, how far the player has come, and what there is to win. */
export class pveItem extends DataThor<PveTile> {
  override start(): void {
    Event.on(EventKeyEnum.REFRESH_PVEFALAYER, this.refreshUI, this);
    Event.on(EventKeyEnum.battleStartScene, this.updateUI, this);
    this.float();
    super.start();
  }

  protected override show({ scene, entry, reward }: PveTile): void {
    const { $ui } = this;
    const lock = this.getComponent(Unlock)!;
    // The order matters: isLocked speaks for this scene only after cfgId is set and check has run.
    lock.cfgId = unlockOf(scene);
    lock.screen = () => modeOf(scene)!.screens!.screen;
    lock.check();
    const { isLocked } = lock;
    const fights = !isLocked && RunningBattles.isBattlingByScene(scene);
    $ui._labName.$i18nLabel.init(entry.name);
    $ui._labName.$Label.color = isLocked ? color.dim : color.text;
    AppMain.Invoke.Loader.loadSpriteFrame(`ui/icon/${isLocked ? 'lock' : entry.icon}`, $ui._icon.$Sprite);
    $ui._icon.$Sprite.color = isLocked ? color.dim : color.cyan;
    this.showState(isLocked ? [this.missing(scene)] : entry.state(), isLocked);
    dressFrame($ui._plate, fights ? 'ui/panelOn' : 'ui/panel');
    $ui._ani.active = fights;
    this.showReward(isLocked ? undefined : reward);
    this.showDots(entry);
    if (entry.type === ENUM_PVE_TYPE.VIR) this.showTower();
  }

  /** One or two lines; the plate is as high as they need. */
  private showState(lines: Line[], isLocked: boolean): void {
    const { _plate, _labName } = this.$ui;
    for (const [index, name] of ['_labState1', '_labState2'].entries()) {
      const [key = '', params = []] = lines[index] ?? [];
      this.$ui[name].$i18nLabel.init(key, params);
      this.$ui[name].$Label.color = isLocked ? color.dim : color.synced;
    }
    // No line or one gives 62, two give 82. The plate is aligned after its height changes, so that
    // the new height counts. Without any line the name moves from 8 down to 18.
    _plate.height = lines.length > 1 ? 82 : 62;
    _plate.$Widget.align();
    _labName.$Widget.place = { ..._labName.$Widget.place, top: lines.length ? 8 : 18 };
  }

  private missing(scene: number): Line {
    const unlock = unlockOf(scene);
    // The tile can be locked although this condition is met. There is then no condition left to
    // tell, so a fixed key takes the place of the tips.
    if (UnlockManager.getInstance().isUnlockByCfgId(unlock)) return ['ui_notOpen'];
    const { string, params } = UnlockManager.getInstance().getI18nUnlockTips(unlock) ?? { string: '', params: [] };
    return [string, params];
  }

  private showReward(item?: number): void {
    const { _reward } = this.$ui;
    _reward.active = Boolean(item);
    for (const name of ['_labName', '_labState1', '_labState2']) {
      const { $Widget } = this.$ui[name];
      // The picture takes 54 and a margin of 6, so 62 keeps the texts 2 clear of it. Without a
      // reward they may run on to 14 from the edge.
      $Widget.place = { ...$Widget.place, right: item ? 62 : 14 };
    }
    if (item) AppMain.Invoke.Loader.loadSpriteFrame(AppMain.Invoke.Bag.picture(item), _reward.$Sprite);
  }

  private showDots({ dots, dotsUnlock }: HubEntry): void {
    const badge = this.node.$Reminder;
    badge.reminderNode = this.$ui._plate.getChildByName('ReminderBadge');
    // dotsUnlock is a condition apart from the tile's own lock: while it is not met the reminder
    // is removed, whatever dots says.
    if (dotsUnlock && !UnlockManager.getInstance().isUnlockByCfgId(dotsUnlock)) badge.removeReminder();
    else badge.refreshReminder(dots);
  }

  private showTower(): void {
    const share = pveHelper.getVirtualDrillProgress() / floorsOfTower;
    // Rounding up lights a floor from the first progress on: 1 gives ceil(0.11) = 1, 50 gives
    // ceil(5.5) = 6 and 100 gives 11. Progress 0 asks for drill0, and the minimum holds anything
    // above 100 at 11.
    const lit = Math.min(towerFloors, Math.ceil(share * towerFloors));
    AppMain.Invoke.Loader.loadSpriteFrame(`ui/sorties/drill${lit}`, this.$ui._rock.$Sprite);
  }

  refreshUI({ itemType }: { itemType: number }): void {
    if (itemType === this.data?.entry.type) this.updateUI();
  }

  /** Each rock in its own time; who walks does so by steps. */
  private float(): void {
    const { _rock } = this.$ui;
    // The hub's step moves the rock of the fortress along the same y, so it must not float as
    // well.
    if (this.data?.entry.type === ENUM_PVE_TYPE.FORTRESS) return;
    // From 2 to just under 3 seconds, by the tile's x: -464 gives 464 % 97 = 76 and so about 2.78.
    // Tiles at different places thus drift out of step.
    const seconds = 2 + (Math.abs(this.node.x) % 97) / 97;
    tween(_rock).by(seconds, { y: 5 }, 'sineInOut').by(seconds, { y: -5 }, 'sineInOut').forever().start();
  }

  /** A heavy step: the plate trembles with it. */
  tremble(): void {
    const { _plate } = this.$ui;
    tweens.stop(_plate);
    // A tween stopped halfway leaves the plate off its place, so it is aligned before the next one
    // starts. The moves -1, 2 and -1 add up to zero.
    _plate.$Widget.align();
    tween(_plate).by(0.04, { y: -1 }).by(0.08, { y: 2 }).by(0.04, { y: -1 }).start();
  }

  _onTouchEnd(): void {
    this.data?.enter();
  }
}

export const plateWidth = 258;
/** With two lines of state. */
const plateHeight = 82;

/** What the mode is called, how it stands and what it gives. */
const plate = (top: number): Piece =>
  framed('_plate', 'ui/panel', { top, width: plateWidth, height: plateHeight }, [
    fill('sign', '#244b62', { left: 1, top: 12, bottom: 1, width: 47, opacity: 136 }),
    picture('_icon', '', { left: 10, width: 30, height: 30, color: color.cyan }),
    text('_labName', { left: 57, right: 62, top: 8, size: 20, bold: true }),
    text('_labState1', { left: 57, right: 62, top: 34, size: 16, weight: 600 }),
    text('_labState2', { left: 57, right: 62, top: 54, size: 16, weight: 600 }),
    picture('_reward', '', { right: 6, width: 54, height: 54 }),
    tag('_ani', '3_pveVirtualDrill14', { left: 0, top: -27, width: 130, height: 26, active: false }),
    redDot({ right: -4, top: -6 }),
  ]);

/** A place of the sky and the plate before it are one touch area. */
export function pveItemAt(name: PlaceName): Piece {
  const {
    spot: [x, y],
    scale,
    view: [left, top, width, height],
    plate: [plateX, plateY],
  } = places[name];
  const [high, low] = [y - top * scale, plateY - plateHeight];
  const middle = (high + low) / 2;
  // The centre of the picture, measured from the middle of the box. For drill the box runs from
  // 287 down to -90 with its middle at 98.5, so centerY is 42 - 98.5 + 70 = 13.5.
  const rockBox = {
    centerX: x - plateX + (left + width / 2) * scale,
    centerY: y - middle - (top + height / 2) * scale,
    width: width * scale,
    height: height * scale,
  };
  const rock = picture('_rock', name === 'drill' ? '' : `ui/sorties/${name}`, rockBox);
  return widget(pveItem, plateWidth, high - low, [rock, plate(high - plateY)], {
    centerX: plateX,
    centerY: middle,
    with: (node) => {
      node.addComponent(Button);
      node.addComponent(Reminder);
      // An outline before the sun has no colour to lose.
      const lock = node.addComponent(Unlock);
      if (name !== 'fortress') lock.grayTarget = node.find('_rock');
    },
  });
}
