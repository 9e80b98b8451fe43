import { list, popup } from '../../foundation/layout/controls';
import { box, screen } from '../../foundation/layout/pieces';
import { noticePrefab } from './noticePrefab';
import noticePrefabTab from './noticePrefabTab.layout';

export default screen(noticePrefab, [
  popup('ui_news', { width: 880, height: 540 }, [
    list('_tabs', { left: 0, top: 0, bottom: 0, width: 240, cell: noticePrefabTab }),
    box('_content', { left: 272, right: 0, top: 0, bottom: 0 }),
  ]),
]);
