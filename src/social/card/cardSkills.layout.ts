/*
 * Lays out two cells: a square one with an icon for a ship skill, and a wider one with a name
 * above a level for a tactics skill.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { pvpPointsRaceUserInfoSkill, userInfoTacticsSkill } from './cardSkills';

/**
 * Goes to the ship cell alone, whose class has a touch handler.
 */
const pressable = { with: has(Button) };

export const shipSkill = widget(
  pvpPointsRaceUserInfoSkill,
  60,
  60,
  [framed('ground', 'ui/cell', whole, [picture('_icon', '', { width: 38, height: 38, color: color.cyan })])],
  pressable,
);

export const tacticsSkill = widget(userInfoTacticsSkill, 116, 60, [
  framed('ground', 'ui/cell', whole, [
    text('_labName', { left: 8, right: 8, top: 7, size: 16, weight: 600, align: 'center' }),
    text('_labLevel', { left: 8, right: 8, bottom: 7, size: 16, align: 'center', color: color.dim }),
  ]),
]);
