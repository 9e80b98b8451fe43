/*
 * Lays out a small camp button, a panel with a hidden selection frame and a dimmed sign, and
 * offers a factory that places it under a name made from the camp number and hands that number to
 * its component.
 */
import type { Node } from '../../engine/node/Node';
import { Button } from '../../engine/ui/Button';
import { framed, has, type Piece, picture, placed, whole, widget } from '../../foundation/layout/pieces';
import { assemblingProfessionPrefab } from './assemblingProfessionPrefab';

const layout = widget(
  assemblingProfessionPrefab,
  60,
  48,
  [
    framed('ground', 'ui/panel', whole),
    framed('_img_select', 'ui/cellOn', { ...whole, active: false }),
    picture('_sign', '', { width: 36, height: 36, opacity: 140 }),
  ],
  { with: has(Button) },
);

export default layout;

export const campButton = (camp: number): Piece =>
  placed(`camp${camp}`, layout, {
    with: (node: Node) => node.getComponent(assemblingProfessionPrefab)!.setData(camp),
  });
