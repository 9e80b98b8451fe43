import { BattleInfoMgr } from '../../battle/BattleInfoMgr';
import { BattleMgr } from '../../battle/BattleMgr';
import { bringHeads } from '../../battle/statistics/bringHeads';
import { game } from '../../engine/Game';
import { NodeEvent } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { capture, Touch } from '../../engine/touch/TouchEvent';
import { AppMain } from '../../foundation/AppMain';
import { amberButton, button } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  type Box,
  box,
  column,
  fill,
  has,
  localPicture,
  type Piece,
  picture,
  placed,
  row,
  type ScreenClass,
  screen,
  text,
  whole,
} from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { SpineSkeleton } from '../../foundation/widgets/SpineSkeleton';
import type { BattleInfo, BattleSide } from '../../net/protocol';
import { bestOf, bestUnitOf, type Outcome } from './bestUnit';

/** In seconds. */
const closesAfter = 8;
const widestWord = 450;
const fromBelow = 120;
/** When the lights, the blocks and the word come, and how long each takes to show. */
const [lightsAt, blocksAt, wordAt, seconds] = [0.4, 0.5, 0.6, 0.3];

/** What all screens that end a battle do: word, best unit, blocks that come in, and a countdown that closes. */
export abstract class EndScreen extends Thor {
  protected abstract readonly sound: string;
  /** Seconds until the screen closes by itself. */
  private closeTimeout = closesAfter;

  /** The stage, which has brought the lights early, goes in this very moment. */
  override onLoad(): void {
    AppMain.Invoke.Loader.bringLook(this.node);
    BattleMgr.setShowEndInterface(true);
    this.node.on(capture(Touch.start), this.stay, this);
  }

  override start(): void {
    AppMain.Invoke.AudioMgr.playSound(this.sound);
    this.fitWord();
    this.$ui._letters.on(NodeEvent.sizeChanged, this.fitWord, this);
    this.updateUI();
  }

  override onDestroy(): void {
    if (!BattleMgr.isPlayingBattle()) AppMain.Invoke.AudioMgr.playMusic('home');
    BattleMgr.setShowEndInterface(false);
    // The next battle may begin at once: a second tap in haste isn't meant for its buttons.
    if (game.touch.isLifting) game.touch.restAfterTap();
    // Nor is a finger for what comes into view that was on its way to "OK" as the screen closed by itself.
    else game.touch.rest(game.root);
  }

  /** The longest language still leaves room for the wings. */
  private fitWord(): void {
    const { _letters } = this.$ui;
    _letters.scale = Math.min(1, widestWord / Math.max(1, _letters.width));
  }

  /** A revealed unit may have covered it: its word and its countdown don't begin anew. */
  override get followsStores(): boolean {
    return false;
  }

  protected abstract updateUI(): void;
  /** Fills the blocks below the word. */
  protected abstract showBlocks(): void;
  protected abstract onTimeOut(): void;

  /** `side` is that of whoever looks at the screen. */
  protected enter(mapId: string, battle: BattleInfo | null, side: BattleSide = 1): void {
    const best = bestOf(battle, side);
    const [fight] = battle?.result ?? [];
    if (fight) bringHeads(fight, this.node);
    const { _labTitle, _best, _word, _content, _foot } = this.$ui;
    BattleInfoMgr.setBattleNameByMapId(_labTitle.$i18nLabel, mapId);
    if (best) _best.$bestUnit.setData(best);
    this.unschedule(this.fillBlocks);
    for (const node of [_word, _content, _foot]) {
      tweens.stop(node);
      node.opacity = 0;
    }
    _word.scale = 1.5;
    tween(_word).delay(wordAt).to(seconds, { opacity: 255, scale: 1 }, 'fade').start();
    this.scheduleOnce(() => {
      this.$ui._lights.active = true;
    }, lightsAt);
    this.scheduleOnce(this.fillBlocks, blocksAt);
  }

  private readonly fillBlocks = () => {
    const { _content, _foot } = this.$ui;
    this.showBlocks();
    tween(_content).to(seconds, { opacity: 255 }, 'fade').start();
    _foot.$Widget.align();
    const { y } = _foot;
    Object.assign(_foot, { y: y - fromBelow, opacity: 255 });
    tween(_foot).to(seconds, { y }, 'fade').start();
  };

  // ---- the countdown

  protected startCountdown(): void {
    this.stopCountdown();
    this.$ui._labCountdown.active = true;
    this.showCountdown();
    this.schedule(this.tick, 1);
  }

  protected stopCountdown(): void {
    this.$ui._labCountdown.active = false;
    this.unschedule(this.tick);
  }

