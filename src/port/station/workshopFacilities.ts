/*
 * Shows one facility of the station at a time and lets the player fill its crew. A touched tab
 * leads to choose, which keeps the facility's number, checks the tab, loads the picture and calls
 * updateUI; that reads the figures and the crew afresh from workshopHelper and crewOf. The two
 * events subscribed to in start run the same updateUI, so the screen needs no copy of the data.
 * Facilities count from 1 but the arrays from 0, and pictures, tab names and reminder kinds must
 * keep the same order.
 */
import { range } from 'es-toolkit';
import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { Button } from '../../engine/ui/Button';
import { ToggleGroup } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { button, redDot, tab } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { box, column, framed, has, type Piece, picture, placed, row, text } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { fullScreen } from '../../home/fullScreen';
import itemIcon from '../../home/items/itemIconPrefab';
import { perMinute } from '../workshop/WorkshopRules';
import { ofFacility } from '../workshop/workshopDots';
import { workshopHelper } from '../workshop/workshopHelper';
import { bestCrew, crewOf, levelOf } from './crewOf';
import { upMark } from './upMark';
import crewPlace from './workshopFacilitiesHero';
import facilityTask from './workshopFacilitiesTask';

/**
 * Found by the facility's number less one: facility 4 shows `core`.
 */
const pictures = ['research', 'workshop', 'trade', 'core', 'dispatch'];

/** The facilities of the station: what each makes, who helps there, and what leads it on. */
export class workshopFacilities extends Thor {
  private facility = 1;

  override start(): void {
    // updateUI is passed without its object, so `this` goes along for the call to reach the
    // screen's own fields.
    Event.on(EventKeyEnum.workshop_updateCumulativeResourcesList, this.updateUI, this);
    Event.on(EventKeyEnum.change_bag_heroList, this.updateUI, this);
    // Entries count from 0 and tabs from 1, so the first kind goes to `_tab1`.
    for (const [index, kind] of ofFacility.entries()) this.$ui[`_tab${index + 1}`].$Reminder.refreshReminder(kind);
    // The mark is laid out inactive. Here it can stay on, because the icon it belongs to shows the
    // wanted unit whichever facility is chosen.
    this.$ui._up.active = true;
    // Also draws the screen for the first time, through updateUI.
    this.choose(1);
  }

  private choose(facility: number): void {
    // Has to be set before updateUI, which draws whatever facility is kept here.
    this.facility = facility;
    // range leaves out its end, hence the + 1: five kinds give 1 to 5. The other tabs are
    // unchecked in the same pass.
    for (const one of range(1, ofFacility.length + 1)) this.$ui[`_tab${one}`].$Toggle.isChecked = one === facility;
    const { _picture } = this.$ui;
    AppMain.Invoke.Loader.loadSpriteFrame(`ui/port/${pictures[facility - 1]}`, _picture.$Sprite);
    this.updateUI();
  }

  updateUI(): void {
    const { facility } = this;
    const { _name, _level, _rate, _icon, _bonus, _most, _stars, _crew, _task, _wanted } = this.$ui;
    const { rules, station } = workshopHelper;
    // The number must have a row in the rules, as the lines below read its item and name without a
    // check.
    const row = rules.facility(facility)!;
    const item = row.item;
    // Called without a draft, unlike in workshopAddHero, where the crew still being chosen is
    // passed as well.
    const { stars, most, bonus } = rules.crewBonus(facility, station);
    _name.$i18nLabel.init(row.name);
    _level.$Label.string = `Lv.${levelOf(facility)}`;
    AppMain.Invoke.Loader.loadSpriteFrame(AppMain.Invoke.Bag.smallPicture(item), _icon.$Sprite);
    // Picks the speed of the item that this facility makes out of the whole station's list; an
    // item that isn't listed counts as 0.
    _rate.$Label.string = perMinute(rules.speeds(station).find(({ id }) => id === item)?.num ?? 0);
    _bonus.$Label.string = `+${bonus}%`;
    _most.$Label.string = `${most}%)`;
    _stars.$Label.string = stars;
    // Empty places get a row too, with `hero` undefined: 3 places and 1 helper make 3 rows.
    // `place` counts from 0 and tells the row which one it stands for.
    fillRows(
      _crew,
      crewPlace,
      crewOf(facility).map((hero, place) => ({ facility, place, hero })),
    );
    // The same kind serves all the facilities, so the number goes along as a string to tell them
    // apart.
    this.$ui._btnFill.$Reminder.refreshReminder(Kind.WorkshopFacilitiesIdAddHero, String(facility));
    // Only an id and no alias, since this is a sort of unit and not one that the player has to
    // own.
    _wanted.$itemIconPrefab.setData({ id: rules.wantedUnit(facility, station) });
    _task.$workshopFacilitiesTask.setData(facility);
  }

