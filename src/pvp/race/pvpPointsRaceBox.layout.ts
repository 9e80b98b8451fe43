/*
 * Lays out one reward box for pvpPointsRaceBox, which chooses between the two chests, sets the
 * numbers and shows glow, tick, dot and bubble. Everything that depends on the player's progress
 * starts inactive, so an untouched box looks closed.
 */
import { Button } from '../../engine/ui/Button';
import { redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { rewards } from '../../home/items/rewardRow';
import { pvpPointsRaceBox } from './pvpPointsRaceBox';

/**
 * Shared by both chests, so that the picture doesn't jump when the open one takes the place of the
 * closed one.
 */
const chest = { top: 0, width: 76, height: 76 };
/**
 * The look of the number on either chest; `bottom` is overridden with -28 there, which puts it
 * below the picture.
 */
const count = { bottom: 0, size: 17, bold: true } as const;

/** A box on the bar of challenges; its bubble tells what is in it. */
export default widget(pvpPointsRaceBox, 84, 104, [
  picture('_glow', 'ui/glow', { top: -12, width: 104, height: 104, color: color.amber, shines: true, active: false }),
  picture('_closed', '$bundleRes/public/itemIcon/chest_1', { ...chest, with: has(Button) }, [
    text('_labClosed', { ...count, bottom: -28, color: color.dim }),
  ]),
  picture('_open', '$bundleRes/public/itemIcon/chest_4', { ...chest, active: false, with: has(Button) }, [
    text('_labOpen', { ...count, bottom: -28 }),
  ]),
  picture('_tick', 'ui/check', { top: 24, width: 28, height: 28, active: false }),
  redDot({ right: 6, top: 8 }),
  box('_bubble', { bottom: 108, width: 250, height: 116, active: false }, [
    framed('ground', 'ui/panelOn', { ...whole, blocks: true }),
    picture('_pointer', 'ui/arrow', { bottom: -14, width: 20, height: 16, color: color.cyan, angle: 180 }),
    text('_labBubble', { left: 10, right: 10, top: 10, size: 17, align: 'center', color: color.cyan }),
    rewards('_rewards', { bottom: 12, width: 230, size: 64, most: 3, justify: 'center' }),
  ]),
]);
