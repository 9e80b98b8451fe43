/*
 * Fills one row of the bond list and declares its node tree. The show method takes a table row,
 * looks up how many times the server counts that bond as active, and derives the lit frame, the
 * pips, the gains and the next goal from that one count. The best stars of the account decide only
 * how bright the unit icons are.
 */
import { mainAttributes } from '../../data/attributes/attrKeys';
import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import { color } from '../../foundation/layout/look';
import { fill, framed, type Piece, placed, row, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import itemIcon from '../../home/items/itemIconPrefab';
import { bondStars } from './bondSteps';

/**
 * The colour of pips for steps that are not reached yet.
 */
const sealed = '#4b4b4b';

/** One bond: who belongs to it, how far it has come, and what it brings to every unit. */
export class fetterItem extends DataThor<TableRow<'heroFettersattr'>> {
  /**
   * With steps at 2, the first two pips are lit, the gains are doubled, and the next goal is
   * bondStars[2], which is 8 stars.
   */
  protected override show(bond: TableRow<'heroFettersattr'>): void {
    const { PropertyMgr, fetterData, userData } = AppMain.Invoke;
    const { $ui } = this;
    // A bond that the server's answer doesn't name counts as 0 steps.
    const steps = fetterData.getFetterInfo().starActiveCountMap?.[bond.id] ?? 0;
    const best = userData.getUserInfo().heroStarMap ?? {};
    $ui._lit.active = steps > 0;
    $ui._name.$i18nLabel.init(bond.name);
    const heroes = bond.heroes;
    // The row has three fixed slots. A bond of two types leaves the third undefined, which hides
    // it; active is set both ways, so showing another bond brings the slot back.
    for (const slot of [0, 1, 2]) {
      const unit = $ui[`_unit${slot}`];
      const id = heroes[slot];
      unit.active = id !== undefined;
      if (!id) continue;
      unit.$itemIconPrefab.setData({ id, isClickShowInfo: true });
      unit.opacity = best[id] ? 255 : 90;
    }
    bondStars.forEach((_, index) => {
      $ui[`_pip${index}`].$Sprite.color = index < steps ? color.amber : sealed;
    });
    // At 0 steps the factor is still 1, so the row previews what the first step would bring. A
    // value of 50 reads +50 at 0 or 1 steps and +150 at 3. Attributes that the bond doesn't raise
    // drop out.
    const gains = mainAttributes
      .map((attr) => ({ attr, value: bond[attr] * Math.max(1, steps) }))
      .filter(({ value }) => value > 0)
      .map(({ attr, value }) => `${i18nMgr._getLabel(PropertyMgr.getPropertyText(attr))} +${value}`);
    $ui._gains.$i18nLabel.showPlain(gains.join('   '));
    // Dim marks the gains as a preview, green as in force.
    $ui._gains.$Label.color = steps ? color.green : color.dim;
    // The count of finished steps is also the index of the next one. After all five it points past
    // the end, and the line about the next goal is hidden.
    const star = bondStars[steps];
    $ui._next.active = star !== undefined;
    if (star) $ui._next.$i18nLabel.init(steps ? 'ui_bondNext' : 'ui_bondFirst', [star]);
  }
}

/**
 * The names must match the _pip lookups in show.
 */
const pip = (_: number, index: number): Piece => fill(`_pip${index}`, color.line, { width: 12, height: 12, angle: 45 });

export default widget(fetterItem, 852, 104, [
  framed('ground', 'ui/row', whole),
  framed('_lit', 'ui/panelOn', { ...whole, active: false }),
  text('_name', { size: 21, bold: true, left: 18, width: 230, top: 18 }),
  row('steps', { left: 22, bottom: 24, width: 150, height: 16, gap: 12, justify: 'start' }, bondStars.map(pip)),
  row('_units', { left: 256, width: 270, height: 84, gap: 4, justify: 'start' }, [
    placed('_unit0', itemIcon, { width: 80, height: 80 }),
    placed('_unit1', itemIcon, { width: 80, height: 80 }),
    placed('_unit2', itemIcon, { width: 80, height: 80 }),
  ]),
  text('_gains', { size: 18, weight: 600, left: 546, right: 18, top: 20, color: color.green }),
  text('_next', { size: 16, left: 546, right: 18, bottom: 20, color: color.dim }),
]);
