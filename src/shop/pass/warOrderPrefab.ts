/*
 * Shows the battle passes as tabs and draws the chosen one. All drawing goes through updateUI,
 * which runs at the start, on changes of the user data or of task progress, and when a tab is
 * chosen. Each run asks warOrderHelper for the tabs and the Pass again, so the one thing kept
 * between runs is the id of the choice.
 */
import { Currency } from '../../data/bag/itemKinds';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { picture, placed, row, text } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { clockRow } from '../../foundation/widgets/Countdown';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { fullScreen } from '../../home/fullScreen';
import passBelts from './passBelts';
import { warOrderHelper } from './warOrderHelper';
import tag, { type PassTab } from './warOrderTagItemPrefab';

/** The battle passes. */
export class warOrderPrefab extends Thor {
  /**
   * Kept as an id, since the tags are new objects at each update. If no listed pass has it,
   * updateUI falls back to the first tab.
   */
  private passId = '';

  override start(): void {
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    Event.on(EventKeyEnum.notify_updateTaskProgress, this.updateUI, this);
    // The answer isn't awaited: the screen is drawn at once from the user data at hand, and the
    // listeners above are in place before the request goes out.
    warOrderHelper.warMakesList({});
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    const tags = warOrderHelper.getWarOrderTagArr();
    // With no pass to show, the screen is left as it is.
    if (!tags.length) return;
    const chosen = tags.find(({ id }) => id === this.passId) ?? tags[0];
    this.passId = chosen.id;
    // The id must be set before the redraw, which reads it to find the chosen tab.
    const choose = (id: string) => {
      this.passId = id;
      this.updateUI();
      AppMain.Invoke.AudioMgr.playSound('cardTurn');
    };
    const tabs = tags.map((one): PassTab => ({ ...one, isChosen: one === chosen, choose: () => choose(one.id) }));
    fillRows(this.$ui._tags, tag, tabs);
    // Can't be undefined here: a listed tag has a record, and its id was taken from a row of
    // passConfig.
    const pass = warOrderHelper.getWarOrderData(chosen.id)!;
    this.$ui._belts.$passBelts.setData(pass);
    this.$ui._labTime.$Countdown.until(pass.endTime);
    // An endTime of 0 means the pass has no end, so another caption is shown.
    this.$ui._labCaption.$i18nLabel.init(pass.endTime ? '4_WARORDER6' : '4_WARORDER29');
  }
}

export default fullScreen(
  warOrderPrefab,
  {
    title: 'ui_seasonPass',
    currencies: [Currency.gold, Currency.diamond],
    home: true,
    background: picture('plant', '$bundleRes/public/bg/img_plant', { width: 1700, height: 960 }),
  },
  [
    placed('_belts', passBelts, { left: 0, right: 0, top: 138, bottom: 0, safe: true }),
    row('_tags', { left: 16, top: 78, width: 560, height: 50, safe: true }),
    clockRow('time', { right: 16, top: 90, width: 420, safe: true }, '_labTime', {
      caption: text('_labCaption', { size: 18, color: color.dim }),
    }),
  ],
);
