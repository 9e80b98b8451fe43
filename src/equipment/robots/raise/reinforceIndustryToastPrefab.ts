/*
 * Announces that the industry went up a level, with the new attack bonus and the robots which that
 * level opens. `show` gets the level before the rise and works out the rest from the config
 * tables. When the level opens no robot, the lower part is hidden and the band shrinks to the
 * figures alone.
 */
import { AppMain } from '../../../foundation/AppMain';
import { numberIn } from '../../../foundation/config/Tables';
import { color } from '../../../foundation/layout/look';
import { box, picture, row, text } from '../../../foundation/layout/pieces';
import { resultBand } from '../../../foundation/layout/resultBand';
import { Achievement } from '../../../foundation/ui/Achievement';
import { fillRows } from '../../../foundation/widgets/lists/fillRows';
import itemIcon from '../../../home/items/itemIconPrefab';
import { type IndustryRise, reinforceHelper } from '../reinforceHelper';

/**
 * Height without the list of robots. The attack row ends at 116 + 32 = 148, so it still fits.
 */
const bandOfFigures = 206;

/** The industry has risen: what all robots gain, and who can be built now. */
export class reinforceIndustryToastPrefab extends Achievement<IndustryRise> {
  protected override show({ nowLev }: IndustryRise): void {
    const { _band, _nowLev, _nextLev, _attack, _new, _robots } = this.$ui;
    // `nowLev` is the old level, so the row of the level just reached is `nextData`: for 4, the
    // row of level 5.
    const { nextData } = reinforceHelper.getWreinforce_levData(nowLev);
    _nowLev.$Label.string = nowLev;
    _nextLev.$Label.string = nowLev + 1;
    // The table value is divided by 100 and rounded down: 1250 shows as +12%.
    _attack.$Label.string = `+${Math.floor(numberIn(nextData, 'dam_up_per') / 100)}%`;
    // Matches the required level exactly, so robots opened by earlier levels are not listed again.
    const opened = AppMain.Invoke.Config.get('reinforce_robot_make')?.getRowsFromColName(
      'need_reinforce_lev',
      nowLev + 1,
    );
    _new.active = Boolean(opened?.length);
    // Tests `opened` itself, not `_new.active`, so that the compiler knows it is defined in the
    // else branch.
    if (!opened?.length) _band.height = bandOfFigures;
    else
      fillRows(
        _robots,
        itemIcon,
        opened.map((row) => ({ id: row.id })),
      );
    this.pop(_nextLev, 0.15);
  }
}

export default resultBand(reinforceIndustryToastPrefab, '4_reinforce23', 340, [
  picture('glow', 'ui/glow', { top: -70, width: 700, height: 300, color: color.amber, opacity: 90 }),
  row('levels', { top: 36, width: 500, height: 70, gap: 22, justify: 'center' }, [
    text('_nowLev', { size: 36, weight: 600, color: color.dim }),
    picture('arrow', 'ui/next', { width: 16, height: 26 }),
    text('_nextLev', { size: 60, bold: true, color: color.amber }),
  ]),
  row('attack', { top: 116, width: 800, height: 32, gap: 10, justify: 'center' }, [
    text('word', { key: '4_reinforce24', size: 20 }),
    text('_attack', { size: 26, bold: true, color: '#7df08a' }),
  ]),
  box('_new', { top: 162, width: 900, height: 140 }, [
    text('word', { key: '4_reinforce25', size: 18, color: color.dim, top: 0 }),
    row('_robots', { top: 30, width: 900, height: 104, gap: 16, justify: 'center' }),
  ]),
]);
