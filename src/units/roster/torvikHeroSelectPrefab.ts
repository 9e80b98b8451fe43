/*
 * Shows the owned units as a filtered list and keeps one of them chosen for the unit screen. `ask`
 * emits the filter, and the list comes back to `onList` over the same event. `showList` then fills
 * the cards, and `select` marks one unit and announces it. When the owned units change, the list
 * is either asked for again or refreshed entry by entry. `heroDatas`, `selectIndex` and `idAlias`
 * belong together: after a new list `select` has to run to bring them back in line.
 */
import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { game } from '../../engine/Game';
import { windowChanged } from '../../engine/Screen';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum, type UnitChange } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { button, iconButton, list, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  type Box,
  box,
  dressed,
  fill,
  framed,
  has,
  type Piece,
  picture,
  placed,
  screen,
  text,
  whole,
} from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { lock, lockCover } from '../../home/menuButton';
import { cardHelper } from '../cardHelper';
import { campName, roleName } from '../pieces/typeNames';
import type { HeroRecord } from '../power/HeroCalculator';
import unitCard, { ItemTouch, type RosterEntry, torvikItem } from './torvikItem';
import selectJob from './torvikSelectJobPrefab';
import selectRace from './torvikSelectRacePrefab';
import { isUpright, uprightHeight } from './uprightRoster';

/**
 * Serves the tap and the lock alike, so both mean the same screen.
 */
const recyclerPath = 'mainScene/prefabs/assemblingPrefab/assemblingPrefab';
/** The title's, which holds the first buttons. */
const barHeight = 64;
/**
 * These words are also the keys of `filter`; `as const` keeps them as literals, so `Menu` is
 * 'race' or 'job' and not just a string.
 */
const menus = ['race', 'job'] as const;
type Menu = (typeof menus)[number];

/** The owned units as cards. Whoever is chosen here is the unit of the whole unit screen. */
export class torvikHeroSelectPrefab extends Thor {
  /** The chosen unit. */
  idAlias = '';

  private heroDatas: RosterEntry[] = [];
  /**
   * Place of the chosen unit in `heroDatas`; it's 0 for an empty list too.
   */
  private selectIndex = 0;
  /**
   * The count last shown, by which `onOwned` tells units that came or went from units that merely
   * changed.
   */
  private ownedCount = 0;
  /**
   * 0 stands for no filter.
   */
  private readonly filter: Record<Menu, number> = { race: 0, job: 0 };

  override start(): void {
    const { _btn_recycle } = this.$ui;
    // Listening starts before `ask` further down, because an answer given at once would otherwise
    // be missed.
    Event.on(EventKeyEnum.TORVIKUPDATEGETLISTDATA, this.onList, this);
    Event.on(EventKeyEnum.TORVIKUPDATE, this.onUpdate, this);
    Event.on(EventKeyEnum.TORVIKUPDATELISTSEL, this.onFilter, this);
    Event.on(EventKeyEnum.TORVIKUPDATEACROSSPAGE, this.onStep, this);
    Event.on(EventKeyEnum.change_bag_heroList, this.onOwned, this);
    Event.on(EventKeyEnum.updateData, this.updateBagNumUI, this);
    _btn_recycle.$Reminder.refreshReminder(ReminderProfessionType.TORVIKHERORECYCLE);
    game.screen.on(windowChanged, this.arrange, this);
    this.arrange();
    this.showFilter();
    this.ask();
    this.updateBagNumUI();
  }

  override onDestroy(): void {
    // The screen isn't part of this node, so its handler is taken off by hand, with the same
    // function and target as in `start`.
    game.screen.off(windowChanged, this.arrange, this);
  }

  private arrange(): void {
    const { _roster } = this.$ui;
    // Upright, the roster has a fixed height and hangs on the bottom edge, so `top` is left out.
    // Otherwise it stretches from under the title bar to the bottom and needs no height.
    const sides = { left: 0, right: 0, bottom: 0 };
    if (isUpright()) _roster.height = uprightHeight;
    _roster.$Widget.place = isUpright() ? sides : { ...sides, top: barHeight };
  }

  // ---- what others say

  private ask(idAlias?: string): void {
    const { race, job } = this.filter;
    // The `idAlias` key is there only when a unit was asked for, not as an undefined value.
    const asked = { selectRace: race, selectJob: job, ...(idAlias === undefined ? {} : { idAlias }) };
    Event.emit(EventKeyEnum.TORVIKUPDATEGETLISTDATA, 'getHeroBaseData', asked);
  }

