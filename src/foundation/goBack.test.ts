/*
 * Builds a small canvas of named layers and presses "back" on it, judging by the screens that are
 * left and by how often the question about leaving was asked. That question is replaced by a spy,
 * so no real popup gets in the way.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { game } from '../engine/Game';
import { Confirm } from './dialogs/Confirm';
import { goBack } from './goBack';
import { touchArea } from './layout/controls';
import { box, screen, whole } from './layout/pieces';
import { Thor } from './ui/Thor';

class Popup extends Thor {
  _onMaskTouchEnd(): void {
    this.close();
  }
}

afterEach(() => game.root.destroyAllChildren());

test('"back" closes one screen after the other and then asks; what covers a screen holds it', () => {
  const ask = vi.spyOn(Confirm, 'show').mockImplementation(() => {});
  vi.spyOn(Thor.prototype, '_onBtnCloseTouchEnd').mockImplementation(function (this: Thor) {
    this.close();
  });
  const panel = touchArea('panel', { width: 300, height: 200 });
  const noCross = screen(Popup, [touchArea('_mask'), panel]);
  const plain = screen(Popup, [touchArea('_mask'), panel, touchArea('_btnClose', { width: 40, height: 40 })]);
  const layers = ['_loginRoot', '_nodeTop', '_nodeGuide', '_nodeModal'].map((name) => box(name, whole));
  const canvas = box('Canvas', whole, layers)();
  game.root.addChild(canvas);
  const [login, top, guide] = canvas.children;
  // The popup without a cross is added last and so lies on top: the first "back" closes it through
  // its cover, the second closes the other through its cross, and the third finds nothing and
  // asks.
  for (const piece of [plain, noCross]) top.addChild(piece());
  const open = [0, 1, 2].map(() => {
    goBack();
    return [top.children.length, ask.mock.calls.length];
  });
  expect(open).toEqual([
    [1, 0],
    [0, 0],
    [0, 1],
  ]);
  const loginScreen = box('login', whole, [plain])();
  login.addChild(loginScreen);
  goBack();
  // The count stays at 1 from before: a popup inside the login is closed without a new question.
  expect([loginScreen.children.length, ask.mock.calls.length]).toEqual([0, 1]);
  top.addChild(plain());
  // The cover lies in a layer above the popup and catches the tap, so the popup stays.
  guide.addChild(touchArea('cover')());
  goBack();
  expect(top.children.length).toBe(1);
});
