import { game } from '../../engine/Game';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum, type UnitChange } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { lightAmber } from '../../foundation/layout/controls';
import { DataThor } from '../../foundation/ui/DataThor';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import type { HeroRecord } from '../../units/HeroCalculator';
import { type PilotDisplayInfo, PilotStatus, pilotHelper } from './pilotHelper';
import { playVoice } from './voices';

/** The best of those whom the list offers: they come first. */
const freePilot = () => pilotHelper.pilotDataArr.find(({ status }) => status === PilotStatus.free);

/** Who flies a unit, and who else could. */
export class pilotListPrefab extends DataThor<HeroRecord> {
  static override readonly className: string = 'pilotListPrefab';

  private aboard: PilotDisplayInfo | null = null;

  override start(): void {
    Event.on(EventKeyEnum.PILOT_LIST_SELECT, this.onBoarded, this);
    Event.on(EventKeyEnum.TORVIKUPDATE, this.onUnitChange, this);
    super.start();
  }

  /** The unit as the store has it now; one that is gone needs no pilot. */
  private readAgain(): void {
    const hero = AppMain.Invoke.heroData.getDataByIdAlias(this.data?.idAlias ?? '');
    if (!hero) return this.close();
    this.setData(hero);
    // Another pilot may have come under the finger.
    game.touch.rest(this.$ui._list);
  }

  private onUnitChange(change: UnitChange): void {
    if (change === 'updateHeroData') this.readAgain();
  }

  protected override show(hero: HeroRecord): void {
    const { Config, Loader } = AppMain.Invoke;
    const { $ui } = this;
    const before = this.aboard;
    const pilot = pilotHelper.getPilotDataByAliasId(hero.pilotIdAlias);
    this.aboard = pilot;
    Loader.loadSpriteFrame(`$bundleRes/public/heroBust/${hero.id}`, $ui._unit.$Sprite);
    for (const name of ['_layerPilot', '_btnVoice', '_btnLeave', '_skill']) $ui[name].active = pilot !== null;
    $ui._layerEmpty.active = pilot === null;
    this.showRows(hero);
    lightAmber($ui._btnAdd, freePilot() !== undefined);
    if (!pilot) return;
    Loader.loadSpriteFrame(`mainScene/img/pilotPrefab/quality_small${pilot.quality}`, $ui._frame.$Sprite);
    Loader.loadSpriteFrame(`$bundleRes/public/pilotBust/${pilot.id}`, $ui._bust.$Sprite);
    $ui._txtName.$i18nLabel.init(pilot.name);
    $ui._stars.$starsPrefab.setStar(pilot.max_star);
    $ui._txtSkill.$i18nLabel.init(Config.getRowAttr('skill_desc', 'id', pilot.skill, 'base_desc') ?? '');
    if (pilot.id !== before?.id) playVoice(pilot.sound);
  }

  private showRows(hero: HeroRecord): void {
    const { $ScrollViewE } = this.$ui._list;
    const rows = pilotHelper.getpilotData(hero.idAlias);
    $ScrollViewE.setScrollviewDatas(rows, hero);
    $ScrollViewE.initScrollview(rows, 'pilotListItemPrefab');
  }

  /** The free one who is best takes the seat. */
  _onBtnAddTouchEnd(): void {
    const { data } = this;
    const pilot = freePilot();
    if (!data) return;
    if (!pilot) return TooltipText.i18nShow('7_pilot18');
    pilotHelper.entryHero(data.idAlias, pilot.idAlias, () => this.onBoarded(data.idAlias));
  }

  _onBtnLeaveTouchEnd(): void {
    const { data } = this;
    if (data?.pilotIdAlias) pilotHelper.leaveHero(data.pilotIdAlias, () => this.onBoarded(data.idAlias));
  }

  @isComponentValid
  private onBoarded(idAlias: string): void {
    this.readAgain();
    Event.emit(EventKeyEnum.PILOT_SELECT, idAlias);
    Event.emit(EventKeyEnum.TORVIKUPDATE, 'refreshReminderBtnDevelop');
    Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateScrollviewMechaRedPoint');
    Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateDataSelectHeroScollView', idAlias);
  }

  _onBtnVoiceTouchEnd(): void {
    if (this.aboard) playVoice(this.aboard.sound_ex);
  }
}
