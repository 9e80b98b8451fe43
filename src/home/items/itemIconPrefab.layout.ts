/*
 * Lays out the 100 by 100 item icon that itemIconPrefab fills. Apart from the frame and the
 * picture, the pieces start inactive, and the class turns on those that an item calls for. The
 * node names are the contract between the two: the class reaches its nodes through them.
 */
import { color } from '../../foundation/layout/look';
import { box, fill, picture, text } from '../../foundation/layout/pieces';
import { itemIconPrefab } from './itemIconPrefab';
import { square } from './square';

const outline = { color: color.ink, width: 3 };

/**
 * _race, _job and _fragment share the upper left corner, and _labHeroLevel and _strong the upper
 * right one, so what is shown together there overlaps.
 */
export default square(itemIconPrefab, [
  picture('_frame', '', { width: 100, height: 100 }),
  picture('_picture', '', { width: 100, height: 100 }),
  box('_special', { width: 100, height: 100, active: false }),
  picture('_race', '', { left: 3, top: 3, width: 26, height: 26, active: false }),
  picture('_job', '', { left: 3, top: 3, width: 26, height: 26, active: false }),
  picture('_fragment', '$bundleRes/public/itemIconMin/fragment_4', {
    left: 3,
    top: 3,
    width: 28,
    height: 28,
    active: false,
  }),
  text('_labHeroLevel', { right: 6, top: 4, width: 66, size: 18, weight: 600, outline, active: false }),
  fill('_strong', color.ink, { right: 3, top: 3, width: 36, height: 22, active: false }, [
    text('_labStrong', { left: 1, right: 1, size: 18, weight: 600, align: 'center', color: color.cyan }),
  ]),
  text('_labNum', { right: 7, bottom: 13, width: 86, size: 22, weight: 600, outline, active: false }),
  box('_stars', { width: 100, height: 18, bottom: 1, active: false }),
  box('_glow', { width: 100, height: 100, active: false }),
]);
