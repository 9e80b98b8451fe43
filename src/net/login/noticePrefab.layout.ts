/*
 * Arranges the notice popup: a 240 wide list of tabs on the left, a clipped banner and the box for
 * the panes on the right, both from 272, which leaves a gap of 32.
 */
import { list, popup } from '../../foundation/layout/controls';
import { box, clipped, picture, screen } from '../../foundation/layout/pieces';
import { noticePrefab } from './noticePrefab';
import noticePrefabTab from './noticePrefabTab.layout';

export default screen(noticePrefab, [
  popup('ui_news', { width: 880, height: 480 }, [
    list('_tabs', { left: 0, top: 0, bottom: 0, width: 240, cell: noticePrefabTab }),
    clipped('banner', { left: 272, right: 0, top: 0, height: 132 }, [
      picture('art', 'ui/bg/login', { width: 1020, height: 576, centerX: 0, centerY: -66 }),
    ]),
    box('_content', { left: 272, right: 0, top: 152, bottom: 0 }),
  ]),
]);
