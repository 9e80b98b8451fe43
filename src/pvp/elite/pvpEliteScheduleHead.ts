/*
 * Fills one spot of the bracket with a player's head, server number and name. A spot without a
 * player is hidden, and setData runs again with each refresh, so it sets every colour both ways.
 */
import { Sprite } from '../../engine/draw/Sprite';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { Thor } from '../../foundation/ui/Thor';
import type { PlayerBrief } from '../../net/protocol';

const lostTint = '#646464';

/** Somebody's head in the bracket; who has lost turns grey. */
export class pvpEliteScheduleHead extends Thor {
  static override readonly className: string = 'pvpEliteScheduleHead';

  setData(player: PlayerBrief | undefined, isLost: boolean): void {
    this.node.active = Boolean(player);
    if (!player) return;
    const { _head, _labName } = this.$ui;
    _head.$headPrefab.setData({ ...player, showLevel: true, isClickShowInfo: true });
    _labName.$i18nLabel.showPlain(`[s${player.gameId}] ${player.nickname}`);
    const isOwn = player.userId === AppMain.Invoke.userData.getUserInfo().userId;
    // The player's own name stays cyan even after a defeat; the tint of picture and frame below
    // still shows the loss.
    _labName.$Label.color = isOwn ? color.cyan : isLost ? '#93a5b5' : color.text;
    for (const name of ['_picture', '_frame']) {
      _head.find(name)!.getComponent(Sprite)!.color = isLost ? lostTint : '#ffffff';
    }
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    pvpEliteScheduleHead: pvpEliteScheduleHead;
  }
}
