import type { PlayedSkill } from '../../record/steps';
import { stageLog } from '../stageLog';
import type { battle3dPlay } from './battle3dPlay';
import { HitLedger } from './HitLedger';
import { totalLoss } from './HitPlayer';
import type { SkillShow } from './skillRows';

/** What skills of units, robots and ships have in common: their hits, and what comes with the last one. */
export abstract class SkillPlay {
  protected ledger: HitLedger;
  protected bHitEnd = false;
  private combIndex = 0;
  private hitIndex = 0;
  private shownTotal = 0;

  constructor(
    protected readonly stage: battle3dPlay,
    protected readonly payload: PlayedSkill,
    protected readonly row: SkillShow,
    protected readonly done: () => void,
  ) {
    this.ledger = new HitLedger(payload);
  }

  abstract play(): void;

  /** False once a skip or the end of the battle has cut it short. */
  protected get isOn(): boolean {
    return this.stage.performance === this;
  }

  /** A "combo", "hit" or "hit_end" of the animation. */
  protected strikeByEvent(name: string): void {
    const isLast = name === 'hit_end';
    if (isLast && this.bHitEnd) {
      stageLog.error(`skill ${this.payload.skillId} ends its hits twice`);
      return;
    }
    this.strike(isLast, name === 'combo');
  }

  /** An animation that told of no last hit has struck by its end. */
  protected strikeRest(): void {
    if (!this.bHitEnd) this.strike(true, false);
  }

  private strike(isLast: boolean, isCombo: boolean): void {
    const { stage, payload, row, ledger } = this;
    const index = isCombo ? this.combIndex++ : this.hitIndex++;
    const deals = ledger.hit(isLast);
    stage.hits.playHitHeros(ledger, deals, row, index);
    const finished = deals.filter(({ to }) => to === 100);
    stage.hits.atkSubAddHp(
      payload,
      finished.map(({ target }) => target),
    );
    this.showTotal(isLast);
    if (isCombo) stage.comboPlayBuff(payload, index);
    if (isLast) this.endHits();
  }

  /** Goes on from hit to hit; the last one counts the whole from the beginning. */
  protected showTotal(isLast = true): void {
    const total = totalLoss(this.ledger.finished);
    this.stage.hits.playDamageTotal(isLast ? 0 : this.shownTotal, total);
    this.shownTotal = total;
  }

  /** What the skill has caused shows with its last hit. */
  protected endHits(): void {
    this.bHitEnd = true;
    this.stage.comboPlayBuff(this.payload);
    this.stage.hitEndPlayBuff();
  }
}
