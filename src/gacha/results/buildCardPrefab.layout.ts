/*
 * Describes the screen of drawn cards from back to front, for buildCardPrefab to fill and switch.
 * The crate, the cards, the touch layer and the skip button start inactive, since they are due at
 * different moments of a draw.
 */
import { button, touchArea } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, has, picture, screen, whole } from '../../foundation/layout/pieces';
import { ShakeNode } from '../../foundation/widgets/ShakeNode';
import { drawButton } from '../pieces/drawButton.layout';
import { at, blast, crate } from '../reveal/crate.layout';
import { buildCardPrefab } from './buildCardPrefab';

/**
 * The order matters: lights come before the card layer and so shine from behind, and the touch
 * layer lies over the cards and their buttons.
 */
export default screen(
  buildCardPrefab,
  [
    fill('night', color.shade, whole),
    picture('_dock', 'ui/draw/dock', { width: 1700, height: 960 }),
    crate('_crateBox', { active: false }),
    box('_cards', { ...whole, active: false, with: has(ShakeNode, { minR: 3, maxR: 7 }) }, [
      box('_lights', whole),
      box('_cardLayer', whole),
      button('_qure', '4_wish59', { ...at(502, 669), width: 200, height: 66, size: 24 }),
      drawButton('_again', { ...at(748, 669), width: 260, height: 66 }, true),
    ]),
    blast('_blast'),
    touchArea('_blockLayer', { ...whole, active: false }),
    button('_btnSkip', '3_guide1', { right: 16, top: 16, width: 116, height: 44, icon: 'ui/icon/skip', active: false }),
  ],
  { blocks: true },
);
