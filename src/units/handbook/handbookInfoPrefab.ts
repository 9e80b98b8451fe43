import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { isComponentValid, throttle } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import type { handbookInfoDataPrefab } from './handbookInfoDataPrefab';
import type { HandbookEntry } from './handbookItem';

const infoPath = 'mainScene/prefabs/handbookPrefab/handbookInfoDataPrefab';

/** One type of unit, to be looked at from all sides, with everything that is known about it. */
export class handbookInfoPrefab extends Thor {
  static override readonly className: string = 'handbookInfoPrefab';

  private entry: HandbookEntry | null = null;

  setData(entry: HandbookEntry): void {
    this.entry = entry;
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
    _hero3d_002.$hero3d_002.destroy3DHero();
    const { entry } = this;
    _btn_front.active = _btn_next.active = typeof entry?.index === 'number';
    if (!entry) return;
    _hero3d_002.$hero3d_002.switch3DHero(entry.config.getValFromColName('id'), 'genakuAnimR');
    this.fillInfo();
  }

  @isComponentValid
  private fillInfo(): void {
    const [info] = this.$ui._node_infomation.children;
    if (this.entry) info?.getComponent<handbookInfoDataPrefab>('handbookInfoDataPrefab')?.setData(this.entry);
  }

  private onHandbook(change: string, entry?: HandbookEntry): void {
    if (change === 'updatHeroInfo' && entry) this.setData(entry);
  }

  private step(by: number): void {
    const { index } = this.entry ?? {};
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
