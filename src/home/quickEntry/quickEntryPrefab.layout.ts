/*
 * Builds a layer over the whole screen from a shade that blocks touches, a holder for the menu and
 * the button with its red dot. Shade and holder start inactive and are switched together by the
 * button. The holder is empty here, as quickEntryPrefab loads the menu into it on a tap.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { box, fill, framed, has, picture, screen, whole } from '../../foundation/layout/pieces';
import { quickEntryPrefab } from './quickEntryPrefab';

/** Between title and currencies: the one place of a full screen where it covers nothing. */
const centerX = -104;

export default screen(quickEntryPrefab, [
  fill('_node_close', color.shade, { ...whole, opacity: 130, blocks: true, active: false }),
  box('_node_jump', { centerX, top: 72, width: 432, height: 392, active: false }),
  box('_img_mu_right', { centerX, top: 0, width: 76, height: 64, with: has(Button) }, [
    framed('tab', 'ui/panel', { width: 60, height: 44 }, [
      picture('icon', 'ui/icon/grid', { width: 24, height: 24, color: color.cyan }),
    ]),
    picture('_img_red', 'ui/dot', { right: 3, top: 5, width: 16, height: 16, active: false }),
  ]),
]);
