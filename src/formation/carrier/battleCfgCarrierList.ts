import { sortBy } from 'es-toolkit';
import { carrierHelper } from '../../fleet/carrier/carrierHelper';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { Thor } from '../../foundation/ui/Thor';
import { CurEmbattleMgr } from '../CurEmbattleMgr';
import { orderChanged } from './skillOrder';

/** The combat techs of the mother ship, and how it releases the skills of the one that the team has. */
export class battleCfgCarrierList extends Thor {
  static override readonly className: string = 'battleCfgCarrierList';

  override start(): void {
    const techs = rowsOf(AppMain.Invoke.Config, 'mothership_tech').map((row) => ({
      tech: row.getValFromColName('type'),
    }));
    this.$ui._list.$ScrollViewE.initScrollview(techs, 'battleCfgCarrierTech');
    this.$ui._order.on(orderChanged, this.saveOrder, this);
    Event.on(EventKeyEnum.motherShip_setTechId, this.showSettings, this);
    this.showSettings();
  }

  private showSettings(): void {
    const { _order, _ruleOrder, _ruleReady, _settings } = this.$ui;
    const tech = CurEmbattleMgr.getCurBattleData_techId(CurEmbattleMgr.getCurEmbattleQueueId());
    _settings.active = tech !== null;
    if (tech === null) return;
    const { keepsOrder = false, skillSort = [] } = carrierHelper.battleLineup;
    const rank = (pos: number) => (skillSort.includes(pos) ? skillSort.indexOf(pos) : skillSort.length + pos);
    _order.$skillOrder.showSkills(sortBy(carrierHelper.skillsOf(tech), [({ pos }) => rank(pos)]));
    _ruleOrder.$Toggle.isChecked = keepsOrder;
    _ruleReady.$Toggle.isChecked = !keepsOrder;
  }

  private saveOrder(skillSort: number[]): void {
    carrierHelper.setBattleLineup({ ...carrierHelper.battleLineup, skillSort }, () => this.showSettings());
  }

  _onRuleOrderTouchEnd(): void {
    this.saveRule(true);
  }

  _onRuleReadyTouchEnd(): void {
    this.saveRule(false);
  }

  private saveRule(keepsOrder: boolean): void {
    carrierHelper.setBattleLineup({ ...carrierHelper.battleLineup, keepsOrder }, () => this.showSettings());
  }
}
