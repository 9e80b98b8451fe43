import { Component } from '../node/Component';
import type { Node } from '../node/Node';
import { Label } from '../text/Label';
import { lettersOf } from '../text/measure';
import { Touch, type TouchEvent } from '../touch/TouchEvent';

export const EditEvent = {
  changed: 'text-changed',
  began: 'editing-did-begin',
  ended: 'editing-did-end',
  /** Enter was pressed. */
  entered: 'editing-return',
} as const;

/** The real text field behind an edit box; the view provides it, so that every way of typing works. */
export const textField: { open: (box: EditBox) => void; close: (box: EditBox) => void } = {
  open: () => {},
  close: () => {},
};

/** A text that the player types. Its label shows it; while it is edited a real field lies over the node. */
export class EditBox extends Component {
  label: Node | null = null;
  placeholderLabel: Node | null = null;
  /** In letters; 0: no limit. */
  maxLength = 0;
  /** How many letters one counts as. */
  lengthOf: (letter: string) => number = () => 1;
  /**
   * A number takes nothing but digits, and a minus before them. Phones correct only a text, and begin all but a code with a
   * capital.
   */
  kind: 'text' | 'name' | 'number' | 'password' | 'code' = 'text';
  editing = false;

  private text = '';

  override onLoad(): void {
    this.node.on(Touch.end, this.focus, this);
    this.node.on(Touch.start, (event: TouchEvent) => event.takeFor(this.node));
    this.show();
  }

  override onDisable(): void {
    this.blur();
  }

  get string(): string {
    return this.text;
  }

  set string(value: string) {
    // Some keyboards send a letter and its marks one by one.
    const letters = value.normalize('NFC');
    this.text = this.maxLength > 0 ? this.beginningOf(letters) : letters;
    this.show();
  }

  focus(): void {
    if (this.editing || !this.running) return;
    this.editing = true;
    this.show();
    textField.open(this);
    this.node.emit(EditEvent.began, this);
  }

  blur(): void {
    if (!this.editing) return;
    this.editing = false;
    textField.close(this);
    this.show();
    this.node.emit(EditEvent.ended, this);
  }

  /** The player typed; tests call it as the field does. */
  type(text: string): void {
    this.string = this.kind === 'number' ? text.normalize('NFKC').replace(/(?!^-)\D/g, '') : text;
    this.node.emit(EditEvent.changed, this);
  }

  /** Who hears of it may let the player type on. */
  enter(): void {
    this.blur();
    this.node.emit(EditEvent.entered, this);
  }

  private beginningOf(text: string): string {
    let beginning = '';
    let left = this.maxLength;
    for (const letter of lettersOf(text)) {
      // An emoji may have several parts, and each counts.
      for (const part of letter) left -= this.lengthOf(part);
      if (left < 0) break;
      beginning += letter;
    }
    return beginning;
  }

  private show(): void {
    const label = this.label?.getComponent(Label);
    if (label) label.string = this.kind === 'password' ? '•'.repeat([...this.text].length) : this.text;
    if (this.label) this.label.active = !this.editing;
    if (this.placeholderLabel) this.placeholderLabel.active = !this.editing && this.text === '';
  }
}

declare module '../node/Component' {
  interface ComponentNames {
    EditBox: EditBox;
  }
}
