/*
 * Lays out a bag cell. Icon and pieces bar sit together in `_face`, so that setChosen can scale
 * them as one while the frame and the lit ground keep their size.
 */
import { Button } from '../../engine/ui/Button';
import { redDot } from '../../foundation/layout/controls';
import { box, framed, has, picture, placed, widget } from '../../foundation/layout/pieces';
import itemIcon from '../items/itemIconPrefab.layout';
import { bagItem } from './bagItem';
import { piecesBar } from './piecesBar';

export default widget(
  bagItem,
  100,
  100,
  [
    picture('_frame', '', { width: 100, height: 100 }),
    framed('_chosen', 'ui/cellOn', { width: 100, height: 100, active: false }),
    box('_face', { width: 100, height: 100 }, [placed('_icon', itemIcon), piecesBar]),
    redDot({ right: 0, top: 0 }),
  ],
  { with: has(Button) },
);
