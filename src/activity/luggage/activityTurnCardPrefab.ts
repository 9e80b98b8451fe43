/*
 * Runs the lost luggage screen: choosing a grand prize, opening lockers with keys paid in tokens
 * or diamonds, and moving on to the next level. `show` keeps the state it was given, builds a
 * `Locker` for each number and refreshes labels, clerk and prize; the touch handlers then decide
 * from that kept state. A touch on a shut locker goes through `open`, which checks prize and
 * payment, to `turn`, which sends the request. Until a grand prize is chosen, such a touch leads
 * to the choice instead.
 */
import { range } from 'es-toolkit';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { Constants } from '../../foundation/Constants';
import { asToastPrefab } from '../../foundation/dialogs/asToastPrefab';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, button, lightAmber } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, grid, has, picture, row, screen, text } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { getItems } from '../../home/items/rewards/getItems';
import { thingPicture } from '../../home/items/thingPicture';
import { checkCosts } from '../../home/prices/costs';
import type { ActivityInfo } from '../../net/protocol';
import { ActivityPanel } from '../ActivityPanel';
import { activityHead } from '../activityHead';
import type { Deed } from '../deeds';
import { boardWidth, keeperSide } from '../keeperSide';
import locker, { type Locker } from './activityTurnCardGridPrefab';
import { activityTurnCardHelper } from './activityTurnCardHelper';
import { grandPrize, isFound, type LuggageState, lockers } from './luggage';

const folder = 'mainScene/prefabs/ActivityPrefab/turnCard/';
/** In ms: until a door has swung open. */
const doorTime = 600;
/** Whoever else plays in this browser is asked. */
const quietKey = () => Constants.StorageName.ACTIVITY_TURNCARD + AppMain.Invoke.userData.getUserInfo().userId;

/** A wall of lockers that nobody has asked about for thirty years, and a clerk with the keys. */
export class activityTurnCardPrefab extends ActivityPanel<LuggageState, Deed<'turnCardActivity'>> {
  /**
   * The state last drawn, by which touches are judged.
   */
  private state: LuggageState = {};

  override start(): void {
    super.start();
    Event.on(EventKeyEnum.change_bag_propertyList, this.updateUI, this);
  }

  protected override show(activity: ActivityInfo, state: LuggageState): void {
    this.state = state;
    const { level = 1, grid = {} } = state;
    const { $ui } = this;
    // Lockers count from 1 within a level. The plate adds the level, so the seventh on level 2
    // reads 207, while `open` is given the plain 7.
    const doors = range(1, lockers + 1).map((number): Locker => {
      // Undefined means shut. A find may be the number 0, so it is compared with undefined and not
      // tested for truth.
      const find = grid[number];
      return {
        number: level * 100 + number,
        isGrand: find === grandPrize,
        find: find === undefined ? undefined : activityTurnCardHelper.itemOf(find, activity, state),
        open: () => this.open(number),
      };
    });
    fillRows($ui._lockers, locker, doors);
    $ui._labLevel.$i18nLabel.init('4_activity15', [level]);
    $ui._labLeft.$Label.string = lockers - Object.keys(grid).length;
    $ui._labKey.$i18nLabel.init('luggage_key', [activity.dataList.turn?.tokens ?? 0]);
    $ui._labHunts.$i18nLabel.init('4_activity12', [activityTurnCardHelper.diamondHunts(state)]);
    // The button lights up only when it would work: grand prize found and a level after this one,
    // so on level 5 of 5 it stays dark.
    lightAmber($ui._btnNext, isFound(state) && level < (activity.dataList.levels ?? 1));
    const mood = isFound(state) ? 'Glad' : '';
    AppMain.Invoke.Loader.changeSpriteFrame(`ui/event/luggageClerk${mood}`, $ui._keeper.$Sprite);
    this.showPrize(state);
  }

  private showPrize(state: LuggageState): void {
    const { _prize, _noPrize, _labPrize, _labStock, _labAgain } = this.$ui;
    // Looks in the helper's list, which marks a selected prize only on the current level; having
    // no levels at all also ends in nothing chosen.
    const chosen = activityTurnCardHelper
      .getBigRewardArr()
      [activityTurnCardHelper.getCurrentLev() - 1]?.rewards.find(({ select }) => select);
    _prize.active = Boolean(chosen);
    _labStock.active = Boolean(chosen);
    _noPrize.active = !chosen;
    // The hint goes away once the grand prize is found, for the choice can't be changed then.
    _labAgain.active = !isFound(state);
    _labAgain.$i18nLabel.init(chosen ? '4_activity22' : 'luggage_choose');
    // Picture and stock keep their old content here, but were hidden above.
    if (!chosen) return _labPrize.$i18nLabel.init('4_activity10');
    AppMain.Invoke.Loader.loadSpriteFrame(thingPicture(chosen.item.id), _prize.$Sprite);
    _labPrize.$i18nLabel.init(AppMain.Invoke.Bag.GetNameById(chosen.item.id));
    _labStock.$i18nLabel.init('4_activity16', [`${chosen.leftNum}/${chosen.num}`]);
  }

  // ---- keys

