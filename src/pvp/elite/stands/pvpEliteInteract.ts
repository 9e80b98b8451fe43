/*
 * Shows the current match of the tournament and lets the player back one of the two. EliteStands
 * holds the match; this screen keeps no copy, and updateUI reads it afresh after each push, each
 * answer and each bet. Entering asks for the match, leaving gives up the place in the channel, and
 * a new login while the screen is open enters again. A bet goes through the checks in support to a
 * popup, whose done asks for the match once more. The layout below the class makes the pieces for
 * both sides by one pattern of names.
 */
import { range } from 'es-toolkit';
import { BattleRecordMgr } from '../../../battle/BattleRecordMgr';
import { ReminderProfessionType as Kind } from '../../../data/reminders/ReminderProfessionType';
import { inThousands } from '../../../engine/text/inThousands';
import { tween } from '../../../engine/time/Tween';
import { teamSize } from '../../../formation/lineups';
import { AppMain } from '../../../foundation/AppMain';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { escapeText } from '../../../foundation/i18n/escapeText';
import { i18nMgr } from '../../../foundation/i18n/i18nMgr';
import { amberButton, button, progressBar } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import {
  box,
  fill,
  framed,
  type Piece,
  picture,
  placed,
  row,
  screen,
  text,
  whole,
} from '../../../foundation/layout/pieces';
import { openPopup } from '../../../foundation/loader/openPopup';
import { TimeTool } from '../../../foundation/tools/TimeTool';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { Thor } from '../../../foundation/ui/Thor';
import { fillRows } from '../../../foundation/widgets/lists/fillRows';
import { menuButton } from '../../../home/menuButton';
import type { EliteSupport } from '../../../net/protocol';
import { duelistAt, duelistWords, type Side, tints } from '../../rivals/duelist';
import { EliteStands } from '../EliteStands';
import { RoundPhase } from '../RoundPhase';
import chat from './pvpEliteChat';
import unitPiece from './pvpEliteInteractHero';

const folder = 'mainScene/prefabs/pvpElite/';
/** Between tournaments the stage says it all. */
const phaseNames = ['', '5_pvpElite751', '5_pvpElite752', '5_pvpElite753', '5_pvpElite754'];
const least = 10;
/**
 * Ties each half of the screen to its fields in the match, so that showSide and support need no
 * cases for left and right. The team is the number winTeamId uses: 2 is the right one. As const
 * keeps the field names literal, which lets match[user] be typed.
 */
const sides = [
  { name: 'Left', side: 'left', user: 'userA', data: 'userABattleData', fans: 'supportANum', odds: 'oddsA', team: 1 },
  { name: 'Right', side: 'right', user: 'userB', data: 'userBBattleData', fans: 'supportBNum', odds: 'oddsB', team: 2 },
] as const;
type Named = (typeof sides)[number];

/** A match of the tournament as it is played, and the stands around it. */
export class pvpEliteInteract extends Thor {
  /**
   * The tween works on this value and draw copies it to the bar, so each change starts from the
   * share shown so far. It begins in the middle.
   */
  private readonly share = { progress: 0.5 };

  override start(): void {
    Event.on(EventKeyEnum.pvpEliteInteract_update, this.updateUI, this);
    Event.on(EventKeyEnum.login_succ, this.comeBack, this);
    // Twice a second, so that the clock changes soon after each full second.
    this.schedule(this.tick, 0.5);
    this.updateUI();
  }

  /** Another tab takes the player out of the stands. */
  override onEnable(): void {
    this.join();
  }

  override onDisable(): void {
    // Without a login there is nobody to tell; comeBack enters again after the next one if the
    // screen is still open.
    if (AppMain.Invoke.Net.isLogin()) EliteStands.exitChannel();
  }

  /** The line was cut: whoever still watches takes the place again. */
  private comeBack(): void {
    if (this.node.activeInHierarchy) this.join();
  }

