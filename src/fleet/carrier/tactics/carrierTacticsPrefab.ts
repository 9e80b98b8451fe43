/*
 * Runs the tactics screen: five cells on a table, and a panel with the level, attributes, effects
 * and price of the chosen one. The field tactic is the only state kept here; levels and costs are
 * read afresh on each pass. A touch on a cell, a change of the carrier, bag or login events all
 * lead to updateUI(), which sets the cells, draws the lines and fills the panel. The main button
 * activates or raises the tactic, and the screen redraws when an event comes in.
 */
import { Graphics } from '../../../engine/draw/Graphics';
import { NodeEvent } from '../../../engine/node/Node';
import { tween } from '../../../engine/time/Tween';
import { netBattleHelper } from '../../../formation/netBattleHelper';
import { AppMain } from '../../../foundation/AppMain';
import { rowsOf } from '../../../foundation/config/Tables';
import { Help } from '../../../foundation/dialogs/Help';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { amberButton, button, lightAmber } from '../../../foundation/layout/controls';
import { heading } from '../../../foundation/layout/figures';
import { color } from '../../../foundation/layout/look';
import { box, column, framed, has, picture, placed, row, text } from '../../../foundation/layout/pieces';
import { openPopup } from '../../../foundation/loader/openPopup';
import { Thor } from '../../../foundation/ui/Thor';
import { fillRows } from '../../../foundation/widgets/lists/fillRows';
import { fullScreen } from '../../../home/fullScreen';
import { checkCosts, markCosts, showCosts } from '../../../home/prices/costs';
import attributeLine from '../attributeLine';
import { totalLevel } from '../FleetRules';
import { TACTICS_MANUAL } from '../materials';
import carrierIconTactics from './carrierIconTactics';
import carrierIconTacticsEffect from './carrierIconTacticsEffect';
import { activateTactic, attributesAt, effectsAt, folder, nameOf, raiseTactic, tacticPicture } from './tacticsDeeds';

/**
 * Has to equal the size of the _table box in the layout, because arrange() divides by it.
 */
const table = { width: 820, height: 620 };
/**
 * On a large screen the table stops growing here.
 */
const mostScale = 1.3;

/** The five tactics on the captain's table, and what the chosen one does for a team. */
export class carrierTacticsPrefab extends Thor {
  /**
   * 0 means that nothing is chosen yet; updateUI() then picks a tactic.
   */
  private tactic = 0;
  /**
   * An arrow function, because the cells call it as a member of their entry and this must still be
   * the screen.
   */
  private readonly choose = (tactic: number) => {
    this.tactic = tactic;
    this.updateUI();
  };

  override start(): void {
    Event.on(EventKeyEnum.CARRIERTEAMDETAIL, this.updateUI, this);
    Event.on(EventKeyEnum.change_bag_propertyList, this.updateUI, this);
    Event.on(EventKeyEnum.login_succ, this.updateUI, this);
    // The scale of the table depends on the room left by the screen, so each change of size needs
    // a new fit.
    this.node.on(NodeEvent.sizeChanged, this.arrange, this);
    // A first fit is needed even if the size never changes, and it is put off until after start().
    this.scheduleOnce(() => this.arrange(), 0);
    tween(this.$ui._ring).by(90, { angle: 360 }).forever().start();
    this.updateUI();
  }

  updateUI(): void {
    // Runs its right side only while tactic is 0, so a choice by the player survives later
    // updates. The first team's tactic comes first; without a team, or with a tacticsType of 0, it
    // is tactic 1.
    this.tactic ||= netBattleHelper.getSaveMainBattleTeamList()[0]?.tacticsType || 1;
    const { Carrier, carrierData } = AppMain.Invoke;
    const ids = Carrier.getDatasByTactics().map((row) => row.id);
    ids.forEach((id, index) => {
      const isChosen = id === this.tactic;
      // All cells get new entries, not just the touched one, so that the one chosen before loses
      // its light.
      this.$ui[`_tactic${index}`]?.$carrierIconTactics.setData({ id, isChosen, choose: this.choose });
    });
    this.$ui._total.$Label.string = totalLevel(carrierData.getCarrierTacticsInfo());
    this.drawLines(ids);
    this.showChosen();
  }

