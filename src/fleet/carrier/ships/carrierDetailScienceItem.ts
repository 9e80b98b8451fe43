import { ReminderProfessionType as Kind } from '../../../data/ReminderProfessionType';
import { AppMain } from '../../../foundation/AppMain';
import { lightAmber } from '../../../foundation/layout/controls';
import { DataThor } from '../../../foundation/ui/DataThor';
import { checkCosts, markCosts, showCosts } from '../../../home/prices/costs';
import { carrierHelper } from '../carrierHelper';
import { activeSkills } from '../FleetRules';
import { activateSkill } from './shipDeeds';

interface SkillEntry {
  ship: number;
  skill: number;
  /** Closes the popup on the way to another screen. */
  leave: () => void;
}

/** One skill of a ship: what it does, and the next thing to do with it. */
export class carrierDetailScienceItem extends DataThor<SkillEntry> {
  static override readonly className: string = 'carrierDetailScienceItem';

  protected override show({ ship, skill }: SkillEntry): void {
    const { $ui } = this;
    const { Carrier, Loader, carrierData } = AppMain.Invoke;
    const row = Carrier.rules.skill(skill)!;
    const tech = carrierData.getCarrierInfo().techMap?.[ship];
    const isActive = activeSkills(tech).includes(skill);
    const isUsed = Object.values(tech?.useSkillMap ?? {}).some(({ id }) => id === skill);
    const hasRank = Carrier.rules.isSkillOpen(skill, carrierData.getStep());
    Loader.loadSpriteFrame(`ui/iconBig/${row.getValFromColName('icon')}`, $ui._icon.$Sprite);
    $ui._icon.$Sprite.color = isActive ? '#4fd1e8' : '#6f8294';
    $ui._name.$i18nLabel.init(row.getValFromColName('name'));
    $ui._text.$i18nLabel.init(row.getValFromColName('desc'));
    $ui._used.active = isUsed;
    $ui._btnUse.active = isActive && !isUsed;
    $ui._btnRank.active = Boolean(tech) && !isActive && !hasRank;
    $ui._btnOpen.active = $ui._cost.active = Boolean(tech) && !isActive && hasRank;
    const cost = markCosts(row.getValFromColName('cost'));
    showCosts($ui._cost, cost);
    lightAmber(
      $ui._btnOpen,
      cost.every(({ red }) => !red),
    );
    $ui._btnUse.$Reminder.refreshReminder(Kind.CarrierUseSingleSkill, skill);
    if (!tech) $ui._tip.$i18nLabel.init('1_carrier_10048');
    else if (isUsed) $ui._tip.$i18nLabel.init('mothership_skilltree_tips3');
    else if (!isActive && !hasRank) {
      const rank = Carrier.rules.rankOfLayer(row.getValFromColName('storey'));
      $ui._tip.$i18nLabel.init('mothership_skilltree_tips1', [`LAN.${Carrier.GetDatasByStepTitle(rank)}`]);
    } else $ui._tip.$i18nLabel.init('');
  }

  _onBtnOpenTouchEnd(): void {
    const { ship, skill } = this.data!;
    const cost = AppMain.Invoke.Carrier.rules.skill(skill)?.getValFromColName('cost') ?? [];
    if (checkCosts(cost)) activateSkill(ship, skill);
  }

  _onBtnUseTouchEnd(): void {
    carrierHelper.useSkill(this.data!.ship, this.data!.skill);
  }

  _onBtnRankTouchEnd(): void {
    this.data!.leave();
    AppMain.Invoke.Loader.loadPrefab(
      'mainScene/prefabs/carrierPrefab/carrierCaptain/carrierTeamCaptainPrefab',
      'TopFullScreen',
    );
  }
}
