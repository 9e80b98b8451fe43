/*
 * Gives the tree of tabs its scrolling column and hands the component the pieces from which it
 * builds its tabs.
 */
import { scrollArea } from '../../foundation/layout/controls';
import { column, whole, widget } from '../../foundation/layout/pieces';
import { mainTab, subTab } from './rankToggle.layout';
import { rankToggleContainerMain } from './rankToggleContainerMain';

const width = 216;

export default widget(
  rankToggleContainerMain,
  width,
  600,
  [scrollArea('_scroll', whole, column('_tabs', { width, gap: 6, fit: true, align: 'start' }))],
  {
    with: (node) => {
      // As wide as a main tab, 212; the sub-tabs of 198 sit at its end and are thus indented by
      // 14.
      const pfbContainSub = column('rankToggleContainSub', { width: width - 4, gap: 2, fit: true, align: 'end' });
      Object.assign(node.getComponent(rankToggleContainerMain)!, { pfbMain: mainTab, pfbSub: subTab, pfbContainSub });
    },
  },
);
