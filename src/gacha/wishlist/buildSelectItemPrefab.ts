import { toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { lightAmber } from '../../foundation/layout/controls';
import { DataThor } from '../../foundation/ui/DataThor';
import type { WishMode } from '../build/buildSeniorPrefab';
import { ADVANCED, buildHelper } from '../buildHelper';
import { AdvancedPool, wishes } from '../pools/LastingPool';
import type { Candidate } from './wishCandidate';

/** Sets the wishes of the advanced build, one of each camp, or the unit that a full blessing brings. */
export class buildSelectItemPrefab extends DataThor<WishMode> {
  static override readonly className: string = 'buildSelectItemPrefab';

  private readonly pool = new AdvancedPool();
  private chosen: number[] = [];
  private camp = 0;

  override start(): void {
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
    return this.data === 1;
  }

  protected override show(): void {
    const { wishList = [], blessingHeroId } = this.pool.state;
    this.chosen = this.isForBlessing ? (blessingHeroId ? [blessingHeroId] : []) : [...wishList];
    this.$ui._popupTitle.$i18nLabel.init(this.isForBlessing ? 'ui_blessing' : 'ui_wishList');
    this.$ui._labRule.$i18nLabel.init(this.isForBlessing ? '4_wish53' : '4_wish48');
    this.redraw();
  }

  private redraw(): void {
    const { Card } = AppMain.Invoke;
    const { $ui, chosen } = this;
    const { hitWishList = [] } = this.pool.state;
    const candidates = this.pool.odds.first[0].prizes
      .map(({ id }) => id)
      .filter((id) => !this.camp || Card.GetRaceById(id) === this.camp)
      .map((heroId): Candidate => ({ heroId, isChosen: chosen.includes(heroId), choose: () => this.choose(heroId) }));
    $ui._scrollview.$ScrollViewE.initScrollview(candidates, 'wishCandidate');
    const places = this.isForBlessing ? 1 : wishes;
    for (let index = 0; index < wishes; index++) {
      const id = chosen[index];
      $ui[`_slot${index}`].active = index < places;
      const complete = !this.isForBlessing && hitWishList.includes(id);
      $ui[`_slot${index}`].$buildSelectBtnPrefab.initUI(id ? { id, complete } : undefined);
    }
    lightAmber($ui._btnQure, chosen.length === places);
  }

  /** A second one of the same camp takes the place of the first. */
  private choose(heroId: number): void {
    const { Card } = AppMain.Invoke;
    const others = this.isForBlessing
      ? []
      : this.chosen.filter((id) => id === heroId || Card.GetRaceById(id) !== Card.GetRaceById(heroId));
    if (others.includes(heroId)) this.chosen = others.filter((id) => id !== heroId);
    else this.chosen = [...others.slice(-(wishes - 1)), heroId];
    this.redraw();
  }

  _onBtnQureTouchEnd(): void {
    const { chosen } = this;
    const done = () => this.finish();
    if (!this.isForBlessing) buildHelper.lucky({ id: ADVANCED, heroIds: chosen }, done);
    else if (chosen.length) buildHelper.blessing({ id: ADVANCED, heroId: chosen[0] }, done);
  }

  private finish(): void {
    Event.emit(EventKeyEnum.BUILD_WISHLIST);
    this.close();
  }
}
