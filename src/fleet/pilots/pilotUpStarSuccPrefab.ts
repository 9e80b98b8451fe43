import type { Node } from '../../engine/node/Node';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import type { PilotRecord } from './pilotData';
import { pilotHelper } from './pilotHelper';
import { gainsOfStar, showGains } from './pilotPreview';

/** A second tap on the button that led here doesn't wipe the result away. */
const leastSeconds = 0.35;

/** A pilot has gained a star: what it changed, the old above the new. */
export class pilotUpStarSuccPrefab extends DataThor<PilotRecord> {
  static override readonly className: string = 'pilotUpStarSuccPrefab';

  private age = 0;

  override start(): void {
    const { _band, _rays } = this.$ui;
    AppMain.Invoke.AudioMgr.playSound('heroUpStar');
    _band.scaleY = 0.02;
    tween<Node>(_band).to(0.2, { scaleY: 1 }, 'cubicOut').start();
    tween<Node>(_rays).by(60, { angle: 360 }).forever().start();
    super.start();
  }

  protected override show(pilot: PilotRecord): void {
    const { id, star: before = 1 } = pilot;
    const { Config, Loader } = AppMain.Invoke;
    const { $ui } = this;
    const growth = pilotHelper.growth();
    const after = pilotHelper.getPilotSerDataById(id)?.star ?? before + 1;
    Loader.loadSpriteFrame(`$bundleRes/public/pilotBust/${id}_glad`, $ui._bust.$Sprite);
    $ui._txtName.$i18nLabel.init(Config.getRowAttr('pilot', 'id', id, 'name') ?? '');
    $ui._starsBefore.$starsPrefab.setStar(before);
    $ui._starsAfter.$starsPrefab.setStar(after);
    showGains($ui, gainsOfStar(pilot), true);
    $ui._bonusBefore.$i18nLabel.init(growth.starRow(id, before)?.getValFromColName('desc') ?? '');
    $ui._bonusAfter.$i18nLabel.init(growth.starRow(id, after)?.getValFromColName('desc') ?? '');
  }

  override update(seconds: number): void {
    this.age += seconds;
  }

  _onMaskTouchEnd(): void {
    if (this.age >= leastSeconds) this.close();
  }

  _onTouchEnd(): void {
    this._onMaskTouchEnd();
  }
}
