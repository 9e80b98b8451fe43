/*
 * Lets the player pick one unit from the targets of the wish pool and sends that pick to the pool.
 * Rows on the left switch the camp and rows on the right pick a unit; both call back into the
 * screen, which stores one value and draws everything again. The pick is an index into the pool's
 * full target list, held in a static that outlives the popup, while the open camp belongs to the
 * instance.
 */
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, button, lightAmber, list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { placed, screen, text } from '../../foundation/layout/pieces';
import { throttle } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import itemIcon from '../../home/items/itemIconPrefab';
import { wishPool } from '../pools/EventPool';
import campRow, { type CampChoice, campsOf } from './campRow';
import wishCandidate, { type Candidate } from './wishCandidate';

/** Chooses the unit that the wish build will surely bring. */
export class buildWishSelect extends Thor {
  /**
   * Without a pool, start closes the popup at once, which is why the code that draws can use this
   * with `!`.
   */
  private readonly pool = wishPool();
  /** The place of the picked unit among the targets; a pick that wasn't confirmed is still there the next time. */
  private static chosen = -1;
  private camp = 0;

  override start(): void {
    const { pool } = this;
    if (!pool) return this.close();
    [this.camp] = this.camps;
    // When the pool already has a target, its index replaces a pick left over from an earlier
    // visit. The first redraw reads the static, so this must come before it.
    if (pool.target) buildWishSelect.chosen = pool.state.dropIndex!;
    this.redraw();
  }

  private get camps(): number[] {
    return campsOf(this.pool!.targets.map(({ heroId }) => heroId));
  }

  private redraw(): void {
    const { $ui, camp } = this;
    const chosen = buildWishSelect.chosen;
    const { targets } = this.pool!;
    const camps = this.camps.map(
      (one): CampChoice => ({ camp: one, isChosen: one === camp, choose: () => this.open(one) }),
    );
    // The index is taken before filtering, because the details below and the request both use a
    // place among all targets. With targets of camps 1, 2 and 1 and camp 1 open, the two rows
    // carry 0 and 2, so the second one stores 2 and not 1.
    const candidates = targets.flatMap(({ heroId }, index): Candidate[] =>
      campOf(heroId) === camp ? [{ heroId, isChosen: index === chosen, choose: () => this.choose(index) }] : [],
    );
    $ui._left.$ScrollViewE.initScrollview(camps, 'campRow');
    $ui._right.$ScrollViewE.initScrollview(candidates, 'wishCandidate');
    // With nothing picked the index is -1, which finds no entry: the icon stays hidden and the
    // details are left alone.
    const heroId = targets[chosen]?.heroId;
    $ui._icon.active = Boolean(heroId);
    lightAmber($ui._qure, Boolean(heroId));
    if (!heroId) return;
    const { Bag } = AppMain.Invoke;
    $ui._icon.$itemIconPrefab.setData({ id: heroId });
    $ui._selectName.$i18nLabel.init(Bag.GetNameById(heroId));
    $ui._selectDec.$i18nLabel.init(Bag.GetItemText(heroId));
  }

  private open(camp: number): void {
    this.camp = camp;
    this.redraw();
  }

  private choose(index: number): void {
    buildWishSelect.chosen = index;
    this.redraw();
  }

  @throttle(300)
  _onQureTouchEnd(): void {
    // Asked for again instead of using the field, as the pool may have ended while the popup stood
    // open.
    const pool = wishPool();
    const chosen = buildWishSelect.chosen;
    if (chosen < 0) return TooltipText.i18nShow('5_buildWish6');
    if (!pool) return TooltipText.i18nShow('7_activity57');
    // The event and the closing wait for the callback, so the popup stays up until then.
    pool.act({ num: 1, select: chosen }, () => {
      Event.emit(EventKeyEnum.build_wish_set_hero);
      this.close();
    });
  }
}

const campOf = (heroId: number) => AppMain.Invoke.Card.GetRaceById(heroId);

export default screen(buildWishSelect, [
  popup('5_buildWishSelect1', { width: 940, height: 600 }, [
    text('hint', { key: '5_buildWishSelect2', size: 18, left: 0, top: 0, width: 600, color: color.dim }),
    list('_left', { left: 0, top: 34, width: 216, bottom: 150, cell: campRow, gap: 6 }),
    list('_right', { left: 232, right: 0, top: 34, bottom: 150, cell: wishCandidate, columns: 5, gap: 8 }),
    placed('_icon', itemIcon, { left: 0, bottom: 20, width: 100, height: 100, active: false }),
    text('_selectName', { size: 22, bold: true, left: 116, bottom: 92, width: 340 }),
    text('_selectDec', {
      left: 116,
      bottom: 14,
      width: 340,
      height: 72,
      size: 17,
      flow: 'fit',
      valign: 'top',
      color: color.dim,
    }),
    text('rule', {
      key: '5_buildWishSelect3',
      right: 0,
      bottom: 64,
      width: 400,
      height: 66,
      size: 16,
      flow: 'fit',
      align: 'left',
      color: color.dim,
    }),
    button('_btnCancel', '3_common1', { right: 216, bottom: 0, width: 184 }),
    amberButton('_qure', '3_common2', { right: 0, bottom: 0, width: 200 }),
  ]),
]);
