/*
 * Shows the techs in a list and, below it, how the skills of the team's tech are released. What is
 * shown comes from two sources: the tech from CurEmbattleMgr, the order and the rule from
 * carrierHelper.battleLineup. Changes go one way: a dragged order or a tapped rule is sent with
 * setBattleLineup, and its callback runs showSettings, which reads everything afresh. Events about
 * a new tech or carrier data lead to the same method.
 */
import { sortBy } from 'es-toolkit';
import { ToggleGroup } from '../../engine/ui/Toggle';
import { carrierHelper } from '../../fleet/carrier/carrierHelper';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { addToggle, list } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, has, type Piece, placed, row, screen, text, whole } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { CurEmbattleMgr } from '../CurEmbattleMgr';
import battleCfgCarrierTech from './battleCfgCarrierTech';
import skillOrder, { orderChanged } from './skillOrder';

/** The combat techs of the mother ship, and how it releases the skills of the one that the team has. */
export class battleCfgCarrierList extends Thor {
  override start(): void {
    const techs = rowsOf(AppMain.Invoke.Config, 'mothership_tech').map((row) => ({
      tech: row.type,
    }));
    // The second argument names the component that gets each `{ tech }` entry, so it has to match
    // the class of the cell.
    this.$ui._list.$ScrollViewE.initScrollview(techs, 'battleCfgCarrierTech');
    this.$ui._order.on(orderChanged, this.saveOrder, this);
    Event.on(EventKeyEnum.motherShip_setTechId, this.showSettings, this);
    Event.on(EventKeyEnum.CARRIERTEAMDETAIL, this.showSettings, this);
    this.showSettings();
  }

  /**
   * Keeps no state of its own, so it can run at any time and as often as needed.
   */
  private showSettings(): void {
    const { _list, _order, _ruleOrder, _ruleReady, _settings } = this.$ui;
    const tech = CurEmbattleMgr.getCurBattleData_techId(CurEmbattleMgr.getCurEmbattleQueueId());
    _settings.active = tech !== null;
    // With a tech the list stops 156 above the bottom, which holds the settings of 148 and a gap
    // of 8. Without one it takes the whole height. This has to happen before the return below, or
    // the gap would stay.
    _list.$Widget.place = { ...whole, bottom: _settings.active ? 156 : 0 };
    if (tech === null) return;
    // The defaults cover a lineup in which nothing has been saved yet: no fixed order, and skills
    // by their own position.
    const { keepsOrder = false, skillSort = [] } = carrierHelper.battleLineup;
    // Saved skills rank by their place in skillSort, the rest follow by pos. With skillSort [3, 1]
    // the positions 1, 2 and 3 get the ranks 1, 2 + 2 = 4 and 0, so the order shown is 3, 1, 2.
    const rank = (pos: number) => (skillSort.includes(pos) ? skillSort.indexOf(pos) : skillSort.length + pos);
    _order.$skillOrder.showSkills(sortBy(carrierHelper.skillsOf(tech), [({ pos }) => rank(pos)]));
    // One flag drives both toggles, so exactly one of them is set here.
    _ruleOrder.$Toggle.isChecked = keepsOrder;
    _ruleReady.$Toggle.isChecked = !keepsOrder;
  }

  /**
   * The lineup is sent whole. Spreading the old one first keeps the rule while the order changes,
   * and saveRule keeps the order in the same way.
   */
  private saveOrder(skillSort: number[]): void {
    carrierHelper.setBattleLineup({ ...carrierHelper.battleLineup, skillSort }, () => this.showSettings());
  }

  /**
   * Reached through its name, which belongs to the node `_ruleOrder`; a node and its handler have
   * to be renamed together.
   */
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

/**
 * Starts 24 below the top of the settings, which leaves room for the heading row of 20. Of the 148
 * in height 124 remain for the box.
 */
const rule = (name: string, title: string, words: string, left: number): Piece =>
  box(name, { left, top: 24, bottom: 0, width: 296, with: addToggle }, [
    framed('off', 'ui/panel', whole, [
      text('state', { key: '3_battleCfgCarrier14', size: 16, right: 12, top: 8, width: 70, color: color.dim }),
    ]),
    framed('on', 'ui/panelOn', whole, [
      text('state', { key: '3_battleCfgCarrier13', size: 16, right: 12, top: 8, width: 70, color: color.cyan }),
    ]),
    text('title', { key: title, size: 18, bold: true, left: 12, top: 7, width: 196 }),
    text('words', {
      key: words,
      size: 16,
      left: 12,
      right: 12,
      top: 34,
      height: 82,
      flow: 'fit',
      valign: 'top',
      color: color.dim,
    }),
  ]);

/**
 * The bottom of 156 is the same number that showSettings uses when a tech is set; change the two
 * together.
 */
export default screen(battleCfgCarrierList, [
  list('_list', { ...whole, bottom: 156, cell: battleCfgCarrierTech, gap: 6, stretch: true }),
  box('_settings', { left: 0, right: 0, bottom: 0, height: 148, with: has(ToggleGroup) }, [
    text('title', { key: '3_battleCfgCarrier21', size: 18, bold: true, left: 0, top: 0, width: 200 }),
    text('hint', {
      key: '3_battleCfgCarrier6',
      size: 16,
      left: 0,
      top: 25,
      width: 206,
      height: 40,
      flow: 'fit',
      valign: 'top',
      color: color.dim,
    }),
    placed('_order', skillOrder, { left: 0, bottom: 0 }),
    row('rule', { left: 226, top: 0, width: 600, height: 20, gap: 12, justify: 'start' }, [
      text('title', { key: '3_battleCfgCarrier22', size: 18, bold: true }),
      text('caption', { key: '3_battleCfgCarrier8', size: 16, color: color.dim }),
    ]),
    rule('_ruleReady', '3_battleCfgCarrier11', '3_battleCfgCarrier12', 226),
    rule('_ruleOrder', '3_battleCfgCarrier9', '3_battleCfgCarrier10', 530),
  ]),
]);
