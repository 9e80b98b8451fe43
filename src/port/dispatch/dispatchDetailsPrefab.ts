import { Sprite } from '../../engine/draw/Sprite';
import { Label } from '../../engine/text/Label';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { lightAmber } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { DataThor } from '../../foundation/ui/DataThor';
import type { rewardItem } from '../../home/items/rewardItem';
import { typeChosen } from '../../units/roster/unitTypes';
import { type CrewUnit, fits, hasCamp, hasStar, pickCrew } from './crew';
import type { CrewCell, dispatchCardItem } from './dispatchCardItem';
import { dispatchHelper } from './dispatchHelper';
import type { DispatchRow } from './missionRows';

interface Condition {
  icon: string;
  label: string;
  isMet: boolean;
}

/** Who goes on a mission. */
export class dispatchDetailsPrefab extends DataThor<DispatchRow> {
  static override readonly className: string = 'dispatchDetailsPrefab';

  private crew: CrewUnit[] = [];
  private units: CrewUnit[] = [];
  private camp = 0;

  private get mission() {
    return dispatchHelper.rules.mission(this.data!.eventID)!;
  }

  override start(): void {
    this.units = dispatchHelper.freeUnits().sort((a, b) => b.star - a.star);
    const { _camps } = this.$ui;
    _camps.$unitTypes.check(0);
    _camps.on(typeChosen, (camp: number) => {
      this.camp = camp;
      this.showUnits();
    });
    Event.on(EventKeyEnum.login_succ, this.onLogin, this);
    super.start();
  }

  /** The crew may have left already when the line was lost. */
  private onLogin(): void {
    if (!dispatchHelper.getDispatchData().eventList?.includes(this.data!.eventID)) this.close();
  }

  protected override show(): void {
    const { mission, $ui } = this;
    $ui._popupTitle.$i18nLabel.init(mission.getValFromColName('name'));
    $ui._labDesc.$i18nLabel.init(mission.getValFromColName('desc'));
    const duration = TimeTool.getStrHHmmss(mission.getValFromColName('time') * 1000);
    $ui._labTime.$i18nLabel.init('2_10303', [duration]);
    $ui._labCost.$Label.string = String(mission.getValFromColName('cost'));
    mission.getValFromColName('reward').forEach((entry, index) => {
      const reward = $ui[`_reward${index}`];
      reward.active = true;
      reward.getComponent<rewardItem>('rewardItem')!.setData({ ...entry, isClickShowInfo: true });
    });
    this.showCrew();
  }

  private showCrew(): void {
    const { mission, crew, $ui } = this;
    const places = mission.getValFromColName('heroes');
    for (const index of [0, 1, 2, 3]) {
      $ui[`_place${index}`].active = index < places;
      const cell: CrewCell = { idAlias: crew[index]?.idAlias ?? '', isChosen: false, tap: this.toggle };
      $ui[`_place${index}`].getComponent<dispatchCardItem>('dispatchCardItem')!.setData(cell);
    }
    this.conditions().forEach(({ icon, label, isMet }, index) => {
      const place = $ui[`_condition${index}`];
      place.active = true;
      AppMain.Invoke.Loader.loadSpriteFrame(icon, place.getChildByName('icon')!.getComponent(Sprite)!);
      place.getChildByName('label')!.getComponent(Label)!.string = label;
      place.getChildByName('met')!.active = isMet;
    });
    const isReady = fits(mission, crew);
    lightAmber($ui._btnStart, isReady);
    $ui._energySign.$Sprite.color = $ui._labCost.$Label.color = isReady ? color.onAmber : color.dim;
    this.showUnits();
  }

  private conditions(): Condition[] {
    const { mission, crew } = this;
    return [
      {
        icon: '$bundleRes/public/preload/star1/star_da',
        label: `×${mission.getValFromColName('star')}`,
        isMet: hasStar(mission, crew),
      },
      ...mission.getValFromColName('races').map((camp) => ({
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

  /** Takes a unit into the crew, or out of it. */
  private readonly toggle = (idAlias: string): void => {
    const unit = this.units.find((one) => one.idAlias === idAlias);
    if (!unit) return;
    if (this.crew.includes(unit)) this.crew = this.crew.filter((one) => one !== unit);
    else if (this.crew.length < this.mission.getValFromColName('heroes')) this.crew = [...this.crew, unit];
    else return TooltipText.i18nShow('port_crewFull');
    this.showCrew();
  };

  _onBtnQuickTouchEnd(): void {
    const crew = pickCrew(this.mission, this.units);
    if (!crew.length) return TooltipText.i18nShow('port_noCrew');
    this.crew = crew;
    this.showCrew();
  }

  _onBtnStartTouchEnd(): void {
    const { mission, crew } = this;
    const { point = 0 } = dispatchHelper.getDispatchData();
    if (!fits(mission, crew)) return TooltipText.i18nShow('port_crewUnfit');
    if (dispatchHelper.isFull()) return TooltipText.i18nShow('port_crewsOut');
    if (point < mission.getValFromColName('cost')) return TooltipText.i18nShow('port_noEnergy');
    const { eventID } = this.data!;
    const heroIds = crew.map(({ idAlias }) => idAlias);
    dispatchHelper.start(eventID, heroIds, () => {
      Event.emit(EventKeyEnum.DispatchItem_Refresh, { eventData: { eventId: eventID } });
      this.close();
    });
  }
}
