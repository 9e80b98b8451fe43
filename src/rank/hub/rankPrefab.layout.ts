/*
 * Sets out the hub of leaderboards: tabs at the left, beside them the empty _nodeRank in which
 * rankPrefab shows the chosen board, and above that the board's title and the reward button. The
 * title comes after _nodeRank, so it is drawn over the board.
 */
import { Reminder } from '../../data/Reminder';
import { Sprite } from '../../engine/draw/Sprite';
import type { Node } from '../../engine/node/Node';
import { button, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, picture, placed, text } from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import { rankPrefab } from './rankPrefab';
import tabs from './rankToggleContainerMain.layout';

const tabsWidth = 240;
/**
 * Equals the side column of a board with its margin, 372 + 16, so that the title is centred over
 * the podium and not over the whole board.
 */
const listWidth = 388;

/**
 * The Reminder has to be on the button before rankPrefab starts, as start refreshes it.
 */
const dressReward = (node: Node) => {
  node.addComponent(Reminder);
  node.getChildByName('icon')!.getComponent(Sprite)!.color = color.amber;
};

export default fullScreen(rankPrefab, { title: '3_basePrefab12', home: true, background: 'ui/bg/ranks' }, [
  picture('dark', 'ui/ranks/side', { left: 0, width: tabsWidth, top: 64, bottom: 0 }),
  box('_nodeRank', { left: tabsWidth, right: 0, top: 64, bottom: 0, safe: 'left' }),
  text('_labBoard', {
    ...{ left: tabsWidth, right: listWidth, centerY: 268, size: 30, bold: true, align: 'center' },
    outline: { color: color.ink, width: 3 },
  }),
  placed('_rankToggleContainerMain', tabs, { left: 16, top: 76, bottom: 4, safe: true }),
  button(
    '_btn_reward',
    '3_rankPrefab4',
    { icon: 'ui/icon/gift', right: 80, top: 10, width: 150, height: 44, size: 19, safe: true, with: dressReward },
    [redDot()],
  ),
]);
