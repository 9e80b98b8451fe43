/*
 * Lays out the star-up popup. The upper half compares two cards of the same kind, now and next,
 * with an arrow between them. The lower half has the robot, the experience it brings and the
 * factory on the left, and the cost with its button on the right. `reinforceUpstarPrefab` fills
 * the named pieces.
 */
import { amberButton, popup } from '../../../foundation/layout/controls';
import { heading } from '../../../foundation/layout/figures';
import { color } from '../../../foundation/layout/look';
import { box, has, picture, placed, row, screen, text } from '../../../foundation/layout/pieces';
import itemIcon from '../../../home/items/itemIconPrefab.layout';
import reinforceFactoryPrefab from '../pieces/reinforceFactoryPrefab.layout';
import { SkillWords } from '../pieces/SkillWords';
import upstarItem from './reinforceUpstarItemPrefab.layout';
import { reinforceUpstarPrefab } from './reinforceUpstarPrefab';

/**
 * As wide as one card, so the cost column lines up with the `_next` card above it.
 */
const right = { right: 0, width: 396 };

/**
 * The cards are 242 high, so the lower half starts at 262. The name ends at 114 + 282 = 396, level
 * with the edge of the left card.
 */
export default screen(
  reinforceUpstarPrefab,
  [
    popup('4_reinforce16', { width: 900, height: 560 }, [
      placed('_now', upstarItem, { left: 0, top: 0 }),
      picture('arrow', 'ui/next', { top: 108, width: 18, height: 30, color: color.cyan }),
      placed('_next', upstarItem, { right: 0, top: 0 }),
      box('_topLayer', { left: 0, top: 262, width: 96, height: 96 }, [
        placed('_icon', itemIcon, { width: 96, height: 96 }),
      ]),
      text('_heroName', { size: 24, bold: true, left: 114, top: 270, width: 282 }),
      row('gain', { left: 114, top: 314, width: 282, height: 34, gap: 10 }, [
        text('word', { key: 'ui_robotExp', size: 18, color: color.dim }),
        text('_money', { size: 26, bold: true, color: '#7df08a' }),
      ]),
      placed('_bottomLayer1', reinforceFactoryPrefab, { left: 0, width: 396, bottom: 0 }),
      heading('4_reinforce17', { ...right, top: 262, align: 'left' }),
      row('_scrollview', { ...right, top: 290, height: 100, gap: 10 }),
      amberButton('_btnUpStar', '4_reinforce18', { ...right, bottom: 0, height: 58, size: 26 }),
    ]),
  ],
  { with: has(SkillWords) },
);
