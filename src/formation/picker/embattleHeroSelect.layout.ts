/*
 * Lays out the bench for embattleHeroSelect: a sliding box with handle, two filter buttons, a
 * button to clear the filters and the list of units. The box lies in a clipped window, which hides
 * what has slid out at the side. The two menus are placed outside that window, because they open
 * above it and would be cut off.
 */
import { Button } from '../../engine/ui/Button';
import { button, list } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  clipped,
  dressed,
  fill,
  framed,
  has,
  type Piece,
  picture,
  placed,
  screen,
  text,
  whole,
} from '../../foundation/layout/pieces';
import { campMenu, roleMenu } from '../../units/roster/unitTypes';
import embattleHero from './embattleHero.layout';
import { clearWidth, embattleHeroSelect } from './embattleHeroSelect';

const handleWidth = 44;
/**
 * The filter buttons start at 48 and are 112 wide, so they end at 160 and leave a gap of 8 before
 * 168.
 */
const listLeft = handleWidth + 124;

/** Opens a menu and names what was chosen in it. */
const choice = (name: string, label: string, top: number): Piece =>
  framed(name, 'ui/button', dressed({ left: handleWidth + 4, top, width: 112, height: 44 }, has(Button)), [
    text(label, { size: 17, weight: 600, left: 10, right: 24 }),
    picture('arrow', 'ui/next', { right: 9, width: 8, height: 13, angle: 90 }),
  ]);

/**
 * `_bench` has no size here; the class gives it the size of the whole node. With its anchor at the
 * left, its x is the position of the handle's left edge.
 */
export default screen(embattleHeroSelect, [
  clipped('window', whole, [
    box('_bench', { anchorX: 0 }, [
      fill('_btn_select', color.ink, dressed({ left: 0, top: 1, bottom: 0, width: handleWidth }, has(Button)), [
        picture('_arrow', 'ui/next', { width: 12, height: 20, color: color.cyan, angle: 180 }),
      ]),
      choice('_btnSelectRace', '_labRace', 6),
      choice('_btnSelectJob', '_labJob', 54),
      button('_btnAllHero', '3_embattleHeroSelect3', {
        left: listLeft,
        top: 7,
        width: clearWidth,
        height: 90,
        size: 17,
        active: false,
      }),
      list('_list', {
        left: listLeft,
        right: 8,
        top: 7,
        bottom: 7,
        cell: embattleHero,
        gap: 8,
        horizontal: true,
        empty: 'ui_noUnits',
        emptyIcon: 'ui/icon/mech',
      }),
    ]),
  ]),
  placed('_menuRace', campMenu, { left: handleWidth + 4, bottom: 110, active: false }),
  placed('_menuJob', roleMenu, { left: handleWidth + 4, bottom: 110, active: false }),
]);
