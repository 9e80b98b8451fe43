/*
 * Shows the present rank beside the next one, with the player level and the item that the
 * promotion asks for, and carries the promotion out. A change of the user redraws everything,
 * while a change in the bag redraws only the cost. After a successful promotion the popup stays,
 * draws itself anew for the rank just reached and opens the success popup, whose closing may in
 * turn bring up the rewards.
 */
import { Button } from '../../../engine/ui/Button';
import { AppMain } from '../../../foundation/AppMain';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { amberButton, lightAmber, popup } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { box, has, type Piece, picture, screen, text } from '../../../foundation/layout/pieces';
import { openPopup } from '../../../foundation/loader/openPopup';
import { CoinTool } from '../../../foundation/tools/CoinTool';
import { Thor } from '../../../foundation/ui/Thor';
import { itemInfoPrefab } from '../../../home/items/info/itemInfoPrefab';
import { getItems } from '../../../home/items/rewards/getItems';
import { checkCosts } from '../../../home/prices/costs';
import { carrierHelper } from '../carrierHelper';
import { type Gain, risesOf } from '../gains/FleetGain';

/**
 * Start of the path; the user's gender completes it, and 1 is both the default and the fallback.
 */
const heads = '$bundleRes/public/peopleHeadMilitary/headPic_1000';
const short = '#ff3131';

/** The next rank: what it asks for, and what it opens. */
export class carrierTeamCaptainStepPrefab extends Thor {
  override start(): void {
    Event.on(EventKeyEnum.change_bag_propertyList, this.showCost, this);
    Event.on(EventKeyEnum.CHANGE_USERINFO, this.draw, this);
    this.draw();
  }

  private get step(): number {
    return AppMain.Invoke.carrierData.getStep();
  }

  private get level(): number {
    return AppMain.Invoke.userData.getUserInfo().level ?? 1;
  }

  private draw(): void {
    const { $ui, step } = this;
    const { Carrier, Loader, userData } = AppMain.Invoke;
    Loader.loadSpriteFrame(heads + (userData.getUserInfo().gender || '1'), $ui._head.$Sprite, undefined, () => {
      // The fallback may come after the popup has been closed, so it first asks whether the
      // component is still valid.
      if (this.isValid) Loader.loadSpriteFrame(`${heads}1`, $ui._head.$Sprite);
    });
    $ui._level.$i18nLabel.init('6_carrier_10013', [this.level]);
    const isTop = !Carrier.GetDatasByStepIcon(step + 1);
    $ui._max.active = isTop;
    $ui._steps.active = $ui._need.active = $ui._btnStep.active = !isTop;
    // At the top the present rank goes into the single badge of _max; otherwise it takes the left
    // place, and the right one shows step + 1.
    this.showBadge(isTop ? '_badgeMax' : '_badge', isTop ? '_rankMax' : '_rank', step);
    if (!isTop) this.showBadge('_badgeNext', '_rankNext', step + 1);
    this.showCost();
  }

  /**
   * Both names are keys of $ui and must match those given to badge() in the layout.
   */
  private showBadge(badge: string, title: string, step: number): void {
    const { Carrier, Loader } = AppMain.Invoke;
    Loader.loadSpriteFrame(Carrier.GetDatasByStepIcon(step), this.$ui[badge].$Sprite);
    this.$ui[title].$i18nLabel.init(Carrier.GetDatasByStepTitle(step));
  }

  private showCost(): void {
    const { $ui, step, level } = this;
    const { Bag, Carrier, Loader } = AppMain.Invoke;
    // Limit and cost are read from the row of the present step: it tells what leaving this rank
    // takes, not what reaching it took.
    const needed = Carrier.GetDatasByStepLimitLv(step);
    $ui._levelNeed.$Label.string = `${level}/${needed}`;
    $ui._levelNeed.$Label.color = level < needed ? short : '#D6F432';
    const [cost] = Carrier.GetDatasByStepCostItems(step);
    // Lit only when the level suffices and the bag covers all the costs, though the popup shows
    // just the first of them.
    lightAmber($ui._btnStep, level >= needed && Bag.covers(...Carrier.GetDatasByStepCostItems(step)));
    for (const node of [$ui._costName, $ui._costIcon, $ui._costCount]) node.active = Boolean(cost);
    // With a cost, level and item share the row; without one, the level pair moves 108 to the
    // right, towards the middle. The distance of 87 between its two parts stays the same: -173 to
    // -86, and -65 to 22.
    $ui._levelName.setPosition(cost ? -173 : -65, 0);
    $ui._levelNeed.setPosition(cost ? -86 : 22, 0);
    // A rank without a row counts as layer 0, so the step after the last one can't look like a new
    // layer.
    const layerOf = (one: number) => Carrier.rules.rank(one)?.ship_skill_storey ?? 0;
    // The hint appears only where the next rank opens a further layer of ship skills. With layers
    // 1, 1 and 2 for the ranks 1 to 3, it is hidden at rank 1 and names layer 2 at rank 2.
    $ui._tip.active = Boolean(cost) && layerOf(step + 1) > layerOf(step);
    if (!cost) return;
    $ui._tip.$i18nLabel.init('6_carrier_10012', [layerOf(step + 1)]);
    Loader.loadSpriteFrame(Bag.smallPicture(cost.id), $ui._costIcon.$Sprite);
    const owned = Bag.getPropertyCount(cost.id);
    $ui._costCount.$Label.string = `${CoinTool.overLength(owned)}/${CoinTool.overLength(cost.num)}`;
    $ui._costCount.$Label.color = owned < cost.num ? short : '#FFFF00';
  }