  private onList(change: string, { heroDatas, idAlias }: { heroDatas: HeroRecord[]; idAlias?: string }): void {
    // Requests from `ask` come through here as well, since they share the event; only this word
    // marks an answer.
    if (change !== 'setHeroBaseData') return;
    const { race, job } = this.filter;
    // Before the first choice `idAlias` is empty, which doesn't count as gone. Clearing the
    // filters asks again, and with both at 0 the branch below can't be taken a second time.
    const isGone = this.idAlias && !AppMain.Invoke.heroData.getMap(true)[this.idAlias];
    // The last one that the filter had let through: whoever is left comes into sight.
    if (isGone && !heroDatas.length && (race || job)) return this.setFilter({ race: 0, job: 0 });
    // Both values are read before the new list goes in, because `showList` and `select` overwrite
    // them. A unit that moves from place 7 to 4 is scrolled to only if its card was there before.
    const place = this.selectIndex;
    const wasInSight = this.cards.some((card) => card.getData()?.select);
    this.heroDatas = heroDatas;
    this.showList();
    this.select(idAlias ?? '');
    // Whoever grows rises in the list, and stays in sight.
    if (wasInSight && this.selectIndex !== place) this.$ui._list.$ScrollViewE.showWhole(this.selectIndex, 0);
  }

  /**
   * `select` emits this same event with 'updateBaseInfo', which matches none of the words here, so
   * it doesn't loop.
   */
  private onUpdate(change: UnitChange, idAlias = ''): void {
    if (change === 'updateSelectHeroScollView') this.select(idAlias);
    if (change === 'updateDataSelectHeroScollView') {
      this.ask(idAlias);
      this.updateBagNumUI();
    }
    if (change === 'updateScrollviewMechaRedPoint') for (const card of this.cards) card.refreshReminder();
    if (change === 'updateScrollviewMechaInfo') this.readAgain([idAlias]);
  }

  private onFilter(change: string, value: number): void {
    if (change === 'setSelectRace') this.setFilter({ race: value });
    if (change === 'setSelectJob') this.setFilter({ job: value });
  }

  private onStep(change: string, step: number): void {
    if (change !== 'updateHeroSelect_acrossPage') return;
    cardHelper.setTorvikCleanReformRecord();
    // Stays within the list: in a list of five, a step of 1 from place 4 stays at 4. An empty list
    // gives -1, so `next` is undefined and nothing happens.
    const index = Math.min(this.heroDatas.length - 1, Math.max(0, this.selectIndex + step));
    const next = this.heroDatas[index];
    if (!next) return;
    this.select(next.idAlias);
    this.$ui._list.$ScrollViewE.scrollToIndex(index);
  }

  // ---- the list

  private get cards(): torvikItem[] {
    // Looked up afresh on each call, so it gives the cards that hang under the list at that
    // moment.
    return this.$ui._list.getComponentsInChildren(torvikItem);
  }

  private showList(): void {
    this.$ui._list.$ScrollViewE.fill(this.heroDatas, torvikItem, (card, hero) => {
      card.showRedPoint = true;
      card.setData(hero, ItemTouch.roster);
    });
  }

  /** The asked unit, or the first one when it isn't in the list. */
  private select(idAlias: string): void {
    const { heroDatas } = this;
    // `findIndex` gives -1 for an alias that isn't there, and `max` turns that into 0.
    this.selectIndex = Math.max(
      0,
      heroDatas.findIndex((hero) => hero.idAlias === idAlias),
    );
    const chosen = heroDatas[this.selectIndex];
    // An empty list leaves the former `idAlias` standing and announces nothing.
    if (!chosen) return;
    // The mark is kept in the data as well as on the cards, because `onList` looks for it there.
    // Cards are compared by identity, so they must hold the very objects of `heroDatas`.
    for (const hero of heroDatas) hero.select = hero === chosen;
    for (const card of this.cards) card.showChosen(card.getData() === chosen);
    // Set before the event, so that whoever reads it on hearing the event gets the new choice.
    this.idAlias = chosen.idAlias;
    Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateBaseInfo', chosen.idAlias);
  }

  /** Units also come and go by what happens on other screens. */
  private onOwned(changed: string[]): void {
    // Taken first, because `updateBagNumUI` overwrites the count. Going from 12 to 13 asks for the
    // whole list, while 12 and 12 reads only the changed units again.
    const shown = this.ownedCount;
    this.updateBagNumUI();
    if (this.ownedCount !== shown) this.ask(this.idAlias);
    else this.readAgain(changed);
  }

  private readAgain(idAliases: string[]): void {
    const changed = new Set(idAliases);
    this.heroDatas.forEach(({ idAlias }, index) => {
      // Units that didn't change, or for which the data gives nothing, keep their entry. The
      // others get a copy of the fresh record at the same place, with the mark set again by index.
      const fresh = changed.has(idAlias) && AppMain.Invoke.heroData.getDataByIdAlias(idAlias);
      if (fresh) this.heroDatas[index] = { ...fresh, select: index === this.selectIndex };
    });
    this.$ui._list.$ScrollViewE.refreshScrollview();
  }

  // ---- filters

  _onBtnSelectRaceTouchEnd(): void {
    this.toggleMenu('race');
  }

  _onBtnSelectJobTouchEnd(): void {
    this.toggleMenu('job');
  }

  _onBtnAllHeroTouchEnd(): void {
    this.setFilter({ race: 0, job: 0 });
  }

  private toggleMenu(menu: Menu): void {
    // Read before the loop closes the menus. A second tap on the same button thus closes its menu,
    // and opening one closes the other.
    const wasOpen = this.menuNode(menu).active;
    for (const each of menus) this.menuNode(each).active = each === menu && !wasOpen;
  }