  /** From the middle of the table to each tactic, lit to those that are activated. */
  private drawLines(ids: number[]): void {
    // This runs on every update, so the old lines must go first or new ones would pile up on them.
    const lines = this.$ui._lines.$Graphics.clear();
    ids.forEach((id, index) => {
      // The cells and _lines are children of the same _table, so a cell's position serves as the
      // end of a line without conversion. That holds while _lines rests at the table's origin.
      const { x, y } = this.$ui[`_tactic${index}`];
      const isOpen = AppMain.Invoke.carrierData.isUnlockTactics(id);
      // Each line is stroked by itself, as colour, opacity and width differ between open and
      // locked tactics.
      lines
        .moveTo(0, 0)
        .lineTo(x, y)
        .stroke(isOpen ? color.cyan : color.line, isOpen ? 0.8 : 1, isOpen ? 3 : 2);
    });
  }

  /**
   * Fills the panel for the present tactic. The level and the price together decide its state: not
   * activated, can be raised, or at the top.
   */
  private showChosen(): void {
    const { $ui, tactic } = this;
    const { Config, Loader, carrierData } = AppMain.Invoke;
    const level = carrierData.getTacticsLevel(tactic);
    const cost = this.cost;
    Loader.loadSpriteFrame(tacticPicture(tactic), $ui._icon.$Sprite);
    $ui._name.$i18nLabel.init(nameOf(tactic));
    $ui._level.$Label.string = level ? `Lv.${level}` : '';
    $ui._desc.$i18nLabel.init(Config.getRowAttr('tactics', 'id', tactic, 'desc') ?? '');
    const [now, next] = [attributesAt(tactic, level), attributesAt(tactic, level + 1)];
    // The keys of both levels are merged, so an attribute that first appears at the next level is
    // listed too. With now { atk: 100 } and next { atk: 120, hp: 50 }, the lines are atk 100 to
    // 120 and hp 0 to 50.
    const attributes = Object.keys({ ...now, ...next });
    const lines = attributes.map((attr) => ({ attr, value: now[attr] ?? 0, next: next[attr] }));
    fillRows($ui._attributes, attributeLine, lines);
    // A skill's id is its tactic times 100 plus a number, so 305 belongs to tactic 3. All skills
    // are listed, and the cell greys those still locked.
    const skills = rowsOf(Config, 'tactics_skill')
      .map((row) => row.id)
      .filter((id) => Math.floor(id / 100) === tactic);
    fillRows(
      $ui._effects,
      carrierIconTacticsEffect,
      skills.map((skill) => ({ tactic, skill })),
    );
    // An empty price means the top only for an activated tactic; at level 0 it leaves the button
    // in place.
    const isTop = level > 0 && !cost.length;
    $ui._costName.$i18nLabel.init(isTop ? '' : level ? '6_carrier_10009' : '1_tactics_10005');
    const marked = markCosts(cost);
    showCosts($ui._cost, marked);
    // The button and the _top text occupy the same spot, so they get opposite values.
    $ui._btnMain.active = !isTop;
    $ui._top.active = isTop;
    // The reset is offered from level 2 on.
    $ui._btnReset.active = level > 1;
    // One item marked red is enough to put the light out; an empty price counts as payable.
    lightAmber(
      $ui._btnMain,
      marked.every(({ red }) => !red),
    );
    $ui._btnMain.getChildByName('label')!.$i18nLabel.init(level ? '1_tactics_10007' : '1_tactics_10004');
  }

  /**
   * The price of the next step. Activation is priced in the tactic's own row, a raise in the rule
   * for the current level. A missing row gives an empty list, which showChosen() reads as the top
   * once the level is above 0.
   */
  private get cost() {
    const { Carrier, Config, carrierData } = AppMain.Invoke;
    const level = carrierData.getTacticsLevel(this.tactic);
    if (!level) return Config.getRowAttr('tactics', 'id', this.tactic, 'cost') ?? [];
    return Carrier.rules.tacticsLevel(this.tactic, level)?.cost ?? [];
  }

  /**
   * Takes the tighter of the two ratios, so the table fits both ways. A _space of 1000 by 620
   * gives 1.22 and 1, so the scale is 1; 1230 by 930 gives 1.5 twice and is held at 1.3.
   */
  private arrange(): void {
    const { _space, _table } = this.$ui;
    _table.scale = Math.min(mostScale, _space.width / table.width, _space.height / table.height);
  }

