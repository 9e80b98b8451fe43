/*
 * Makes the two kinds of tab in the tree: a component that takes its text, state and click from a
 * TreeTab, and the pieces that draw it. Each piece has an off and an on face with a label of its
 * own, and a red dot. The tree calls put again at every redraw, so put must set all that can
 * change.
 */
import { Reminder } from '../../data/reminders/Reminder';
import { i18nLabel } from '../../foundation/i18n/i18nLabel';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import { addToggle, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { type Box, box, fill, framed, has, type Piece, picture, text, whole } from '../../foundation/layout/pieces';
import { comTab } from '../../foundation/widgets/comTab';
import type { TreeTab } from './rankTabs';

/** A tab of the tree; it is lit while the tree says so. */
abstract class RankToggle extends comTab {
  put(tab: TreeTab, isChecked: boolean, cbClick: () => void): void {
    const { i18nString, i18nParams, string, rewardRedType } = tab;
    this.setData({ i18nString, i18nParams, isChecked, cbClick });
    // A key that comes back unchanged has no text in the tables. The plain text is then written to
    // both faces, after setData, which is given the key.
    if (i18nMgr._getLabel(i18nString) === i18nString) {
      for (const label of this.node.getComponentsInChildren(i18nLabel)) label.showPlain(string ?? '');
    }
    // A tab without a type leaves its Reminder untouched.
    if (rewardRedType) this.node.$Reminder.refreshReminder(rewardRedType);
  }
}

/** A leaderboard, or a group of them. */
export class rankToggleMain extends RankToggle {
  override put(tab: TreeTab, isChecked: boolean, cbClick: () => void): void {
    super.put(tab, isChecked, cbClick);
    // The arrow is part of the on face; a main tab without sub-tabs has nothing to unfold and goes
    // without it.
    this.node.find('open')!.active = Boolean(tab.subList?.length);
  }
}

/** A leaderboard of a group. */
export class rankToggleSub extends RankToggle {}

const toggling = (type: typeof rankToggleMain | typeof rankToggleSub, size: Box): Box => ({
  ...size,
  // Dresses the node as it is built: put later expects the Reminder to be there, and the tree
  // finds the toggle by its component.
  with: (node) => {
    addToggle(node);
    node.addComponent(Reminder);
    has(type)(node);
  },
});

/**
 * The right margin keeps the text clear of what stands there: the arrow of a lit main tab takes 12
 * + 18 = 30, so its label stops at 40.
 */
const name = (ink: string, isBold: boolean, size: number, right: number): Piece =>
  text('label', { size, weight: isBold ? 700 : 500, color: ink, left: 16, right });

export const mainTab: Piece = box('rankToggleMain', toggling(rankToggleMain, { width: 212, height: 46 }), [
  framed('off', 'ui/panel', whole, [name(color.text, true, 19, 12)]),
  framed('on', 'ui/panelOn', whole, [
    name(color.cyan, true, 19, 40),
    picture('open', 'ui/icon/down', { right: 12, width: 18, height: 18, color: color.cyan }),
  ]),
  redDot(),
]);

export const subTab: Piece = box('rankToggleSub', toggling(rankToggleSub, { width: 198, height: 44 }), [
  fill('off', color.ink, whole, [
    fill('edge', color.line, { left: 0, width: 3, top: 0, bottom: 0 }),
    name('#b4c6d4', false, 18, 22),
  ]),
  fill('on', '#244b62', whole, [
    fill('edge', color.cyan, { left: 0, width: 3, top: 0, bottom: 0 }),
    name(color.text, true, 18, 22),
  ]),
  redDot({ right: 4, top: 4 }),
]);
