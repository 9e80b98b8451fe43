/*
 * Shows how far the six worn pieces of a unit resonate, by stars or by strengthening, and what the
 * next step would bring. A tab sets the kind and asks for a redraw; show then reads the unit and
 * its pieces anew, finds the present and the next step, and passes the results on to showPiece for
 * each place and to showStep for each half. Changes of the bag come in through the same redraw, so
 * the shown state lives in the records and in `kind` alone.
 */
import { ToggleGroup, toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { popup, progressBar, tab } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  column,
  framed,
  has,
  type Piece,
  picture,
  placed,
  row,
  screen,
  text,
} from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import itemIcon from '../../home/items/itemIconPrefab';
import { starRow } from '../../units/pieces/starRow';
import type { HeroRecord } from '../../units/power/HeroCalculator';
import type { EquipRecord } from '../equipData';
import { followBag } from '../pieces/followBag';
import { emptySlot } from '../slots/wornGearSlots';
import {
  PIECES,
  type ResonanceKind,
  type ResonanceStep,
  reachedStep,
  resonanceLevelOf,
  resonanceSteps,
} from './resonance';
import resonateItem from './resonate_item';

/**
 * Places count from 1, which is why show adds 1 to the index of a worn piece.
 */
const places = [1, 2, 3, 4, 5, 6];

/** What six worn pieces raise together, by their stars and by their strengthening, and what the next step needs. */
export class equip_resonate extends DataThor<{ info: HeroRecord }> {
  private kind: ResonanceKind = 'star';

  override start(): void {
    const { _tabStar, _tabStrong } = this.$ui;
    // Matches the initial `kind`. The listeners are attached after this, so choosing the first tab
    // here doesn't run turnTo.
    _tabStar.$Toggle.isChecked = true;
    _tabStar.on(toggled, () => this.turnTo('star'));
    _tabStrong.on(toggled, () => this.turnTo('strong'));
    followBag(this.updateUI, this);
    super.start();
  }

  private turnTo(kind: ResonanceKind): void {
    // Has to come before the redraw, since show and showStep read the kind from the field.
    this.kind = kind;
    this.updateUI();
  }

  protected override show({ info }: { info: HeroRecord }): void {
    const { Card, Config, equipData, heroData } = AppMain.Invoke;
    const { $ui, kind } = this;
    // The record in the map is preferred, as the one handed over on opening may have been replaced
    // since; that one serves if the map has none.
    const hero = heroData.getMap(true)[info.idAlias] ?? info;
    const role = Card.GetJobById(hero.id);
    // Keeps one entry for each place, undefined where nothing is worn, so that the index still
    // tells the place.
    const worn = places.map((pos) => equipData.getMap(true)[heroData.getHeroWearEquipInfo(hero, pos)?.idAlias ?? '']);
    // Without the bare places: reachedStep compares the length with PIECES and finds no step for
    // fewer than six.
    const pieces = worn.filter(Boolean);
    const steps = resonanceSteps(Config, kind, role);
    const now = reachedStep(Config, kind, role, pieces);
    // The first step above the present one, which relies on the steps being in rising order.
    // Without a present step the search starts above 0.
    const next = steps.find(({ level }) => level > (now?.level ?? 0));
    // At the top there is no next step, so the pieces are measured against the present one, and
    // all six count as met.
    const goal = next ?? now;
    const isMet = (piece: EquipRecord | undefined) =>
      Boolean(piece && goal && resonanceLevelOf(Config, kind, piece) >= goal.level);
    for (const [index, piece] of worn.entries()) this.showPiece(index + 1, piece, isMet(piece));
    // With steps at 10 and 20 and pieces strengthened to 25, 22, 20, 18, 14 and 14, the lowest
    // gives step 10 and the goal is 20. Three pieces meet it, so the bar stands at 0.5 and the
    // count reads 3/6.
    const met = worn.filter(isMet).length;
    $ui._bar.$ProgressBar.progress = met / PIECES;
    $ui._count.$Label.string = `${met}/${PIECES}`;
    if (!next) $ui._hint.$i18nLabel.init('ui_resonanceFull');
    else $ui._hint.$i18nLabel.init(kind === 'star' ? 'ui_starResonanceHint' : 'ui_strongResonanceHint', [next.level]);
    this.showStep('_now', now, now, next, 1);
    this.showStep('_next', next, now, next, 2);
  }

  private showPiece(pos: number, piece: EquipRecord | undefined, isMet: boolean): void {
    const { $ui } = this;
    $ui[`_icon${pos}`].active = Boolean(piece);
    $ui[`_empty${pos}`].active = !piece;
    $ui[`_lock${pos}`].active = Boolean(piece?.lock);
    $ui[`_met${pos}`].active = isMet;
    // A bare place keeps the last item in its icon, which does no harm while the icon is inactive.
    if (piece) $ui[`_icon${pos}`].$itemIconPrefab.setItemId(piece.id, piece.idAlias);
  }

