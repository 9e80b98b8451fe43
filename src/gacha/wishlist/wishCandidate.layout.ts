import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { framed, has, placed, text, whole, widget } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { wishCandidate } from './wishCandidate';

/** One of those to choose from. */
export default widget(
  wishCandidate,
  120,
  128,
  [
    framed('_on', 'ui/cellOn', { ...whole, active: false }),
    placed('_icon', itemIcon, { top: 6, width: 88, height: 88 }),
    text('_name', { left: 4, right: 4, bottom: 8, size: 16, weight: 600, align: 'center', color: color.text }),
  ],
  { with: has(Button) },
);
