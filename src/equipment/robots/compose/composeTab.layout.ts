/*
 * Lays out a 210 by 64 tab with an icon and a name. `_page_sel` covers the whole tab and starts
 * hidden until `show` finds it chosen.
 */
import { Button } from '../../../engine/ui/Button';
import { framed, has, picture, text, whole, widget } from '../../../foundation/layout/pieces';
import { composeTab } from './composeTab';

export default widget(
  composeTab,
  210,
  64,
  [
    framed('ground', 'ui/panel', whole),
    framed('_page_sel', 'ui/panelOn', { ...whole, active: false }),
    picture('_sp', '', { left: 10, width: 48, height: 48 }),
    text('_name', { size: 19, weight: 600, left: 66, right: 10 }),
  ],
  { with: has(Button) },
);
