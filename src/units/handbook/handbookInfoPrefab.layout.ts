/*
 * Lays out a full screen with a 3D view as its background, two arrows and an empty box at the
 * right. handbookInfoPrefab loads the information panel into that box at its start.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import {
  type Box,
  box,
  dressed,
  framed,
  has,
  type Piece,
  picture,
  placed,
  whole,
} from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import hero3d_002 from '../show/hero3d_002.layout';
import { handbookInfoPrefab } from './handbookInfoPrefab';

const arrow = (name: string, icon: string, place: Box): Piece =>
  framed(name, 'ui/panel', dressed({ width: 48, height: 70, bottom: 40, safe: true, ...place }, has(Button)), [
    picture('icon', `ui/icon/${icon}`, { width: 28, height: 28, color: color.cyan }),
  ]);

/**
 * The right arrow's 496 is the box's 16 + 460 and another 20, the same margin the left arrow has.
 */
export default fullScreen(
  handbookInfoPrefab,
  { title: 'ui_codex', home: true, background: placed('_hero3d_002', hero3d_002, whole) },
  [
    arrow('_btn_front', 'left', { left: 20 }),
    arrow('_btn_next', 'right', { right: 496 }),
    box('_node_infomation', { right: 16, top: 84, bottom: 30, width: 460, safe: true }),
  ],
);
