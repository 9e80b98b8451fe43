/*
 * Runs a full screen for one type of unit, with a 3D view and an information panel that is loaded
 * separately. Entry and panel may come in either order, so both ways lead to fillInfo, which does
 * nothing until it has the two. The arrows don't change the entry themselves: they send the wanted
 * index as an event, and a new entry comes back through onHandbook.
 */
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import {
  type Box,
  box,
  dressed,
  framed,
  has,
  type Piece,
  picture,
  placed,
  whole,
} from '../../foundation/layout/pieces';
import { isComponentValid, throttle } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { fullScreen } from '../../home/fullScreen';
import hero3d_002 from '../show/hero3d_002';
import type { handbookInfoDataPrefab } from './handbookInfoDataPrefab';
import type { HandbookEntry } from './handbookItem';

const infoPath = 'mainScene/prefabs/handbookPrefab/handbookInfoDataPrefab';

/** One type of unit, to be looked at from all sides, with everything that is known about it. */
export class handbookInfoPrefab extends Thor {
  private entry: HandbookEntry | null = null;

  setData(entry: HandbookEntry): void {
    this.entry = entry;
    // Before the start the entry is just kept, and start draws it.
    if (this.started) this.updateUI();
  }

  override start(): void {
    Event.on(EventKeyEnum.HANDBOOKPREFAB, this.onHandbook, this);
    AppMain.Invoke.Loader.loadPrefab(infoPath, this.$ui._node_infomation, () => this.fillInfo());
    this.updateUI();
  }

  override onOpacityByFullScreen(opacity: 0 | 255): void {
    this.$ui._hero3d_002.active = opacity > 0;
  }

  @isComponentValid
  updateUI(): void {
    const { _hero3d_002, _btn_front, _btn_next } = this.$ui;
    // Removed before the check for an entry, so no earlier unit stays in view when there is none.
    _hero3d_002.$hero3d_002.destroy3DHero();
    const { entry } = this;
    // Tests the type and not the value, because the first place in the list is 0. Entries without
    // a place have no neighbours, so both arrows go.
    _btn_front.active = _btn_next.active = typeof entry?.index === 'number';
    if (!entry) return;
    _hero3d_002.$hero3d_002.switch3DHero(entry.config.id, 'genakuAnimR');
    this.fillInfo();
  }

  @isComponentValid
  private fillInfo(): void {
    // Takes the first child for the panel, so nothing else may stand before it in the box. While
    // the panel loads there is no child, and the load's callback comes here again.
    const [info] = this.$ui._node_infomation.children;
    if (this.entry) info?.getComponent<handbookInfoDataPrefab>('handbookInfoDataPrefab')?.setData(this.entry);
  }

  private onHandbook(change: string, entry?: HandbookEntry): void {
    // Several kinds of change share this event, even those sent by step, so others must be let
    // through. The spelling has to match the sender's exactly.
    if (change === 'updatHeroInfo' && entry) this.setData(entry);
  }

  private step(by: number): void {
    const { index } = this.entry ?? {};
    // The index isn't held within the list here: from 0, the left arrow asks for -1, and the
    // receiver decides what that means.
    if (index !== undefined) Event.emit(EventKeyEnum.HANDBOOKPREFAB, 'updateHandBookSelect', index + by);
  }

  @throttle(500)
  _onBtn_frontTouchEnd(): void {
    this.step(-1);
  }

  @throttle(500)
  _onBtn_nextTouchEnd(): void {
    this.step(1);
  }
}

/**
 * The given place is spread last, so it can also replace the common size or bottom.
 */
const arrow = (name: string, icon: string, place: Box): Piece =>
  framed(name, 'ui/panel', dressed({ width: 48, height: 70, bottom: 40, safe: true, ...place }, has(Button)), [
    picture('icon', `ui/icon/${icon}`, { width: 28, height: 28, color: color.cyan }),
  ]);

export default fullScreen(
  handbookInfoPrefab,
  { title: 'ui_codex', home: true, background: placed('_hero3d_002', hero3d_002, whole) },
  [
    arrow('_btn_front', 'left', { left: 20 }),
    arrow('_btn_next', 'right', { right: 496 }),
    box('_node_infomation', { right: 16, top: 84, bottom: 30, width: 460, safe: true }),
  ],
);
