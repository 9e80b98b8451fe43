import type { BoundNode } from '../../engine/node/Node';
import { Thor } from '../ui/Thor';
import type { HelpOptions } from './Help';

export class HelpDialog extends Thor {
  static override readonly className: string = 'Help';

  setData({ strTitle, isI18nTitle, strText, isI18nText }: HelpOptions): void {
    const { _popupTitle, _labText } = this.$ui;
    write(_popupTitle, strTitle, isI18nTitle);
    write(_labText, strText, isI18nText);
  }

  _onMaskTouchEnd(): void {
    this.close();
  }
}

function write(node: BoundNode, text: string, isKey = false): void {
  if (isKey) node.$i18nLabel.init(text);
  else node.$i18nLabel.showPlain(text);
}
