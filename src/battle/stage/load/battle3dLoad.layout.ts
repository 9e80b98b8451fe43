import { progressBar } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { fill, picture, screen, text } from '../../../foundation/layout/pieces';
import { battle3dLoad } from './battle3dLoad';

/** Over everything: the formation closes and the stage grows behind it. */
export default screen(
  battle3dLoad,
  [
    picture('ground', 'ui/bg/login', { width: 1700, height: 960 }),
    fill('band', color.ink, { left: 0, right: 0, bottom: 0, height: 132, opacity: 230 }),
    fill('edge', color.line, { left: 0, right: 0, bottom: 132, height: 1 }),
    text('_lab', { size: 20, bottom: 74, width: 1080 }),
    progressBar('_progressBar', { bottom: 48, width: 900, height: 8 }),
  ],
  { blocks: true },
);
