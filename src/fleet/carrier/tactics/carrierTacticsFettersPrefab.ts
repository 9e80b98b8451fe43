import { AppMain } from '../../../foundation/AppMain';
import { Thor } from '../../../foundation/ui/Thor';
import { totalLevel } from '../FleetRules';

/** What all tactics together add, by their total level. */
export class carrierTacticsFettersPrefab extends Thor {
  static override readonly className: string = 'carrierTacticsFettersPrefab';

  override start(): void {
    const { $ui } = this;
    const { Carrier, Loader, carrierData } = AppMain.Invoke;
    const total = totalLevel(carrierData.getCarrierTacticsInfo());
    $ui._total.$i18nLabel.init('1_tactics_10017', [total]);
    Carrier.getDatasByTactics().forEach((row, index) => {
      const id = row.getValFromColName('id');
      const level = carrierData.getTacticsLevel(id);
      Loader.loadSpriteFrame(`$bundleRes/public/img/tacticsIcon/tactics${id}`, $ui[`_icon${index}`].$Sprite);
      $ui[`_lock${index}`].active = $ui[`_shade${index}`].active = !level;
      $ui[`_level${index}`].active = level > 0;
      $ui[`_level${index}`].$Label.string = `Lv.${level}`;
    });
    const reached = Carrier.rules.synergy(total)?.getValFromColName('lev') ?? 0;
    const rows = Carrier.getDatasByTacticsFetters().map((row) => ({
      row,
      isReached: row.getValFromColName('lev') === reached,
    }));
    $ui._list.$ScrollViewE.initScrollview(rows, 'carrierTacticsFettersItem');
    const index = rows.findIndex(({ isReached }) => isReached);
    if (index >= 0) this.scheduleOnce(() => $ui._list.$ScrollViewE.scrollToIndex(index, 0.2), 0);
  }
}
