import { AppMain } from '../../../foundation/AppMain';
import { numberIn } from '../../../foundation/config/Tables';
import { Achievement } from '../../../foundation/ui/Achievement';
import { fillRows } from '../../../foundation/widgets/fillRows';
import itemIcon from '../../../home/items/itemIconPrefab.layout';
import { type IndustryRise, reinforceHelper } from '../reinforceHelper';

const bandOfFigures = 206;

/** The industry has risen: what all robots gain, and who can be built now. */
export class reinforceIndustryToastPrefab extends Achievement<IndustryRise> {
  static override readonly className: string = 'reinforceIndustryToastPrefab';

  protected override show({ nowLev }: IndustryRise): void {
    const { _band, _nowLev, _nextLev, _attack, _new, _robots } = this.$ui;
    const { nextData } = reinforceHelper.getWreinforce_levData(nowLev);
    _nowLev.$Label.string = String(nowLev);
    _nextLev.$Label.string = String(nowLev + 1);
    _attack.$Label.string = `+${Math.floor(numberIn(nextData, 'dam_up_per') / 100)}%`;
    const opened = AppMain.Invoke.Config.get('reinforce_robot_make')?.getRowsFromColName(
      'need_reinforce_lev',
      nowLev + 1,
    );
    _new.active = Boolean(opened?.length);
    if (!opened?.length) _band.height = bandOfFigures;
    else
      fillRows(
        _robots,
        itemIcon,
        opened.map((row) => ({ id: row.getValFromColName('id') })),
      );
    this.pop(_nextLev, 0.15);
  }
}
