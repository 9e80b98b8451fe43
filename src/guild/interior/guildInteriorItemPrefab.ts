/*
 * Shows one errand of the guild's interior as a row and sends units on it. show combines the
 * errand's progress with its configuration row and picks one of four things for the right end: go,
 * units missing, away or back. Both the reply to a dispatch and the end of the countdown emit
 * GUILD_INTERIOR, on which listeners such as the hall draw anew.
 */
import { Currency } from '../../data/bag/itemKinds';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { button } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, dressFrame, framed, picture, row, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { countdown } from '../../foundation/widgets/Countdown';
import { rewards } from '../../home/items/rewards/rewardRow';
import type { Errand } from '../GuildWork';
import { guildHelper } from '../guildHelper';
import { ownWork } from '../ownWork';
import { isBack, unitsToSend } from './errands';

/** An errand: how many units it takes, for how long, and what it brings. */
export class guildInteriorItemPrefab extends DataThor<Errand> {
  protected override show(errand: Errand): void {
    const { $ui } = this;
    // Hides the layout function `row` within this method. An id that the configuration doesn't
    // know leaves the widget unchanged.
    const row = AppMain.Invoke.Config.get('guildInteriorTask')?.getRowFromColName('id', errand.id);
    if (!row) return;
    $ui._labText.$i18nLabel.init(row.text);
    $ui._labUnits.$i18nLabel.init('guild_unitsNeeded', [row.units]);
    $ui._labHours.$i18nLabel.init('guild_hours', [row.hours]);
    // Each level of the interior adds a tenth: a merit of 50 gives 65 at level 3. While the
    // interior isn't known it counts as level 1, which gives 55.
    const num = Math.round(row.merit * (1 + (ownWork.interior?.level ?? 1) / 10));
    $ui._rewards.$rewardRow.setData([{ id: Currency.guildMerit, num }]);
    // An end time of 0 means that nobody has been sent. unitsToSend answers null for an errand
    // under way, so `canGo` implies `waits` and exactly one of the four nodes below is active.
    const [waits, back, canGo] = [errand.endTime === 0, isBack(errand), unitsToSend(errand) !== null];
    $ui._btnGo.active = canGo;
    $ui._labMissing.active = waits && !canGo;
    $ui._away.active = !waits && !back;
    $ui._labBack.active = back;
    dressFrame($ui._ground, back ? 'ui/panelOn' : 'ui/row');
    $ui._time.$Countdown.until(errand.endTime, { done: () => Event.emit(EventKeyEnum.GUILD_INTERIOR) });
    this.showSent(errand.heroIds);
  }

  private showSent(heroIds: string[]): void {
    const { _sent } = this.$ui;
    // show runs again with each new errand or state, so the old portraits have to go first.
    _sent.destroyAllChildren();
    const owned = AppMain.Invoke.heroData.getMap(true);
    // An id that is no longer among the owned units becomes an empty list and drops out, instead
    // of breaking the row.
    for (const unit of heroIds.flatMap((heroId) => owned[heroId] ?? [])) {
      // `picture` only describes the portrait; the call at the end makes the node. Three of 36
      // with two gaps of 4 fill the 116 of `_sent`.
      _sent.addChild(picture('unit', `$bundleRes/public/heroHead/${unit.id}`, { width: 36, height: 36 })());
    }
  }

  _onBtnGoTouchEnd(): void {
    // Chosen again at the press, because units may have left on another errand since the row was
    // drawn. If too few are free now, nothing is sent.
    const chosen = unitsToSend(this.content);
    if (chosen) guildHelper.dispatch(this.content.key, chosen, () => Event.emit(EventKeyEnum.GUILD_INTERIOR));
  }
}

/**
 * Shared by the four nodes of which show leaves one active.
 */
const end = { right: 10, width: 130, height: 50 };

export default widget(guildInteriorItemPrefab, 760, 78, [
  framed('_ground', 'ui/row', whole),
  text('_labText', { left: 18, right: 340, top: 13, size: 20, bold: true }),
  row('needs', { left: 18, bottom: 11, width: 300, height: 24, gap: 8 }, [
    picture('units', 'ui/icon/mech', { width: 20, height: 20, color: color.dim }),
    text('_labUnits', { size: 17, color: color.dim }),
    picture('time', 'ui/icon/clock', { width: 20, height: 20, color: color.dim }),
    text('_labHours', { size: 17, color: color.dim }),
  ]),
  row('_sent', { right: 226, width: 116, height: 40, gap: 4, justify: 'end' }),
  rewards('_rewards', { right: 154, width: 62, size: 60, most: 1 }),
  button('_btnGo', '7_guild185', end),
  text('_labMissing', { key: '3_pveVirtualDrill11', ...end, size: 18, align: 'center', color: color.dim }),
  box('_away', end, [
    text('word', { key: '2_10316', left: 0, right: 0, top: 2, size: 16, align: 'center', color: color.dim }),
    countdown('_time', { left: 0, right: 0, bottom: 2, size: 18, weight: 600, align: 'center', color: color.cyan }),
  ]),
  text('_labBack', { key: '7_guild201', ...end, size: 19, bold: true, align: 'center', color: color.amber }),
]);
