import { Button } from '../../../engine/ui/Button';
import { color } from '../../../foundation/layout/look';
import { framed, has, picture, text, whole, widget } from '../../../foundation/layout/pieces';
import { commanderItemPrefab } from './commanderItemPrefab';

export default widget(
  commanderItemPrefab,
  230,
  84,
  [
    framed('_face', 'ui/panel', whole, [
      picture('_role', '', { left: 14, width: 54, height: 54 }),
      text('_name', { size: 20, weight: 600, left: 82, right: 10, top: 16 }),
      text('_level', { size: 18, weight: 600, color: color.cyan, left: 82, bottom: 14, width: 100 }),
    ]),
  ],
  { with: has(Button) },
);
