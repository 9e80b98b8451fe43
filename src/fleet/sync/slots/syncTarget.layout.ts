/*
 * Builds the node tree of syncTarget: one framed panel with a title, a count, an explanation and a
 * three-column list of slot cells. The class reaches the underscored names through this.$ui.
 */
import { list } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { framed, screen, text, whole } from '../../../foundation/layout/pieces';
import { syncTarget } from './syncTarget';
import syncTargetItem from './syncTargetItem.layout';

/**
 * The title spreads these and then sets right to 120, which wins as the later key: the count takes
 * 22 + 90 = 112.
 */
const sides = { left: 22, right: 22 };

export default screen(syncTarget, [
  framed('panel', 'ui/panelBig', { ...whole, blocks: true }, [
    text('title', { key: 'ui_syncSlots', size: 24, bold: true, ...sides, top: 16, right: 120 }),
    text('_txtCount', { size: 20, weight: 600, color: color.cyan, right: 22, top: 20, width: 90, align: 'right' }),
    text('about', {
      key: '5_syncTarget_1',
      size: 17,
      color: color.dim,
      ...sides,
      top: 50,
      height: 44,
      flow: 'fit',
      align: 'left',
      valign: 'top',
    }),
    list('_list', { left: 16, right: 22, top: 104, bottom: 16, cell: syncTargetItem, columns: 3, gap: 8 }),
  ]),
]);
