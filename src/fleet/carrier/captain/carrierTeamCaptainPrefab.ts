import { AppMain } from '../../../foundation/AppMain';
import { Help } from '../../../foundation/dialogs/Help';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { lightAmber } from '../../../foundation/layout/controls';
import { Thor } from '../../../foundation/ui/Thor';
import { fillRows } from '../../../foundation/widgets/fillRows';
import { checkCosts } from '../../../home/prices/costs';
import attributeLine from '../attributeLine.layout';
import { carrierHelper } from '../carrierHelper';
import rankStep from './rankStep.layout';

const attributes = ['hp_max', 'atk', 'def', 'speed'];

/** The captain's rank, and the training of the fleet. */
export class carrierTeamCaptainPrefab extends Thor {
  static override readonly className: string = 'carrierTeamCaptainPrefab';

  override start(): void {
    Event.on(EventKeyEnum.CARRIERTEAMCAPTAIN, this.draw, this);
    Event.on(EventKeyEnum.change_bag_propertyList, this.draw, this);
    Event.on(EventKeyEnum.CHANGE_USERINFO, this.draw, this);
    Event.on(EventKeyEnum.login_succ, this.draw, this);
    this.draw();
  }

  private draw(): void {
    this.showRank();
    this.showTraining();
  }

  private showRank(): void {
    const { $ui } = this;
    const { Carrier, Loader, carrierData, userData } = AppMain.Invoke;
    const step = carrierData.getStep();
    const isTop = !Carrier.GetDatasByStepIcon(step + 1);
    Loader.loadSpriteFrame(Carrier.GetDatasByStepIcon(step), $ui._badge.$Sprite);
    $ui._rank.$i18nLabel.init(Carrier.GetDatasByStepTitle(step));
    const needed = Carrier.GetDatasByStepLimitLv(step);
    const isReady = (userData.getUserInfo().level ?? 1) >= needed;
    if (isTop) $ui._next.$i18nLabel.init('6_carrier_10006');
    else $ui._next.$i18nLabel.init(isReady ? 'ui_fleetPromotionReady' : 'ui_fleetPromotion', [needed]);
    $ui._btnStep.active = !isTop;
    const steps: { step: number; reached: number }[] = [];
    for (let one = 1; Carrier.GetDatasByStepIcon(one); one++) steps.push({ step: one, reached: step });
    fillRows($ui._steps, rankStep, steps);
  }

  private showTraining(): void {
    const { $ui } = this;
    const { Carrier, carrierData } = AppMain.Invoke;
    const { level = 1, lessons = 0 } = carrierData.getCarrierInfo();
    const row = Carrier.rules.training(level);
    const needed = row?.getValFromColName('lessons') ?? 0;
    $ui._power.$UpdateLabelValue.value = carrierHelper.combat;
    $ui._level.$Label.string = `Lv.${level}`;
    $ui._max.active = !needed;
    $ui._lessons.$Label.string = needed ? `${lessons} / ${needed}` : '';
    $ui._progress.$ProgressBar.progress = needed ? lessons / needed : 1;
    const fleet = carrierData.getFleet();
    const now = Carrier.getDatasByMotherShipAttribute(fleet);
    const next = needed ? Carrier.getDatasByMotherShipAttribute({ ...fleet, monthershipLv: level + 1 }) : now;
    fillRows(
      $ui._attributes,
      attributeLine,
      attributes.map((attr) => ({ attr, value: now[attr], next: next[attr] })),
    );
    const [cost] = this.cost;
    for (const node of [$ui._costName, $ui._costOne, $ui._costAll, $ui._btnTrain, $ui._btnTrainAll]) {
      node.active = needed > 0;
    }
    if (!cost) return;
    $ui._costOne.$costCount.setData(cost);
    $ui._costAll.$costCount.setData({ ...cost, num: cost.num * (needed - lessons) });
    lightAmber($ui._btnTrainAll, AppMain.Invoke.Bag.covers(cost));
  }

  private get cost() {
    const { Carrier, carrierData } = AppMain.Invoke;
    return Carrier.rules.training(carrierData.getCarrierInfo().level ?? 1)?.getValFromColName('cost') ?? [];
  }

  _onBtnStepTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(
      'mainScene/prefabs/carrierPrefab/carrierCaptain/carrierTeamCaptainStepPrefab',
      'Canvas',
    );
  }

  _onBtnTrainTouchEnd(): void {
    this.train(false);
  }

  _onBtnTrainAllTouchEnd(): void {
    this.train(true);
  }

  private train(toNextLevel: boolean): void {
    if (!checkCosts(this.cost)) return;
    const { carrierData, AudioMgr } = AppMain.Invoke;
    const before = carrierData.getCarrierInfo().level ?? 1;
    carrierHelper.train(toNextLevel, () => {
      const isRaised = (carrierData.getCarrierInfo().level ?? 1) > before;
      AudioMgr.playSound(isRaised ? 'evolve_success' : 'heroUpgrade');
    });
  }

  _onBtnHelpTouchEnd(): void {
    Help.show({ strTitle: '6_carrier_10004', isI18nTitle: true, strText: 'ui_fleetRankHelp', isI18nText: true });
  }
}
