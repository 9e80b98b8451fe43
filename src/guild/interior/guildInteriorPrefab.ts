/*
 * Shows the guild interior's level, bonus, price of the next level and errands, and lets the
 * player raise the interior or collect from errands that are back. The state is not kept here:
 * updateUI reads it anew from ownWork, errands() and interiorCost(). Both buttons check first,
 * then send a request through guildHelper, and the reply emits GUILD_INTERIOR, which start has
 * tied to updateUI. The layout at the end supplies the pieces that the class reaches through $ui.
 */
import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, button, lightAmber, list, progressBar, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, has, row, screen, text } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { getItems } from '../../home/items/rewards/getItems';
import { checkCosts, markCosts, showCosts } from '../../home/prices/costs';
import { nearRoom, roomHeight } from '../council/nearRoom';
import { guildHelper } from '../guildHelper';
import { ownWork } from '../ownWork';
import { errands, interiorCost, isBack } from './errands';
import guildInteriorItemPrefab from './guildInteriorItemPrefab';

/**
 * The full length of the progress bar: level 3 fills 3 / 10 = 0.3 of it. It does not limit
 * raising, which depends on interiorCost() alone.
 */
const lastLevel = 10;

/** The interior: errands of the day for whoever has units to spare, and how well they pay. */
export class guildInteriorPrefab extends Thor {
  override start(): void {
    Event.on(EventKeyEnum.GUILD_INTERIOR, this.updateUI, this);
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    Event.on(EventKeyEnum.change_bag, this.updateUI, this);
    this.$ui._btnRaise.$Reminder.refreshReminder(Kind.GuildInteriorUpLevel);
    this.updateUI();
    // The screen is drawn once from what is already known, then again when this reply arrives, so
    // it is not blank while waiting.
    guildHelper.enterInterior({}, () => this.updateUI());
  }

  @isComponentValid
  updateUI(): void {
    // Takes no arguments and sets everything in both directions, so the events and the replies can
    // call it in any order and as often as they like.
    const { $ui } = this;
    // Before the interior's data is there, the screen counts it as level 1, which gives a bonus of
    // 10.
    const level = ownWork.interior?.level ?? 1;
    const cost = interiorCost();
    $ui._labLevel.$Label.string = `lv.${level}`;
    $ui._progress.$ProgressBar.progress = level / lastLevel;
    $ui._labBonus.$i18nLabel.init('guild_errandBonus', [level * 10]);
    // Looks up the tasks of this level and the next one; a level without a row gives undefined
    // instead of an error.
    const [now, next] = [level, level + 1].map(
      (one) => AppMain.Invoke.Config.get('guildInteriorLevel')?.getRowFromColName('level', one)?.tasks,
    );
    // Both texts get the next bonus, 40 at level 3. The first is chosen when row 4 has another
    // value for tasks than row 3; an equal value or no next row takes the second.
    $ui._labNext.$i18nLabel.init(next && next !== now ? 'guild_errandMore' : 'guild_errandNext', [(level + 1) * 10]);
    // An empty price means there is nothing to raise, so the whole panel goes, with its text,
    // costs and button.
    $ui._raise.active = cost.length > 0;
    showCosts($ui._costs, markCosts(cost));
    $ui._errands.$ScrollViewE.initScrollview(errands(), 'guildInteriorItemPrefab');
    lightAmber($ui._btnReceive, errands().some(isBack));
  }

  _onBtnReceiveTouchEnd(): void {
    // lightAmber only changes how the button is lit, so a tap can still come while nobody is back;
    // it ends here with a hint and no request.
    if (!errands().some(isBack)) return TooltipText.i18nShow('guild_nobodyBack');
    guildHelper.receiveErrands((getItemList) => {
      getItems.show({ getItemList });
      // Redraws this screen through the listener from start, and tells whoever else listens to the
      // same event.
      Event.emit(EventKeyEnum.GUILD_INTERIOR);
    });
  }

  _onBtnRaiseTouchEnd(): void {
    // The price is worked out again at the tap, since the bag may have changed; if checkCosts says
    // no, no request goes out.
    if (!checkCosts(interiorCost())) return;
    guildHelper.raiseInterior(() => {
      AppMain.Invoke.AudioMgr.playSound('levelTick');
      Event.emit(EventKeyEnum.GUILD_INTERIOR);
    });
  }
}

/**
 * _btnRaise carries a Reminder because start calls $Reminder on it. Inside the panel the costs end
 * 204 below its top, and the button takes the strip from 16 to 72 above its bottom.
 */
export default screen(guildInteriorPrefab, [
  nearRoom('7_guild180', 'nearOffice', [
    text('_labLevel', { left: 2, top: 134, size: 38, bold: true, outline: 4 }),
    progressBar('_progress', { left: 2, top: 182, width: 330, height: 10, tint: color.amber }),
    text('_labBonus', { right: 2, top: 168, width: 500, size: 19, weight: 600, outline: 4 }),
    framed('_raise', 'ui/well', { left: 0, top: roomHeight + 6, bottom: 0, width: 336 }, [
      text('caption', { key: '7_guild181', left: 20, top: 16, size: 20, bold: true }),
      text('_labNext', {
        left: 20,
        right: 20,
        top: 46,
        height: 46,
        size: 17,
        flow: 'fit',
        align: 'left',
        color: color.dim,
      }),
      row('_costs', { left: 20, right: 20, top: 104, height: 100, gap: 12 }),
      button('_btnRaise', '7_guild182', { left: 20, right: 20, bottom: 16, height: 56, with: has(Reminder) }, [
        redDot(),
      ]),
    ]),
    list('_errands', {
      left: 352,
      right: 0,
      top: roomHeight + 6,
      bottom: 72,
      cell: guildInteriorItemPrefab,
      gap: 6,
      stretch: true,
      empty: '7_guild205',
      emptyIcon: 'ui/icon/check',
    }),
    amberButton('_btnReceive', '2_10309', { right: 0, bottom: 0, width: 260, height: 60, size: 24 }),
  ]),
]);
