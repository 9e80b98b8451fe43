import { range } from 'es-toolkit';
import { ReminderProfessionType as Kind } from '../../data/ReminderProfessionType';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { openPopup } from '../../foundation/loader/openPopup';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/fillRows';
import { perMinute } from '../workshop/WorkshopRules';
import { ofFacility } from '../workshop/workshopDots';
import { workshopHelper } from '../workshop/workshopHelper';
import { bestCrew, crewOf, levelOf } from './crewOf';
import crewPlace from './workshopFacilitiesHero.layout';

const pictures = ['research', 'workshop', 'trade', 'core', 'dispatch'];

/** The facilities of the station: what each makes, who helps there, and what leads it on. */
export class workshopFacilities extends Thor {
  static override readonly className: string = 'workshopFacilities';

  private facility = 1;

  override start(): void {
    Event.on(EventKeyEnum.workshop_updateCumulativeResourcesList, this.updateUI, this);
    Event.on(EventKeyEnum.change_bag_heroList, this.updateUI, this);
    for (const [index, kind] of ofFacility.entries()) this.$ui[`_tab${index + 1}`].$Reminder.refreshReminder(kind);
    this.$ui._up.active = true;
    this.choose(1);
  }

  private choose(facility: number): void {
    this.facility = facility;
    for (const one of range(1, ofFacility.length + 1)) this.$ui[`_tab${one}`].$Toggle.isChecked = one === facility;
    const { _picture } = this.$ui;
    AppMain.Invoke.Loader.loadSpriteFrame(`ui/port/${pictures[facility - 1]}`, _picture.$Sprite);
    this.updateUI();
  }

  updateUI(): void {
    const { facility } = this;
    const { _name, _level, _rate, _icon, _bonus, _most, _stars, _crew, _task, _wanted } = this.$ui;
    const { rules, station } = workshopHelper;
    const row = rules.facility(facility)!;
    const item = row.getValFromColName('item');
    const { stars, most, bonus } = rules.crewBonus(facility, station);
    _name.$i18nLabel.init(row.getValFromColName('name'));
    _level.$Label.string = `Lv.${levelOf(facility)}`;
    AppMain.Invoke.Loader.loadSpriteFrame(AppMain.Invoke.Bag.smallPicture(item), _icon.$Sprite);
    _rate.$Label.string = perMinute(rules.speeds(station).find(({ id }) => id === item)?.num ?? 0);
    _bonus.$Label.string = `+${bonus}%`;
    _most.$Label.string = `${most}%)`;
    _stars.$Label.string = String(stars);
    fillRows(
      _crew,
      crewPlace,
      crewOf(facility).map((hero, place) => ({ facility, place, hero })),
    );
    this.$ui._btnFill.$Reminder.refreshReminder(Kind.WorkshopFacilitiesIdAddHero, String(facility));
    _wanted.$itemIconPrefab.setData({ id: rules.wantedUnit(facility, station) });
    _task.$workshopFacilitiesTask.setData(facility);
  }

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

  _onBtnFillTouchEnd(): void {
    const crew = bestCrew(this.facility).map(({ idAlias }) => idAlias);
    workshopHelper.setHeroes(this.facility, crew, () => AppMain.Invoke.AudioMgr.playSound('heroUpgrade'));
  }

  _onWantedTouchEnd(): void {
    openPopup('mainScene/prefabs/workshop/workshopHeroAddStar', this.facility);
  }
}
