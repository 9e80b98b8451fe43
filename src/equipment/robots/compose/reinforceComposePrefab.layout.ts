/*
 * Puts two lists side by side in a popup of 1000 by 470. The tabs take 210 on the left, and the
 * recipes begin at 226, which leaves a gap of 16.
 */
import { list, popup } from '../../../foundation/layout/controls';
import { screen } from '../../../foundation/layout/pieces';
import composeTab from './composeTab.layout';
import reinforceComposeItemPrefab from './reinforceComposeItemPrefab.layout';
import { reinforceComposePrefab } from './reinforceComposePrefab';

export default screen(reinforceComposePrefab, [
  popup('4_reinforce36', { width: 1000, height: 470 }, [
    list('_scrollviewL', { left: 0, width: 210, top: 0, bottom: 0, cell: composeTab }),
    list('_scrollviewR', {
      ...{ left: 226, right: 0, top: 0, bottom: 0 },
      cell: reinforceComposeItemPrefab,
      stretch: true,
    }),
  ]),
]);
