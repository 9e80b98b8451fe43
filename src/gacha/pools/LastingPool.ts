import { Feature } from '../../data/unlocks/Feature';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { AppMain } from '../../foundation/AppMain';
import { asToastPrefab } from '../../foundation/dialogs/asToastPrefab';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import type { BuildData, ItemEntry } from '../../net/protocol';
import { serverListHelper } from '../../net/serverListHelper';
import { plusRow } from '../blessing';
import { buildHelper } from '../buildHelper';
import { ADVANCED, type Odds, pilotPools, wishes } from '../PoolRules';
import { type Draw, type DrawNum, Pool, type Promised, roomForUnits, rules } from './Pool';
import { poolRow } from './poolRows';

/** A pool that is always there. */
export class LastingPool extends Pool {
  constructor(id: number) {
    super(poolRow(id));
  }

  get state(): BuildData {
    return buildHelper.getBuildDataById(this.id);
  }

  get isFree(): boolean {
    const delay = this.row.summon_freedelay;
    return delay > 0 && (this.state.freeTime ?? 0) <= AppMain.Invoke.userData.getServerTime();
  }

  protected send(num: DrawNum, done: (rewards: ItemEntry[]) => void): void {
    buildHelper.operation({ id: this.id, num }, ({ result }) => done(result.rewards));
  }
}

/** The advanced build, with its wishes. */
export class AdvancedPool extends LastingPool {
  constructor() {
    super(ADVANCED);
  }

  override get odds(): Odds {
    return rules().odds(this.row, rules().wishedFavourites(this.state));
  }

  /** Draws until wishes open. */
  get toWishes(): number {
    const needed = plusRow(AppMain.Invoke.Config).summonplus_wishneed;
    return Math.max(0, needed - (this.state.totalCount ?? 0));
  }

  /** Who may wish and hasn't is asked first; `choose` opens the list of wishes (0) or of blessings (1). */
  drawWithWishes(num: DrawNum, done: (draw: Draw) => void, choose: (mode: 0 | 1) => void): void {
    const { wishList = [], blessingHeroId } = this.state;
    const draw = () => this.draw(num, done);
    if (this.toWishes > 0) return draw();
    const ask = (text: string, mode: 0 | 1) => asToastPrefab.show(text, null, null, draw, () => choose(mode));
    if (wishList.length < wishes) ask('7_build_3', 0);
    else if (!blessingHeroId) ask('7_build_4', 1);
    else draw();
  }
}

/** Who has friends builds with them, and nobody rare comes. */
export class FriendPool extends LastingPool {
  override readonly shows = 'cards';

  constructor() {
    super(2);
  }
}

/** Builds of one camp: ten of them only need room for one, and the server tells of missing tickets. */
export class CampPool extends LastingPool {
  override readonly shows = 'crate';

  protected override hasRoom(): boolean {
    if (roomForUnits() > 0) return true;
    TooltipText.i18nShow('4_wish118');
    return false;
  }

  protected override isPaid(num: DrawNum): boolean {
    return num === 10 || super.isPaid(num);
  }
}

export class PilotPool extends LastingPool {
  override readonly shows = 'rewards';

  constructor() {
    super(pilotPools[buildHelper.getPilotType()]);
  }

  override get odds(): Odds {
    const openDay = serverListHelper.getOpenServerDay();
    return rules().odds(this.row, rules().pilotFavourites(openDay));
  }

  protected override wordsFor(): Promised['words'] {
    return ['', '6_build_10007', this.id === pilotPools[1] ? 'ui_sureAcePilot' : '6_build_10011'];
  }

  /** Nobody follows an invitation before there are seats for pilots. */
  protected override isReady(): boolean {
    const unlocks = UnlockManager.getInstance();
    const isOpen = unlocks.isUnlockByCfgId(Feature.pilots);
    if (!isOpen) unlocks.showUnlockTips(Feature.pilots);
    return isOpen;
  }

  /** Pilots don't live in the hangar. */
  protected override hasRoom(): boolean {
    return true;
  }
}
