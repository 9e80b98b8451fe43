/*
 * Lays out one bench cell for embattleHero. What belongs to the unit's portrait sits in `_card`,
 * which is grayed as one when the unit is dead; damage text, tick, team badge and lock stand
 * outside it. The touch area comes last and covers the whole cell.
 */
import { Button } from '../../engine/ui/Button';
import { progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, clipped, framed, has, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import { starRow } from '../../units/pieces/starRow';
import { embattleHero } from './embattleHero';

/**
 * The window is 94 by 84 and its pictures hang from the top, so the bust of 118 shows its upper
 * part and loses 34 below. The level and the damage bar share the bottom edge until the class
 * moves the level.
 */
export default widget(embattleHero, 98, 88, [
  box('_card', { ...whole }, [
    framed('ground', 'ui/panel', whole),
    framed('_chosenGround', 'ui/panelOn', { ...whole, active: false }),
    clipped('window', { left: 2, right: 2, top: 2, bottom: 2 }, [
      picture('_imgColor', '', { top: 0, width: 96, height: 130 }),
      picture('_imgBust', '', { top: 0, width: 94, height: 118 }),
    ]),
    picture('foot', 'ui/benchFoot', { left: 2, right: 2, bottom: 2, height: 42 }),
    picture('_imgRace', '', { left: 4, top: 5, width: 24, height: 24 }),
    placed('_stars', starRow(15, 'center'), { bottom: 24 }),
    text('_labLv', {
      ...{ size: 17, bold: true, left: 4, right: 4, bottom: 2, align: 'center' },
      outline: { color: color.shade, width: 3 },
    }),
    progressBar('_hp', { bottom: 2, width: 88, height: 18, tint: color.green, active: false }),
  ]),
  text('_labHp', { size: 16, bold: true, bottom: 1, width: 80, active: false }),
  picture('_chosen', 'ui/benchTick', { right: 0, top: 0, width: 34, height: 34, active: false }),
  picture('_queue', '', { top: 4, right: 2, width: 62, height: 22, active: false }, [
    text('_labQueue', { size: 16, bold: true, left: 4, right: 4, align: 'center' }),
  ]),
  picture('_lock', 'ui/lock', { width: 26, height: 30, active: false }),
  box('_imgTouch', { ...whole, with: has(Button) }),
]);