  private join(): void {
    // Used for coming in and for coming back alike, so the match is always asked for anew instead
    // of trusting what was known before the break.
    EliteStands.enterChannel();
    EliteStands.requestGussInfo(() => this.updateUI());
  }

  /**
   * Also runs from answers that may arrive when the screen is already gone.
   */
  @isComponentValid
  updateUI(): void {
    const match = EliteStands.getGussInfo();
    const { $ui } = this;
    // Supporters and odds make sense only with both players known; until then the note that nobody
    // fights takes their place.
    const isShown = Boolean(match && match.status > 0 && match.userA && match.userB);
    $ui._sums.active = isShown;
    $ui._labNobody.active = !isShown;
    if (!match) return;
    const { status, round, wave } = match;
    const [key, params] = EliteStands.getScheduleNameI18n(status, round, wave);
    $ui._labStage.$i18nLabel.init(key, params);
    // Either the entry of the winning side or something falsy: outside settlement, and without a
    // matching winTeamId, the name of the phase is shown instead.
    const winner = status === RoundPhase.settlement && sides.find(({ team }) => team === match.winTeamId);
    $ui._labPhase.$Label.color = winner ? color.amber : color.dim;
    // The nickname is a player's own text going into a language text, so it passes escapeText
    // first.
    if (winner) $ui._labPhase.$i18nLabel.init('arena_wins', [escapeText(match[winner.user]?.nickname ?? '')]);
    else $ui._labPhase.$i18nLabel.init(phaseNames[Math.max(0, status)]);
    // The phase alone is not enough, since playing the battle needs its id.
    $ui._btnWatch.active = status >= RoundPhase.battle && Boolean(match.battleUuid);
    for (const side of sides) this.showSide(match, side);
    this.showShare(match);
    this.tick();
  }

  private showSide(match: EliteSupport, { name, side, user, data, fans, odds, team }: Named): void {
    const { $ui } = this;
    // Before a match has begun its players are not shown: hero 0, an empty name and no team places
    // clear what the last match left behind.
    const person = match.status > 0 ? match[user] : null;
    $ui[`_unit${name}`].$duelist.setData(side, person?.heroId ?? 0);
    // Without a winner in the record neither side is dimmed, even in settlement.
    const isLost = match.status === RoundPhase.settlement && Boolean(match.winTeamId) && match.winTeamId !== team;
    $ui[`_unit${name}`].opacity = isLost ? 90 : 255;
    $ui[`_labName${name}`].$i18nLabel.showPlain(person?.nickname ?? '');
    const power =
      person && `[s${person.gameId}] ${i18nMgr._getLabel('5_pvpEliteInteract1')} ${inThousands(person.combat)}`;
    $ui[`_labPower${name}`].$i18nLabel.showPlain(power ?? '');
    const units = match[data]?.heroList ?? [];
    // A known player gets every place of the team, so a lineup two heroes short ends in two places
    // with null, while an unknown player gets no places.
    const places = person ? range(teamSize) : [];
    fillRows(
      $ui[`_team${name}`],
      unitPiece,
      places.map((place) => ({ unit: units[place] ?? null, bLeft: side === 'left', userId: person?.userId })),
    );
    // Nothing is lost by stopping here: a missing person also makes updateUI hide _sums, which
    // holds everything set below.
    if (!person) return;
    const supporters = i18nMgr._getLabel('5_pvpEliteInteract5');
    $ui[`_labFans${name}`].$i18nLabel.showPlain(`${supporters} ${inThousands(match[fans])}`);
    $ui[`_labOdds${name}`].$i18nLabel.init('5_pvpEliteTip14', [match[odds]]);
    // Panel and button lie in the same spot, so exactly one of them is active.
    const isMine = match.supportUserId === person.userId;
    $ui[`_mine${name}`].active = isMine;
    $ui[`_btnSupport${name}`].active = !isMine;
    // The button is only dimmed, not switched off. A press still reaches support, which can tell
    // the reason.
    const isOpen = match.status === RoundPhase.preparation && !match.supportUserId && !isAgainstOneself(match, person);
    $ui[`_btnSupport${name}`].opacity = isOpen ? 255 : 120;
    $ui[`_labBet${name}`].$Label.string = match.betCoin;
  }

