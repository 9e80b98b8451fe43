/*
 * Builds the chest for a goal of the guild's activity: picture, check, goal and dot, all driven by
 * guildBuildItemPrefab.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { has, type Piece, picture, placed, text, widget } from '../../foundation/layout/pieces';
import { guildBuildItemPrefab } from './guildBuildItemPrefab';

/**
 * The Button sits on the root, so the whole 92 by 104 reacts to a tap and not just the picture.
 */
const chest = widget(
  guildBuildItemPrefab,
  92,
  104,
  [
    picture('_chest', '$bundleRes/public/itemThing/gift_3', { top: 8, width: 62, height: 62 }),
    picture('_done', 'ui/check', { top: 24, width: 28, height: 28, color: color.green }),
    text('_labGoal', { bottom: 8, width: 92, size: 18, weight: 600, align: 'center' }),
    picture('_dot', 'ui/dot', { right: 14, top: 8, width: 16, height: 16 }),
  ],
  { with: has(Button) },
);

/** Stands on the bar where its goal is. */
export const activeBox = (name: string): Piece => placed(name, chest, { left: 0, top: 0 });
