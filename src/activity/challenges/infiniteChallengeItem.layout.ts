/*
 * Lays out one stage card of 236 by 234 with foe, name, points, caption, rewards and, in the lower
 * right corner, a fight button and a lock in the same spot. The nodes whose names start with an
 * underscore are filled or switched by infiniteChallengeItem through `$ui`; the others keep what
 * is written here.
 */
import { button } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, picture, text, widget } from '../../foundation/layout/pieces';
import { rewards } from '../../home/items/rewardRow';
import { infiniteChallengeItem } from './infiniteChallengeItem';

/**
 * The card takes the upper 206 and the landing the lower 34, together 240 in a height of 234, so
 * the two overlap by 6.
 */
export default widget(infiniteChallengeItem, 236, 234, [
  box('_stage', { width: 236, height: 234 }, [
    picture('landing', 'ui/event/landing', { left: -4, right: -4, bottom: 0, height: 34 }),
    framed('card', 'ui/panel', { left: 0, right: 0, top: 0, height: 206 }, [
      picture('_foe', '', { left: 6, top: 6, width: 94, height: 112 }),
      text('_labName', { left: 104, right: 10, top: 14, height: 46, size: 19, bold: true, flow: 'fit' }),
      text('_labScore', { left: 104, right: 10, top: 66, size: 18, weight: 600, color: color.synced }),
      text('_labCaption', { left: 12, right: 12, bottom: 62, size: 16, color: color.dim }),
      rewards('_rewards', { left: 10, width: 100, bottom: 10, size: 48, gap: 4, most: 2 }),
      button('_btnChallenge', '1_activityTab_plotchallenge_100001', {
        ...{ right: 10, width: 110, bottom: 10, height: 48, size: 18 },
      }),
      box('_locked', { right: 8, width: 114, bottom: 10, height: 48 }, [
        picture('lock', 'ui/icon/lock', { left: 0, width: 20, height: 20, color: color.dim }),
        text('_labLocked', { left: 24, right: 0, height: 48, size: 16, flow: 'fit', color: color.dim }),
      ]),
    ]),
  ]),
]);