  /** More behind one of them push the others back. */
  private showShare({ supportANum, supportBNum }: EliteSupport): void {
    // 300 against 100 supporters gives the left 0.75 of the bar. The divisor of at least 1 avoids
    // 0 / 0, which would put NaN into the tween.
    const progress = supportANum / Math.max(1, supportANum + supportBNum);
    const bar = this.$ui._share.$ProgressBar;
    const draw = () => Object.assign(bar, { progress: this.share.progress });
    tween(this.share).bind(this.node).to(0.3, { progress }, 'cubicOut', draw).start();
  }

  private tick(): void {
    // Without a match the end time is 0, so the clock shows a dash. The same happens once the time
    // has run out.
    const { endTime = 0 } = EliteStands.getGussInfo() ?? {};
    const left = Math.max(0, endTime - AppMain.Invoke.userData.getServerTime());
    // Cuts off the hours and their colon: 00:04:10 becomes 04:10.
    this.$ui._labClock.$Label.string = left ? TimeTool.getStrHHmmss(left).slice(3) : '–';
  }

  // ---- support

  private support({ user, odds }: Named): void {
    // Read anew at each press, because a push may have changed the match since the button was
    // drawn.
    const match = EliteStands.getGussInfo();
    const person = match?.[user];
    if (!match || !person) return;
    // The order decides which reason the player hears: closed betting comes before the own match,
    // and that before missing coins.
    if (!EliteStands.isBetting()) return TooltipText.i18nShow('5_pvpElite760');
    // Whoever has backed the other one stays with that choice. The same person passes, so a stake
    // can be raised later.
    if (match.supportUserId && match.supportUserId !== person.userId) return;
    if (isAgainstOneself(match, person)) return TooltipText.i18nShow('arena_ownMatch');
    if (match.coin < least) return TooltipText.i18nShow('arena_noCoins');
    openPopup(`${folder}pvpEliteInteractBet`, {
      userId: person.userId,
      nickname: person.nickname,
      odds: match[odds],
      // The new stake and odds come from the server, so the match is asked for again instead of
      // being changed here.
      done: () => EliteStands.requestGussInfo(() => this.updateUI()),
    });
  }

  _onBtnSupportLeftTouchEnd(): void {
    this.support(sides[0]);
  }

  _onBtnSupportRightTouchEnd(): void {
    this.support(sides[1]);
  }

  /**
   * The panel takes the button's place after a bet, so pressing it leads the same way and can add
   * to the stake.
   */
  _onMineLeftTouchEnd(): void {
    this.support(sides[0]);
  }

  _onMineRightTouchEnd(): void {
    this.support(sides[1]);
  }

  _onBtnWatchTouchEnd(): void {
    const { battleUuid } = EliteStands.getGussInfo() ?? {};
    if (battleUuid) BattleRecordMgr.playBattleVideo(battleUuid);
  }

  _onBtnTaskTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(`${folder}pvpEliteTask`, 'Canvas');
  }
}

/** In the own match one can only back oneself. */
function isAgainstOneself({ userA, userB }: EliteSupport, { userId }: { userId: number }): boolean {
  const own = AppMain.Invoke.userData.getUserInfo().userId;
  // With own id 7 in a match of 7 against 9, backing 9 is refused and backing 7 is not. For
  // somebody who is in neither corner it is false for both.
  return userId !== own && [userA?.userId, userB?.userId].includes(own);
}

/**
 * The name has to match the one in sides, since showSide fills _team, _labName and _labPower by
 * putting it behind them.
 */
const side = (side: Side, name: string): Piece =>
  box(`side${name}`, { [side]: 24, bottom: 134, width: 360, height: 130, safe: true }, [
    ...duelistWords(side),
    row(`_team${name}`, {
      [side]: 0,
      bottom: 0,
      width: 350,
      height: 57,
      gap: 4,
      justify: side === 'left' ? 'start' : 'end',
    }),
  ]);

