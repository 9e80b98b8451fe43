/*
 * Shows who flies a unit, lists the candidates, and seats or removes a pilot. The unit enters as
 * data, and show paints the left side and has showRows fill the list, with the unit handed along
 * for the rows. Each change, from a row or from the popup's own buttons, ends in onBoarded, which
 * fetches the unit again and then tells the other views. The screen below supplies the nodes that
 * are reached through $ui.
 */
import { game } from '../../engine/Game';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum, type UnitChange } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, button, iconButton, lightAmber, list, popup } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { box, clipped, framed, picture, placed, screen, text, whole } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { starRow } from '../../units/pieces/starRow';
import type { HeroRecord } from '../../units/power/HeroCalculator';
import { type PilotDisplayInfo, PilotStatus, pilotHelper } from './pilotHelper';
import pilotListItemPrefab, { columns } from './pilotListItemPrefab';
import { playVoice } from './voices';

/** The best free one of those whom `showRows` has listed: the first of them. */
const freePilot = () => pilotHelper.pilotDataArr.find(({ status }) => status === PilotStatus.free);

/** Who flies a unit, and who else could. */
export class pilotListPrefab extends DataThor<HeroRecord> {
  /**
   * The pilot painted last, kept for the voice button and to notice when another one has taken the
   * seat.
   */
  private aboard: PilotDisplayInfo | null = null;

  override start(): void {
    // The rows report through this event, as they hold no reference to the popup.
    Event.on(EventKeyEnum.PILOT_LIST_SELECT, this.onBoarded, this);
    Event.on(EventKeyEnum.TORVIKUPDATE, this.onUnitChange, this);
    super.start();
  }

  /** The unit as the store has it now; one that is gone needs no pilot. */
  private readAgain(): void {
    const hero = AppMain.Invoke.heroData.getDataByIdAlias(this.data?.idAlias ?? '');
    // Closing replaces the repaint: without a record there is nothing to hand to setData.
    if (!hero) return this.close();
    this.setData(hero);
    // Another pilot may have come under the finger.
    game.touch.rest(this.$ui._list);
  }

  private onUnitChange(change: UnitChange): void {
    // The popup emits this same event in onBoarded, but with other change names, so its own
    // messages don't start another round.
    if (change === 'updateHeroData') this.readAgain();
  }

  protected override show(hero: HeroRecord): void {
    const { Config, Loader } = AppMain.Invoke;
    const { $ui } = this;
    // Taken before the field is overwritten, for the comparison at the end.
    const before = this.aboard;
    const pilot = pilotHelper.getPilotDataByAliasId(hero.pilotIdAlias);
    // Set ahead of the early return, so an emptied seat is remembered as null. The voice button
    // then stays silent, and the same pilot coming back counts as new.
    this.aboard = pilot;
    Loader.loadSpriteFrame(`$bundleRes/public/heroBust/${hero.id}`, $ui._unit.$Sprite);
    for (const name of ['_layerPilot', '_btnVoice', '_btnLeave', '_skill']) $ui[name].active = pilot !== null;
    $ui._layerEmpty.active = pilot === null;
    // Must come before freePilot, which searches the helper's list as this call leaves it; the
    // other way round the button could be lit by the previous list.
    this.showRows(hero);
    lightAmber($ui._btnAdd, freePilot() !== undefined);
    // What follows needs a pilot. The layers were switched above, so old texts and pictures stay
    // behind a hidden layer.
    if (!pilot) return;
    Loader.loadSpriteFrame(`mainScene/img/pilotPrefab/quality_small${pilot.quality}`, $ui._frame.$Sprite);
    Loader.loadSpriteFrame(`$bundleRes/public/pilotBust/${pilot.id}`, $ui._bust.$Sprite);
    $ui._txtName.$i18nLabel.init(pilot.name);
    $ui._stars.$starsPrefab.setStar(pilot.max_star);
    $ui._txtSkill.$i18nLabel.init(Config.getRowAttr('skill_desc', 'id', pilot.skill, 'base_desc') ?? '');
    // Speaks only on a change of pilot. Opening with pilot 5 aboard plays the voice, since nobody
    // was there before; a repaint with 5 still aboard is silent, and 7 taking over speaks.
    if (pilot.id !== before?.id) playVoice(pilot.sound);
  }

  private showRows(hero: HeroRecord): void {
    const { $ScrollViewE } = this.$ui._list;
    const rows = pilotHelper.getpilotData(hero.idAlias);
    // Passes the unit along with the rows; each row keeps it as the one its button will man.
    $ScrollViewE.setScrollviewDatas(rows, hero);
    $ScrollViewE.initScrollview(rows, 'pilotListItemPrefab');
  }

