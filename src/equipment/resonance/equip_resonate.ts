import { toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import { fillRows } from '../../foundation/widgets/fillRows';
import type { HeroRecord } from '../../units/HeroCalculator';
import type { EquipRecord } from '../equipData';
import { followBag } from '../pieces/followBag';
import {
  PIECES,
  type ResonanceKind,
  type ResonanceStep,
  reachedStep,
  resonanceLevelOf,
  resonanceSteps,
} from './resonance';
import resonateItem from './resonate_item.layout';

const places = [1, 2, 3, 4, 5, 6];

/** What six worn pieces raise together, by their stars and by their strengthening, and what the next step needs. */
export class equip_resonate extends DataThor<{ info: HeroRecord }> {
  static override readonly className: string = 'equip_resonate';

  private kind: ResonanceKind = 'star';

  override start(): void {
    const { _tabStar, _tabStrong } = this.$ui;
    _tabStar.$Toggle.isChecked = true;
    _tabStar.on(toggled, () => this.turnTo('star'));
    _tabStrong.on(toggled, () => this.turnTo('strong'));
    followBag(this.updateUI, this);
    super.start();
  }

  private turnTo(kind: ResonanceKind): void {
    this.kind = kind;
    this.updateUI();
  }

  protected override show({ info }: { info: HeroRecord }): void {
    const { Card, Config, equipData, heroData } = AppMain.Invoke;
    const { $ui, kind } = this;
    const hero = heroData.getMap(true)[info.idAlias] ?? info;
    const role = Card.GetJobById(hero.id);
    const worn = places.map((pos) => equipData.getMap(true)[heroData.getHeroWearEquipInfo(hero, pos)?.idAlias ?? '']);
    const pieces = worn.filter(Boolean);
    const steps = resonanceSteps(Config, kind, role);
    const now = reachedStep(Config, kind, role, pieces);
    const next = steps.find(({ level }) => level > (now?.level ?? 0));
    const goal = next ?? now;
    const isMet = (piece: EquipRecord | undefined) =>
      Boolean(piece && goal && resonanceLevelOf(Config, kind, piece) >= goal.level);
    for (const [index, piece] of worn.entries()) this.showPiece(index + 1, piece, isMet(piece));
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
    $ui[`_lock${pos}`].active = Boolean(piece?.lock);
    $ui[`_met${pos}`].active = isMet;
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
    const rows = Object.keys(step?.attributes ?? {}).map((_, index) => ({ data1, data2, index, type }));
    fillRows($ui[`${side}Rows`], resonateItem, rows);
    $ui[`${side}Empty`].active = !step;
    $ui[`${side}Empty`].$i18nLabel.init(side === '_now' ? 'ui_noResonance' : 'ui_resonanceFull');
    const isStar = this.kind === 'star';
    $ui[`${side}Stars`].$starsPrefab.setStar(isStar ? (step?.level ?? 0) : 0);
    $ui[`${side}Level`].$Label.string = step && !isStar ? `+${step.level}` : '';
  }
}
