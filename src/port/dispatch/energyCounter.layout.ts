/*
 * Lays out the energy counter: icon, name and count over a thin bar with two strips. `_barExtra`
 * hangs at the right end with no width until `energyCounter` widens it.
 */
import { ProgressBar } from '../../engine/ui/ProgressBar';
import { color } from '../../foundation/layout/look';
import { fill, framed, has, picture, richText, text, whole, widget } from '../../foundation/layout/pieces';
import { energyCounter } from './energyCounter';

/** The bar of what the cap holds, and over it what goes beyond, from the far end. */
export default widget(energyCounter, 268, 44, [
  framed('ground', 'ui/panel', whole),
  picture('_energyIcon', '', { left: 6, width: 34, height: 34, blocks: true }),
  text('name', { key: '1_spacePort_100006', size: 16, left: 46, top: 5, width: 118, color: color.dim }),
  richText('_labEnergy', { right: 14, top: 4, width: 150, height: 24, size: 19, weight: 700, align: 'right' }),
  fill(
    '_barEnergy',
    color.ink,
    {
      left: 46,
      right: 14,
      bottom: 7,
      height: 6,
      with: (node) => {
        has(ProgressBar)(node);
        // Tells the component which of the two strips follows `progress`. The child is looked up
        // by name, so it must exist when `with` runs.
        node.getComponent(ProgressBar)!.bar = node.getChildByName('bar');
      },
    },
    [fill('bar', color.cyan, { height: 6 }), fill('_barExtra', color.amber, { right: 0, width: 0, height: 6 })],
  ),
]);
