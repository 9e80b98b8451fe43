/*
 * Lets the shouts of the stands cross the screen and sends the player's own. A push arrives in
 * hear, which makes a line, fills it and sends it off on the next of four rows; the line removes
 * itself at the end. Sending goes through EliteStands with a pause between two shouts.
 */
import { EditEvent } from '../../../engine/ui/EditBox';
import { AppMain } from '../../../foundation/AppMain';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { button, checkLine, input } from '../../../foundation/layout/controls';
import { box, type Piece, widget } from '../../../foundation/layout/pieces';
import { Thor } from '../../../foundation/ui/Thor';
import { EliteStands } from '../EliteStands';
import { pvpEliteChatItem, type Shout, shoutLine } from './pvpEliteChatItem';

/**
 * In milliseconds, like the server time it is added to.
 */
const pause = 5000;
const [rows, rowHeight] = [4, 38];

/** The shouts from the stands. */
export class pvpEliteChat extends Thor {
  private row = 0;
  private shoutedAt = 0;

  override start(): void {
    this.$ui._check.$Toggle.isChecked = true;
    this.$ui._editLine.on(EditEvent.entered, this._onBtnSendTouchEnd, this);
    Event.on(EventKeyEnum.pvpEliteInteract_update, this.hear, this);
  }

  private hear(push: string, shout?: Shout): void {
    // With the box unticked a shout is dropped, not kept for later.
    if (push !== 'on_pve_elite_chat_change' || !shout || !this.$ui._check.$Toggle.isChecked) return;
    const { _shouts } = this.$ui;
    const line = shoutLine();
    _shouts.addChild(line);
    const item = line.getComponent(pvpEliteChatItem)!;
    item.setData(shout);
    // A text knows how long it is once it was drawn.
    line.opacity = 0;
    // Rows are counted down from the top: with a height of 170 they lie at 61, 23, -15 and -53.
    // The line stays invisible until cross fades it in, since its width is not known before.
    item.scheduleOnce(() => item.cross(_shouts.width, _shouts.height / 2 - 24 - this.nextRow() * rowHeight), 0.05);
  }

  private nextRow(): number {
    this.row = (this.row + 1) % rows;
    return this.row;
  }

  _onBtnSendTouchEnd(): void {
    const { _editLine } = this.$ui;
    const content = _editLine.$EditBox.string.trim();
    if (!content) return;
    const now = AppMain.Invoke.userData.getServerTime();
    // Rounded up, so the wait never reads 0: two seconds after a shout, 3000 ms are left and 3 is
    // shown.
    const left = Math.ceil((this.shoutedAt + pause - now) / 1000);
    if (left > 0) return TooltipText.i18nShow('5_pvpEliteTip17', [left]);
    EliteStands.requestChat(content, () => {
      // The pause counts from the moment of sending, but starts only once the request has been
      // answered; until then the text stays in the line too.
      this.shoutedAt = now;
      if (this.isValid) _editLine.$EditBox.string = '';
    });
  }
}

/** What the stands say crosses the upper third between its buttons; below, the player joins in. */
const chat: Piece = widget(pvpEliteChat, 1280, 656, [
  box('_shouts', { left: 200, right: 160, top: 8, height: 170, safe: true }),
  checkLine('_check', '5_pvpEliteTip15', {
    left: 24,
    top: 14,
    width: 170,
    height: 52,
    safe: true,
    words: { size: 19, weight: 600, outline: 3 },
  }),
  box('line', { centerX: 0, bottom: 18, width: 420, height: 52 }, [
    input('_editLine', { left: 0, width: 310, height: 52, size: 18, hint: 'arena_shoutHint', maxLength: 40 }),
    button('_btnSend', '5_pvpEliteTip16', { right: 0, width: 100, height: 52, size: 18 }),
  ]),
]);
export default chat;
