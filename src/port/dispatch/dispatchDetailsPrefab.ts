/*
 * Runs the popup in which a crew is put together for one mission and sent out. Free units are read
 * at the start and after a login, and the crew must hold the same objects as that list, because
 * membership is tested by identity. A touched cell, the quick button or a login replaces the crew
 * array and redraws through showCrew, which fills the places, the conditions, the start button and
 * the list. Starting checks crew, open missions and energy before anything is sent, and a granted
 * request closes the popup.
 */
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, button, lightAmber, list, popup } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { box, framed, type Piece, picture, placed, row, screen, text, whole } from '../../foundation/layout/pieces';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { DataThor } from '../../foundation/ui/DataThor';
import rewardIcon from '../../home/items/rewards/rewardIcon';
import type { rewardItem } from '../../home/items/rewards/rewardItem';
import { campTabs, typeChosen } from '../../units/roster/unitTypes';
import { type CrewUnit, fits, hasCamp, hasStar, pickCrew } from './crew';
import crewCard, { type CrewCell, type dispatchCardItem } from './dispatchCardItem';
import { dispatchHelper } from './dispatchHelper';
import type { DispatchRow } from './missionRows';

interface Condition {
  icon: string;
  label: string;
  isMet: boolean;
}

/** Who goes on a mission. */
export class dispatchDetailsPrefab extends DataThor<DispatchRow> {
  private crew: CrewUnit[] = [];
  private units: CrewUnit[] = [];
  /**
   * Zero means no filter, so showUnits lists units of all camps.
   */
  private camp = 0;

  /**
   * The row's eventID must name a known mission, since the result is used unchecked. A read builds
   * new DispatchRules in the helper, which is why most methods take it into a local first.
   */
  private get mission() {
    return dispatchHelper.rules.mission(this.content.eventID)!;
  }

  override start(): void {
    this.readUnits();
    const { _camps } = this.$ui;
    _camps.$unitTypes.check(0);
    _camps.on(typeChosen, (camp: number) => {
      this.camp = camp;
      this.showUnits();
      // Changing the camp leaves the crew alone and only filters the list, whose old scroll
      // position belonged to another set of units.
      this.$ui._units.$ScrollViewE.scrollToIndex(0);
    });
    Event.on(EventKeyEnum.login_succ, this.onLogin, this);
    super.start();
  }

  private readUnits(): void {
    // Most stars first. The helper builds a new array for each call, so sorting it in place
    // disturbs nobody else.
    this.units = dispatchHelper.freeUnits().sort((a, b) => b.star - a.star);
    // Swaps each member for its counterpart in the new list, found by key, because old objects
    // would fail the identity tests. A member that is no longer free yields an empty array, which
    // flatMap drops: of A and B with B gone, only the new A stays.
    this.crew = this.crew.flatMap((one) => this.units.find(({ idAlias }) => idAlias === one.idAlias) ?? []);
  }

  /** The crew may have left already when the line was lost, or another device has sent some of them elsewhere. */
  private onLogin(): void {
    // Data without an eventList counts as the mission being gone, so the popup closes then too.
    if (!dispatchHelper.getDispatchData().eventList?.includes(this.content.eventID)) return this.close();
    this.readUnits();
    this.showCrew();
  }

  protected override show(): void {
    const { mission, $ui } = this;
    $ui._popupTitle.$i18nLabel.init(mission.name);
    $ui._labDesc.$i18nLabel.init(mission.desc);
    // The mission's time is in seconds and the formatter is given milliseconds: 3600 becomes
    // 3600000.
    const duration = TimeTool.getStrHHmmss(mission.time * 1000);
    $ui._labTime.$i18nLabel.init('2_10303', [duration]);
    $ui._labCost.$Label.string = mission.cost;
    mission.reward.forEach((entry, index) => {
      const reward = $ui[`_reward${index}`];
      reward.active = true;
      reward.getComponent<rewardItem>('rewardItem')!.setData({ ...entry, isClickShowInfo: true });
    });
    this.showCrew();
  }

  private showCrew(): void {
    const { mission, crew, $ui } = this;
    const places = mission.heroes;
    for (const index of [0, 1, 2, 3]) {
      // With 3 heroes, places 0 to 2 are shown and the last is hidden, though it still gets its
      // data.
      $ui[`_place${index}`].active = index < places;
      const cell: CrewCell = { idAlias: crew[index]?.idAlias ?? '', isChosen: false, tap: this.toggle };
      $ui[`_place${index}`].getComponent<dispatchCardItem>('dispatchCardItem')!.setData(cell);
    }
    // Index 0 is the star condition and the camps follow, so a mission with two races uses
    // _condition0 to _condition2.
    this.conditions().forEach(({ icon, label, isMet }, index) => {
      const place = $ui[`_condition${index}`];
      place.active = true;
      AppMain.Invoke.Loader.loadSpriteFrame(icon, place.getChildByName('icon')!.$Sprite);
      place.getChildByName('label')!.$Label.string = label;
      place.getChildByName('met')!.active = isMet;
    });
    // The start button's touch runs the same test, so its look and its answer agree. Too many open
    // missions or too little energy don't dim it; those are told on touch.
    const isReady = fits(mission, crew);
    lightAmber($ui._btnStart, isReady);
    $ui._energySign.$Sprite.color = $ui._labCost.$Label.color = isReady ? color.onAmber : color.dim;
    // The list is filled again because its ticks depend on the crew.
    this.showUnits();
  }

