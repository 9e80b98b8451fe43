/*
 * Builds the small reward of a gift pack, and the empty holder of the same size that
 * rechargeGiftItem puts in its row beforehand.
 */
import { box, placed, text, widget } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { giftReward } from './giftReward';

const size = 50;

/** Keeps a reward's place until its turn comes. */
export const rewardHolder = box('holder', { width: size, height: size });

/**
 * The number hangs 24 below the icon's square, outside the widget's own height.
 */
export default widget(giftReward, size, size, [
  placed('_icon', itemIcon, { width: size, height: size }),
  text('_labNum', { bottom: -24, width: size + 10, size: 18, weight: 600 }),
]);
