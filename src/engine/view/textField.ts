/*
 * Answers the open and close calls of textField with an HTML input placed over the edit box. Its
 * events pass text, Enter and the loss of focus on to the box, whose own string has the last word.
 * At most one input is kept at a time.
 */
import type { Game } from '../Game';
import { Label } from '../text/Label';
import { type EditBox, textField } from '../ui/EditBox';
import { cssFont } from './fonts';

/** Lays a real text field over an edit box while the player types: keyboards of every language work as usual. */
export function useTextFields(game: Game, host: HTMLElement): void {
  let field: HTMLInputElement | undefined;

  textField.open = (box) => {
    field?.remove();
    field = document.createElement('input');
    field.value = box.string;
    field.type = box.kind === 'password' ? 'password' : 'text';
    field.inputMode = box.kind === 'number' ? 'numeric' : 'text';
    field.autocomplete = 'off';
    lay(field, box);
    // The listeners keep hold of their own input, as field may be empty or another one by the time
    // they run.
    const typed = field;
    let composing = false;
    const tell = () => {
      // Text that an input method is still composing is held back; compositionend tells it once it
      // is final.
      if (composing) return;
      box.type(typed.value);
      // Written only when the box kept something else, since setting the value can move the
      // cursor.
      if (typed.value !== box.string) typed.value = box.string;
    };
    typed.addEventListener('compositionstart', () => {
      composing = true;
    });
    typed.addEventListener('compositionend', () => {
      composing = false;
      tell();
    });
    typed.addEventListener('input', tell);
    typed.addEventListener('keydown', (event) => {
      // During composition Enter belongs to the input method.
      if (event.key === 'Enter' && !composing) box.enter();
    });
    typed.addEventListener('blur', () => box.blur());
    host.append(typed);
    // The tap that opened the field is not over yet; its end would take the focus away again.
    setTimeout(() => typed.focus(), 0);
  };

  textField.close = () => {
    const closing = field;
    // Emptied before the removal: if that raises blur and leads back here, the second call finds
    // nothing to do.
    field = undefined;
    closing?.remove();
  };

  function lay(input: HTMLInputElement, box: EditBox): void {
    const { node } = box;
    const { scale } = game.screen;
    const corner = node.toWorld({ x: -node.anchorX * node.width, y: (1 - node.anchorY) * node.height });
    const label = box.label?.getComponent(Label);
    // World coordinates start in the middle of the host with y upwards: in a host 800 wide, x =
    // -100 at scale 2 gives 400 - 200 = 200.
    const left = host.clientWidth / 2 + corner.x * scale;
    const top = host.clientHeight / 2 - corner.y * scale;
    Object.assign(input.style, {
      position: 'absolute',
      left: `${left}px`,
      top: `${top}px`,
      width: `${node.width * scale}px`,
      height: `${node.height * scale}px`,
      padding: `0 ${14 * scale}px`,
      boxSizing: 'border-box',
      border: '0',
      outline: 'none',
      background: 'transparent',
      color: label?.color ?? '#e8eef4',
      font: cssFont((label?.fontSize ?? 20) * scale, label?.weight ?? 500),
      textAlign: label?.align ?? 'left',
    });
  }
}
