/*
 * Builds the small piece for one hero of a team, with a button on the whole of it.
 */
import { Button } from '../../engine/ui/Button';
import { fill, framed, has, placed, whole, widget } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { tints } from '../versus/duelist.layout';
import { pvpEliteInteractHero } from './pvpEliteInteractHero';

/**
 * The icon's 54 and the strip's 3 make up the height of 57. Both strips lie in the same place.
 */
export default widget(
  pvpEliteInteractHero,
  54,
  57,
  [
    framed('empty', 'ui/well', whole),
    placed('_icon', itemIcon, { top: 0, width: 54, height: 54 }),
    fill('_left', tints.left, { left: 0, right: 0, bottom: 0, height: 3 }),
    fill('_right', tints.right, { left: 0, right: 0, bottom: 0, height: 3 }),
  ],
  { with: has(Button) },
);
