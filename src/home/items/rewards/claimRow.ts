import { JumpManager } from '../../../data/jumps/JumpManager';
import { inThousands } from '../../../engine/text/inThousands';
import { AppMain } from '../../../foundation/AppMain';
import { button, progressBar, redDot, relabel } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { box, dressFrame, fill, framed, picture, text, whole, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import type { ItemEntry } from '../../../net/protocol';
import { rewards } from './rewardRow';

/** A text of the tables with its parameters. */
export type Line = readonly [key: string, params?: (string | number)[]];

/** Something to reach, and what it brings. */
export interface Claim {
  title: Line;
  note?: Line;
  /** What stands before it: points that it brings, or of what kind it is. */
  sign?: { picture: string; words: Line; outline?: string };
  rewards?: ItemEntry[];
  state: 'open' | 'ready' | 'taken' | 'locked';
  progress?: readonly [done: number, all: number];
  /** What was done beyond the goal shows, too: "44/10". */
  countsOn?: boolean;
  /** What stands between the two, if not a mere "/". */
  slash?: string;
  /** Keys for what the row says in each state; it has words of its own for those left out. */
  words?: { claim?: string; go?: string; open?: string; taken?: string; locked?: string };
  /** Where an open one is worked on: a jump's id. */
  jump?: number;
  /** The same where no jump leads there. */
  go?(): void;
  claim(): void;
}

/** A row of a list in which goals are reached and claimed. */
export class claimRow extends DataThor<Claim> {
  protected override show(claim: Claim): void {
    const { title, note, rewards = [], state } = claim;
    const { $ui, node } = this;
    const isReady = state === 'ready';
    dressFrame($ui._ground, isReady ? 'ui/panelOn' : 'ui/row');
    node.opacity = state === 'taken' || state === 'locked' ? 130 : 255;
    this.showSign(claim);
    $ui._labTitle.$i18nLabel.init(...spread(title));
    $ui._labTitle.$Widget.place = { left: 0, right: 0, centerY: note ? 13 : 0 };
    $ui._labNote.$i18nLabel.init(...spread(note ?? ['']));
    $ui._rewards.$rewardRow.setData(rewards);
    this.showProgress(claim);
    this.showState(claim);
  }

  private showSign({ sign }: Claim): void {
    const { _sign, _imgSign, _labSign, _words } = this.$ui;
    _sign.active = sign !== undefined;
    _words.$Widget.place = { ..._words.$Widget.place, left: sign ? 100 : 18 };
    if (!sign) return;
    AppMain.Invoke.Loader.loadSpriteFrame(sign.picture, _imgSign.$Sprite);
    _labSign.$i18nLabel.init(...spread(sign.words));
    _labSign.$Label.outline = { color: sign.outline ?? color.ink, width: 2 };
  }

  /** At the row's end: a button, or what there is instead. */
  private showState({ state, jump, go, words = {} }: Claim): void {
    const { _btnClaim, _btnGo, _taken, _labTaken, _labState, _locked } = this.$ui;
    const leadsOn = Boolean(jump || go);
    const isLocked = state === 'locked';
    _btnClaim.active = state === 'ready';
    relabel(_btnClaim, words.claim ?? '3_rankReward4');
    _btnGo.active = state === 'open' && leadsOn;
    relabel(_btnGo, words.go ?? '4_guild109');
    _taken.active = state === 'taken';
    _labTaken.$i18nLabel.init(words.taken ?? '3_rankReward5');
    _labState.active = isLocked ? Boolean(words.locked) : state === 'open' && !leadsOn;
    _labState.$i18nLabel.init((isLocked ? words.locked : words.open) ?? '3_rankReward3');
    _locked.active = isLocked && !words.locked;
  }

  private showProgress({ progress, countsOn, slash = '/' }: Claim): void {
    const { _progress, _labProgress, _bar } = this.$ui;
    _progress.active = Boolean(progress);
    if (!progress) return;
    const [done, all] = progress;
    _labProgress.$Label.string = `${inThousands(countsOn ? done : Math.min(done, all))}${slash}${inThousands(all)}`;
    _bar.$ProgressBar.progress = all ? Math.min(1, done / all) : 1;
  }

  _onBtnClaimTouchEnd(): void {
    this.data?.claim();
  }

  _onBtnGoTouchEnd(): void {
    if (this.data?.go) this.data.go();
    else JumpManager.jump(this.data?.jump);
  }
}

const spread = ([key, params = []]: Line): [string, (string | number)[]] => [key, params];

const end = { right: 12, width: 138, height: 54 };

export default widget(claimRow, 900, 76, [
  framed('_ground', 'ui/row', whole),
  box('_sign', { left: 2, top: 2, bottom: 2, width: 80 }, [
    fill('shade', color.ink, { ...whole, opacity: 150 }),
    picture('_imgSign', '', { top: 6, width: 36, height: 36 }),
    text('_labSign', { size: 17, bold: true, left: 1, right: 1, bottom: 6, align: 'center' }),
  ]),
  box('_words', { left: 18, right: 520, top: 0, bottom: 0 }, [
    text('_labTitle', { size: 20, bold: true, left: 0, right: 0 }),
    text('_labNote', { size: 17, left: 0, right: 0, centerY: -14, color: color.dim }),
  ]),
  rewards('_rewards', { right: 360, width: 150, size: 60, most: 2, justify: 'end' }),
  box('_progress', { right: 168, width: 176, height: 40 }, [
    text('_labProgress', { size: 17, weight: 600, right: 0, top: 0, width: 170 }),
    progressBar('_bar', { left: 0, right: 0, bottom: 6, height: 6 }),
  ]),
  button('_btnClaim', '3_rankReward4', end, [redDot({ active: true })]),
  button('_btnGo', '4_guild109', end),
  text('_labState', { size: 18, ...end, align: 'center', color: color.dim }),
  box('_taken', end, [
    text('_labTaken', { size: 18, left: 0, width: 96, align: 'right' }),
    picture('tick', 'ui/check', { right: 4, width: 22, height: 22 }),
  ]),
  picture('_locked', 'ui/lock', { right: 66, width: 24, height: 28, color: color.dim }),
]);

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    claimRow: claimRow;
  }
}
