import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import { layoutIcon } from '../parts/layoutChooser';

export interface LineupEntry {
  id: number;
  bShowDetails: boolean;
  /** The row takes another height. */
  cb: () => void;
}

/** A row, and the row with the space below it. */
const rowHeights = { folded: 196, open: 338 };
export const cellHeights = { folded: 204, open: 344 };

/** A ready-made team, and on demand how it works. */
export class recommendedLineupItem extends DataThor<LineupEntry> {
  static override readonly className: string = 'recommendedLineupItem';

  protected override show(entry: LineupEntry): void {
    const { $ui } = this;
    const { Card, Config, Loader } = AppMain.Invoke;
    const row = Config.get('strategyLineup')?.getRowFromColName('id', entry.id);
    if (!row) return;
    const heroes = $ui._heroes.$ScrollViewE;
    heroes.setScrollviewDatas([], row.getValFromColName('hero_main'));
    heroes.initScrollview(row.getValFromColName('hero'), 'recommendedLineupHero');
    $ui._labName.$i18nLabel.init(row.getValFromColName('name'));
    const tech = row.getValFromColName('mothership');
    $ui._labTech.$i18nLabel.init(Config.getRowAttr('mothership_tech', 'type', tech, 'name') ?? '');
    Loader.loadSpriteFrame(`$bundleRes/public/iconEmbattle/openShipCfg/iconTech${tech}`, $ui._imgTech.$Sprite);
    row.getValFromColName('reinforce').forEach((robot, index) => {
      $ui[`_labRobot${index + 1}`].$i18nLabel.init(Card.GetNameById(robot));
      Loader.loadSpriteFrame(`mainScene/img/reinforce/icon/${robot}`, $ui[`_imgRobot${index + 1}`].$Sprite);
    });
    Loader.loadSpriteFrame(layoutIcon(row.getValFromColName('formation')), $ui._imgFormation.$Sprite);
    $ui._labDesc.$i18nLabel.init(row.getValFromColName('desc'));
    this.showDetails(entry);
  }

  private showDetails({ bShowDetails }: LineupEntry): void {
    const { _row, _details, _labDetails } = this.$ui;
    this.node.height = bShowDetails ? cellHeights.open : cellHeights.folded;
    _row.height = bShowDetails ? rowHeights.open : rowHeights.folded;
    _details.active = bShowDetails;
    _labDetails.$i18nLabel.init(bShowDetails ? '5_recommendedLineup2' : '5_recommendedLineup3');
  }

  _onBtnDetailsTouchEnd(): void {
    const entry = this.data!;
    entry.bShowDetails = !entry.bShowDetails;
    this.showDetails(entry);
    entry.cb();
  }
}
