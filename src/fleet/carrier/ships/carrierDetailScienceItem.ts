/*
 * Shows one skill of a ship together with the step that comes next: raise the rank, activate the
 * skill, or put it to use. The state is worked out in show from the ship's tech entry, the skill's
 * rule row and the fleet's current step, and it decides which button, tip and cost appear. The
 * touch handlers then act on the same entry: opening checks the cost again before activating,
 * using goes through carrierHelper, and the rank button leaves for the captain screen.
 */
import { Reminder } from '../../../data/reminders/Reminder';
import { ReminderProfessionType as Kind } from '../../../data/reminders/ReminderProfessionType';
import { AppMain } from '../../../foundation/AppMain';
import { amberButton, button, lightAmber, redDot } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { framed, has, picture, richText, row, text, whole, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import { checkCosts, markCosts, showCosts } from '../../../home/prices/costs';
import { carrierHelper } from '../carrierHelper';
import { activeSkills } from '../FleetRules';
import { activateSkill } from './shipDeeds';

/**
 * The skill is named by its id, and the ship by the key under which its tech entry is stored in
 * techMap.
 */
interface SkillEntry {
  ship: number;
  skill: number;
  /** Closes the popup on the way to another screen. */
  leave: () => void;
}

/** One skill of a ship: what it does, and the next thing to do with it. */
export class carrierDetailScienceItem extends DataThor<SkillEntry> {
  /**
   * Works out three facts first, active, used and rank reached, and derives each visible part from
   * them. Without a tech entry for the ship, neither the rank button nor the open button with its
   * cost can appear.
   */
  protected override show({ ship, skill }: SkillEntry): void {
    const { $ui } = this;
    const { Carrier, Loader, carrierData } = AppMain.Invoke;
    // The assertion makes a known skill id a precondition: an id without a rule row would fail at
    // the first read of row.
    const row = Carrier.rules.skill(skill)!;
    const tech = carrierData.getCarrierInfo().techMap?.[ship];
    const isActive = activeSkills(tech).includes(skill);
    // useSkillMap is searched by the id inside its values, not by its keys, so the key a skill is
    // stored under does not matter.
    const isUsed = Object.values(tech?.useSkillMap ?? {}).some(({ id }) => id === skill);
    const hasRank = Carrier.rules.isSkillOpen(skill, carrierData.getStep());
    Loader.loadSpriteFrame(`ui/iconBig/${row.icon}`, $ui._icon.$Sprite);
    $ui._icon.$Sprite.color = isActive ? '#4fd1e8' : '#6f8294';
    $ui._name.$i18nLabel.init(row.name);
    $ui._text.$i18nLabel.init(row.desc);
    $ui._used.active = isUsed;
    // The three buttons share one place and exclude each other: this one needs an active skill,
    // the next two an inactive one, and those two split on hasRank. An inactive skill of a ship
    // with a tech entry, with the rank reached, thus shows the open button and the cost.
    $ui._btnUse.active = isActive && !isUsed;
    $ui._btnRank.active = Boolean(tech) && !isActive && !hasRank;
    $ui._btnOpen.active = $ui._cost.active = Boolean(tech) && !isActive && hasRank;
    const cost = markCosts(row.cost);
    showCosts($ui._cost, cost);
    // The button is lit when no cost is marked red; a skill with an empty cost list counts as
    // affordable too, since every is true on an empty list.
    lightAmber(
      $ui._btnOpen,
      cost.every(({ red }) => !red),
    );
    $ui._btnUse.$Reminder.refreshReminder(Kind.CarrierUseSingleSkill, skill);
    // The order sets which tip wins: a ship without a tech entry comes before a used skill, and
    // that before a missing rank. A skill that is active but unused, or ready to be opened, falls
    // through to the last branch.
    if (!tech) $ui._tip.$i18nLabel.init('1_carrier_10048');
    else if (isUsed) $ui._tip.$i18nLabel.init('mothership_skilltree_tips3');
    else if (!isActive && !hasRank) {
      // The skill's storey is turned into the rank that opens it, and that rank's title becomes
      // the parameter of the tip.
      const rank = Carrier.rules.rankOfLayer(row.storey);
      $ui._tip.$i18nLabel.init('mothership_skilltree_tips1', [`LAN.${Carrier.GetDatasByStepTitle(rank)}`]);
    } else $ui._tip.$i18nLabel.init('');
  }

  /**
   * Takes the cost from the rules and checks it at the moment of the touch, because the bag may
   * have changed since show lit the button.
   */
  _onBtnOpenTouchEnd(): void {
    const { ship, skill } = this.content;
    const cost = AppMain.Invoke.Carrier.rules.skill(skill)?.cost ?? [];
    if (checkCosts(cost)) activateSkill(ship, skill);
  }

  _onBtnUseTouchEnd(): void {
    carrierHelper.useSkill(this.content.ship, this.content.skill);
  }

  /**
   * Calls leave first, so that the popup holding this row is closed before the captain screen is
   * loaded.
   */
  _onBtnRankTouchEnd(): void {
    this.content.leave();
    AppMain.Invoke.Loader.loadPrefab(
      'mainScene/prefabs/carrierPrefab/carrierCaptain/carrierTeamCaptainPrefab',
      'TopFullScreen',
    );
  }
}

const action = { right: 18, width: 168, height: 50 };

/**
 * The node names must match those used through $ui above, and the _btnOpen, _btnUse and _btnRank
 * names also match the touch handlers. The Reminder component on _btnUse is what show refreshes.
 */
export default widget(carrierDetailScienceItem, 872, 146, [
  framed('ground', 'ui/row', whole, [
    framed('plate', 'ui/well', { left: 18, width: 92, height: 92 }, [picture('_icon', '', { width: 66, height: 66 })]),
    text('_name', { size: 22, bold: true, left: 128, top: 16, width: 400 }),
    richText('_text', { size: 17, left: 128, top: 48, width: 430 }),
    text('_tip', { size: 16, color: color.amber, left: 128, bottom: 12, width: 430 }),
    row('_cost', { right: 200, width: 90, height: 100, justify: 'end' }),
    amberButton('_btnOpen', '1_carrier_10021', action),
    amberButton('_btnUse', '1_carrier_10020', { ...action, with: has(Reminder) }, [redDot({ right: -3, top: -5 })]),
    button('_btnRank', '1_carrier_10027', action),
    text('_used', { key: '1_carrier_10016', size: 20, weight: 600, color: color.cyan, ...action, align: 'center' }),
  ]),
]);