  private menuNode(menu: Menu) {
    return menu === 'race' ? this.$ui._menuRace : this.$ui._menuJob;
  }

  private setFilter(change: Partial<Record<Menu, number>>): void {
    // Only the given keys change: { race: 2 } over { race: 0, job: 3 } leaves { race: 2, job: 3 }.
    Object.assign(this.filter, change);
    for (const menu of menus) this.menuNode(menu).active = false;
    this.showFilter();
    this.ask();
    this.$ui._list.$ScrollView.scrollToTop();
  }

  private showFilter(): void {
    const { race, job } = this.filter;
    const { _labelSelectRace, _labelSelectJob, _menuRace, _menuJob, _btnAllHero } = this.$ui;
    _labelSelectRace.$i18nLabel.init(campName(race));
    _labelSelectJob.$i18nLabel.init(roleName(job));
    _menuRace.$torvikSelectRacePrefab.check(race);
    _menuJob.$torvikSelectJobPrefab.check(job);
    // Dimmed while there is no filter to clear.
    _btnAllHero.opacity = race || job ? 255 : 110;
  }

  // ---- room

  private updateBagNumUI(): void {
    const { heroData, userData } = AppMain.Invoke;
    // Counts all owned units, whatever the filter lets through.
    this.ownedCount = Object.keys(heroData.getMap(true)).length;
    this.$ui._txt_bagNum.$Label.string = `${this.ownedCount}/${userData.getHeroBagNum()}`;
  }

  _onBtnBuyTouchEnd(): void {
    const { Config, Loader, bagData } = AppMain.Invoke;
    const most = Config.getRowAttr('bagMax', 'name', 'hero_bag_max', 'num');
    // Without a limit in the table the comparison is with infinity, and the purchase popup opens.
    if (bagData.getBagData().heroBagNum >= (most ?? Number.POSITIVE_INFINITY)) return TooltipText.i18nShow('2_10054');
    Loader.loadPrefab('mainScene/prefabs/torvikPrefab/torvikAddHeroBag', 'Canvas');
  }

  _onBtn_recycleTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(recyclerPath, 'TopFullScreen');
  }
}

/** Opens a menu, and names what was chosen in it. */
const choice = (name: string, label: string, place: Box): Piece =>
  framed(name, 'ui/button', dressed({ height: 44, top: 12, ...place }, has(Button)), [
    text(label, { size: 18, weight: 600, left: 14, right: 30 }),
    picture('arrow', 'ui/next', { right: 12, width: 9, height: 15, angle: -90 }),
  ]);

/**
 * The path is wrapped in a function, so it's read when asked for.
 */
const recycler = { screen: () => recyclerPath };

/** How full the hangar is, with a way to more room, and the way to the recycler. */
const room: Piece[] = [
  framed('room', 'ui/panel', { left: 200, top: 10, width: 106, height: 44 }, [
    text('_txt_bagNum', { size: 20, weight: 600, left: 8, right: 8, align: 'center' }),
  ]),
  iconButton('_btnBuy', 'ui/icon/plus', { left: 306, top: 10, width: 44, size: 22, ink: color.cyan }),
  button(
    '_btn_recycle',
    '7_torvik_1',
    {
      left: 358,
      top: 10,
      width: 136,
      height: 44,
      size: 18,
      icon: 'ui/icon/refresh',
      // `start` calls `refreshReminder` on this node, so the Reminder must be there by then.
      with: (node) => {
        node.addComponent(Reminder);
        lock(node, recycler);
      },
    },
    [lockCover(recycler), redDot()],
  ),
];

/**
 * `_roster` gets no top or height here, as `arrange` sets them by the window's shape. The menus
 * come after the list so that they are drawn over it: they open at 60, 4 below their buttons, and
 * the list begins at 64.
 */
export default screen(torvikHeroSelectPrefab, [
  ...room,
  box('_roster', { left: 0, right: 0, bottom: 0 }, [
    // Also under a notch.
    fill('ground', '#0d1723', { ...whole, left: -200, opacity: 244, blocks: true }, [
      fill('edge', color.line, { right: 0, top: 0, bottom: 0, width: 1 }),
    ]),
    choice('_btnSelectRace', '_labelSelectRace', { left: 16, width: 150 }),
    choice('_btnSelectJob', '_labelSelectJob', { left: 174, width: 150 }),
    button('_btnAllHero', '3_embattleHeroSelect3', { left: 332, top: 12, width: 112, height: 44, size: 18 }),
    list('_list', {
      left: 11,
      right: 11,
      top: 64,
      bottom: 0,
      cell: unitCard,
      columns: 'fit',
      gap: 0,
      empty: 'ui_noUnits',
      emptyIcon: 'ui/icon/mech',
    }),
    placed('_menuRace', selectRace, { left: 16, top: 60, active: false }),
    placed('_menuJob', selectJob, { left: 174, top: 60, active: false }),
  ]),
]);
