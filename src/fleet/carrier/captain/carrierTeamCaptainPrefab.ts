/*
 * Shows the captain's rank with the ladder of all ranks, and beside it the fleet's training level
 * with its price and its effect on the attributes. Four events, among them changes of the bag and
 * of the user, lead to the same full redraw from carrierData and the tables. Training goes through
 * carrierHelper, and its callback compares the level kept in the class with the new one to choose
 * between a sound and the level-up popup.
 */
import { mainAttributes } from '../../../data/attributes/attrKeys';
import { ReminderProfessionType as Kind } from '../../../data/reminders/ReminderProfessionType';
import { inThousands } from '../../../engine/text/inThousands';
import { AppMain } from '../../../foundation/AppMain';
import { Help } from '../../../foundation/dialogs/Help';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { amberButton, button, dots, lightAmber, progressBar, redDot } from '../../../foundation/layout/controls';
import { figure, heading } from '../../../foundation/layout/figures';
import { color } from '../../../foundation/layout/look';
import { box, column, framed, picture, placed, row, text } from '../../../foundation/layout/pieces';
import { openPopup } from '../../../foundation/loader/openPopup';
import { Thor } from '../../../foundation/ui/Thor';
import { fillRows } from '../../../foundation/widgets/lists/fillRows';
import { fullScreen } from '../../../home/fullScreen';
import costCount from '../../../home/prices/costCount';
import { checkCosts } from '../../../home/prices/costs';
import attributeLine from '../attributeLine';
import captainFigure from '../captainFigure';
import { carrierHelper } from '../carrierHelper';
import { type Gain, risesOf } from '../gains/FleetGain';
import { HULL_PLATE, STAR_CHART } from '../materials';
import { promotionText } from '../promotion';
import rankStep from './rankStep';

/** The captain's rank, and the training of the fleet. */
export class carrierTeamCaptainPrefab extends Thor {
  /** The level that the player knows of. */
  private level = 1;

  override start(): void {
    // Taken before any training, so that the first callback has a level to compare with.
    this.level = this.levelNow;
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
    const { Carrier, Loader, carrierData } = AppMain.Invoke;
    const step = carrierData.getStep();
    // No icon for the following step means that this rank is the last one; the promotion button is
    // then hidden.
    const isTop = !Carrier.GetDatasByStepIcon(step + 1);
    Loader.loadSpriteFrame(Carrier.GetDatasByStepIcon(step), $ui._badge.$Sprite);
    $ui._rank.$i18nLabel.init(Carrier.GetDatasByStepTitle(step));
    $ui._next.$i18nLabel.init(...promotionText('ui_fleetPromotionCost'));
    $ui._btnStep.active = !isTop;
    const steps: { step: number; reached: number }[] = [];
    // The ladder has no count of its own: it goes up from step 1 and ends at the first step
    // without an icon. So the steps in the table must follow each other without a gap, as a
    // missing one would cut off all ranks above it. Each entry also carries the reached step, by
    // which rankStep tells past, present and future ranks apart.
    for (let one = 1; Carrier.GetDatasByStepIcon(one); one++) steps.push({ step: one, reached: step });
    fillRows($ui._steps, rankStep, steps);
  }

  private showTraining(): void {
    const { $ui } = this;
    const { Carrier, carrierData } = AppMain.Invoke;
    const { level = 1, lessons = 0 } = carrierData.getCarrierInfo();
    const row = Carrier.rules.training(level);
    // Zero stands for the last level, or for a level without a row. From it follow the full bar,
    // the empty lesson count, the visible _max text and the hidden prices and buttons.
    const needed = row?.lessons ?? 0;
    $ui._power.$UpdateLabelValue.value = carrierHelper.combat;
    $ui._level.$Label.string = `Lv.${level}`;
    $ui._max.active = !needed;
    $ui._lessons.$Label.string = needed ? `${inThousands(lessons)}/${inThousands(needed)}` : '';
    // Asking for needed first also keeps the division from running with zero.
    $ui._progress.$ProgressBar.progress = needed ? lessons / needed : 1;
    const fleet = carrierData.getFleet();
    const now = Carrier.getDatasByMotherShipAttribute(fleet);
    // The next level is tried out on a copy of the fleet in which only monthershipLv differs, so
    // the gains come from training alone. At the top both maps are the same one, and the lines
    // show no gain.
    const next = needed ? Carrier.getDatasByMotherShipAttribute({ ...fleet, monthershipLv: level + 1 }) : now;
    fillRows(
      $ui._attributes,
      attributeLine,
      mainAttributes.map((attr) => ({ attr, value: now[attr], next: next[attr] })),
    );
    // The row may list several costs, but the screen shows the first one.
    const [cost] = this.cost;
    for (const node of [$ui._costName, $ui._costOne, $ui._costAll, $ui._btnTrain, $ui._btnTrainAll]) {
      node.active = needed > 0;
    }
    // Comes after the loop on purpose: the nodes must be switched even when there is no price to
    // fill in.
    if (!cost) return;
    $ui._costOne.$costCount.setData(cost);
    // The table has the price of a single lesson. With 10 lessons needed, 4 taken and 5 plates a
    // lesson, this shows 5 * (10 - 4) = 30.
    $ui._costAll.$costCount.setData({ ...cost, num: cost.num * (needed - lessons) });
    // The light goes by the price of one lesson, not by the sum shown above the button, just as
    // train() checks one lesson's price for both buttons.
    lightAmber($ui._btnTrainAll, AppMain.Invoke.Bag.covers(cost));
  }

