import type { Game } from '../../Game';
import { Label } from '../../text/Label';
import { type EditBox, textField } from '../../ui/EditBox';
import { cssFont, wantLetters } from '../letters/fonts';

/** Lays a real text field over an edit box while the player types: keyboards of every language work as usual. */
export function useTextFields(game: Game, host: HTMLElement): void {
  let open: { box: EditBox; field: HTMLInputElement } | undefined;

  textField.open = (box) => {
    open?.box.blur();
    const field = fieldFor(box);
    open = { box, field };
    lay(field, box, host, game.screen.scale);
    host.append(field);
    // At once: phones open their keyboard only while they handle a tap.
    field.focus();
    // Whoever taps an amount has another one in mind.
    if (box.kind === 'number') field.select();
  };

  textField.close = () => {
    const field = open?.field;
    open = undefined;
    field?.remove();
  };

  // The box may move, and the window change, while the player types.
  game.onFrame.push(() => {
    if (open) lay(open.field, open.box, host, game.screen.scale);
  });
}

function fieldFor(box: EditBox): HTMLInputElement {
  const field = document.createElement('input');
  field.value = box.string;
  field.type = box.kind === 'password' ? 'password' : 'text';
  field.inputMode = box.kind === 'number' ? 'numeric' : 'text';
  field.autocomplete = 'off';
  if (box.kind === 'code') field.autocapitalize = 'none';
  if (box.kind !== 'text') field.setAttribute('autocorrect', 'off');

  let composing = false;
  const tell = () => {
    if (composing) return;
    box.type(field.value);
    if (field.value !== box.string) field.value = box.string;
  };
  field.addEventListener('compositionstart', () => {
    composing = true;
  });
  field.addEventListener('compositionend', () => {
    composing = false;
    tell();
  });
  field.addEventListener('input', tell);
  field.addEventListener('keydown', (event) => {
    // Some browsers end the composition before they tell the key that did it; it has this code then.
    if (event.repeat || composing || event.keyCode === 229) return;
    if (event.key === 'Enter') box.enter();
    if (event.key === 'Escape') box.blur();
  });
  field.addEventListener('blur', () => box.blur());
  return field;
}

/** Where the box shows on the page, and in its letters. */
function lay(field: HTMLInputElement, { node, label }: EditBox, host: HTMLElement, scale: number): void {
  const corner = node.toWorld({ x: -node.anchorX * node.width, y: (1 - node.anchorY) * node.height });
  const text = label?.getComponent(Label);
  const weight = text?.weight ?? 500;
  wantLetters(field.value, weight);
  Object.assign(field.style, {
    position: 'absolute',
    left: `${host.clientWidth / 2 + corner.x * scale}px`,
    top: `${host.clientHeight / 2 - corner.y * scale}px`,
    width: `${node.width * scale}px`,
    height: `${node.height * scale}px`,
    padding: `0 ${14 * scale}px`,
    boxSizing: 'border-box',
    border: '0',
    outline: 'none',
    background: 'transparent',
    color: text?.color ?? '#e8eef4',
    font: cssFont((text?.fontSize ?? 20) * scale, weight),
    textAlign: text?.align ?? 'left',
  });
}
