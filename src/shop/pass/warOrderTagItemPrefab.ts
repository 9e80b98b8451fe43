/*
 * Draws one tab of the pass screen and passes a tap on to its owner. The tab keeps no choice of
 * its own: isChosen comes in with the data, and choose makes the screen redraw all its tabs with
 * new data.
 */
import { Reminder } from '../../data/reminders/Reminder';
import { Button } from '../../engine/ui/Button';
import { redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { dressFrame, framed, has, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import type { WarOrderTag } from './warOrderHelper';

export interface PassTab extends WarOrderTag {
  isChosen: boolean;
  choose(): void;
}

/** The tab of a battle pass. */
export class warOrderTagItemPrefab extends DataThor<PassTab> {
  protected override show({ title, dot, isChosen }: PassTab): void {
    const { _ground, _labTitle } = this.$ui;
    // Both looks are written out each time, so a tab that was chosen before goes back to the plain
    // frame.
    dressFrame(_ground, isChosen ? 'ui/panelOn' : 'ui/panel');
    _labTitle.$i18nLabel.init(title);
    _labTitle.$Label.color = isChosen ? color.cyan : color.text;
    _ground.$Reminder.refreshReminder(dot);
  }

  _onGroundTouchEnd(): void {
    // A tap on the chosen tab does nothing, which spares a redraw and the sound.
    if (!this.content.isChosen) this.content.choose();
  }
}

/**
 * Puts two components on one node, as `with` takes a single function.
 */
const pressable = (node: Parameters<ReturnType<typeof has>>[0]) => {
  has(Button)(node);
  has(Reminder)(node);
};

export default widget(warOrderTagItemPrefab, 170, 50, [
  framed('_ground', 'ui/panel', { ...whole, with: pressable }, [
    text('_labTitle', { left: 12, right: 12, size: 19, weight: 600, align: 'center' }),
    redDot(),
  ]),
]);
