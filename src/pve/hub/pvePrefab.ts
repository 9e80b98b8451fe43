/*
 * Runs the hub screen: it gives each mode's tile its data, spreads the places over the width of
 * the screen and lets the fortress take a step at intervals. Tiles are filled at once on start and
 * again when pveHelper.getList calls back, when user data changes, and after a battle or a new day
 * through askForState. Tiles are found by the name _pveItem plus the type, which the layout at the
 * end builds from places.
 */
import { sortBy } from 'es-toolkit';
import { hubEntries } from '../../battle/modes';
import { openMode } from '../../battle/openMode';
import { game } from '../../engine/Game';
import { windowChanged } from '../../engine/Screen';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { box, picture, placed } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { fullScreen } from '../../home/fullScreen';
import navigationPrefab from '../../home/navigation/navigationPrefab';
import { ENUM_PVE_TYPE, pveHelper } from '../pveHelper';
import { type PlaceName, places } from './places';
import { plateWidth, type pveItem, pveItemAt } from './pveItem';

const designWidth = 1280;
/** How much of a longer screen the outer places take on each side. */
const apart = 0.36;
/** From the middle to where the last plate ends. */
const widest = Math.max(...Object.values(places).map(({ plate }) => Math.abs(plate[0]))) + plateWidth / 2;
const untilStep = 6;

/** The hub of the sorties: every mode is a place under one evening sky. */
export class pvePrefab extends Thor {
  override start(): void {
    Event.on(EventKeyEnum.endBattle_callback, this.askForState, this);
    Event.on(EventKeyEnum.change_userData, this.showTiles, this);
    Event.on(EventKeyEnum.new_day, this.askForState, this);
    this.$ui._navigationPrefab.$navigationPrefab.switch('_btnPve');
    game.screen.on(windowChanged, this.arrange, this);
    this.arrange();
    this.showTiles();
    this.askForState();
    this.schedule(this.step, untilStep);
  }

  override onDestroy(): void {
    // The screen outlives the hub, so its listener has to go with the hub; off takes the same
    // function and target as on.
    game.screen.off(windowChanged, this.arrange, this);
  }

  override onOpacityByFullScreen(opacity: 0 | 255): void {
    // enter leaves _content enlarged and shifted, and arrange undoes that when the hub shows
    // again.
    if (opacity) this.arrange();
  }

  private askForState(): void {
    pveHelper.getList(() => this.showTiles());
  }

  /** In the table's order. */
  @isComponentValid
  private showTiles(): void {
    const rows = rowsOf(AppMain.Invoke.Config, 'fb_config');
    for (const row of sortBy(rows, [(one) => one.sort])) {
      const type = row.type;
      const mode = hubEntries.find(({ entry }) => entry.type === type);
      const [reward] = row.show_reward;
      // A row whose type has no entry in hubEntries is passed over. With an empty show_reward the
      // reward is undefined, and the tile hides its picture.
      if (mode) this.tileOf(type).setData({ ...mode, reward, enter: () => this.enter(mode.scene, type) });
    }
  }

  private tileOf(type: number): pveItem {
    return this.$ui[`_pveItem${type}`].getComponent<pveItem>('pveItem')!;
  }

  /** The view goes towards the place while its screen comes. */
  private enter(scene: number, type: number): void {
    const { _content } = this.$ui;
    const { x, y } = this.$ui[`_pveItem${type}`];
    // The shift cancels what the scaling does to the chosen place: at x 294 it would move to
    // 317.5, and -23.5 brings it back. The other places spread away from it.
    tween(_content)
      .to(0.25, { scale: 1.08, x: -x * 0.08, y: -y * 0.08 }, 'cubicOut')
      .start();
    openMode(scene);
  }

  /** On a longer screen the places move away from the sun, as far as a notch lets them. */
  private arrange(): void {
    const { _content } = this.$ui;
    tweens.stop(_content);
    _content.scale = 1;
    _content.$Widget.align();
    const { width } = this.node;
    const { notch } = game.screen;
    // The smaller of the wanted shift and the room beside the notch. At width 1560 the shift is
    // 280 * 0.36 = 100.8; widest is 486 + 129 = 615, so a notch of 90 leaves 780 - 90 - 615 = 75.
    // Below 1280 the result is negative and the places move inwards.
    const most = (side: number) => Math.min((width - designWidth) * apart, width / 2 - side - widest);
    const [left, right] = [most(notch.left), most(notch.right)];
    for (const { type, plate } of Object.values(places)) {
      if (type === ENUM_PVE_TYPE.FORTRESS) continue;
      const { $Widget } = this.$ui[`_pveItem${type}`];
      // Counted from the plate's fixed x and not from the present place, so repeated calls do not
      // add up.
      $Widget.place = { ...$Widget.place, centerX: plate[0] + (plate[0] < 0 ? -left : right) };
    }
  }

  /** The fortress walks before the sun, and everybody feels it. */
  private step(): void {
    const { _rock } = this.tileOf(ENUM_PVE_TYPE.FORTRESS).$ui;
    // Rise and fall cancel out, so the rock ends where it began; the shake comes as it lands.
    tween(_rock)
      .by(0.5, { y: 7, angle: 1 }, 'sineOut')
      .by(0.22, { y: -7, angle: -1 }, 'sineIn')
      .call(() => this.shake())
      .start();
  }

  private shake(): void {
    for (const { type } of Object.values(places)) this.tileOf(type).tremble();
  }
}

export default fullScreen(
  pvePrefab,
  {
    title: 'ui_sorties',
    home: true,
    background: picture('background', 'ui/sorties/dusk', { width: 1740, height: 980 }),
  },
  [
    box('_content', { centerX: 0, centerY: 0, width: 1280, height: 720 }, [
      ...Object.entries(places).map(([name, { type }]) => placed(`_pveItem${type}`, pveItemAt(name as PlaceName))),
    ]),
    placed('_navigationPrefab', navigationPrefab, { left: 0, right: 0, bottom: 0 }),
  ],
);
