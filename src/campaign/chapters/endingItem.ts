/*
 * Shows one ending of a chapter as a small cell, with the event's picture on a lit frame if it was
 * seen and a question mark on a plain one if not.
 */
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { dressFrame, framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { eventPicture } from '../events/eventPictures';

interface Ending {
  eventId: number;
  isSeen: boolean;
}

/** One way in which a chapter can end; those that the player hasn't seen stay dark. */
export class endingItem extends DataThor<Ending> {
  protected override show({ eventId, isSeen }: Ending): void {
    const { _frame, _img_event, _unseen } = this.$ui;
    dressFrame(_frame, isSeen ? 'ui/cellOn' : 'ui/cell');
    // Both nodes are set on every call, so a cell that gets other data keeps nothing of its former
    // state.
    _img_event.active = isSeen;
    _unseen.active = !isSeen;
    // An unseen ending loads no picture, since its node is hidden anyway.
    if (isSeen) AppMain.Invoke.Loader.loadSpriteFrame(eventPicture(eventId), _img_event.$Sprite);
  }
}

export default widget(endingItem, 64, 70, [
  framed('_frame', 'ui/cell', whole, [
    picture('_img_event', '', { width: 54, height: 60 }),
    text('_unseen', { text: '?', size: 30, bold: true, color: color.dim }),
  ]),
]);
