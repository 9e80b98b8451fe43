/*
 * Lays out the level-up popup in two columns. The left one holds what the robot is: icon, name,
 * stars, skill and milestones. The right one holds what the next level changes, what it costs, and
 * the button. Pieces whose names begin with an underscore are looked up by `reinforceUplevPrefab`,
 * so a rename has to be made in both places.
 */
import { Skeleton } from '../../../engine/skeleton/Skeleton';
import { amberButton, list, popup } from '../../../foundation/layout/controls';
import { figure, heading } from '../../../foundation/layout/figures';
import { color } from '../../../foundation/layout/look';
import {
  box,
  fill,
  has,
  type Piece,
  picture,
  placed,
  richText,
  row,
  screen,
  text,
} from '../../../foundation/layout/pieces';
import itemIcon from '../../../home/items/itemIconPrefab.layout';
import { starRow } from '../../../units/pieces/starRow';
import robotMilestone from '../pieces/robotMilestone.layout';
import { SkillWords } from '../pieces/SkillWords';
import { reinforceUplevPrefab } from './reinforceUplevPrefab';

/**
 * Spread into the pieces of a column to give them one edge and width. Values written after the
 * spread win, so a piece can still override them.
 */
const left = { left: 0, width: 390 };
const right = { right: 0, width: 420 };

/** A figure now and after the next level. */
const change = (key: string, now: string, next: string, top: number): Piece =>
  box('change', { ...right, top, height: 62 }, [
    fill('ground', color.ink, { left: 0, right: 0, top: 0, bottom: 0, opacity: 150 }),
    text('name', { key, size: 18, color: color.dim, left: 18, width: 150 }),
    text(now, { size: 24, weight: 600, color: color.dim, right: 172, width: 90 }),
    picture('arrow', 'ui/next', { right: 136, width: 11, height: 18, color: color.cyan }),
    figure(next, { size: 32, right: 18, width: 104, color: '#7df08a' }),
  ]);

/**
 * The two change boxes are 62 high at 0 and 70, which leaves 8 between them, and the level cap
 * text follows at 142. `_scrollviewCost` starts empty and is filled by `showCosts`. The two
 * skeleton boxes, one at the icon and one over the right column, are there for the shine after a
 * level-up. `SkillWords` sits on the root of the screen.
 */
export default screen(
  reinforceUplevPrefab,
  [
    popup('4_reinforce26', { width: 900, height: 574 }, [
      box('_topLayer', { left: 0, top: 0, width: 96, height: 96 }, [
        placed('_icon', itemIcon, { width: 96, height: 96 }),
        box('_spine_node', { centerY: 110, with: has(Skeleton) }),
      ]),
      text('_heroName', { size: 24, bold: true, left: 114, top: 2, width: 276 }),
      placed('_starsPrefab', starRow(22), { left: 111, top: 38 }),
      text('_cdLb', { size: 18, color: color.dim, left: 114, top: 70, width: 276 }),
      row('arrival', { ...left, top: 111, height: 24, gap: 12 }, [
        heading('4_reinforce6', {}),
        text('_approach', { size: 18 }),
      ]),
      heading('4_reinforce7', { left: 0, top: 140 }),
      richText('_approachEffect', { size: 18, ...left, top: 164 }),
      heading('4_reinforce31', { left: 0, top: 244 }),
      list('_scrollview', { ...left, top: 270, bottom: 0, cell: robotMilestone, gap: 4, stretch: true }),
      change('4_reinforce28', '_nowLev', '_nextLev', 0),
      change('4_reinforce29', '_nowAtr', '_nextAtr', 70),
      text('_maxLevLb', { size: 17, color: color.dim, ...right, top: 142, align: 'left' }),
      heading('4_reinforce32', { right: 0, width: 420, top: 222, align: 'left' }),
      row('_scrollviewCost', { ...right, top: 250, height: 100, gap: 10 }),
      box('_spine_node1', { right: 70, top: -40, with: has(Skeleton) }),
      amberButton('_btnStrong', '4_reinforce33', { ...right, bottom: 0, height: 58, size: 26 }),
    ]),
  ],
  { with: has(SkillWords) },
);
