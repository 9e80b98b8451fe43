/*
 * Shows a title and a text, each given as a language key or as plain words, and sizes the panel to
 * the text within fixed bounds. A tap on the mask closes it.
 */
import { type Node, NodeEvent } from '../../engine/node/Node';
import { Thor } from '../ui/Thor';
import type { HelpOptions } from './Help';

/** Title and the space around the text. */
const aroundText = 109;
const heights = { least: 240, most: 560 };

export class HelpDialog extends Thor {
  static override get className() {
    return 'Help';
  }

  override start(): void {
    this.$ui._words.on(NodeEvent.sizeChanged, this.fit, this);
    // A size set before the listener was there raises no event for it, hence this first call.
    this.fit();
  }

  setData({ strTitle, isI18nTitle, strText, isI18nText }: HelpOptions): void {
    const { _popupTitle, _labText } = this.$ui;
    write(_popupTitle, strTitle, isI18nTitle);
    write(_labText, strText, isI18nText);
  }

  /** A short text has a small panel, a long one scrolls. */
  private fit(): void {
    const { _panel, _words } = this.$ui;
    // Words 300 high give 409; 100 stay at 240 and 500 stop at 560.
    _panel.height = Math.min(heights.most, Math.max(heights.least, _words.height + aroundText));
  }

  _onMaskTouchEnd(): void {
    this.close();
  }
}

function write(node: Node, text: string, isKey = false): void {
  if (isKey) node.$i18nLabel.init(text);
  else node.$i18nLabel.showPlain(text);
}
