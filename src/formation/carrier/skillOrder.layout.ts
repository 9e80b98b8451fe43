/*
 * Lays out three hidden frames for skill icons, all at the same spot, since `showSkills` of
 * `skillOrder` activates them and sets their x.
 */
import { color } from '../../foundation/layout/look';
import { box, framed, type Piece, picture, widget } from '../../foundation/layout/pieces';
import { skillOrder } from './skillOrder';

const skill =
  (name: string): Piece =>
  () => {
    const node = framed(name, 'ui/panel', { width: 58, height: 52, active: false }, [
      picture('sign', '', { width: 30, height: 30, color: color.cyan }),
    ])();
    return node;
  };

export default widget(skillOrder, 200, 56, [
  box('_row', { left: 30 }, [skill('_skill1'), skill('_skill2'), skill('_skill3')]),
]);
