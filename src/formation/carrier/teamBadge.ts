import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { type Box, box, type Piece, picture, text } from '../../foundation/layout/pieces';
import { GrayTool } from '../../foundation/tools/GrayTool';
import { CurEmbattleMgr } from '../CurEmbattleMgr';

/** The colours of teams 1 to 5. */
const colors = ['#4fa5f2', '#f6a82c', '#f444ff', '#32b564', '#cf341b'];

/** Which team uses something. */
export const teamBadge = (place: Box): Piece =>
  box('_badge', { width: 92, height: 28, active: false, ...place }, [
    picture('_imgQueue', '', { left: 0, width: 26, height: 26 }),
    text('_labQueue', { size: 17, bold: true, left: 31, right: 0 }),
  ]);

/** 0 for no team: no badge. */
export function showTeamBadge({ _badge, _imgQueue, _labQueue }: Record<string, Node>, queue: number): void {
  _badge.active = queue > 0;
  if (!queue) return;
  _labQueue.$i18nLabel.init('3_embattleHeroSelect15', [queue]);
  _labQueue.$Label.color = colors[queue - 1] ?? '#ffffff';
  AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/battleQueue/dw${queue}`, _imgQueue.$Sprite);
}

/** A team that is saved by itself can't take over what another one has. */
export function isKept(queue: number): boolean {
  const { queueId = queue } = CurEmbattleMgr.getCurEmbattleParam() ?? {};
  return queue > 0 && queue !== queueId;
}

/** The button that brings something along, while the team `queue` has it. */
export function showUseButton(button: Node, queue: number): void {
  GrayTool.grayNode(button, isKept(queue));
  button.opacity = isKept(queue) ? 120 : 255;
}
