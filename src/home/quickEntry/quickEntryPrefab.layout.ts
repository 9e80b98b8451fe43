import { color } from '../../foundation/layout/look';
import { box, fill, framed, picture, screen, whole } from '../../foundation/layout/pieces';
import { quickEntryPrefab } from './quickEntryPrefab';

export default screen(quickEntryPrefab, [
  fill('_node_close', color.shade, { ...whole, opacity: 130, blocks: true, active: false }),
  box('_node_jump', { right: 34, width: 530, height: 300, safe: true, active: false }),
  // The visible tab is narrow, so that it hides nothing; fingers get more room.
  box('_img_mu_right', { right: 0, width: 44, height: 104, safe: true }, [
    framed('tab', 'ui/panelOn', { right: -14, width: 32, height: 88 }, [
      picture('icon', 'ui/back', { left: 5, width: 9, height: 14, color: color.cyan }),
    ]),
    picture('_img_red', 'ui/dot', { right: 12, top: 2, width: 16, height: 16, active: false }),
  ]),
]);
