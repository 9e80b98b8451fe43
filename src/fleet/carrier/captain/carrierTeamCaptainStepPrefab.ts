import { AppMain } from '../../../foundation/AppMain';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { openPopup } from '../../../foundation/loader/openPopup';
import { CoinTool } from '../../../foundation/tools/CoinTool';
import { Thor } from '../../../foundation/ui/Thor';
import { getItems } from '../../../home/items/getItems';
import { itemInfoPrefab } from '../../../home/items/itemInfoPrefab';
import { checkCosts } from '../../../home/prices/costs';
import { carrierHelper } from '../carrierHelper';
import { type Gain, risesOf } from '../gains/FleetGain';

const heads = '$bundleRes/public/peopleHeadMilitary/headPic_1000';
const short = '#ff3131';

/** The next rank: what it asks for, and what it opens. */
export class carrierTeamCaptainStepPrefab extends Thor {
  static override readonly className: string = 'carrierTeamCaptainStepPrefab';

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
      if (this.isValid) Loader.loadSpriteFrame(`${heads}1`, $ui._head.$Sprite);
    });
    $ui._level.$i18nLabel.init('6_carrier_10013', [this.level]);
    const isTop = !Carrier.GetDatasByStepIcon(step + 1);
    $ui._max.active = isTop;
    $ui._steps.active = $ui._need.active = $ui._btnStep.active = !isTop;
    this.showBadge(isTop ? '_badgeMax' : '_badge', isTop ? '_rankMax' : '_rank', step);
    if (!isTop) this.showBadge('_badgeNext', '_rankNext', step + 1);
    this.showCost();
  }

  private showBadge(badge: string, title: string, step: number): void {
    const { Carrier, Loader } = AppMain.Invoke;
    Loader.loadSpriteFrame(Carrier.GetDatasByStepIcon(step), this.$ui[badge].$Sprite);
    this.$ui[title].$i18nLabel.init(Carrier.GetDatasByStepTitle(step));
  }

  private showCost(): void {
    const { $ui, step, level } = this;
    const { Bag, Carrier, Loader } = AppMain.Invoke;
    const needed = Carrier.GetDatasByStepLimitLv(step);
    $ui._levelNeed.$Label.string = `${level}/${needed}`;
    $ui._levelNeed.$Label.color = level < needed ? short : '#D6F432';
    const [cost] = Carrier.GetDatasByStepCostItems(step);
    for (const node of [$ui._costName, $ui._costIcon, $ui._costCount]) node.active = Boolean(cost);
    $ui._levelName.setPosition(cost ? -173 : -65, 0);
    $ui._levelNeed.setPosition(cost ? -86 : 22, 0);
    const layerOf = (one: number) => Carrier.rules.rank(one)?.getValFromColName('ship_skill_storey') ?? 0;
    $ui._tip.active = Boolean(cost) && layerOf(step + 1) > layerOf(step);
    if (!cost) return;
    $ui._tip.$i18nLabel.init('6_carrier_10012', [layerOf(step + 1)]);
    Loader.loadSpriteFrame(Bag.smallPicture(cost.id), $ui._costIcon.$Sprite);
    const owned = Bag.getPropertyCount(cost.id);
    $ui._costCount.$Label.string = `${CoinTool.overLength(owned)}/${CoinTool.overLength(cost.num)}`;
    $ui._costCount.$Label.color = owned < cost.num ? short : '#FFFF00';
  }

  _onBtnStepTouchEnd(): void {
    const { step } = this;
    const { Carrier } = AppMain.Invoke;
    if (!checkCosts(Carrier.GetDatasByStepCostItems(step))) return;
    if (this.level < Carrier.GetDatasByStepLimitLv(step)) return TooltipText.i18nShow('player_upgrade_tips1');
    carrierHelper.upStep(() => {
      this.draw();
      openPopup('mainScene/prefabs/carrierPrefab/carrierCaptain/carrierCaptainSuccPrefab', promotionFrom(step));
    }, this);
  }

  _onCostIconTouchEnd(): void {
    const [cost] = AppMain.Invoke.Carrier.GetDatasByStepCostItems(this.step);
    if (cost) itemInfoPrefab.show({ id: cost.id, idAlias: '' });
  }
}

/** The old rank and the new one; behind them come the rewards. */
function promotionFrom(step: number): Gain {
  const { Carrier, carrierData, userData } = AppMain.Invoke;
  const at = (captainStep: number) => Carrier.getDatasByMotherShipAttribute({ ...carrierData.getFleet(), captainStep });
  return {
    before: Carrier.GetDatasByStepIcon(step),
    picture: Carrier.GetDatasByStepIcon(step + 1),
    name: [Carrier.GetDatasByStepTitle(step + 1)],
    rises: risesOf(at(step), at(step + 1)),
    onClose: () => {
      const { userStep } = userData.getUserInfo();
      if (!userStep || userStep === step) return;
      getItems.show({ getItemList: Carrier.getStepRewards(userStep), i18nTitleString: '1_user_100002' });
      userData.getUserInfo().originalUserStep = userStep;
    },
  };
}
