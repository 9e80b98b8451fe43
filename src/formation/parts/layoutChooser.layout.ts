/*
 * Lays out the button with the current layout and the hidden panel of toggles above it. The
 * toggles are made from the same list and picture paths that layoutChooser uses, so their names
 * match its lookups.
 */
import { Button } from '../../engine/ui/Button';
import { ToggleGroup } from '../../engine/ui/Toggle';
import { addToggle } from '../../foundation/layout/controls';
import { box, framed, has, picture, row, whole, widget } from '../../foundation/layout/pieces';
import { layoutChooser, layoutIcon, layouts } from './layoutChooser';

/**
 * Six toggles of 62 with five gaps of 6 take 402 of the panel's 436. Its lower edge at 60 leaves
 * 10 above the button.
 */
export default widget(layoutChooser, 60, 50, [
  framed('_btnLayout', 'ui/panel', { width: 60, height: 50, with: has(Button) }, [
    picture('_imgIcon', '', { width: 34, height: 34 }),
  ]),
  framed('_choices', 'ui/panelBig', { bottom: 60, centerX: 70, width: 436, height: 80, active: false, blocks: true }, [
    row(
      'toggles',
      { ...whole, gap: 6, justify: 'center', with: has(ToggleGroup) },
      layouts.map((layout) =>
        box(`_toggle${layout}`, { width: 62, height: 58, with: addToggle }, [
          framed('off', 'ui/panel', whole),
          framed('on', 'ui/panelOn', whole),
          picture('imgIcon', layoutIcon(layout), { width: 38, height: 38 }),
        ]),
      ),
    ),
  ]),
]);