/** Who stands behind one of the two, what that brings, and the button to join them. */
const support = (side: Side, name: string): Piece =>
  box(`support${name}`, { [side]: 24, bottom: 16, width: 376, height: 82, safe: true }, [
    text(`_labFans${name}`, { [side]: 0, top: 0, width: 250, size: 17, weight: 600, align: side, color: tints[side] }),
    button(`_btnSupport${name}`, '5_pvpEliteInteract4', { [side]: 0, bottom: 0, width: 238, height: 56, size: 20 }),
    framed(`_mine${name}`, 'ui/panelOn', { [side]: 0, bottom: 0, width: 238, height: 56, active: false }, [
      picture('tick', 'ui/check', { left: 14, width: 22, height: 22 }),
      text('words', {
        key: '5_pvpEliteInteract9',
        left: 48,
        right: 10,
        top: 6,
        size: 17,
        bold: true,
        color: color.cyan,
      }),
      row('stake', { left: 48, right: 10, bottom: 6, height: 24, gap: 6 }, [
        text('caption', { key: '5_pvpEliteInteract3', size: 17 }),
        text(`_labBet${name}`, { size: 19, bold: true }),
      ]),
    ]),
    text(`_labOdds${name}`, { [side]: 252, bottom: 16, width: 124, size: 17, align: side, color: color.dim }),
  ]);

/**
 * Stage and phase change with updateUI, the clock also with each tick in between, so only the
 * clock moves while no push comes.
 */
const gates: Piece = box('clock', { centerX: 0, bottom: 322, width: 284, height: 150 }, [
  framed('ground', 'ui/panelBig', { ...whole, opacity: 235 }),
  text('_labStage', { top: 14, left: 12, right: 12, size: 23, bold: true, align: 'center', color: color.amber }),
  text('_labClock', { top: 42, width: 260, size: 56, bold: true, align: 'center' }),
  text('_labPhase', { bottom: 14, left: 12, right: 12, size: 17, align: 'center', color: color.dim }),
]);

/**
 * _duel keeps a fixed 1280 by 720 in the centre, while the pieces marked safe hang on the edges of
 * the screen. _btnWatch and _labNobody start at the same height, and updateUI switches them. In
 * _share the tint is the left's colour and the ground the right's, which fits showShare: its
 * progress is the left's part.
 */
export default screen(pvpEliteInteract, [
  fill('ground', color.ink, { ...whole, blocks: true }),
  picture('sides', 'ui/arena/versusLit', { bottom: -130, width: 1740, height: 1120 }),
  box('_duel', { centerX: 0, bottom: 0, width: 1280, height: 720 }, [
    duelistAt('_unitLeft', 'left'),
    duelistAt('_unitRight', 'right'),
  ]),
  picture('shade', 'ui/arena/shade', { left: 0, right: 0, bottom: 0, height: 300 }),
  placed('_chat', chat, whole),
  gates,
  amberButton('_btnWatch', '5_pvpEliteRecord4', { centerX: 0, bottom: 258, width: 200, height: 54, active: false }),
  text('_labNobody', {
    key: 'arena_nobodyFights',
    centerX: 0,
    bottom: 258,
    width: 620,
    size: 20,
    align: 'center',
    outline: 3,
  }),
  side('left', 'Left'),
  side('right', 'Right'),
  box('_sums', whole, [
    progressBar('_share', {
      left: 24,
      right: 24,
      bottom: 104,
      height: 12,
      safe: true,
      tint: tints.left,
      ground: tints.right,
    }),
    support('left', 'Left'),
    support('right', 'Right'),
  ]),
  menuButton('_btnTask', {
    right: 16,
    top: 14,
    width: 128,
    height: 68,
    safe: true,
    icon: 'task',
    key: '5_pvpEliteInteract10',
    kinds: [Kind.pvpEliteTask],
  }),
]);
