/*
 * Lays out an area's card: a picture with number and stars near its lower edge, the name and the
 * track of boxes under it, and a caption below the frame. The measures hang on `postcard`: the
 * widget is 4 wider than the picture, and number, stars and name are placed from its height. The
 * Button belongs to the widget as a whole, so the card is touched as one.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { framed, has, picture, placed, row, text, widget } from '../../foundation/layout/pieces';
import { pveLevelPrefab } from './pveLevelPrefab';
import { starTrack } from './pveStarRewardLayerPrefab.layout';
import { postcard } from './splinters';

/**
 * The dark edge keeps number and stars legible on a bright picture.
 */
const onPicture = { color: color.ink, width: 5 };

/** An area as a postcard of three of its days, with its boxes on it. */
export default widget(
  pveLevelPrefab,
  postcard.width + 4,
  552,
  [
    framed('_card', 'ui/panel', { top: 0, left: 0, right: 0, height: 520 }, [
      picture('_picture', '', { top: 2, ...postcard }),
      picture('shade', 'ui/rift/deck', { left: 2, right: 2, top: postcard.height - 84, height: 100 }),
      text('_labNumber', { left: 18, top: postcard.height - 60, height: 58, size: 50, bold: true, outline: onPicture }),
      row('stars', { right: 16, top: postcard.height - 46, width: 160, height: 34, gap: 8, justify: 'end' }, [
        picture('star', '$bundleRes/public/preload/star1/da', { width: 30, height: 30 }),
        text('_labStars', { size: 26, bold: true, outline: onPicture }),
      ]),
      text('_labName', { left: 18, right: 16, top: postcard.height + 14, size: 21, bold: true }),
      placed('_track', starTrack(298), { left: 18, bottom: 8 }),
      text('_labLocked', { left: 18, right: 16, bottom: 56, size: 18, align: 'center', color: color.dim }),
    ]),
    text('_labHere', {
      key: 'rift_here',
      bottom: 0,
      left: 0,
      right: 0,
      size: 18,
      weight: 600,
      align: 'center',
      color: color.cyan,
    }),
  ],
  { with: has(Button) },
);
