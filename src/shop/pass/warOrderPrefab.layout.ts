/*
 * Lays out the full screen of the battle passes: the belts fill it from 138 down, with the tabs at
 * the upper left and the time left at the upper right.
 */
import { color } from '../../foundation/layout/look';
import { picture, placed, row, text } from '../../foundation/layout/pieces';
import { countdown } from '../../foundation/widgets/Countdown';
import { fullScreen } from '../../home/fullScreen';
import passBelts from './passBelts.layout';
import { warOrderPrefab } from './warOrderPrefab';

/**
 * The tabs end at 78 + 50 = 128, which leaves 10 above the belts. The _tags row is empty here,
 * because updateUI fills it with a tab for each listed pass.
 */
export default fullScreen(
  warOrderPrefab,
  {
    title: 'ui_seasonPass',
    currencies: [2, 3],
    home: true,
    background: picture('plant', '$bundleRes/public/bg/img_plant', { width: 1700, height: 960 }),
  },
  [
    placed('_belts', passBelts, { left: 0, right: 0, top: 138, bottom: 0 }),
    row('_tags', { left: 16, top: 78, width: 560, height: 50, safe: true }),
    row('time', { right: 16, top: 90, width: 420, height: 24, justify: 'end', safe: true }, [
      picture('clock', 'ui/icon/clock', { width: 22, height: 22, color: color.cyan }),
      text('_labCaption', { size: 18, color: color.dim }),
      countdown('_labTime', { size: 18, weight: 600, color: color.cyan }),
    ]),
  ],
);
