/*
 * Shows whether a mother ship has the energy for a skill. Each new state passes through show,
 * which reads the skill's cost and icon from the config and sets all parts from the one comparison
 * of energy and cost. Nothing is kept between calls, so a state must always come whole.
 */
import { AppMain } from '../../foundation/AppMain';
import { progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { picture, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import type { BattleSide } from '../../net/protocol';

/**
 * The bar's colour by side; its keys are the values of teamId.
 */
const sideTint = { 1: color.cyan, 2: '#ff7a4d' } as const;

interface ShipSkillState {
  teamId: BattleSide;
  /** The ship's. */
  id: number;
  /**
   * The row of the mothership_skill table that gives both cost and icon.
   */
  skillId: number;
  shipEnergy: number;
}

/**
 * Opacity out of 255 for the icon of a skill that isn't ready.
 */
const dimmed = 115;

/** A skill of a mother ship: lit when the energy is there, else with a bar of what has been gathered. */
export class battleShipSkillIcon extends DataThor<ShipSkillState> {
  protected override show({ teamId, skillId, shipEnergy }: ShipSkillState): void {
    const { _cell, _ready, _icon, _gathered } = this.$ui;
    const { Config, Loader } = AppMain.Invoke;
    // A skill without a cost in the table counts as free, and so as ready at any energy from 0 up.
    const cost = Config.getRowAttr('mothership_skill', 'id', skillId, 'energy') ?? 0;
    const sign = Config.getRowAttr('mothership_skill', 'id', skillId, 'icon') ?? 'skill';
    const isReady = shipEnergy >= cost;
    // The two cells lie on each other, so exactly one of them is switched on.
    _cell.active = !isReady;
    _ready.active = isReady;
    _icon.opacity = isReady ? 255 : dimmed;
    _gathered.active = !isReady;
    _gathered.$ProgressBar.bar!.$Sprite.color = sideTint[teamId];
    // With 30 of 120 gathered the bar stands at 0.25. A cost of 0 is set apart, as the division
    // would give no usable number.
    _gathered.$ProgressBar.progress = cost ? shipEnergy / cost : 1;
    Loader.loadSpriteFrame(`ui/icon/${sign}`, _icon.$Sprite);
  }
}

export default widget(battleShipSkillIcon, 42, 42, [
  picture('_cell', 'ui/hudSkill', { width: 42, height: 42 }),
  picture('_ready', 'ui/hudSkillReady', { width: 42, height: 42, active: false }),
  picture('_icon', '', { width: 26, height: 26, centerY: 1 }),
  progressBar('_gathered', { width: 34, height: 3, bottom: 4 }),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    battleShipSkillIcon: battleShipSkillIcon;
  }
}
