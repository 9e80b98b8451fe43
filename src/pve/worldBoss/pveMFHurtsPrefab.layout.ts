/*
 * Lays out a dark strip with an amber edge, a fixed caption and a larger damage label below it.
 */
import { color } from '../../foundation/layout/look';
import { fill, text, whole, widget } from '../../foundation/layout/pieces';
import { pveMFHurtsPrefab } from './pveMFHurtsPrefab';

/**
 * Both texts run from 18 to 218, clear of the edge and within the width of 240.
 */
export default widget(
  pveMFHurtsPrefab,
  240,
  64,
  [
    fill('ground', color.ink, { ...whole, opacity: 170 }),
    fill('edge', color.amber, { left: 0, top: 0, bottom: 0, width: 4 }),
    text('caption', { key: '4_FORTRESS18', left: 18, top: 7, width: 200, size: 16, color: color.dim }),
    text('_labHurt', { left: 18, bottom: 7, width: 200, size: 26, bold: true, color: color.amber }),
  ],
  { left: 16, top: 84, safe: true },
);
