/*
 * Offers the pool that friends' tokens pay for, and fills the panel with the picture of the token
 * and the rates. The pool and the scene are fixed, so `show` needs nothing but the pool it is
 * given.
 */
import { AppMain } from '../../foundation/AppMain';
import { panel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { picture, screen, text, whole } from '../../foundation/layout/pieces';
import { thingPicture } from '../../home/items/thingPicture';
import { FriendPool } from '../pools/LastingPool';
import { PoolPanel } from './PoolPanel';
import type { Scene } from './PoolStage';
import { rateRows, showRates } from './rateRows';

/** Builds that friends pay for. */
export class buildFriendPrefab extends PoolPanel {
  protected readonly rules = 'summon_help_2_desc';

  /**
   * There is nothing to choose between here, so one pool serves as long as the panel lives.
   */
  readonly pool = new FriendPool();

  sceneOf(): Scene {
    // These three units are set by hand and don't follow the odds, so a change of the pool leaves
    // the stage as it is.
    return { place: 'dock', units: [24401, 22301, 26201], light: '#5fbf77', glow: 0.3 };
  }

  protected show({ odds, row }: FriendPool): void {
    // The token is the first item that a single draw costs, so `one_costitem` needs at least one
    // entry.
    AppMain.Invoke.Loader.loadSpriteFrame(thingPicture(row.one_costitem[0].id), this.$ui._token.$Sprite);
    showRates(this.$ui._rates, odds);
  }
}

const words = { left: 16, right: 16 };

export default screen(buildFriendPrefab, [
  panel({ ...whole, bottom: 136 }, [
    text('title', { key: '4_wish46', size: 20, bold: true, ...words, top: 12 }),
    picture('_token', '', { top: 52, width: 96, height: 96 }),
    text('from', {
      key: 'ui_friendsSend',
      ...words,
      top: 156,
      height: 74,
      size: 17,
      flow: 'fit',
      align: 'center',
      valign: 'top',
      color: '#ffe6c4',
    }),
    text('rates', { key: 'wishpool_rate_title', size: 17, weight: 600, ...words, top: 236, color: color.dim }),
    rateRows('_rates', { left: 16, top: 264, height: 80 }),
  ]),
]);
