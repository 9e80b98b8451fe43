/*
 * Lays out the popup about a running research: picture at the left, name, time left, bar and
 * rewards beside it, and two buttons below, the amber one to finish.
 */
import { amberButton, button, list, popup, progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { picture, placed, screen, text } from '../../foundation/layout/pieces';
import rewardItem from '../../home/items/rewardItem.layout';
import costCount from '../../home/prices/costCount.layout';
import { reserchDetailsPrefab } from './reserchDetailsPrefab';

/**
 * The price is centred over the finish button: 50 + 130 / 2 = 115 from the right, half of the
 * button's 230. The underscored names are those that the class reads from $ui, so rename them in
 * both places.
 */
export default screen(
  reserchDetailsPrefab,
  [
    popup('7_reserch19', { width: 620, height: 446 }, [
      picture('glow', 'ui/glow', { left: 0, top: 0, width: 220, height: 220, color: color.cyan, opacity: 90 }),
      picture('_data', '', { left: 10, top: 8, width: 200, height: 200 }),
      text('_name', { size: 26, bold: true, left: 236, right: 0, top: 6 }),
      text('_time', { size: 34, bold: true, left: 236, right: 0, top: 42, height: 46 }),
      progressBar('_bar', { left: 236, right: 0, top: 94, height: 10 }),
      list('_rewards', { left: 236, right: 0, top: 112, height: 166, horizontal: true, cell: rewardItem }),
      placed('_price', costCount, { right: 50, bottom: 62, width: 130 }),
      button('_btnCancel', '3_common1', { left: 30, bottom: 0, width: 230 }),
      amberButton('_btnFinish', '7_reserch9', { right: 0, bottom: 0, width: 230 }),
    ]),
  ],
  { blocks: true },
);