  /**
   * The price of one lesson at the present level; an empty list when the level has no row.
   */
  private get cost() {
    return AppMain.Invoke.Carrier.rules.training(this.levelNow)?.cost ?? [];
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

  /**
   * Both buttons end here and differ only in the flag sent along. The price is checked before the
   * request, and nothing is sent when checkCosts turns it down.
   */
  private train(toNextLevel: boolean): void {
    if (!checkCosts(this.cost)) return;
    carrierHelper.train(toNextLevel, () => {
      // The redraws leave this.level alone, so here it still holds the level from before the
      // training, even if the screen has already shown the new one. It must be read before it is
      // overwritten, or the two would be equal and the popup would not open.
      const before = this.level;
      this.level = this.levelNow;
      if (this.level === before) return AppMain.Invoke.AudioMgr.playSound('heroUpgrade');
      const path = 'mainScene/prefabs/carrierPrefab/carrierCaptain/card_level_up';
      openPopup(path, levelUp(before, this.level));
    });
  }

  /**
   * A record without a level counts as level 1, the same default that showTraining uses.
   */
  private get levelNow(): number {
    return AppMain.Invoke.carrierData.getCarrierInfo().level ?? 1;
  }

  _onBtnHelpTouchEnd(): void {
    Help.i18nShow('6_carrier_10004', 'ui_fleetRankHelp');
  }
}

/**
 * Fills the level-up popup: the badge of the present rank, the two levels for the text, and the
 * attributes that rose between them.
 */
function levelUp(before: number, after: number): Gain {
  const { Carrier, carrierData } = AppMain.Invoke;
  // Both sides are worked out from the present fleet with only the level replaced. Whatever else
  // the fleet has counts equally in both and drops out of the difference.
  const at = (monthershipLv: number) =>
    Carrier.getDatasByMotherShipAttribute({ ...carrierData.getFleet(), monthershipLv });
  return {
    picture: Carrier.GetDatasByStepIcon(carrierData.getStep()),
    name: ['ui_fleetLevelUp', before, after],
    rises: risesOf(at(before), at(after)),
  };
}

const sides = { left: 24, right: 24 };

/**
 * The names with an underscore tie this tree to the class: _level is reached as $ui._level, and a
 * tap on _btnTrain arrives in _onBtnTrainTouchEnd. Renaming one here calls for the same change
 * there.
 */
export default fullScreen(
  carrierTeamCaptainPrefab,
  {
    title: '6_carrier_10004',
    help: '_btnHelp',
    currencies: [STAR_CHART, HULL_PLATE],
    home: true,
    background: picture('background', 'ui/carrier/orbit', { width: 1700, height: 960 }),
  },
  [
    picture('shadow', 'ui/carrier/shadow', { left: 0, width: 420, top: 64, bottom: 0 }),
    captainFigure,
    box('ranks', { left: 330, right: 434, top: 84, bottom: 24 }, [
      box('rank', { width: 500, height: 430, centerY: 76 }, [
        picture('_badge', '', { top: 0, width: 220, height: 220 }),
        text('_rank', { size: 38, bold: true, left: 0, right: 0, top: 232, align: 'center' }),
        text('_next', { size: 20, color: '#b9d3e0', left: 0, right: 0, top: 288, align: 'center' }),
        button(
          '_btnStep',
          '1_carrier_10003',
          { top: 336, width: 240, height: 56, size: 25, with: dots(Kind.CarrierCaptainUpgrade) },
          [redDot({ right: -3, top: -5 })],
        ),
      ]),
      framed('ladder', 'ui/panel', { left: 0, right: 0, bottom: 0, height: 84 }, [
        row('_steps', { left: 10, right: 10, height: 72, gap: 2, share: true }),
      ]),
    ]),
    framed('panel', 'ui/panelBig', { right: 16, top: 84, bottom: 24, width: 402, safe: true }, [
      text('title', { key: '6_carrier_10003', size: 26, bold: true, left: 24, width: 220, top: 18 }),
      text('_level', { size: 30, bold: true, color: color.cyan, right: 24, width: 120, align: 'right', top: 16 }),
      progressBar('_progress', { ...sides, top: 66, height: 10 }),
      text('_lessons', { size: 16, color: color.dim, right: 24, width: 120, align: 'right', top: 82 }),
      text('_max', { key: '6_carrier_10005', size: 17, color: color.amber, left: 24, width: 200, top: 82 }),
      heading('6_carrier_10002', { left: 24, top: 108 }),
      figure('_power', { size: 38, left: 24, width: 200, top: 126, height: 46 }),
      heading('ui_fleetShared', { ...sides, top: 180 }),
      column('_attributes', { ...sides, top: 204, height: 164, gap: 4 }),
      text('_costName', { key: '6_carrier_10009', size: 16, weight: 600, color: color.dim, left: 24, bottom: 122 }),
      placed('_costOne', costCount, { left: 24, bottom: 82, width: 150 }),
      placed('_costAll', costCount, { right: 24, bottom: 82, width: 192 }),
      button('_btnTrain', '6_carrier_10007', { left: 24, bottom: 22, width: 150, height: 54, size: 21 }),
      amberButton(
        '_btnTrainAll',
        '6_carrier_10008',
        { right: 24, bottom: 22, width: 192, height: 54, size: 22, with: dots(Kind.CarrierUpgrade) },
        [redDot({ right: -3, top: -5 })],
      ),
    ]),
  ],
);
