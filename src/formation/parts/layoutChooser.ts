import { range } from 'es-toolkit';
import { toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { Thor } from '../../foundation/ui/Thor';

export const layouts = range(1, 7);
export const layoutIcon = (layout: number) => `$bundleRes/public/iconFormation/img_formation_${layout}`;
/** The node tells it with the chosen layout. */
export const layoutChosen = 'layout-chosen';

/** The layout of the team, and above it the six to choose from. */
export class layoutChooser extends Thor {
  static override readonly className: string = 'layoutChooser';

  private layout = 1;

  override start(): void {
    for (const layout of layouts) {
      this.$ui[`_toggle${layout}`].on(toggled, () => {
        this.fold();
        this.showLayout(layout);
        this.node.emit(layoutChosen, layout);
      });
    }
  }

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
    this.$ui[`_toggle${this.layout}`].$Toggle.isChecked = true;
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    layoutChooser: layoutChooser;
  }
}
