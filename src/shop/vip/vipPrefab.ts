/*
 * Shows the player's VIP level, the rights of each level and the packs on sale. Changes to the
 * user data or the bag lead to updateUI, which redraws experience and packs each time but the
 * rights only when the level itself has changed. The arrows go through describe alone, so browsing
 * changes the level on show and not the player's own. Needle and rights list are both set in
 * describe and so agree.
 */
import { clamp, partition } from 'es-toolkit';
import type { taskPrefab } from '../../activity/tasks/taskPrefab';
import { Currency } from '../../data/bag/itemKinds';
import { inThousands } from '../../engine/text/inThousands';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { button, iconButton, list, panel, progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, picture, screen, text } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { needleAngle, rightsOf, topLevel } from './rights';
import vip_item from './vip_item';
import vipInfoItem from './vipInfoItem';

/**
 * The tasks screen is loaded by this path; above, only its type is imported.
 */
const tasks = 'mainScene/prefabs/taskPrefab/taskPrefab';

/** The lift to the upper decks: how high the player may go, what waits on each deck, and what is sold there. */
export class vipPrefab extends Thor {
  /** The level whose rights are on show. */
  private described = 0;
  /** The player's own. */
  private level = -1;

  override start(): void {
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    Event.on(EventKeyEnum.change_bag_propertyList, this.updateUI, this);
    const { Bag, Loader } = AppMain.Invoke;
    Loader.loadSpriteFrame(Bag.smallPicture(Currency.vipExp), this.$ui._expIcon.$Sprite);
    // The needle starts at the lowest level, an angle of 90. The first updateUI then swings it to
    // the player's own level.
    this.$ui._needle.angle = needleAngle(0);
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    const { userData } = AppMain.Invoke;
    const { vip } = userData.getVip();
    // The lift goes along when the level rises.
    if (vip !== this.level) this.describe(vip);
    // Written after the comparison. The starting value of -1 lies below every level, so the first
    // call describes the player's level; later events leave alone whatever level is being browsed.
    this.level = vip;
    this.showExperience();
    // Without any count data nothing counts as bought.
    const bought = userData.getUserInfo().commonCountData?.vipReceiveList ?? [];
    const ids = rowsOf(AppMain.Invoke.Config, 'vipPack').map((row) => row.id);
    // Packs still to be had come first and bought ones go to the end; within both groups the
    // table's order stays.
    const [sold, left] = partition(ids, (id) => bought.includes(id));
    this.$ui._packs.$ScrollViewE.initScrollview([...left, ...sold], 'vip_item');
  }

  private showExperience(): void {
    const { vip, vipExp } = AppMain.Invoke.userData.getVip();
    const { _vipLevel, _labExp, _expBar } = this.$ui;
    // The experience at which a level begins, counted from the very start and not from the level
    // before. A level missing from the table counts as 0.
    const neededFor = (level: number) => AppMain.Invoke.Config.getRowAttr('vip', 'id', level, 'pay') ?? 0;
    const isTop = vip >= topLevel();
    // The top level has no next one to look up; its 0 is never shown or divided by, as isTop is
    // asked first below.
    const [before, next] = [neededFor(vip), isTop ? 0 : neededFor(vip + 1)];
    _vipLevel.$Label.string = `VIP ${vip}`;
    _labExp.$Label.string = isTop ? vipExp : `${inThousands(vipExp)}/${inThousands(next)}`;
    // The bar covers only the stretch between two levels: with 150 experience, a level that begins
    // at 100 and the next at 300, it stands at 50 / 200 = 0.25. Where next is not above before, it
    // is full, which also avoids dividing by zero.
    _expBar.$ProgressBar.progress = isTop || next <= before ? 1 : clamp((vipExp - before) / (next - before), 0, 1);
  }

  /** Shows the rights of a level, and the needle points to its deck. */
  private describe(level: number): void {
    // The arrows pass one level more or less without checking. The clamp stops them at 0 and at
    // the top, where a further touch just shows the same level again.
    this.described = clamp(level, 0, topLevel());
    const { _labRights, _rights, _needle } = this.$ui;
    _labRights.$i18nLabel.init('2_10025', [this.described]);
    // Given a single level, rightsOf compares it with itself, so what counts as new comes from the
    // table alone.
    _rights.$ScrollViewE.initScrollview(rightsOf(this.described), 'vipInfoItem');
    // Quick touches on the arrows would otherwise leave two tweens pulling the same needle to
    // different angles.
    tweens.stop(_needle);
    tween(_needle)
      .to(0.4, { angle: needleAngle(this.described) }, 'cubicOut')
      .start();
  }

  _onBtnLeftTouchEnd(): void {
    this.describe(this.described - 1);
  }

  _onBtnRightTouchEnd(): void {
    this.describe(this.described + 1);
  }

  /** Achievements bring experience, too. */
  _onBtnExpTouchEnd(): void {
    // The achievements page can be chosen only once the screen is loaded, hence the callback. If
    // the node lacks the component, the screen opens without a choice.
    AppMain.Invoke.Loader.loadPrefab(tasks, 'TopFullScreen', (node) => {
      node.getComponent<taskPrefab>('taskPrefab')?.setInitOpenTask('achievement');
    });
  }
}

/**
 * The same side edges for every text in the lift below.
 */
const inLift = { left: 30, right: 30, align: 'center' as const };

/**
 * The lists take up the names that the class passes to initScrollview: vipInfoItem for the rights
 * and vip_item for the packs.
 */
export default screen(vipPrefab, [
  box('lift', { left: 8, bottom: 16, width: 300, height: 576 }, [
    picture('doors', 'ui/shop/liftDoors', { width: 300, height: 576 }),
    picture('_needle', 'ui/shop/needle', { left: 142, top: 46, width: 16, height: 100, anchorY: 0 }),
    text('_vipLevel', { ...inLift, top: 196, size: 46, bold: true, outline: 2 }),
    text('_labExp', { ...inLift, top: 262, size: 18, weight: 600, outline: 2 }),
    progressBar('_expBar', { left: 48, right: 48, top: 292, height: 10, tint: color.amber }),
    picture('_expIcon', '', { top: 318, width: 52, height: 52 }),
    text('way1', { key: '3_vip2', ...inLift, top: 378, height: 48, size: 16, flow: 'wrap', outline: 2 }),
    text('way2', { key: '3_vip3', ...inLift, top: 430, height: 44, size: 16, flow: 'wrap', outline: 2 }),
    button('_btnExp', '3_vip4', { bottom: 26, width: 200 }),
  ]),
  panel({ left: 326, right: 16, top: 16, height: 236 }, [
    text('_labRights', { top: 16, width: 300, size: 22, bold: true }),
    iconButton('_btnLeft', 'ui/back', { left: 14, top: 8, width: 60, height: 44, size: 18 }),
    iconButton('_btnRight', 'ui/next', { right: 14, top: 8, width: 60, height: 44, size: 18 }),
    list('_rights', {
      left: 14,
      right: 14,
      top: 60,
      bottom: 12,
      columns: 2,
      stretch: true,
      gap: 6,
      cell: vipInfoItem,
      empty: 'shop_groundFloor',
      emptyIcon: 'ui/icon/vip',
    }),
  ]),
  list('_packs', { left: 326, right: 0, bottom: 16, height: 368, horizontal: true, cell: vip_item }),
]);
