import { Button } from '../../../engine/ui/Button';
import { color } from '../../../foundation/layout/look';
import { framed, has, picture, text, whole, widget } from '../../../foundation/layout/pieces';
import { knowledgeItemPrefab } from './knowledgeItemPrefab';

export default widget(
  knowledgeItemPrefab,
  400,
  132,
  [
    framed('_face', 'ui/panel', whole, [
      framed('plate', 'ui/well', { left: 18, width: 92, height: 92 }, [
        picture('_sign', '', { width: 60, height: 60 }),
      ]),
      text('_name', { size: 22, bold: true, left: 128, top: 18, width: 170 }),
      text('_level', { size: 22, weight: 600, color: color.cyan, right: 18, top: 18, width: 80, align: 'right' }),
      text('_value', { size: 26, bold: true, left: 128, top: 50, width: 200 }),
      text('_more', { size: 17, color: '#7df08a', left: 128, bottom: 14, width: 254 }),
    ]),
  ],
  { with: has(Button) },
);
