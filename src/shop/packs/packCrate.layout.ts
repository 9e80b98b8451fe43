/*
 * Lays out a crate in two states, open and shut, of which the open one shows at first. The things
 * stand between the back and front pictures, so the front covers their lower parts.
 */
import { box, picture, whole, widget } from '../../foundation/layout/pieces';
import { packCrate } from './packCrate';

const thing = (name: string, height: number, angle: number) =>
  picture(name, '', { bottom: height, width: 90, height: 90, angle });

/** Its floor is 28 above its lower edge. */
export default widget(
  packCrate,
  330,
  300,
  [
    box('_crate', whole, [
      box('_open', whole, [
        picture('_back', '', whole),
        thing('_thing0', 150, 9),
        thing('_thing1', 134, 0),
        thing('_thing2', 150, -9),
        picture('_front', '', whole),
      ]),
      picture('_shut', '', { ...whole, active: false }),
    ]),
  ],
  { anchorY: 28 / 300 },
);
