/*
 * Takes announcements from a queue one at a time, looks up the table row for each trigger and
 * shows its text, either scrolling through in one or more passes or standing still for a while.
 * `_nowData` works as the lock: while it is set runNext does nothing, and finish clears it before
 * asking for the next. Each pass goes from runPass through a short delay to lightUp, then on to
 * scroll or stay, and ends in endPass or finish.
 */
import { JumpManager } from '../../data/jumps/JumpManager';
import type { Node } from '../../engine/node/Node';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { escapeText } from '../../foundation/i18n/escapeText';
import { color } from '../../foundation/layout/look';
import { box, clipped, framed, richText, row, text, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import type { Announcement } from '../../net/protocol';

/** How far a text travels in one pass, in the unit of the table's speed. */
const way = 1200;
const lightDelay = 0.3;
const usualStay = 3;
const heightAboveMiddle = 261;
const chatCell = { cellType: 2, height: 120 };

/** Runs the server's announcements across a strip of light, one after the other. */
export class noticeNewsPrefab extends Thor {
  private _data: Announcement[] = [];
  private _nowData: Announcement | null = null;
  private _repeatCount = 1;
  /** Passes done. */
  private _index = 0;
  private _isClick = false;
  /**
   * The table row of the current announcement. The getters below read it unchecked, so runNext
   * fills it before it uses either.
   */
  private row: TableRow<'wanderingText'> | null = null;

  override start(): void {
    this.runNext();
  }

  /** Takes the list as its queue; what its owner appends later is shown too. One on show finishes first. */
  setData(announcements: Announcement[]): void {
    // The array itself is kept, not a copy: a later push by the owner is found at the next shift,
    // and each shift shortens the owner's list too. Before start nothing runs from here, as start
    // calls runNext itself.
    this._data = announcements;
    if (this.started) this.runNext();
  }

  /** One jump a pass. */
  _onText1TouchEnd(): void {
    if (this._isClick) return;
    this._isClick = true;
    JumpManager.jump(this.row?.superlink);
  }

  private runNext(): void {
    // Has to come first, so that a setData in the middle of a pass leaves the shown text and its
    // row alone.
    if (this._nowData) return;
    const next = this._data.shift();
    if (!next) {
      this.$ui._imgHouseLight.active = false;
      this.$ui._text.active = false;
      this.$ui._text1.active = false;
      return;
    }
    this.row = AppMain.Invoke.Config.get('wanderingText')?.getRowFromColName('trigger', next.trigger) ?? null;
    // An announcement whose trigger has no row is dropped, and the next is tried until one fits or
    // the queue is empty.
    if (!this.row) return this.runNext();
    this._nowData = next;
    this._index = 0;
    this.node.setPosition(0, this.value('position') === 1 ? heightAboveMiddle : 0);
    // The whole passes that fit into lastTime, but one at least. At speed 100 a pass takes 1200 /
    // 100 = 12 seconds, so a lastTime of 30 gives floor(2.5) = 2, and one of 5 gives max(1, 0) =
    // 1.
    this._repeatCount = Math.max(1, Math.floor(this.value('lastTime') / this.passSeconds));
    this.runPass();
  }

  private runPass(): void {
    const { _lableLayer, _text, _text1 } = this.$ui;
    const half = _lableLayer.parent!.width / 2;
    this._isClick = false;
    // The row starts with its left edge at the window's right border: a window 540 wide gives x =
    // 270. It waits there almost transparent until lightUp.
    _lableLayer.setPosition(half, 2.5);
    _lableLayer.opacity = 1;
    _text.active = true;
    _text.$i18nLabel.init(this.row!.text, textParams(this._nowData!));
    _text1.active = Boolean(this.row!.superlinktext);

    const run = tween(_lableLayer)
      .delay(lightDelay)
      .call(() => this.lightUp());
    if (this.value('move') === 1) this.scroll(run, half);
    else this.stay(run);
    run.start();
  }

  private scroll(run: ReturnType<typeof tween<Node>>, half: number): void {
    const { _lableLayer } = this.$ui;
    // The inner tween is built when this step runs, so the row's width is read after the delay and
    // not while the text is just being set. The way ends with the row's right edge at the window's
    // left border: with half 270 and a width of 200, x = -270 - 200 = -470.
    run.call(() => {
      tween(_lableLayer)
        .to(this.passSeconds, { x: -half - _lableLayer.width })
        .call(() => this.endPass())
        .start();
    });
  }

  private stay(run: ReturnType<typeof tween<Node>>): void {
    const { _lableLayer } = this.$ui;
    const seconds = this.value('lastTime');
    run
      .call(() => {
        // As x is the left edge, minus half the width centres the row: 200 wide, it begins at
        // -100.
        _lableLayer.x = -_lableLayer.width / 2;
      })
      .delay(seconds > 0 ? seconds : usualStay)
      .call(() => this.finish());
  }

  private endPass(): void {
    this.$ui._imgHouseLight.active = false;
    // Counts first, then compares: with two passes the index becomes 1 and another pass runs, then
    // 2 and the announcement is finished.
    if (++this._index < this._repeatCount) this.runPass();
    else this.finish();
  }

  private finish(): void {
    this._nowData = null;
    this.$ui._imgHouseLight.active = false;
    this.$ui._text.active = false;
    this.$ui._text1.active = false;
    this.runNext();
  }

  /** From here on the text is seen; the chat keeps a copy of each pass. */
  private lightUp(): void {
    const { _imgHouseLight, _lableLayer, _text } = this.$ui;
    _imgHouseLight.active = true;
    _lableLayer.opacity = 255;
    const { chatData, userData } = AppMain.Invoke;
    // The content is read back from the label, so runPass has to fill in the text before this
    // runs. A row without sendToChannel gets type 6, like one whose first channel isn't 1.
    chatData.addSortChatInfo({
      ...chatCell,
      type: this.row!.sendToChannel?.[0] === 1 ? 2 : 6,
      senderInfo: { nickname: this._nowData!.nickname },
      content: _text.$RichText.string,
      createTime: userData.getServerTime(),
      jump: this.row!.superlink,
    });
  }

  private get passSeconds(): number {
    // Whole seconds, rounded down, and never less than 1: speed 700 gives floor(1.71) = 1, and
    // speed 5000 gives max(1, 0) = 1.
    return Math.max(1, Math.floor(way / this.value('speed')));
  }

  private value(column: 'position' | 'move' | 'lastTime' | 'speed'): number {
    // A cell that is missing or not a number counts as 0; for `move` that means a still text.
    return Number(this.row![column]) || 0;
  }
}

/** What each kind of announcement tells, in the order of its text's markers. */
function textParams({ trigger, args: { nickname = '', summonIndex = '', star = 0, itemArr } }: Announcement): string[] {
  const { Card, Config } = AppMain.Invoke;
  const id = itemArr?.[0]?.id ?? 0;
  // Keys are passed on inside LAN tags instead of being translated here; an empty or null key
  // gives an empty string, not an empty tag.
  const name = (key: string | null) => (key ? `<LAN>${key}</LAN>` : '');
  // The name ends up in a rich text, so it is escaped to be shown as written instead of being read
  // as markup.
  const who = escapeText(nickname);
  if (trigger === 1) return [who, name(summonIndex), name(Card.GetNameById(id))];
  if (trigger === 2) return [who, String(star), name(Card.GetNameById(id))];
  if (trigger === 3 || trigger === 4) return [who, name(Config.getRowAttr('item', 'id', id, 'name'))];
  return [];
}

export default widget(noticeNewsPrefab, 580, 34, [
  framed('_imgHouseLight', 'ui/toast', { ...whole, active: false }),
  clipped('window', { left: 20, right: 20, top: 0, bottom: 0 }, [
    row('_lableLayer', { anchorX: 0, height: 30, gap: 14, fit: true }, [
      richText('_text', { size: 18, active: false }),
      box('_text1', { width: 110, height: 30, active: false }, [
        text('link', { key: '7_notice2', size: 17, weight: 600, color: color.cyan, left: 0, right: 0, align: 'left' }),
      ]),
    ]),
  ]),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    noticeNewsPrefab: noticeNewsPrefab;
  }
}