  private conditions(): Condition[] {
    const { mission, crew } = this;
    return [
      {
        icon: '$bundleRes/public/preload/star1/star_da',
        label: `×${mission.star}`,
        isMet: hasStar(mission, crew),
      },
      ...mission.races.map((camp) => ({
        icon: `$bundleRes/public/preload/race/${camp}`,
        label: '',
        isMet: hasCamp(camp, crew),
      })),
    ];
  }

  private showUnits(): void {
    const shown = this.units.filter(({ race }) => !this.camp || race === this.camp);
    const cells: CrewCell[] = shown.map((unit) => ({
      idAlias: unit.idAlias,
      isChosen: this.crew.includes(unit),
      tap: this.toggle,
    }));
    this.$ui._units.$ScrollViewE.initScrollview(cells, 'dispatchCardItem');
  }

  /** Takes a unit into the crew, or out of it; a free place finds somebody by itself. */
  private readonly toggle = (idAlias: string): void => {
    // Searches all free units and not just the camp on show, so a member hidden by the filter can
    // still be taken out by touching its place.
    const unit = this.units.find((one) => one.idAlias === idAlias);
    if (!unit) return this._onBtnQuickTouchEnd();
    // Taking out is tried first, so it works with a full crew as well. With 3 of 3 places taken, a
    // fourth unit changes nothing and brings the message.
    if (this.crew.includes(unit)) this.crew = this.crew.filter((one) => one !== unit);
    else if (this.crew.length < this.mission.heroes) this.crew = [...this.crew, unit];
    else return TooltipText.i18nShow('port_crewFull');
    this.showCrew();
  };

  /** Whoever was chosen stays, unless the mission can't be begun with them. */
  _onBtnQuickTouchEnd(): void {
    const { mission, units } = this;
    const completed = pickCrew(mission, units, this.crew);
    // An empty result means that no crew was found around the chosen units, so the second attempt
    // starts without them. If that fails too, the present crew stays as it was.
    const crew = completed.length ? completed : pickCrew(mission, units);
    if (!crew.length) return TooltipText.i18nShow('port_noCrew');
    this.crew = crew;
    this.showCrew();
  }

  _onBtnStartTouchEnd(): void {
    const { mission, crew } = this;
    const { point = 0 } = dispatchHelper.getDispatchData();
    // The first check that fails is the only one told, and nothing is sent. Energy equal to the
    // cost is enough, and missing points count as 0.
    if (!fits(mission, crew)) return TooltipText.i18nShow('port_crewUnfit');
    if (dispatchHelper.isFull()) return TooltipText.i18nShow('port_crewsOut');
    if (point < mission.cost) return TooltipText.i18nShow('port_noEnergy');
    // Key and units are read before the request, so the callback doesn't depend on what the popup
    // holds by the time it runs.
    const { eventID } = this.content;
    const heroIds = crew.map(({ idAlias }) => idAlias);
    dispatchHelper.start(eventID, heroIds, () => {
      Event.emit(EventKeyEnum.DispatchItem_Refresh, { eventData: { eventId: eventID } });
      this.close();
    });
  }
}

/**
 * Has to agree with the indices that showCrew walks, 0 to 3.
 */
const mostHeroes = 4;

/** What a mission asks for, with a tick once the crew has it. */
const condition = (index: number): Piece =>
  framed(`_condition${index}`, 'ui/well', { width: 74, height: 74, active: false }, [
    picture('icon', '', { width: 44, height: 44, centerY: 4 }),
    text('label', { bottom: 2, left: 2, right: 2, size: 18, bold: true, align: 'center' }),
    picture('met', 'ui/check', { right: 3, top: 4, width: 18, height: 18, color: color.green, active: false }),
  ]);

/**
 * The cells of the crew row and of the list are the same widget; showCrew leaves the places
 * without a tick, while showUnits ticks the chosen units.
 */
export default screen(dispatchDetailsPrefab, [
  popup('2_10306', { width: 920, height: 600 }, [
    text('_labDesc', { left: 0, right: 240, top: -2, size: 18, color: color.dim }),
    text('_labTime', { right: 0, top: -2, width: 230, size: 18, color: color.cyan }),
    heading('2_10304', { left: 0, top: 34, width: 300 }),
    row('conditions', { left: 0, top: 58, width: 400, height: 74 }, [0, 1, 2, 3].map(condition)),
    heading('port_rewards', { right: 0, top: 34, width: 260, align: 'right' }),
    row(
      'rewards',
      { right: 0, top: 58, width: 260, height: 74, justify: 'end' },
      [0, 1, 2].map((index) => placed(`_reward${index}`, rewardIcon, { width: 74, height: 74, active: false })),
    ),
    heading('2_10305', { left: 0, top: 146, width: 300 }),
    row(
      'crew',
      { left: 0, top: 170, width: 420, height: 92 },
      Array.from({ length: mostHeroes }, (_, index) => placed(`_place${index}`, crewCard)),
    ),
    button('_btnQuick', '2_10321', { right: 0, top: 190, width: 200, icon: 'ui/icon/auto' }),
    placed('_camps', campTabs, { left: 0, right: 0, top: 278 }),
    box('units', { left: 0, right: 0, top: 330, height: 96 }, [
      list('_units', { ...whole, cell: crewCard, horizontal: true, gap: 6, empty: 'ui_noUnits', emptyIcon: null }),
    ]),
    button('_btnCancel', '3_common1', { left: 180, bottom: 0, width: 220, height: 54 }),
    amberButton('_btnStart', '2_10306', { right: 180, bottom: 0, width: 260, height: 54, size: 22 }, [
      picture('_energySign', 'ui/icon/energy', { right: 48, width: 26, height: 26, color: color.onAmber }),
      text('_labCost', { right: 14, width: 32, size: 22, bold: true, color: color.onAmber }),
    ]),
  ]),
]);