  /** Only while the way out can be tapped: nobody is led on from beneath what opened over it, or as the guide speaks. */
  private readonly tick = () => {
    const { _btnOk, _labCountdown } = this.$ui;
    _labCountdown.active = game.touch.tappableAt(_btnOk.toWorld()) === _btnOk;
    if (!_labCountdown.active) return;
    this.closeTimeout--;
    this.showCountdown();
    if (this.closeTimeout > 0) return;
    this.stopCountdown();
    this.onTimeOut();
  };

  /** Whoever touches something is still here, and may turn one card after the other. */
  private stay(): void {
    this.closeTimeout = closesAfter;
    this.showCountdown();
  }

  private showCountdown(): void {
    this.$ui._labCountdown.$i18nLabel.init('3_battleEnd9', [Math.max(0, this.closeTimeout)]);
  }
}

export const blockWidth = 684;
/** What the blocks have between the word and the buttons. */
const blocksHeight = 394;
const sky = '$bundleBattle/battle3dMap_Sky/battle3dMap_007_Sky';

// What may stand at the foot of each of them.
const footHeight = 56;
export const countdown = text('_labCountdown', { size: 18, weight: 600, color: color.dim });
export const backButton = button('_btnBack', '3_battleEnd7', { height: footHeight, width: 176, active: false });
export const statisticsButton = button('_btnStatistics', '3_battleEnd6', {
  height: footHeight,
  width: 196,
  icon: 'ui/icon/report',
});
export const mainButton = (name: string, key: string, place: Box = {}): Piece =>
  amberButton(name, key, { height: footHeight, width: 216, size: 26, ...place });
export const okButton = mainButton('_btnOk', '3_battleEnd8');

const light = (name: string, animation: string, loop: boolean, place: Box): Piece =>
  box(name, { ...place, with: has(SpineSkeleton, { path: `spine/uiSpine/${name}`, animation, loop }) });

const embers = light('embers', 'skill1', true, { centerX: -220, centerY: -40, scale: 1.3 });

/** They begin as the word comes: cuts of light and a flash behind a victory, and embers in any case. */
const lights: Record<Outcome, Piece[]> = {
  won: [
    light('victory', 'skill0', false, { centerY: 214 }),
    embers,
    light('victory_light', 'skill0', false, { centerY: 214, scale: 0.4 }),
  ],
  lost: [embers],
};

/** The root of a screen that ends a battle: the best unit on the left; word, blocks and buttons on the right. */
export function endScreen(
  type: ScreenClass,
  outcome: Outcome,
  blocks: Piece[],
  foot: Piece[],
  above: Piece[] = [],
): Piece {
  const isWon = outcome === 'won';
  const tint = isWon ? color.amber : color.dim;
  const dash = (angle: number) => picture('dash', 'ui/result/dash', { width: 100, height: 4, angle, color: tint });
  return screen(
    type,
    [
      fill('night', color.shade, whole),
      picture('place', sky, { width: 1880, height: 1209, centerY: 150, opacity: isWon ? 110 : 60 }),
      placed('_best', bestUnitOf(outcome), { ...whole, right: 700 }),
      picture('side', 'ui/result/side', { right: 0, top: 0, bottom: 0, width: 900 }),
      box('_lights', { right: 16, safe: true, width: blockWidth, height: 720, active: false }, lights[outcome]),
      box('words', { right: 16, safe: true, width: blockWidth, height: 720 }, [
        picture('shine', 'ui/glow', { top: -60, width: 1000, height: 420, color: tint, opacity: isWon ? 130 : 50 }),
        row('title', { top: 36, width: blockWidth, height: 34, gap: 22, justify: 'center' }, [
          dash(0),
          text('_labTitle', { size: 24, weight: 600, spacing: 2 }),
          dash(180),
        ]),
        box('_word', { top: 60, width: blockWidth, height: 172 }, [
          localPicture(
            '_letters',
            isWon ? 'battle/win' : 'battle/lose',
            { natural: true },
            isWon ? [wing('left'), wing('right')] : [],
          ),
          ...(isWon ? [light('glints', 'skill0', true, {})] : []),
        ]),
        column('_content', { top: 228, width: blockWidth, height: blocksHeight, gap: 10, justify: 'center' }, blocks),
        row('_foot', { bottom: 24, right: 0, width: 860, height: footHeight, gap: 14, justify: 'end' }, foot),
      ]),
      ...above,
    ],
    { blocks: true },
  );
}

const wing = (edge: 'left' | 'right'): Piece =>
  picture('wing', 'ui/result/wing', {
    [edge]: -112,
    width: 104,
    height: 60,
    with: (node) => {
      node.scaleX = edge === 'left' ? -1 : 1;
    },
  });
