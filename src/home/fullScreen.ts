import { Component } from '../engine/node/Component';
import { Widget } from '../engine/ui/Widget';
import { AppMain } from '../foundation/AppMain';
import { iconButton, titleBar } from '../foundation/layout/controls';
import { color } from '../foundation/layout/look';
import { has, type Piece, picture, placed, type ScreenClass, screen } from '../foundation/layout/pieces';
import { slideIn } from '../foundation/ui/slideIn';
import itemNumLayout from './items/itemNum';
import { quickEntryPrefab } from './quickEntry/quickEntryPrefab';

interface FullScreenLook {
  /** Language key of the title. */
  title: string;
  /** Items whose counts stand in the bar above, from left to right. */
  currencies?: (number | string)[];
  /** A button that leads home at once (`_btnHome`). */
  home?: boolean;
  /** The name of a button after the title that tells how it all works. */
  help?: string;
  /** The path of a picture, or whatever stands behind the bar above. */
  background?: string | Piece;
  /** What is heard as it opens. */
  sound?: string;
  /** It opens without a sound and has no quick-jump tab. */
  isQuiet?: boolean;
}

const counterWidth = 160;
const homeWidth = 64;
const fromSide = 40;

/**
 * The root of a screen that fills the window: background, title with the way back, currencies, the quick-jump tab and
 * its entrance. What stands at the left or right edge slides in from there.
 */
export function fullScreen(type: ScreenClass, look: FullScreenLook, children: Piece[]): Piece {
  const {
    title,
    currencies = [],
    home = false,
    help,
    background = 'ui/bg/space',
    sound = 'common_enter',
    isQuiet = false,
  } = look;
  const first = 16 + (home ? homeWidth : 0);
  const counters = currencies.map((id, index) =>
    placed(`currency${id}`, itemNumLayout, {
      right: first + (currencies.length - 1 - index) * counterWidth,
      safe: true,
      with: (node) => node.$itemNum.setData({ id }),
    }),
  );
  const wayHome = home ? [iconButton('_btnHome', 'ui/icon/home', { right: 16, safe: true })] : [];
  const howTo = help ? [iconButton(help, 'ui/icon/help', { width: 44, size: 22, ink: color.cyan })] : [];
  return screen(
    type,
    [
      typeof background === 'string' ? picture('background', background, { width: 1700, height: 960 }) : background,
      titleBar(title, [...counters, ...wayHome], howTo),
      ...children,
    ],
    { blocks: true, with: has(Entrance, { sound, isQuiet }) },
  );
}

/** What every full screen does as it opens and closes. */
class Entrance extends Component {
  sound = '';
  isQuiet = false;

  override start(): void {
    if (!this.isQuiet) {
      AppMain.Invoke.AudioMgr.playSound(this.sound);
      quickEntryPrefab.openQuickEntryView(this.node.name, this.node);
    }
    const [, , ...parts] = this.node.children;
    for (const part of parts) {
      const { left, right } = part.getComponent(Widget)?.place ?? {};
      if (left !== undefined && right === undefined) slideIn(part, { x: -fromSide });
      if (right !== undefined && left === undefined) slideIn(part, { x: fromSide });
      // What lies between appears with all its pictures.
      if (right !== undefined && left !== undefined) slideIn(part);
    }
  }

  override onDestroy(): void {
    quickEntryPrefab.closeQuickEntryView(this.node.name);
  }
}
