/*
 * Dresses one row of a goal list from a Claim. The state picks the frame, the opacity and what
 * stands at the right end, while optional fields show or hide their parts. Taps go back to the
 * callbacks of the same Claim, so the row itself never changes the state; whoever supplies the
 * data has to set it again after a claim.
 */
import { JumpManager } from '../../data/JumpManager';
import { inThousands } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { dressFrame } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import type { ItemEntry } from '../../net/protocol';

/** A text of the tables with its parameters. */
export type Line = readonly [key: string, params?: (string | number)[]];

/** Something to reach, and what it brings. */
export interface Claim {
  title: Line;
  note?: Line;
  /** Points that it counts, where the list has such. */
  points?: string;
  rewards?: ItemEntry[];
  /**
   * Only 'ready' offers the claim button; 'taken' and 'locked' dim the row.
   */
  state: 'open' | 'ready' | 'taken' | 'locked';
  progress?: readonly [done: number, all: number];
  /** Where an open one is worked on: a jump's id. */
  jump?: number;
  /** The same where no jump leads there. */
  go?(): void;
  claim(): void;
}

/** A row of a list in which goals are reached and claimed. */
export class claimRow extends DataThor<Claim> {
  static override readonly className: string = 'claimRow';

  /**
   * Sets every part for both cases, so a row that is filled again shows nothing of its former
   * claim.
   */
  protected override show({ title, note, points, rewards = [], state, progress, jump, go }: Claim): void {
    const { $ui, node } = this;
    const isReady = state === 'ready';
    dressFrame($ui._ground, isReady ? 'ui/panelOn' : 'ui/row');
    node.opacity = state === 'taken' || state === 'locked' ? 130 : 255;
    $ui._points.active = points !== undefined;
    $ui._labPoints.$Label.string = points ?? '';
    $ui._labPoints.$Label.color = isReady ? color.cyan : color.text;
    // The points column ends at 2 + 80 = 82, so words starting at 100 keep the same gap of 18 that
    // they have from the row's edge without points.
    $ui._words.$Widget.place = { ...$ui._words.$Widget.place, left: points === undefined ? 18 : 100 };
    $ui._labTitle.$i18nLabel.init(...spread(title));
    // With a note the title moves up by 13 to make room for it; alone it sits in the middle.
    $ui._labTitle.$Widget.place = { left: 0, right: 0, centerY: note ? 13 : 0 };
    $ui._labNote.$i18nLabel.init(...spread(note ?? ['']));
    $ui._rewards.$rewardRow.setData(rewards);
    this.showProgress(progress);
    $ui._btnClaim.active = isReady;
    // An open claim that leads nowhere, with neither a go nor a non-zero jump, shows the state
    // label instead of the button.
    const leadsOn = Boolean(jump || go);
    $ui._btnGo.active = state === 'open' && leadsOn;
    $ui._labState.active = state === 'open' && !leadsOn;
    $ui._taken.active = state === 'taken';
    $ui._locked.active = state === 'locked';
  }

  private showProgress(progress: Claim['progress']): void {
    const { _progress, _labProgress, _bar } = this.$ui;
    _progress.active = Boolean(progress);
    if (!progress) return;
    const [done, all] = progress;
    // The count is capped at the goal: 12 of 10 reads as 10 / 10.
    _labProgress.$Label.string = `${inThousands(Math.min(done, all))} / ${inThousands(all)}`;
    // A goal of 0 counts as full, which also avoids dividing by zero.
    _bar.$ProgressBar.progress = all ? Math.min(1, done / all) : 1;
  }

  _onBtnClaimTouchEnd(): void {
    this.data?.claim();
  }

  _onBtnGoTouchEnd(): void {
    // Where a claim has both, go wins over the jump.
    if (this.data?.go) this.data.go();
    else JumpManager.jump(this.data?.jump);
  }
}

/**
 * Fills in an empty parameter list, so that init is passed both arguments even for a bare key.
 */
const spread = ([key, params = []]: Line): [string, (string | number)[]] => [key, params];

declare module '../../engine/node/Component' {
  interface ComponentNames {
    claimRow: claimRow;
  }
}
