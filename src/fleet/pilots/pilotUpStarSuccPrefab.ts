import type { Node } from '../../engine/node/Node';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { Achievement } from '../../foundation/ui/Achievement';
import type { PilotRecord } from './pilotData';
import { pilotHelper } from './pilotHelper';
import { gainsOfStar, showGains } from './pilotPreview';

/** A pilot has gained a star: what it changed, the old above the new. */
export class pilotUpStarSuccPrefab extends Achievement<PilotRecord> {
  static override readonly className: string = 'pilotUpStarSuccPrefab';

  protected override readonly sound = 'heroUpStar';

  override start(): void {
    super.start();
    tween<Node>(this.$ui._rays).by(60, { angle: 360 }).forever().start();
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
}
