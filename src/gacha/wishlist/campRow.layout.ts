import { Button } from '../../engine/ui/Button';
import { framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { campRow } from './campRow';

/** A camp to choose from. */
export default widget(
  campRow,
  210,
  48,
  [
    framed('_imgSelect0', 'ui/panel', whole),
    framed('_imgSelect1', 'ui/panelOn', whole),
    picture('_race', '', { left: 12, width: 34, height: 34 }),
    text('_name', { size: 18, weight: 600, left: 60, right: 8 }),
  ],
  { with: has(Button) },
);
