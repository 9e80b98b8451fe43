/*
 * Runs the bench: a drawer that slides in from the right and lists the units, filtered by race and
 * job. Choices in the two menus come in as events and go through `filter`, which stores them,
 * updates the labels and fills the list anew. The cells deal with taps and team marks on their
 * own, so the bench has no part in placing units. Its position depends on the node's width, hence
 * `fit` runs at load and at every change of size.
 */
import { orderBy } from 'es-toolkit';
import { NodeEvent } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { Button } from '../../engine/ui/Button';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { button, list } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  clipped,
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
import { SystemTool } from '../../foundation/SystemTool';
import { Thor } from '../../foundation/ui/Thor';
import { campName, roleName } from '../../units/pieces/typeNames';
import { campMenu, roleMenu, typeChosen } from '../../units/roster/unitTypes';
import { CurEmbattleMgr } from '../CurEmbattleMgr';
import type { EmbattleHeroInfo } from '../EmbattleParam';
import embattleHero from './embattleHero';

/**
 * Stands in for team 0 when sorting, so it has to stay above every real team number.
 */
const inNoTeam = 111_111;

/** The bench: all units that may fight, those in teams first. A tap places one or takes it off. */
export class embattleHeroSelect extends Thor {
  /**
   * For both filters 0 means that all units pass.
   */
  private selectRace = 0;
  private selectJob = 0;
  private _bOpenSelect = false;

  override onLoad(): void {
    this.node.on(NodeEvent.sizeChanged, this.fit, this);
    this.fit();
  }

  override start(): void {
    const { _menuRace, _menuJob } = this.$ui;
    _menuRace.on(typeChosen, (race: number) => this.filter({ race }));
    _menuJob.on(typeChosen, (job: number) => this.filter({ job }));
    // Follows changes of the units owned; changes of teams are left to the cells, which listen for
    // them themselves.
    Event.on(EventKeyEnum.change_bag_heroList, this.fill, this);
    this.foldMenus();
    this.showFilter();
    this.fill();
    // The bench starts closed, so this first toggle slides it open shortly after it has appeared.
    this.scheduleOnce(() => this.toggleBench(), 0.2);
  }

  // ---- in and out

  private get lx_btn_select(): number {
    // The bench is anchored at its left edge and placed from the middle of the node: at a width of
    // 1000 it stands at -500 when open and, with a handle of 44, at 456 when closed.
    return -this.node.width / 2;
  }

  /** Only the handle is left, at the right end. */
  private get rx_btn_select(): number {
    return this.node.width / 2 - this.$ui._btn_select.width;
  }

  private fit(): void {
    const { _bench } = this.$ui;
    _bench.setSize(this.node.width, this.node.height);
    // A slide under way aims at a place worked out from the old width, so it is stopped and the
    // bench is set straight to its end position.
    tweens.stop(_bench);
    _bench.x = this._bOpenSelect ? this.lx_btn_select : this.rx_btn_select;
  }

  private toggleBench(): void {
    const { _bench, _arrow } = this.$ui;
    this._bOpenSelect = !this._bOpenSelect;
    this.foldMenus();
    // Quick taps would otherwise leave two slides pulling at the same x.
    tweens.stop(_bench);
    tween(_bench)
      .to(0.2, { x: this._bOpenSelect ? this.lx_btn_select : this.rx_btn_select }, 'sineOut')
      .start();
    _arrow.scaleX = this._bOpenSelect ? -1 : 1;
  }

  _onBtn_selectTouchEnd(): void {
    this.toggleBench();
  }

  // ---- filters

  _onBtnSelectRaceTouchEnd(): void {
    this.foldMenus('_menuRace');
  }

  _onBtnSelectJobTouchEnd(): void {
    this.foldMenus('_menuJob');
  }

  _onBtnAllHeroTouchEnd(): void {
    this.filter({ race: 0, job: 0 });
  }

  /** All but the one that was asked for; that one folds when it was open. */
  private foldMenus(asked?: string): void {
    for (const menu of ['_menuRace', '_menuJob']) {
      // With the race menu open, asking for it again closes it, while asking for the job menu
      // closes it and opens the other. Without an argument both close.
      this.$ui[menu].active = menu === asked && !this.$ui[menu].active;
    }
  }

