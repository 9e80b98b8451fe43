import { device } from '../engine/device';
import { game } from '../engine/Game';
import type { Node } from '../engine/node/Node';
import { Confirm } from './dialogs/Confirm';
import { layerOf } from './loader/layers';

/** The ways out of a screen, the plainest first: its cross or arrow, "Cancel", "Back", the cover around it, "OK". */
const exits = ['_btnClose', '_btnL', '_btn_back', '_mask', '_qure', '_btnOk'];
/** An id that no real finger has. */
const finger = -3;

/**
 * What Escape and the phone's "back" do: they tap the way out of the topmost screen, as a finger would, so a screen that
 * can't be left, or has a tutorial over it, stays. With no screen open it asks whether to leave the game.
 */
export function goBack(): void {
  const top = (['_nodeModal', '_nodeTop'] as const).map((layer) => topmost(layerOf(layer))).find(Boolean);
  // The login's popups stand inside it.
  const screen = top ?? layerOf('_loginRoot');
  const shown = screen ? [...screen.walk()].filter((node) => node.activeInHierarchy).reverse() : [];
  const exit = exits.map((name) => shown.find((node) => node.name === name)).find(Boolean);
  if (!top && !exit) Confirm.show({ strTip: 'ui_leaveGame', cbClickR: () => device.leave(), isModal: true });
  if (!exit) return;
  const { width, height, anchorX, anchorY } = exit;
  // A cover is tapped in its corner: the popup stands before its middle.
  const part = exit.name === '_mask' ? 0.01 : 0.5;
  const point = exit.toWorld({ x: (part - anchorX) * width, y: (part - anchorY) * height });
  game.touch.begin(finger, point);
  game.touch.end(finger, point);
}

function topmost(layer: Node | null): Node | undefined {
  return layer?.children.filter((node) => node.active && node.opacity > 0).pop();
}
