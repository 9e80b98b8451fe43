/*
 * Lays out the popup for replaying a chapter: name and camps on top, two lines of text, the
 * rewards, the condition, and the buttons at the bottom. The names with an underscore are those
 * that mainLineChallengeResetPrefab fills or switches. The bottom strip holds two sets of pieces
 * in the same place, and that class decides which of them is visible.
 */
import { Button } from '../../engine/ui/Button';
import { amberButton, list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, has, picture, placed, richText, row, screen, text } from '../../foundation/layout/pieces';
import rewardIcon from '../../home/items/rewardIcon.layout';
import costCount from '../../home/prices/costCount.layout';
import { mainLineChallengeResetPrefab } from './mainLineChallengeResetPrefab';

const wide = { left: 0, right: 0 };
/**
 * The constant assertion keeps 'fit' a literal type instead of widening it to string.
 */
const line = { ...wide, size: 18, flow: 'fit', color: color.dim } as const;

/**
 * The closed button and the way there take 250 and 326 from opposite sides, so they need 576 of
 * inner width to stay apart. The cost begins hidden and appears only with the replay button.
 */
export default screen(mainLineChallengeResetPrefab, [
  popup('6_mainLine_10022', { width: 640, height: 456 }, [
    text('_txt_name', { left: 0, width: 460, top: 4, size: 26, bold: true }),
    row('camps', { right: 0, top: 0, width: 96, height: 44, justify: 'end' }, [
      picture('_img_camp0', '', { width: 44, height: 44 }),
      picture('_img_camp1', '', { width: 44, height: 44 }),
    ]),
    text('renown', { ...line, key: '6_mainLine_10023', top: 50, height: 28 }),
    text('goals', { ...line, key: '6_mainLine_10024', top: 80, height: 46 }),
    list('_rewards', { ...wide, top: 138, height: 100, horizontal: true, cell: rewardIcon }),
    framed('condition', 'ui/well', { ...wide, bottom: 72, height: 44 }, [
      richText('_txt_condition', { size: 18, align: 'center' }),
    ]),
    placed('_cost', costCount, { left: 0, bottom: 0, height: 56, active: false }),
    amberButton('_btn_replay', '6_mainLine_10022', { right: 0, bottom: 0, width: 400, height: 56, size: 24 }),
    framed('_btn_closed', 'ui/buttonOff', { left: 0, bottom: 0, width: 250, height: 56 }, [
      text('label', { key: '6_mainLine_10022', size: 22, bold: true, color: color.dim }),
    ]),
    framed('_btn_goTo', 'ui/buttonMain', { right: 0, bottom: 0, width: 326, height: 56, with: has(Button) }, [
      text('_txt_goTo', { left: 12, right: 12, size: 24, bold: true, align: 'center', color: color.onAmber }),
    ]),
  ]),
]);
