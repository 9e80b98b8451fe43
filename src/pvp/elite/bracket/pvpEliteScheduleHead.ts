/*
 * Builds one head of the bracket and fills it through setData, which the bracket calls again for
 * the same node whenever it repaints. Each call therefore has to undo what the last player left
 * behind: visibility, name colour and tint.
 */
import { AppMain } from '../../../foundation/AppMain';
import { color } from '../../../foundation/layout/look';
import { type Piece, placed, text, widget } from '../../../foundation/layout/pieces';
import { Thor } from '../../../foundation/ui/Thor';
import head from '../../../home/items/heads/headPrefab';
import type { PlayerBrief } from '../../../net/protocol';

const lostTint = '#646464';

/** Somebody's head in the bracket; who has lost turns grey. */
export class pvpEliteScheduleHead extends Thor {
  setData(player: PlayerBrief | undefined, isLost: boolean): void {
    this.node.active = Boolean(player);
    if (!player) return;
    const { _head, _labName } = this.$ui;
    _head.$headPrefab.setData({ ...player, showLevel: true, isClickShowInfo: true });
    _labName.$i18nLabel.showPlain(`[s${player.gameId}] ${player.nickname}`);
    const isOwn = player.userId === AppMain.Invoke.userData.getUserInfo().userId;
    // The player's own name stays cyan even after a defeat; only the picture and frame then turn
    // grey.
    _labName.$Label.color = isOwn ? color.cyan : isLost ? '#93a5b5' : color.text;
    for (const name of ['_picture', '_frame']) {
      // White is set explicitly for those still in, since the same head may have shown a loser on
      // the page before.
      _head.find(name)!.$Sprite.color = isLost ? lostTint : '#ffffff';
    }
  }
}

/** Somebody in the bracket; only in the first round there is room for the name. */
export const scheduleHead = (size: number, hasName: boolean): Piece =>
  widget(pvpEliteScheduleHead, 160, size, [
    placed('_head', head, { width: size, height: size }),
    text('_labName', {
      top: size + 2,
      width: 160,
      size: 16,
      bold: true,
      align: 'center',
      active: hasName,
      outline: 3,
    }),
  ]);

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    pvpEliteScheduleHead: pvpEliteScheduleHead;
  }
}