  private showStep(
    side: '_now' | '_next',
    step: ResonanceStep | undefined,
    now: ResonanceStep | undefined,
    next: ResonanceStep | undefined,
    type: number,
  ): void {
    const { $ui } = this;
    const [data1, data2] = [now?.attributes ?? {}, next?.attributes ?? {}];
    // One row for each attribute of this half's own step, but every row gets the attributes of
    // both steps, with `type` telling which half it belongs to. Without a step there are no rows,
    // and the text for the empty half appears.
    const rows = Object.keys(step?.attributes ?? {}).map((_, index) => ({ data1, data2, index, type }));
    fillRows($ui[`${side}Rows`], resonateItem, rows);
    $ui[`${side}Empty`].active = !step;
    // Each half has its own reason to be empty: nothing reached yet, or nothing left to reach.
    $ui[`${side}Empty`].$i18nLabel.init(side === '_now' ? 'ui_noResonance' : 'ui_resonanceFull');
    const isStar = this.kind === 'star';
    // Stars and level exclude each other: the kind not in use is set to 0 stars or to an empty
    // text, which clears what the other tab left.
    $ui[`${side}Stars`].$starsPrefab.setStar(isStar ? (step?.level ?? 0) : 0);
    $ui[`${side}Level`].$Label.string = step && !isStar ? `+${step.level}` : '';
  }
}

/**
 * The names must match those that showPiece puts together from the position. Icon and empty place
 * lie in the same cell, and showPiece activates one or the other.
 */
const piece = (pos: number): Piece =>
  framed(`_piece${pos}`, 'ui/well', { width: 92, height: 92 }, [
    emptySlot(pos, 84),
    framed(`_met${pos}`, 'ui/cellOn', { left: -4, right: -4, top: -4, bottom: -4 }),
    placed(`_icon${pos}`, itemIcon, { width: 92, height: 92 }),
    picture(`_lock${pos}`, 'ui/lock', { left: 5, top: 5, width: 20, height: 20 }),
  ]);
/**
 * showStep finds the parts by the side's name plus Level, Stars, Rows or Empty. The text for the
 * empty half starts with the same key on both sides and is set anew for each by showStep.
 */
const half = (name: string, key: string, side: 'left' | 'right'): Piece =>
  framed(name, 'ui/row', { [side]: 0, top: 250, bottom: 0, width: 368 }, [
    text('caption', { key, size: 18, weight: 600, left: 12, top: 10, color: color.dim }),
    text(`${name}Level`, { size: 22, bold: true, right: 12, top: 8, width: 160, color: color.cyan }),
    placed(`${name}Stars`, starRow(24, 'end'), { right: 12, top: 12 }),
    column(`${name}Rows`, { top: 46, width: 350, height: 130, gap: 4, justify: 'start' }),
    text(`${name}Empty`, { key: 'ui_noResonance', size: 18, left: 12, right: 12, align: 'center', color: color.dim }),
  ]);

/**
 * The bar stops 70 from the right, which leaves the count its 60 and a gap of 10. The hint begins
 * at 166 + 32 = 198, the rule follows at 222 and the halves at 250, so moving one of them means
 * checking the others.
 */
export default screen(equip_resonate, [
  popup('6_torvik_10010', { width: 800, height: 560 }, [
    row('tabs', { left: 0, right: 0, top: 0, height: 46, gap: 8, with: has(ToggleGroup) }, [
      tab('_tabStar', { key: 'ui_starResonance', align: 'center', width: 240, height: 46 }),
      tab('_tabStrong', { key: 'ui_strongResonance', align: 'center', width: 240, height: 46 }),
    ]),
    row(
      'pieces',
      { left: 0, right: 0, top: 62, height: 92, gap: 12, justify: 'center' },
      [1, 2, 3, 4, 5, 6].map(piece),
    ),
    box('progress', { left: 0, right: 0, top: 166, height: 66 }, [
      progressBar('_bar', { left: 0, right: 70, top: 10, height: 10, tint: color.amber }),
      text('_count', { size: 22, bold: true, right: 0, top: 0, width: 60 }),
      text('_hint', { size: 17, left: 0, right: 0, top: 32, color: color.dim }),
    ]),
    text('rule', { key: '2_10091', size: 17, left: 0, right: 0, top: 222, color: color.dim }),
    half('_now', 'ui_now', 'left'),
    half('_next', 'ui_resonanceNext', 'right'),
  ]),
]);
