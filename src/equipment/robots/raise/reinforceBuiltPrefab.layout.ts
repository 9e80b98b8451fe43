/*
 * Lays out the band that presents a robot: the figure on a stand with rays behind it on the left,
 * its name, power and skill on the right. The figure's side sits in `_shaken`, so a shake moves
 * the scene and leaves the words still. `room` clips it, as the rays measure 1300 each way.
 */
import { Skeleton } from '../../../engine/skeleton/Skeleton';
import { figure, heading, inThousands } from '../../../foundation/layout/figures';
import { color } from '../../../foundation/layout/look';
import { box, clipped, fill, has, picture, richText, text, whole } from '../../../foundation/layout/pieces';
import { resultBand } from '../../../foundation/layout/resultBand';
import { ShakeNode } from '../../../foundation/widgets/ShakeNode';
import { reinforceBuiltPrefab } from './reinforceBuiltPrefab';

/**
 * The `words` box has this width around 300, so it reaches from 60 to 540 right of the middle. The
 * skill's description wraps at the same width.
 */
const width = 480;
/**
 * The shared centre of rays, stand, flare and robot, left of the middle. The stand, 530 wide,
 * reaches from -605 to -75 and so stays clear of the words.
 */
const stage = -340;

export default resultBand(reinforceBuiltPrefab, '7_reinforce2', 440, [
  clipped('room', whole, [
    box('_shaken', { ...whole, with: has(ShakeNode) }, [
      picture('_rays', 'ui/unit/rays', { centerX: stage, width: 1300, height: 1300, opacity: 130 }),
      picture('stand', 'ui/unit/stand', { centerX: stage, centerY: -176, width: 530, height: 140 }),
      picture('_flare', 'ui/glow', {
        ...{ centerX: stage, centerY: -160, width: 760, height: 240, color: color.amber, active: false },
      }),
      box('_unit', { centerX: stage, centerY: -164 }, [box('_spine', { scale: 1.3, with: has(Skeleton) })]),
    ]),
  ]),
  box('words', { centerX: 300, top: 0, width, height: 400 }, [
    text('_labName', { size: 38, bold: true, left: 0, right: 0, top: 44 }),
    heading('4_reinforce2', { left: 0, top: 104 }),
    figure('_power', { size: 46, left: 0, width: 260, top: 124, color: color.amber }, inThousands),
    fill('line', color.line, { left: 0, right: 0, top: 192, height: 1 }),
    picture('_icon', '', { left: 0, top: 212, width: 72, height: 72 }),
    text('_skill', { size: 22, bold: true, left: 90, right: 0, top: 214 }),
    text('_approach', { size: 17, left: 90, right: 0, top: 246, color: color.dim }),
    richText('_approachEffect', { size: 18, left: 0, top: 298, maxWidth: width }),
  ]),
]);
