/*
 * Lets the player raise the chosen pilot by one star. The popup sets the present star beside the
 * next one, with the gains, both bonus texts and the price, and draws them anew whenever the bag
 * or the unit data reports a change. A press on the button checks the price, sends the request
 * through `pilotHelper`, and `onRisen` then opens the success screen and decides whether this
 * popup stays for another star. The chosen pilot is not kept here but asked of `pilotHelper` at
 * each step, so what is shown follows the current choice.
 */
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { scrollArea } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { framed, type Piece, picture, placed, richText, row, screen, text } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { checkCosts } from '../../home/prices/costs';
import { starRow } from '../../units/pieces/starRow';
import { besideCard, bodyWidth, growthPopup } from './growthPopup';
import type { PilotRecord } from './pilotData';
import { pilotHelper } from './pilotHelper';
import { gainsOfStar, showGains } from './pilotPreview';
import costItem from './pilotStrongUpCostItem';

/** The new stars stand right behind the old ones. */
const starSize = 30;

/** Gives a star to the pilot who is chosen on the pilot screen. */
export class pilotUpStarPrefab extends Thor {
  override start(): void {
    Event.on(EventKeyEnum.change_bag_propertyList, this.updateUI, this);
    Event.on(EventKeyEnum.TORVIKUPDATE, this.updateUI, this);
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    const { row, pilot } = pilotHelper.chosen();
    // Without a pilot record there is no star to raise, so the popup closes before any of its
    // nodes are filled.
    if (!pilot) return this.close();
    const { $ui } = this;
    const growth = pilotHelper.growth();
    const { id, star = 1, idAlias } = pilot;
    $ui._who.$pilotItem.setData(row);
    $ui._txtMax.$i18nLabel.init('6_pilot_10011', [row.max_star]);
    $ui._starsBefore.$starsPrefab.setStar(star);
    // The width has to follow the star count, or the arrow would not come right after the last
    // star: 3 stars make 90, and the row adds its gap of 16.
    $ui._starsBefore.width = star * starSize;
    $ui._starsAfter.$starsPrefab.setStar(star + 1);
    showGains($ui, gainsOfStar(pilot));
    $ui._bonusBefore.$i18nLabel.init(growth.starRow(id, star)?.desc ?? '');
    // At the highest star the table may have no next row; the text is then empty instead of
    // failing.
    $ui._bonusAfter.$i18nLabel.init(growth.starRow(id, star + 1)?.desc ?? '');
    fillRows($ui._costs, costItem, growth.starCost(pilot));
    $ui._btnRise.$Reminder.refreshReminder(ReminderProfessionType.PILOTBAG_UPSTAR, idAlias);
  }

  _onBtnRiseTouchEnd(): void {
    // Taken before the request, because the success screen needs the old star to compare with the
    // new one.
    const before = AppMain.Invoke.pilotData.getDataByIdAlias(pilotHelper.chosen().pilot?.idAlias ?? '');
    if (!before) return;
    // A price that can't be paid ends here, so no request goes out.
    if (!checkCosts(pilotHelper.growth().starCost(before))) return;
    pilotHelper.upgradeStar({ pilotIdAlias: before.idAlias }, () => this.onRisen(before));
  }

  @isComponentValid
  private onRisen(before: PilotRecord): void {
    Event.emit(EventKeyEnum.PILOTBAGSELECT);
    openPopup('mainScene/prefabs/pilotPrefab/pilotUpStarSuccPrefab', before);
    const { pilot } = pilotHelper.chosen();
    // The pilot was asked for again above, so this judges the new star: after the last one
    // `mayStarUp` is false and the popup closes.
    if (pilot && pilotHelper.growth().mayStarUp(pilot)) this.updateUI();
    else this.close();
  }
}

const look = { title: '6_pilot_10010', height: 536, price: '4_reinforce17', action: '4_reinforce18' };
/**
 * Two wells with a gap of 40 for the arrow fill the body exactly: the second begins at `half + 40`
 * and ends at `bodyWidth`.
 */
const half = (bodyWidth - 40) / 2;

/** The special bonus at one star. */
const bonus = (name: string, left: number, ink: string): Piece =>
  framed(`${name}Ground`, 'ui/well', { left, top: 256, width: half, height: 76 }, [
    scrollArea(
      `${name}Area`,
      { left: 14, right: 14, top: 8, bottom: 8 },
      richText(name, { size: 17, maxWidth: half - 28, color: ink }),
    ),
  ]);

/**
 * The names with an underscore are the ones the class reaches through `$ui`, so renaming a piece
 * means changing both. The arrow between the wells is centred on them by hand: 256 + 76 / 2 and
 * 283 + 22 / 2 are both 294.
 */
export default screen(pilotUpStarPrefab, [
  growthPopup(look, [
    row('stars', { left: besideCard, top: 22, width: 420, height: 40, gap: 16, justify: 'start' }, [
      placed('_starsBefore', starRow(starSize)),
      picture('arrow', 'ui/next', { width: 14, height: 22, color: color.green }),
      placed('_starsAfter', starRow(34)),
    ]),
    heading('4_reinforce28', { left: besideCard, top: 0 }),
    text('_txtMax', { size: 17, right: 0, top: 0, width: 300, align: 'right', color: color.dim }),
    heading('7_pilot2', { left: 0, top: 230 }),
    bonus('_bonusBefore', 0, color.dim),
    picture('turn', 'ui/next', { width: 14, height: 22, top: 283, color: color.green }),
    bonus('_bonusAfter', half + 40, color.text),
  ]),
]);
