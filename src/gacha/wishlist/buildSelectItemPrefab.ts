/*
 * Edits either the wish list of the advanced build or the one unit for its blessing, depending on
 * the mode passed in as `data`. `show` copies the saved choice into `chosen`, taps on candidates
 * change only that copy, and each change redraws the list and the slots. Nothing reaches the
 * server until the player confirms; after the answer an event goes out and the popup closes.
 */
import { ToggleGroup, toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, lightAmber, list, popup, tab } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { has, row, screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { campName } from '../../units/pieces/typeNames';
import type { WishMode } from '../build/buildSeniorPrefab';
import { buildHelper } from '../buildHelper';
import { ADVANCED, wishes } from '../PoolRules';
import { AdvancedPool } from '../pools/LastingPool';
import { buildSelectBtn } from './buildSelectBtnPrefab';
import wishCandidate, { type Candidate } from './wishCandidate';

/** Sets the wishes of the advanced build, one of each camp, or the unit that a full blessing brings. */
export class buildSelectItemPrefab extends DataThor<WishMode> {
  private readonly pool = new AdvancedPool();
  private chosen: number[] = [];
  /**
   * The camp of the open tab, where 0 lets every unit through.
   */
  private camp = 0;

  override start(): void {
    // A tab's number is the camp it filters by, so the names `_page0` to `_page6` must match the
    // numbers that `GetRaceById` returns.
    for (let camp = 0; camp <= 6; camp++) {
      this.$ui[`_page${camp}`].on(toggled, () => {
        this.camp = camp;
        this.redraw();
      });
    }
    this.$ui._page0.$Toggle.isChecked = true;
    super.start();
  }

  private get isForBlessing(): boolean {
    // Mode 1 is the blessing; whatever else comes is treated as the wish list.
    return this.data === 1;
  }

  protected override show(): void {
    const { wishList = [], blessingHeroId } = this.pool.state;
    // The blessing's single unit is wrapped in a list so that both modes share the code below. The
    // wish list is copied, which leaves the pool's state untouched if the player closes without
    // confirming.
    this.chosen = this.isForBlessing ? (blessingHeroId ? [blessingHeroId] : []) : [...wishList];
    this.$ui._popupTitle.$i18nLabel.init(this.isForBlessing ? 'ui_blessing' : 'ui_wishList');
    this.$ui._labRule.$i18nLabel.init(this.isForBlessing ? '4_wish53' : '4_wish48');
    this.redraw();
  }

  private redraw(): void {
    const { Card } = AppMain.Invoke;
    const { $ui, chosen } = this;
    const { hitWishList = [] } = this.pool.state;
    // The filter narrows only what is listed; units chosen under another tab stay in `chosen` and
    // in their slots.
    const candidates = this.pool.odds.first[0].prizes
      .map(({ id }) => id)
      .filter((id) => !this.camp || Card.GetRaceById(id) === this.camp)
      .map((heroId): Candidate => ({ heroId, isChosen: chosen.includes(heroId), choose: () => this.choose(heroId) }));
    $ui._scrollview.$ScrollViewE.initScrollview(candidates, 'wishCandidate');
    // The blessing uses the first slot alone and the others are hidden.
    const places = this.isForBlessing ? 1 : wishes;
    for (let index = 0; index < wishes; index++) {
      const id = chosen[index];
      $ui[`_slot${index}`].active = index < places;
      // Only a wish can be marked as already come; a blessing never is.
      const complete = !this.isForBlessing && hitWishList.includes(id);
      $ui[`_slot${index}`].$buildSelectBtnPrefab.initUI(id ? { id, complete } : undefined);
    }
    lightAmber($ui._btnQure, chosen.length === places);
  }

  /** A second one of the same camp takes the place of the first. */
  private choose(heroId: number): void {
    const { Card } = AppMain.Invoke;
    // Keeps the tapped unit itself and drops others of its camp. With A of camp 1 and B of camp 2
    // chosen, tapping C of camp 1 leaves B and gives B, C.
    const others = this.isForBlessing
      ? []
      : this.chosen.filter((id) => id === heroId || Card.GetRaceById(id) !== Card.GetRaceById(heroId));
    // A second tap on a wish takes it out. In blessing mode `others` is empty, so tapping the
    // chosen unit again keeps it.
    if (others.includes(heroId)) this.chosen = others.filter((id) => id !== heroId);
    else this.chosen = [...others.slice(-(wishes - 1)), heroId];
    this.redraw();
  }

  _onBtnQureTouchEnd(): void {
    const { chosen } = this;
    const done = () => this.finish();
    // Wishes are sent together as one list, while a blessing sends its single unit and does
    // nothing when none is chosen.
    if (!this.isForBlessing) buildHelper.lucky({ id: ADVANCED, heroIds: chosen }, done);
    else if (chosen.length) buildHelper.blessing({ id: ADVANCED, heroId: chosen[0] }, done);
  }

  private finish(): void {
    // Reached only through the callback of either request, so listeners hear of the change after
    // it was answered.
    Event.emit(EventKeyEnum.BUILD_WISHLIST);
    this.close();
  }
}

/**
 * Sets the order of the tabs only; the handlers are bound by number, not by position.
 */
const camps = [0, 2, 3, 1, 6, 4, 5];

export default screen(buildSelectItemPrefab, [
  popup('ui_wishList', { width: 940, height: 620 }, [
    row(
      '_pages',
      { left: 0, right: 0, top: 0, height: 44, gap: 6, share: true, with: has(ToggleGroup) },
      camps.map((camp) =>
        tab(`_page${camp}`, { key: camp ? campName(camp) : 'ui_all', height: 44, size: 17, align: 'center' }),
      ),
    ),
    list('_scrollview', { left: 0, right: 0, top: 56, height: 264, cell: wishCandidate, columns: 7, gap: 8 }),
    text('hint', { key: '4_wish115', size: 16, left: 0, top: 326, width: 560, color: color.dim }),
    row(
      '_chosen',
      { left: 0, bottom: 0, width: 420, height: 130, gap: 14 },
      [0, 1, 2].map((i) => buildSelectBtn(`_slot${i}`)),
    ),
    text('_labRule', {
      left: 436,
      bottom: 62,
      width: 456,
      height: 86,
      size: 17,
      flow: 'fit',
      valign: 'top',
      color: color.dim,
    }),
    amberButton('_btnQure', '3_common2', { right: 0, bottom: 0, width: 200 }),
  ]),
]);
