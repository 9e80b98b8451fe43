/*
 * Lays out the strengthening page from top to bottom: the levels, two progress bars, the gains,
 * the list of materials and a footer with the count, the need and the buttons. equipStrongPrefab
 * is the component behind it. The list stretches between fixed insets, so it takes up whatever
 * height the panel has left.
 */
import type { Node } from '../../engine/node/Node';
import { Skeleton } from '../../engine/skeleton/Skeleton';
import { ProgressBar } from '../../engine/ui/ProgressBar';
import { amberButton, button, list, progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  dressed,
  fill,
  framed,
  has,
  picture,
  richText,
  row,
  screen,
  text,
  whole,
} from '../../foundation/layout/pieces';
import equip_item1 from './equip_item1.layout';
import { equipStrongPrefab } from './equipStrongPrefab';

/**
 * Inset from the panel's sides, shared by the levels, bars, gains, list and footer.
 */
const edge = 20;
/** Without a ground: it lies over the bar of what is to come. */
const bar = (node: Node) => {
  // Finds the fill by its name, so `_pro2` must keep a child called 'bar'.
  node.addComponent(ProgressBar).bar = node.getChildByName('bar');
};

/**
 * Both bars take the same 12 pixels of height, one upon the other. `_btn_up_equip` and
 * `_btn_up_max` also share one place, so showing both would lay one over the other. The footer's
 * buttons are placed from the right: 196 and a gap of 8 give 204 for `_btn_all`, and its 134 with
 * another 8 give 346 for `_btn_clear`. The list ends 92 above the bottom, 18 clear of the footer,
 * which reaches up to 16 + 58 = 74. `_spine_node` starts inactive.
 */
export default screen(equipStrongPrefab, [
  framed('panel', 'ui/panelBig', { ...whole, blocks: true }, [
    row('levels', { left: edge, width: 320, top: 12, height: 46, gap: 10 }, [
      text('_from', { size: 24, weight: 600, color: color.dim }),
      picture('_arrow', 'ui/next', { width: 10, height: 16, color: color.green }),
      text('_level', { size: 36, bold: true }),
      text('_level_max', { size: 20, weight: 600, color: color.dim }),
    ]),
    richText('_level_max_rt', { right: edge, top: 24, size: 20, align: 'right' }),
    fill('bars', color.ink, { left: edge, right: edge, top: 64, height: 12 }, [
      progressBar('_pro1', { left: 0, right: 0, height: 12, tint: color.green }),
      box('_pro2', dressed({ left: 0, right: 0, height: 12 }, bar), [fill('bar', color.cyan, { height: 12 })]),
    ]),
    row('_gains', { left: edge, right: edge, top: 82, height: 30, gap: 18 }, [
      text('_gain', { size: 18, weight: 600, color: color.green }),
    ]),
    list('_list', { left: edge, right: edge, top: 118, bottom: 92, cell: equip_item1, empty: 'ui_noMaterials' }),
    box('_footer', { left: edge, right: edge, bottom: 16, height: 58 }, [
      text('_chosen', { size: 17, left: 0, top: 0, width: 150, color: color.dim }),
      row('_need_node', { left: 0, bottom: 0, width: 190, height: 30, gap: 6 }, [
        picture('_need_img', '', { width: 28, height: 28 }),
        text('_need_text', { size: 20, weight: 600 }),
      ]),
      button('_btn_clear', 'ui_clear', { right: 346, width: 96, height: 54, size: 18 }),
      button('_btn_all', 'ui_autoAdd', { right: 204, width: 134, height: 54, size: 18 }),
      amberButton('_btn_up_equip', '2_10060', { right: 0, width: 196, height: 58, size: 24 }),
      button('_btn_up_max', '2_10068', { right: 0, width: 196, height: 58, size: 22 }),
    ]),
    box('_spine_node', { active: false, with: has(Skeleton) }),
  ]),
]);