  /**
   * The five handlers are named after their tabs and differ only in the number they pass to
   * choose.
   */
  _onTab1TouchEnd(): void {
    this.choose(1);
  }

  _onTab2TouchEnd(): void {
    this.choose(2);
  }

  _onTab3TouchEnd(): void {
    this.choose(3);
  }

  _onTab4TouchEnd(): void {
    this.choose(4);
  }

  _onTab5TouchEnd(): void {
    this.choose(5);
  }

  /**
   * Saves the best crew at once, without the popup's draft, in place of whoever helped here. Units
   * that help in other facilities are left out by bestCrew, so the crew may be shorter than the
   * number of places.
   */
  _onBtnFillTouchEnd(): void {
    const crew = bestCrew(this.facility).map(({ idAlias }) => idAlias);
    workshopHelper.setHeroes(this.facility, crew, () => AppMain.Invoke.AudioMgr.playSound('heroUpgrade'));
  }

  _onWantedTouchEnd(): void {
    // The facility goes along as the popup's data.
    openPopup('mainScene/prefabs/workshop/workshopHeroAddStar', this.facility);
  }
}

const sides = { left: 24, right: 24 };
/**
 * Each key's position gives its tab's number, so a new order here would put labels on the wrong
 * facilities.
 */
const names = ['hangup_sys1', 'hangup_sys2', 'hangup_sys3', 'hangup_sys4', 'hangup_sys5'];

const line = (top: number, key: string, parts: Piece[]): Piece =>
  row('line', { ...sides, top, height: 32, gap: 6, justify: 'start' }, [
    text('name', { key, size: 18, color: color.dim }),
    ...parts,
  ]);

/**
 * The wanted unit's icon is 94 wide and 23 from the right, the box for its mark 100 wide and 20
 * from the right, so both have their middle 70 from the edge: 23 + 47 and 20 + 50. Moving one
 * means moving the other.
 */
export default fullScreen(
  workshopFacilities,
  {
    title: '3_workShop3',
    home: true,
    background: picture('background', 'ui/port/orbit', { width: 1700, height: 960 }),
  },
  [
    column(
      'tabs',
      { left: 16, top: 96, width: 190, height: 320, gap: 10, safe: true, with: has(ToggleGroup) },
      names.map((key, index) => tab(`_tab${index + 1}`, { key, width: 190 })),
    ),
    box('middle', { left: 222, right: 434, top: 64, bottom: 0 }, [
      picture('_picture', '', { centerY: 92, width: 400, height: 400 }),
      framed('crew', 'ui/panel', { bottom: 24, width: 600, height: 178 }, [
        text('title', { key: 'workshop_crew', size: 18, weight: 600, color: color.dim, left: 20, top: 14, width: 200 }),
        row('_crew', { left: 20, bottom: 18, width: 440, height: 100, gap: 12, justify: 'start' }),
        button(
          '_btnFill',
          '3_workshopFacilities7',
          { right: 20, top: 12, width: 150, height: 38, size: 18, with: has(Reminder) },
          [redDot({ right: -4, top: -6 })],
        ),
        placed('_wanted', itemIcon, { right: 23, bottom: 19, width: 94, height: 94, with: has(Button) }),
        box('up', { right: 20, bottom: 18, width: 100, height: 100 }, [upMark]),
      ]),
    ]),
    framed('panel', 'ui/panelBig', { right: 16, top: 84, bottom: 24, width: 402, safe: true }, [
      text('_name', { size: 27, bold: true, left: 24, width: 240, top: 18 }),
      text('_level', { size: 25, weight: 600, color: color.cyan, right: 24, width: 100, align: 'right', top: 20 }),
      heading('3_workshopFacilities5', { ...sides, top: 66 }),
      picture('_icon', '', { left: 24, top: 92, width: 40, height: 40 }),
      text('_rate', { size: 32, bold: true, left: 76, top: 90, width: 240, height: 44 }),
      line(146, '3_workshopFacilities2', [
        text('_bonus', { size: 20, weight: 600, color: '#7df08a' }),
        text('most', { key: '3_workshopFacilities3', size: 17, color: color.dim }),
        text('_most', { size: 17, color: color.dim }),
      ]),
      line(182, '3_workshopFacilities4', [
        text('_stars', { size: 20, weight: 600 }),
        picture('star', 'ui/icon/star', { width: 20, height: 20, color: color.amber }),
      ]),
      placed('_task', facilityTask, { left: 24, right: 24, bottom: 22 }),
    ]),
  ],
);
