/*
 * Lets the player pick one of six team layouts from a panel that unfolds over a button. A toggle's
 * choice goes through showLayout, which remembers it and changes the button's picture, and is then
 * emitted on the node as layoutChosen. An owner can call showLayout itself to set the start value;
 * that path emits nothing.
 */
import { range } from 'es-toolkit';
import { Touch } from '../../engine/touch/TouchEvent';
import { Button } from '../../engine/ui/Button';
import { ToggleGroup, toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { addToggle } from '../../foundation/layout/controls';
import { box, framed, has, picture, row, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';

/**
 * The end is left out, so this gives 1 to 6.
 */
const layouts = range(1, 7);
export const layoutIcon = (layout: number) => `$bundleRes/public/iconFormation/img_formation_${layout}`;
/** The node tells it with the chosen layout. */
export const layoutChosen = 'layout-chosen';

/** The layout of the team, and above it the six to choose from. */
export class layoutChooser extends Thor {
  private layout = 1;

  override start(): void {
    for (const layout of layouts) {
      // They show when the choice unfolds.
      void AppMain.Invoke.Loader.bring('picture', layoutIcon(layout), this.node);
      const toggle = this.$ui[`_toggle${layout}`];
      // Folding hangs on the touch and not on the toggle's change, so a tap on the layout already
      // chosen closes the panel too.
      toggle.on(Touch.end, this.fold, this);
      toggle.on(toggled, () => {
        this.showLayout(layout);
        this.node.emit(layoutChosen, layout);
      });
    }
  }

  /**
   * Takes a number from 1 to 6, as the button handler later looks up the toggle by it. The toggles
   * themselves are left alone here.
   */
  showLayout(layout: number): void {
    this.layout = layout;
    AppMain.Invoke.Loader.loadSpriteFrame(layoutIcon(layout), this.$ui._imgIcon.$Sprite);
  }

  fold(): void {
    this.$ui._choices.active = false;
  }

  _onBtnLayoutTouchEnd(): void {
    const { _choices } = this.$ui;
    _choices.active = !_choices.active;
    // Brings the toggles in line with `layout`, which showLayout may have changed from outside
    // since the panel was last open.
    this.$ui[`_toggle${this.layout}`].$Toggle.isChecked = true;
  }
}

export default widget(layoutChooser, 60, 50, [
  framed('_btnLayout', 'ui/panel', { width: 60, height: 50, with: has(Button) }, [
    picture('_imgIcon', '', { width: 34, height: 34 }),
  ]),
  framed('_choices', 'ui/panelBig', { bottom: 60, centerX: 70, width: 436, height: 80, active: false, blocks: true }, [
    row(
      'toggles',
      { ...whole, gap: 6, justify: 'center', with: has(ToggleGroup) },
      layouts.map((layout) =>
        box(`_toggle${layout}`, { width: 62, height: 58, with: addToggle }, [
          framed('off', 'ui/panel', whole),
          framed('on', 'ui/panelOn', whole),
          picture('imgIcon', layoutIcon(layout), { width: 38, height: 38 }),
        ]),
      ),
    ),
  ]),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    layoutChooser: layoutChooser;
  }
}