  private open(number: number): void {
    const { activity, state } = this;
    if (!state.bigId) return this.choosePrize();
    // Tokens are used first, and without a question; diamonds come in when they run short.
    if (activityTurnCardHelper.canPay(activity)) return this.turn(number);
    const price = activityTurnCardHelper.diamondPrice(activity);
    // With a limit of 10 the tenth purchase passes at a count of 9, and the next is refused. A
    // missing limit counts as 0 and refuses even the first.
    if (activityTurnCardHelper.diamondHunts(state) >= (activity.dataList.turn?.diamondsADay ?? 0)) {
      return TooltipText.i18nShow('luggage_spent');
    }
    // Checked before asking, so nobody confirms a price they can't pay.
    if (!checkCosts([price])) return;
    asToastPrefab.show('luggage_diamonds', [price.num], { quietKey: quietKey() }, () => this.turn(number, true));
  }

  /**
   * `grid` is the number within the level, `diamonds` tells how the key is paid.
   */
  private turn(grid: number, diamonds = false): void {
    AppMain.Invoke.AudioMgr.playSound('lockTurn');
    // The callback reads `this.state` anew, so the new state must have been shown before it runs;
    // otherwise `grid` lacks this locker and the grand prize gets only the sound.
    this.send({ grid, diamonds }, ({ rewards = [] }) => {
      // With the panel gone nobody sees the door, so the rewards are shown at once.
      if (!this.isValid) return getItems.show({ getItemList: rewards });
      // What lies in a locker can be seen there; the grand prize gets its own moment, once the door has swung.
      if (this.state.grid?.[grid] === grandPrize) {
        setTimeout(() => getItems.show({ getItemList: rewards }), doorTime);
      } else AppMain.Invoke.AudioMgr.playSound('receiveAward');
    });
  }

  // ---- the grand prize

  private choosePrize(): void {
    if (isFound(this.state)) return TooltipText.i18nShow('4_activity23');
    const levels = activityTurnCardHelper.getBigRewardArr();
    const choose = (bigId: number, done: () => void) => this.act({ bigId, grid: 1 }, done);
    // There are some while the event runs.
    if (!levels.length) return TooltipText.i18nShow('7_activity57');
    openPopup(`${folder}atcSelectPrefab`, { levels, level: activityTurnCardHelper.getCurrentLev(), choose });
  }

  _onBtnPrizeTouchEnd(): void {
    this.choosePrize();
  }

  _onBtnInsideTouchEnd(): void {
    openPopup(`${folder}activityTurnCardRewardPrefab`, { activity: this.activity, state: this.state });
  }

  /**
   * Whether the grand prize is found is asked before the level, so on the last level a player
   * still hunting is told to find it first.
   */
  _onBtnNextTouchEnd(): void {
    const { level = 1 } = this.state;
    if (!isFound(this.state)) return TooltipText.i18nShow('luggage_first');
    if (level >= (this.activity.dataList.levels ?? 1)) return TooltipText.i18nShow('luggage_empty');
    this.act({ next: true });
  }
}

/** The clerk's desk is higher: the prize lies on it. */
const deskHeight = 214;
const figures = { size: 20, weight: 600, outline: 2 } as const;

/**
 * Shared by the key's price and the diamond count, which stand above and below the next button.
 */
const note = { left: 22, right: 18, size: 17, align: 'center', color: '#d8c4b0' } as const;

/**
 * The inside button reaches from 330 to 506 measured from the right edge, so the figures begin at
 * 520. The light comes after the lockers to be drawn over them.
 */
export default screen(activityTurnCardPrefab, [
  keeperSide(
    'luggageClerk',
    'counterWood',
    [
      framed('_btnPrize', 'ui/panelAmber', { width: 276, bottom: 150, height: 124, with: has(Button) }, [
        picture('_prize', '', { left: 8, width: 108, height: 108 }),
        picture('_noPrize', 'ui/icon/plus', { left: 34, width: 56, height: 56, color: color.amber }),
        text('title', { key: '4_activity9', left: 122, right: 10, top: 12, size: 16, weight: 600, color: color.amber }),
        text('_labPrize', { left: 122, right: 10, top: 35, size: 21, bold: true }),
        text('_labStock', { left: 122, right: 10, top: 65, size: 16, color: color.dim }),
        text('_labAgain', { left: 122, right: 10, top: 90, size: 17, weight: 600, color: color.cyan }),
      ]),
      text('_labKey', { ...note, bottom: 120 }),
      text('_labHunts', { ...note, bottom: 14 }),
      amberButton('_btnNext', '4_activity26', { width: 276, bottom: 44, height: 60, size: 22 }),
    ],
    deskHeight,
  ),
  picture('wall', 'ui/event/lockerWall', { right: 8, bottom: 8, width: boardWidth, height: 578 }),
  row('figures', { right: 520, bottom: 598, width: 270, height: 30, gap: 26, justify: 'end' }, [
    text('_labLevel', figures),
    row('left', { width: 110, height: 30, gap: 8 }, [
      text('label', { key: '7_activity_1', ...figures }),
      text('_labLeft', figures),
    ]),
  ]),
  grid('_lockers', { right: 22, bottom: 22, width: 766, height: 552, gap: 6 }),
  picture('light', 'ui/event/lockerLight', { right: 8, bottom: 8, width: boardWidth, height: 578 }),
  button('_btnInside', '2_10402', { right: 330, bottom: 592, width: 176, height: 44, size: 18 }),
  ...activityHead('4_activity11'),
]);