  _onBtnStepTouchEnd(): void {
    // Kept before the request, because this.step is read afresh each time and gives the new rank
    // once the promotion is through. The success popup needs the old one.
    const { step } = this;
    const { Carrier } = AppMain.Invoke;
    // The price is checked before the level, so a player who lacks both hears about the items
    // first.
    if (!checkCosts(Carrier.GetDatasByStepCostItems(step))) return;
    if (this.level < Carrier.GetDatasByStepLimitLv(step)) return TooltipText.i18nShow('player_upgrade_tips1');
    carrierHelper.upStep(() => {
      this.draw();
      openPopup('mainScene/prefabs/carrierPrefab/carrierCaptain/carrierCaptainSuccPrefab', promotionFrom(step));
    }, this);
  }

  _onCostIconTouchEnd(): void {
    const [cost] = AppMain.Invoke.Carrier.GetDatasByStepCostItems(this.step);
    if (cost) itemInfoPrefab.show({ id: cost.id });
  }
}

/** The old rank and the new one; behind them come the rewards. */
function promotionFrom(step: number): Gain {
  const { Carrier, carrierData, userData } = AppMain.Invoke;
  // Both ranks are put into the present fleet explicitly, so the comparison holds although the
  // promotion has already happened by now.
  const at = (captainStep: number) => Carrier.getDatasByMotherShipAttribute({ ...carrierData.getFleet(), captainStep });
  return {
    before: Carrier.GetDatasByStepIcon(step),
    picture: Carrier.GetDatasByStepIcon(step + 1),
    name: [Carrier.GetDatasByStepTitle(step + 1)],
    rises: risesOf(at(step), at(step + 1)),
    // Runs when the success popup closes and reads userStep only then. If it is missing or still
    // equals the old rank, there is nothing to hand out. After a promotion from 3 to 4 with
    // userStep at 4, the rewards of step 4 are shown, and the step is noted in originalUserStep.
    onClose: () => {
      const { userStep } = userData.getUserInfo();
      if (!userStep || userStep === step) return;
      getItems.show({ getItemList: Carrier.getStepRewards(userStep), i18nTitleString: '1_user_100002' });
      userData.getUserInfo().originalUserStep = userStep;
    },
  };
}

/**
 * The two names become the nodes that showBadge fills, one with the icon and one with the title.
 */
const badge = (name: string, title: string, centerX: number): Piece =>
  box('badge', { centerX, width: 240, height: 196 }, [
    picture(name, '', { top: 0, width: 140, height: 140 }),
    text(title, { size: 24, bold: true, left: 0, right: 0, bottom: 6, align: 'center' }),
  ]);

/**
 * Of _steps and _max one is visible at a time, which is why they may overlap. The icon of the cost
 * carries a Button so that a tap on it reaches _onCostIconTouchEnd and opens the item's
 * description.
 */
export default screen(
  carrierTeamCaptainStepPrefab,
  [
    popup('6_carrier_10004', { width: 760, height: 500 }, [
      picture('_head', '', { left: 0, top: 0, width: 76, height: 76 }),
      text('_level', { size: 20, weight: 600, left: 92, top: 24, width: 200 }),
      box('_steps', { top: 50, width: 620, height: 196 }, [
        badge('_badge', '_rank', -170),
        picture('arrow', 'ui/next', { centerY: 24, width: 26, height: 42, color: color.cyan }),
        badge('_badgeNext', '_rankNext', 170),
      ]),
      box('_max', { top: 70, width: 620, height: 230 }, [
        badge('_badgeMax', '_rankMax', 0),
        text('top', { key: '6_carrier_10006', size: 20, color: color.amber, bottom: 0, width: 400, align: 'center' }),
      ]),
      text('_tip', { size: 18, color: '#b9d3e0', left: 0, right: 0, top: 258, align: 'center' }),
      box('_need', { top: 296, width: 620, height: 40 }, [
        text('_levelName', { key: '6_carrier_10014', size: 18, color: color.dim, width: 100, align: 'right' }),
        text('_levelNeed', { size: 20, weight: 600, width: 80, align: 'center' }),
        text('_costName', {
          key: '6_carrier_10009',
          size: 18,
          color: color.dim,
          centerX: 46,
          width: 110,
          align: 'right',
        }),
        picture('_costIcon', '', { centerX: 126, width: 36, height: 36, with: has(Button) }),
        text('_costCount', { size: 20, weight: 600, centerX: 200, width: 100, align: 'left' }),
      ]),
      amberButton('_btnStep', '1_carrier_10003', { bottom: 0, width: 260, height: 54, size: 24 }),
    ]),
  ],
  { blocks: true },
);