  /**
   * A filter left out keeps its value: with job 2 set, { race: 3 } gives race 3 and job 2. As 0 is
   * a value and not a gap, { race: 0, job: 0 } clears both.
   */
  private filter({ race = this.selectRace, job = this.selectJob }): void {
    this.selectRace = race;
    this.selectJob = job;
    this.showFilter();
    this.fill();
    // The list may be shorter now, so it goes back to its start.
    this.$ui._list.$ScrollViewE.scrollToIndex(0);
    // Put off to a later tick, so the menu is not closed in the middle of its own event.
    this.scheduleOnce(() => this.foldMenus());
  }

  private showFilter(): void {
    const { _labRace, _labJob, _menuRace, _menuJob } = this.$ui;
    _labRace.$i18nLabel.init(campName(this.selectRace));
    _labJob.$i18nLabel.init(roleName(this.selectJob));
    _menuRace.$unitTypes.check(this.selectRace);
    _menuJob.$unitTypes.check(this.selectJob);
  }

  // ---- units

  /** Lists the units anew, with those who stand in a team in front. */
  private fill(): void {
    const heroDatas = CurEmbattleMgr.getEmbattleHeroList(false).filter(
      ({ race, job }) => (!this.selectRace || race === this.selectRace) && (!this.selectJob || job === this.selectJob),
    );
    // The name has to be that of the cell widget given to the list in the layout.
    this.$ui._list.$ScrollViewE.initScrollview(inOrder(heroDatas), 'embattleHero');
  }
}

function inOrder(units: EmbattleHeroInfo[]): EmbattleHeroInfo[] {
  // With this URL parameter, which also makes the cells print ids, the order is by id alone and
  // teams no longer come first.
  if (SystemTool.getUrlParamValue('showHeroId') === '1') return orderBy(units, ['id'], ['asc']);
  // Units of team 2, no team and team 1 get the keys 2, 111111 and 1, so they come out as team 1,
  // team 2, none. Within a team the higher level leads, counting the synced one where there is
  // one, then more stars; race and id break ties, and among equal ids the stronger comes first.
  return orderBy(
    units,
    [
      ({ idAlias }) => CurEmbattleMgr.getQueueByIdAlias(idAlias) || inNoTeam,
      ({ level, syncLevel }) => syncLevel || level,
      'star',
      'race',
      'id',
      'combat',
    ],
    ['asc', 'desc', 'desc', 'asc', 'asc', 'desc'],
  );
}

const handleWidth = 44;
/**
 * The clear button starts at 168 and is 84 wide; with a gap of 8 the list begins at 260.
 */
const clearLeft = handleWidth + 124;
const clearWidth = 84;

/** Opens a menu and names what was chosen in it. */
const choice = (name: string, label: string, top: number): Piece =>
  framed(name, 'ui/button', dressed({ left: handleWidth + 4, top, width: 112, height: 44 }, has(Button)), [
    text(label, { size: 17, weight: 600, left: 10, right: 24 }),
    picture('arrow', 'ui/next', { right: 9, width: 8, height: 13, angle: 90 }),
  ]);

export default screen(embattleHeroSelect, [
  clipped('window', whole, [
    box('_bench', { anchorX: 0 }, [
      fill('_btn_select', color.ink, dressed({ left: 0, top: 1, bottom: 0, width: handleWidth }, has(Button)), [
        picture('_arrow', 'ui/next', { width: 12, height: 20, color: color.cyan, angle: 180 }),
      ]),
      choice('_btnSelectRace', '_labRace', 6),
      choice('_btnSelectJob', '_labJob', 54),
      button('_btnAllHero', '3_embattleHeroSelect3', {
        left: clearLeft,
        top: 7,
        width: clearWidth,
        height: 90,
        size: 17,
      }),
      list('_list', {
        left: clearLeft + clearWidth + 8,
        right: 8,
        top: 7,
        bottom: 7,
        cell: embattleHero,
        gap: 8,
        horizontal: true,
        empty: 'ui_noUnits',
        emptyIcon: null,
      }),
    ]),
  ]),
  placed('_menuRace', campMenu, { left: handleWidth + 4, bottom: 110, active: false }),
  placed('_menuJob', roleMenu, { left: handleWidth + 4, bottom: 110, active: false }),
]);
