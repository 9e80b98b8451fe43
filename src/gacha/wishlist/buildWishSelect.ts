import { uniq } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { lightAmber } from '../../foundation/layout/controls';
import { throttle } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { wishPool } from '../pools/EventPool';
import { type CampChoice, campOrder } from './campRow';
import type { Candidate } from './wishCandidate';

export class buildWishSelect extends Thor {
  static override readonly className: string = 'buildWishSelect';

  private readonly pool = wishPool();
  private camp = 0;
  /** The place of the chosen unit among the targets. */
  private chosen = -1;

  override start(): void {
    const { pool } = this;
    if (!pool) return this.close();
    this.chosen = pool.state.dropIndex ?? -1;
    this.camp = pool.target ? campOf(pool.target.heroId) : this.camps[0];
    this.redraw();
  }

  private get camps(): number[] {
    const found = uniq(this.pool!.targets.map(({ heroId }) => campOf(heroId)));
    return found.sort((a, b) => campOrder.indexOf(a) - campOrder.indexOf(b));
  }

  private redraw(): void {
    const { $ui, camp, chosen } = this;
    const { targets } = this.pool!;
    const camps = this.camps.map(
      (one): CampChoice => ({ camp: one, isChosen: one === camp, choose: () => this.open(one) }),
    );
    const candidates = targets.flatMap(({ heroId }, index): Candidate[] =>
      campOf(heroId) === camp ? [{ heroId, isChosen: index === chosen, choose: () => this.choose(index) }] : [],
    );
    $ui._left.$ScrollViewE.initScrollview(camps, 'campRow');
    $ui._right.$ScrollViewE.initScrollview(candidates, 'wishCandidate');
    const heroId = targets[chosen]?.heroId;
    $ui._icon.active = Boolean(heroId);
    lightAmber($ui._qure, Boolean(heroId));
    if (!heroId) return;
    const { Config } = AppMain.Invoke;
    $ui._icon.$itemIconPrefab.setData({ id: heroId });
    $ui._selectName.$i18nLabel.init(Config.getRowAttr('item', 'id', heroId, 'name') ?? '');
    $ui._selectDec.$i18nLabel.init(Config.getRowAttr('item', 'id', heroId, 'text') ?? '');
  }

  private open(camp: number): void {
    this.camp = camp;
    this.redraw();
  }

  private choose(index: number): void {
    this.chosen = index;
    this.redraw();
  }

  @throttle(300)
  _onQureTouchEnd(): void {
    const pool = wishPool();
    if (this.chosen < 0) return TooltipText.i18nShow('5_buildWish6');
    if (!pool) return TooltipText.i18nShow('7_activity57');
    pool.act({ num: 1, select: this.chosen }, () => {
      Event.emit(EventKeyEnum.build_wish_set_hero);
      this.close();
    });
  }
}

const campOf = (heroId: number) => AppMain.Invoke.Card.GetRaceById(heroId);
