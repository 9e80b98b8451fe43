/*
 * Lays out the money plate: a coin at the left and the amount set against the right.
 */
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { tradeItem1Prefab } from './tradeItem1Prefab';

/**
 * The coin ends at 8 + 30 = 38, so the text starts at 42.
 */
export default widget(tradeItem1Prefab, 160, 40, [
  framed('ground', 'ui/panel', whole),
  picture('icon', '$bundleRes/public/itemIconMin/coin_5', { left: 8, width: 30, height: 30 }),
  text('_labMoney', { left: 42, right: 14, size: 21, weight: 600, align: 'right' }),
]);
