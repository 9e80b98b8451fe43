/*
 * Lays out one chapter of the list as a tree of named parts, with a pressable face, a hidden block
 * for what can be done, and the texts around them. The item's code reaches the parts by these
 * names through `$ui`, so a renamed part has to be renamed there too. Pictures with an empty path
 * get their image only when data is shown.
 */
import { Reminder } from '../../data/Reminder';
import type { Sprite } from '../../engine/draw/Sprite';
import type { Node } from '../../engine/node/Node';
import { Button } from '../../engine/ui/Button';
import { amberButton, button, list, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import rewardIcon from '../../home/items/rewardIcon.layout';
import { narrow, principalLineChapterInfoItem } from './principalLineChapterInfoItem';

const height = 520;
const corner = 22;

/**
 * The item's `show` uses both the button and the reminder of `_face`, so neither may be left out.
 */
const pressable = (node: Node) => {
  node.addComponent(Button).pressedScale = 0.98;
  node.addComponent(Reminder);
};
/** The frame keeps its corners while the chapter spreads. */
const sliced = (node: Node & { $Sprite?: Sprite }) => {
  // 22 units at each side keep their size, and only the middle stretches when the width grows.
  node.$Sprite!.insets = [corner, corner, corner, corner];
};

/**
 * `_btn_start` and `_btn_again` share one place, which works because the item never shows both at
 * once. The 236 units of `_more` hold the panel of 166 and a button of 56, with 14 between them.
 */
export default widget(principalLineChapterInfoItem, narrow, height, [
  box('_face', { ...whole, with: pressable }, [
    picture('_img_who', '', whole),
    picture('_edge', 'ui/cards/edge', { ...whole, with: sliced }),
    redDot({ right: -3, top: -5 }),
  ]),
  text('_txt_number', {
    ...{ left: 20, right: 12, top: 18, size: 18, weight: 600, color: color.amber },
    outline: { color: color.ink, width: 4 },
  }),
  picture('_img_lock', 'ui/icon/lock', { width: 48, height: 48 }),
  box('_more', { left: 20, right: 20, bottom: 100, height: 236, active: false }, [
    framed('_replay', 'ui/panel', { left: 0, right: 0, top: 0, height: 166 }, [
      text('rewardsTitle', { key: '1_reversi_event_100018', left: 14, right: 14, top: 8, size: 18, weight: 600 }),
      list('_rewards', { left: 14, right: 14, top: 34, height: 100, horizontal: true, cell: rewardIcon }),
      text('_txt_warn', { left: 14, right: 14, top: 139, size: 16, color: color.dim }),
    ]),
    amberButton('_btn_start', '1_reversi_event_100016', { right: 0, bottom: 0, width: 240, height: 56, size: 24 }),
    button('_btn_again', '1_reversi_event_100019', { right: 0, bottom: 0, width: 240, height: 56, size: 22 }, [
      picture('_img_price', '', { right: 52, width: 30, height: 30 }),
      text('_txt_price', { right: 12, width: 38, size: 20, bold: true }),
    ]),
  ]),
  text('_txt_name', { left: 20, right: 12, bottom: 44, height: 34, size: 24, bold: true }),
  text('_txt_state', { left: 20, right: 12, bottom: 18, size: 16, weight: 600 }),
]);
