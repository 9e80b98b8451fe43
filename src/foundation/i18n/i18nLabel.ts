import { Component } from '../../engine/node/Component';
import { Label } from '../../engine/text/Label';
import { RichText } from '../../engine/text/RichText';
import { i18nMgr, type Localised } from './i18nMgr';

const prefix = 'LAN.';

/** Shows a language key on the node's label or rich text, and again when the language changes. */
export class i18nLabel extends Component implements Localised {
  static override readonly className: string = 'i18nLabel';

  /** Excludes the label from caches of drawn texts. */
  isNoUseBitMap = false;

  private key = '';
  private values: (string | number)[] = [];
  private colored = false;
  private tint = '#2A2926';

  override onLoad(): void {
    i18nMgr._addOrDelLabel(this, true);
    this._resetValue();
  }

  override onDestroy(): void {
    i18nMgr._addOrDelLabel(this, false);
  }

  init(key: string, params: (string | number)[] = []): void {
    this.key = key;
    this.values = params;
    this._resetValue();
  }

  /** A text that stands in no table, the same in every language. */
  showPlain(text: string): void {
    this.key = '';
    this.write(text);
  }

  get string(): string {
    return this.key;
  }

  set string(key: string) {
    this.key = key;
    this._resetValue();
  }

  get params(): (string | number)[] {
    return this.values;
  }

  set params(params: (string | number)[]) {
    this.values = params;
    this._resetValue();
  }

  /** Rich text only: the whole text in `richColor`. */
  get useRichColor(): boolean {
    return this.colored;
  }

  set useRichColor(on: boolean) {
    this.colored = on;
    this._resetValue();
  }

  get richColor(): string {
    return this.tint;
  }

  set richColor(color: string) {
    this.tint = color;
    this._resetValue();
  }

  _resetValue(): void {
    if (!this.loaded || !this.isValid || !this.key) return;
    if (this.key.startsWith(prefix)) this.key = this.key.slice(prefix.length);
    this.values = this.values.map((value) =>
      typeof value === 'string' && value.startsWith(prefix) ? `<LAN>${value.slice(prefix.length)}</LAN>` : value,
    );
    this.write(i18nMgr._getLabel(this.key, this.values));
  }

  private write(text: string): void {
    const label = this.node.getComponent(Label);
    if (label) {
      label.string = text;
      return;
    }
    const rich = this.node.getComponent(RichText);
    if (rich) rich.string = this.colored ? `<color=${this.tint}>${text}</color>` : text;
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    i18nLabel: i18nLabel;
  }
}
