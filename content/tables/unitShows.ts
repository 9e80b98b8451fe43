/*
 * Derives the anchor points of each skeleton from its side view, for units, robots and monsters.
 */
import { measuresOf } from '../../art/units/sideView';
import { monster } from './monsters';
import { hero } from './units';

/** Where effects, hits and bars stand on a unit's skeleton. */
export interface SpineAnimetorRow {
  id: string;
  model_height: number;
  hit_pos: [number, number];
  hpbar_move: [number, number];
  buff_head_pos: [number, number];
  buff_body_pos: [number, number];
}

/**
 * Skeletons that several monsters share get a row each, with equal values.
 */
export const spineAnimetor: SpineAnimetorRow[] = [
  ...hero.map(({ spineBones }) => spineBones),
  ...monster.map(({ spine }) => spine),
].map((id) => {
  const { top, head, core } = measuresOf(id);
  return {
    id,
    model_height: top,
    hit_pos: [0, core],
    hpbar_move: [0, top + 12],
    buff_head_pos: [head[0], top - 8],
    buff_body_pos: [0, 150],
  };
});
