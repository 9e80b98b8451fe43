import { Component } from '../../engine/node/Component';
import { Label } from '../../engine/text/Label';
import { RichText } from '../../engine/text/RichText';
import { i18nMgr, keyOf, type Localised } from './i18nMgr';

/** Shows a language key on the node's label or rich text, and again when the language changes. */
export class i18nLabel extends Component implements Localised {
  /** Excludes the label from caches of drawn texts. */
  isNoUseBitMap = false;

  private key = '';
  private values: (string | number)[] = [];
  private colored = false;
  private tint = '#2A2926';
  /** What the layout wrote there, while something else shows: it comes back with an empty key. */
  private own: string | undefined;

  override onLoad(): void {
    i18nMgr._addOrDelLabel(this, true);
    this._resetValue();
  }

  override onDestroy(): void {
    i18nMgr._addOrDelLabel(this, false);
  }

  init(key: string, params: (string | number)[] = []): void {
    this.values = params;
    this.string = key;
  }

  /** A text that stands in no table, the same in every language. */
  showPlain(text: string | number): void {
    this.key = '';
    this.write(text);
  }

  get string(): string {
    return this.key;
  }

  set string(key: string) {
    this.key = key;
    if (key) this._resetValue();
    else this.restore();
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
    this.key = keyOf(this.key);
    this.write(i18nMgr._getLabel(this.key, this.values));
  }

  private get target(): Label | RichText | null {
    return this.getComponent(Label) ?? this.getComponent(RichText);
  }

  private write(text: string | number): void {
    const { target } = this;
    if (!target) return;
    this.own ??= target.string;
    target.string = this.colored && target instanceof RichText ? `<color=${this.tint}>${text}</color>` : text;
  }

  private restore(): void {
    const { target } = this;
    if (target && this.own !== undefined) target.string = this.own;
    this.own = undefined;
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    i18nLabel: i18nLabel;
  }
}