  /** The free one who is best takes the seat. */
  _onBtnAddTouchEnd(): void {
    const { data } = this;
    const pilot = freePilot();
    if (!data) return;
    // The button is only lit or unlit and still takes taps, so the case without a free pilot is
    // answered here.
    if (!pilot) return TooltipText.i18nShow('7_pilot18');
    const message = { heroIdAlias: data.idAlias, pilotIdAlias: pilot.idAlias };
    // The callback uses the record held at the time of the tap, so the right key is reported even
    // if this.data has been replaced meanwhile.
    pilotHelper.entryHero(message, () => this.onBoarded(data.idAlias));
  }

  _onBtnLeaveTouchEnd(): void {
    const { idAlias = '', pilotIdAlias } = this.data ?? {};
    // An empty seat sends no request. Both keys are read beforehand, since the callback must name
    // the unit that was left.
    if (pilotIdAlias) pilotHelper.leaveHero({ pilotIdAlias }, () => this.onBoarded(idAlias));
  }

  /**
   * Reached in two ways: through the event from a row, and directly as the callback of the popup's
   * own two buttons.
   */
  @isComponentValid
  private onBoarded(idAlias: string): void {
    // The popup is brought up to date first, then the others. If the unit is gone this closes the
    // popup, yet the events below still go out.
    this.readAgain();
    // The slot in a unit's view listens for this and fetches its unit again.
    Event.emit(EventKeyEnum.PILOT_SELECT, idAlias);
    Event.emit(EventKeyEnum.TORVIKUPDATE, 'refreshReminderBtnDevelop');
    Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateScrollviewMechaRedPoint');
    Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateDataSelectHeroScollView', idAlias);
  }

  _onBtnVoiceTouchEnd(): void {
    // Plays sound_ex, while the greeting on a change of pilot in show uses sound.
    if (this.aboard) playVoice(this.aboard.sound_ex);
  }
}

const aboardWidth = 300;
/**
 * Starts the list and its headings at 320. A row counts its columns from its own left edge, so the
 * headings must add this offset to stand above them.
 */
const listLeft = aboardWidth + 20;

export default screen(pilotListPrefab, [
  popup('7_pilot5', { width: 1078, height: 628 }, [
    heading('7_pilot9', { left: 0, top: 0 }),
    box('aboard', { left: 0, top: 26, width: aboardWidth, height: 374 }, [
      clipped('_layerPilot', whole, [
        picture('_frame', '', whole),
        clipped('figure', { left: 6, right: 6, top: 6, bottom: 9 }, [
          box('place', { centerY: -66, centerX: -14 }, [picture('_bust', '', { width: 404, height: 480 })]),
        ]),
        picture('foot', 'ui/pilot/foot', whole),
        text('_txtName', { size: 26, bold: true, left: 16, bottom: 48, width: 190 }),
        placed('_stars', starRow(22), { left: 14, bottom: 18 }),
      ]),
      framed('_layerEmpty', 'ui/panel', whole, [
        picture('sign', 'ui/icon/pilot', { width: 84, height: 84, centerY: 90, color: color.line }),
        text('words', {
          key: '7_pilot10',
          size: 19,
          left: 16,
          right: 16,
          centerY: 16,
          align: 'center',
          color: color.dim,
        }),
        amberButton('_btnAdd', 'ui_board', { centerY: -44, width: 190 }),
      ]),
      framed('unit', 'ui/panel', { right: 16, bottom: 18, width: 66, height: 84 }, [
        picture('_unit', '', { left: 3, right: 3, top: 3, bottom: 3 }),
      ]),
      iconButton('_btnVoice', 'ui/icon/sound', { right: 10, top: 10, width: 48, size: 24, ink: color.cyan }),
    ]),
    box('_skill', { left: 0, top: 410, width: aboardWidth, height: 70 }, [
      heading('7_pilot1', { left: 0, top: 0 }),
      text('_txtSkill', {
        size: 17,
        left: 0,
        right: 0,
        top: 22,
        height: 44,
        flow: 'fit',
        align: 'left',
        valign: 'top',
      }),
    ]),
    button('_btnLeave', '7_pilot20', { left: 0, bottom: 0, width: aboardWidth, height: 50 }),
    heading('7_pilot6', { left: listLeft + columns.skill, top: 0 }),
    heading('7_pilot7', { left: listLeft + columns.unit, top: 0, width: 100 }),
    heading('7_pilot8', { left: listLeft + columns.action, top: 0, width: 126, align: 'center' }),
    list('_list', { left: listLeft, right: 0, top: 26, bottom: 34, cell: pilotListItemPrefab }),
    text('about', { key: '7_pilot14', size: 16, left: listLeft, right: 0, bottom: 0, color: color.dim, align: 'left' }),
  ]),
]);