  _onBtnMainTouchEnd(): void {
    // The price is worked out again at the touch, and nothing is sent when the check fails.
    if (!checkCosts(this.cost)) return;
    // A tactic with at least one effect at its present level is raised, one with none is
    // activated. This needs level 0 to have no effects and level 1 to have one.
    if (effectsAt(this.tactic, AppMain.Invoke.carrierData.getTacticsLevel(this.tactic)).length)
      raiseTactic(this.tactic);
    else activateTactic(this.tactic);
  }

  _onBtnResetTouchEnd(): void {
    // The popup gets the tactic chosen at the moment of the touch.
    openPopup(`${folder}carrierTacticsResetPrefab`, this.tactic);
  }

  _onBtnSynergyTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(`${folder}carrierTacticsFettersPrefab`, 'Canvas');
  }

  _onBtnHelpTouchEnd(): void {
    Help.i18nShow('ui_fleetTactics', 'ui_fleetTacticsHelp');
  }
}

/**
 * Both margins of the panel's pieces; spread first, so that top or bottom can follow.
 */
const sides = { left: 24, right: 24 };

/** Five places around the middle of the table, the first one above. */
const places = Array.from({ length: 5 }, (_, index) => {
  // Going down from 90 in steps of 72 puts the tactics clockwise in table order.
  const angle = ((90 - index * 72) * Math.PI) / 180;
  // Index 2 gives (176, -199) and index 3 gives (-176, -199), so the lower pair mirrors each
  // other. With cells of 158, the outermost reach 364 from the middle, inside the table's half
  // width of 410.
  return { centerX: Math.round(Math.cos(angle) * 300), centerY: Math.round(Math.sin(angle) * 224) - 18 };
});

/**
 * The _effects row holds three cells of 112 with gaps of 9, exactly the 354 between the margins.
 * _space keeps 434 free on the right for the panel, which takes 402 + 16 of it.
 */
export default fullScreen(
  carrierTacticsPrefab,
  { title: 'ui_fleetTactics', help: '_btnHelp', currencies: [TACTICS_MANUAL], home: true },
  [
    box('_space', { left: 16, right: 434, top: 72, bottom: 16 }, [
      box('_table', { width: 820, height: 620 }, [
        picture('_ring', 'ui/unit/standRing', { centerY: -18, width: 560, height: 560, opacity: 60 }),
        box('_lines', { width: 10, height: 10, with: has(Graphics) }),
        framed('middle', 'ui/panelAmber', { centerY: -18, width: 232, height: 150 }, [
          text('word', {
            key: 'ui_fleetTotal',
            size: 16,
            color: color.dim,
            left: 8,
            right: 8,
            top: 12,
            align: 'center',
          }),
          text('_total', { size: 44, bold: true, left: 8, right: 8, top: 32, height: 52, align: 'center' }),
          button('_btnSynergy', '1_tactics_10018', { width: 176, height: 46, bottom: 12, size: 19 }),
        ]),
        ...places.map((place, index) => placed(`_tactic${index}`, carrierIconTactics, place)),
      ]),
    ]),
    framed('panel', 'ui/panelBig', { right: 16, top: 84, bottom: 24, width: 402, safe: true }, [
      picture('_icon', '', { left: 24, top: 18, width: 68, height: 68 }),
      text('_name', { size: 27, bold: true, left: 108, right: 24, top: 18 }),
      text('_level', { size: 22, weight: 600, color: color.cyan, left: 108, top: 54, width: 80 }),
      button('_btnReset', '1_tactics_10001', { right: 24, top: 50, width: 130, height: 40, size: 17 }),
      text('_desc', { size: 17, color: color.dim, ...sides, top: 100 }),
      heading('1_tactics_10002', { ...sides, top: 134 }),
      column('_attributes', { ...sides, top: 158, height: 80, gap: 4 }),
      heading('1_tactics_10003', { ...sides, top: 212 }),
      row('_effects', { ...sides, top: 236, height: 92, gap: 9 }),
      text('_costName', { size: 16, weight: 600, color: color.dim, ...sides, top: 350 }),
      row('_cost', { ...sides, top: 376, height: 100, justify: 'center' }),
      amberButton('_btnMain', '1_tactics_10007', { ...sides, bottom: 22, height: 54, size: 24 }),
      text('_top', {
        key: '1_tactics_10009',
        size: 22,
        weight: 600,
        color: color.amber,
        ...sides,
        bottom: 36,
        align: 'center',
      }),
    ]),
  ],
);
