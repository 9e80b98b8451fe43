/*
 * Lays out a unit's shadow, figure and plate for embattleHeroSpine. The skeleton has a box of its
 * own inside the figure's, so that its scale and fade stay apart from the mirroring and the drop.
 */
import { Skeleton } from '../../engine/skeleton/Skeleton';
import { box, fill, has, type Piece, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { embattleHeroSpine } from './embattleHeroSpine';

/**
 * The edge is what remains visible around the inner fill, which is inset by 1.
 */
const ground = (name: string, edge: string, inside: string): Piece =>
  fill(name, edge, whole, [fill('inside', inside, { left: 1, right: 1, top: 1, bottom: 1 })]);

/** Its middle is the point between the feet. */
export default widget(embattleHeroSpine, 0, 0, [
  picture('shadow', 'ui/unitShadow', { width: 190, height: 44 }),
  box('_figure', {}, [box('_spine', { with: has(Skeleton) })]),
  box('_plate', { width: 96, height: 30 }, [
    ground('_own', '#3b8ea3', '#0d2a38'),
    ground('_foe', '#a8493f', '#3d191c'),
    picture('_imgRace', '', { left: 2, width: 26, height: 26 }),
    text('_labLv', { size: 21, bold: true, left: 29, right: 5, align: 'right' }),
  ]),
]);
