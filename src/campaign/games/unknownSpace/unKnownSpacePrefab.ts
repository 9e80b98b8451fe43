/*
 * Runs a timed puzzle in which a wave slides past an upright line and the player touches the
 * window whenever the wave is calm there. lay resets the counters, winds the clock and builds the
 * wave; play starts the clock, and from then on update moves the storm's time forward and redraws.
 * A touch in the calm or an item from the bag ends in onAnchor, which lowers the wave and wins
 * once the storm's number of anchors is reached. A touch outside the calm costs time. Update,
 * touches and repairs do nothing unless the clock is running.
 */
import { range } from 'es-toolkit';
import { Sprite } from '../../../engine/draw/Sprite';
import { type Node, NodeEvent } from '../../../engine/node/Node';
import { tween, tweens } from '../../../engine/time/Tween';
import { Button } from '../../../engine/ui/Button';
import { AppMain } from '../../../foundation/AppMain';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { panel } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { box, clipped, fill, framed, has, picture, placed, row, text, whole } from '../../../foundation/layout/pieces';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import type { ItemEntry } from '../../../net/protocol';
import { mainLineHelper } from '../../state/mainLineHelper';
import { shake } from '../../talk/shake';
import clock from '../gameClock';
import { gameFrame, lostBand } from '../gameFrame';
import { type Puzzle, PuzzleGame } from '../PuzzleGame';
import { pictures } from '../pictures';
import { heightAt, holdSeconds, isCalm, type Storm } from './storm';

/** How far the wave runs in a second, and how high it reaches at first. */
const speed = 200;
const highest = 190;
/** What is left of it when the last anchor is set. */
const lowest = 0.4;
/** Between two points of the drawn wave. */
const grain = 12;
const missSeconds = 3;

/** A storm in space-time: held by anchors that are set whenever the wave runs through the calm. */
export class unKnownSpacePrefab extends PuzzleGame {
  protected readonly wonText = 'game_space_done';
  protected readonly help = {
    seenKey: 'unknownspace_help',
    screen: 'mainScene/prefabs/mainLinePrefab/unKnownSpacePrefab/unKnownSpaceHelpPrefab',
  };
  /**
   * Null until lay has run; update, the touch handler and draw return early as long as it is.
   */
  private storm: Storm | null = null;
  /**
   * The storm's time at the upright line. It grows in update while the clock runs.
   */
  private seconds = 0;
  /** When anchors were set by hand; those from the bag hold as well. */
  private times: number[] = [];
  /**
   * Counted apart from the times because win is handed the times alone, and the pause between two
   * anchors is measured from the last one set by hand.
   */
  private patches = 0;
  /** Follows the share of the storm that is left. */
  private readonly height = { value: 1 };
  private pieces: Node[] = [];

  /**
   * The number of pieces and the place of the first depend on the window's width, so a new size
   * means laying the wave again.
   */
  override onLoad(): void {
    this.$ui._scope.on(NodeEvent.sizeChanged, this.layWave, this);
  }

  protected lay({ storm }: Puzzle): void {
    const { _clock, _anchors } = this.$ui;
    // The fourth value is the limit wound on the clock, not the storm's own time, which starts at
    // zero.
    const [, , , seconds] = this.measure('game3_storm');
    // Reset before showAnchors and draw, which read these fields. Likewise layWave comes before
    // draw, which places the pieces it made.
    Object.assign(this, { storm, seconds: 0, times: [], patches: 0 });
    this.height.value = 1;
    _clock.$gameClock.wind(seconds, () => this.lose('game_space_lost'));
    _anchors.children.forEach((each, index) => {
      each.active = index < storm!.anchors;
    });
    this.showPrice();
    this.showAnchors();
    this.layWave();
    this.draw();
  }

  protected play(): void {
    this.$ui._clock.$gameClock.run();
  }

  override update(dt: number): void {
    if (!this.storm || !this.$ui._clock.$gameClock.isRunning) return;
    this.seconds += dt;
    this.draw();
  }

  private get set(): number {
    return this.times.length + this.patches;
  }

  // ---- the anchors

  /** At once: what counts is when the finger comes down. */
  _onScopeTouchStart(): void {
    const { storm, seconds, times } = this;
    if (!storm || !this.$ui._clock.$gameClock.isRunning) return;
    // With no anchor yet the difference becomes seconds + holdSeconds, so the first touch passes
    // even at time zero. A touch too soon after an anchor is dropped here, ahead of the calm test,
    // and so costs nothing.
    if (seconds - (times.at(-1) ?? -holdSeconds) < holdSeconds) return;
    if (!isCalm(storm, seconds)) return this.miss();
    times.push(seconds);
    this.onAnchor();
  }

  private miss(): void {
    const { _clock, _txt_miss, _img_here, _scope } = this.$ui;
    const above = _img_here.y + 40;
    AppMain.Invoke.AudioMgr.playSound('alarm');
    shake(_scope, 3);
    // A second miss within 0.9 seconds would otherwise leave two tweens pulling at the same text.
    tweens.stop(_txt_miss);
    tween<Node>(_txt_miss)
      .set({ opacity: 255, y: above })
      .to(0.9, { opacity: 0, y: above + 40 }, 'sineIn')
      .start();
    _clock.$gameClock.take(missSeconds);
  }

  /**
   * Shared by both ways of setting an anchor. The caller counts the anchor first, in times or
   * patches, since the share, the sound and the test for the end are taken from set.
   */
  private onAnchor(): void {
    const { storm, set, height } = this;
    const { _clock, _ring } = this.$ui;
    const share = set / storm!.anchors;
    // From the eighth anchor on the same sound repeats.
    AppMain.Invoke.AudioMgr.playSound(`anchor${Math.min(8, set)}`);
    tweens.stop(_ring);
    tween<Node>(_ring).set({ scale: 0.3, opacity: 255 }).to(0.45, { scale: 1.6, opacity: 0 }, 'cubicOut').start();
    this.dropAnchor();
    this.showAnchors();
    const isHeld = set >= storm!.anchors;
    if (isHeld) _clock.$gameClock.stop();
    // With five anchors the third gives a share of 0.6 and a height of 1 - 0.6 * 0.6 = 0.64; the
    // last goes to 0 instead of 0.4. The tween draws by itself because update no longer does once
    // the clock has stopped.
    tween(height)
      .bind(this.node)
      .to(0.5, { value: isHeld ? 0 : 1 - (1 - lowest) * share }, 'cubicOut', () => this.draw())
      .start();
    if (isHeld) this.win(this.times);
  }

  /** It stays where it was set, and goes with the wave. */
  private dropAnchor(): void {
    // Moving 320 units in 1.6 seconds matches the wave's 200 a second, so the anchor seems fixed
    // to it. The fade starts after 0.6 seconds and lasts one, ending as the node is destroyed.
    const { _now, _img_here } = this.$ui;
    const node = anchor();
    _now.addChild(node);
    node.y = _img_here.y - 26;
    tween(node)
      .by(1.6, { x: -1.6 * speed })
      .call(() => node.destroy())
      .start();
    tween(node).delay(0.6).to(1, { opacity: 0 }).start();
  }

  private showAnchors(): void {
    this.$ui._anchors.children.forEach((each, index) => {
      each.getComponent(Sprite)!.color = index < this.set ? color.cyan : color.dim;
    });
  }

  // ---- what the bag holds

  _onBtn_repairTouchEnd(): void {
    if (!this.$ui._clock.$gameClock.isRunning) return;
    if (!AppMain.Invoke.Bag.covers(this.price)) return TooltipText.i18nShow('game_space_noPatch');
    mainLineHelper.repair(this.slot, () => this.onRepaired());
  }

  /**
   * An anchor from the bag needs neither calm nor a pause since the last one. The price is shown
   * again even when the clock has stopped, as the repair may have changed what the bag holds.
   */
  @isComponentValid
  private onRepaired(): void {
    this.showPrice();
    // Meanwhile the storm may have been held by hand, or lost.
    if (!this.$ui._clock.$gameClock.isRunning) return;
    this.patches++;
    this.onAnchor();
  }

  private get price(): ItemEntry {
    return AppMain.Invoke.MainLineManager.price('wave_repair_cost');
  }

  private showPrice(): void {
    const { Bag, Loader } = AppMain.Invoke;
    const { _img_patch, _txt_patch, _btn_repair } = this.$ui;
    const { id } = this.price;
    Loader.loadSpriteFrame(Bag.picture(id), _img_patch.$Sprite);
    const owned = Bag.getPropertyCount(id);
    _txt_patch.$Label.string = owned;
    // With none left the button is merely dimmed; a touch still reaches the handler, which checks
    // the bag itself.
    _btn_repair.opacity = owned ? 255 : 130;
  }

  // ---- the wave

  /** Comes from the right and counts where it crosses the upright line; green where an anchor would hold. */
  private draw(): void {
    const { storm, seconds, height } = this;
    if (!storm) return;
    const { _calm, _img_here } = this.$ui;
    const scale = highest * height.value;
    // A place x units right of the line shows the storm x / speed seconds ahead: at x = 100 that
    // is half a second. To the left lies what has passed.
    const yAt = (x: number) => heightAt(storm, seconds + x / speed) * scale;
    for (const piece of this.pieces) {
      // A piece is a flat bar turned to join the heights at its two ends. A rise of 12 over the
      // grain of 12 gives 45 degrees and a length of about 17, plus 2 so that neighbours overlap
      // at the bends.
      const [from, to] = [yAt(piece.x - grain / 2), yAt(piece.x + grain / 2)];
      piece.y = (from + to) / 2;
      piece.width = Math.hypot(grain, to - from) + 2;
      piece.angle = (Math.atan2(to - from, grain) * 180) / Math.PI;
      const ink = piece.x < 0 ? color.line : isCalm(storm, seconds + piece.x / speed) ? color.green : color.cyan;
      piece.getComponent(Sprite)!.color = ink;
    }
    const isHere = isCalm(storm, seconds);
    _img_here.y = yAt(0);
    _img_here.$Sprite.color = isHere ? color.green : color.text;
    // The band shrinks with the wave: a calm of 0.1 at full height gives 2 * 0.1 * 190 = 38. It
    // keeps at least 8, so it can still be seen when the wave is flat.
    _calm.height = Math.max(8, 2 * storm.calm * scale);
    _calm.opacity = isHere ? 110 : 50;
  }

  /** As many as the window is wide. */
  private layWave(): void {
    const { _wave, _now, _scope } = this.$ui;
    _wave.destroyAllChildren();
    // The window's left edge as seen from the upright line, where x is 0. With a width of 1000 and
    // the line at -260 this is -240, and 85 pieces reach to 768, just past the right edge at 760.
    const first = -_scope.width / 2 - _now.x;
    this.pieces = range(Math.ceil(_scope.width / grain) + 1).map((index) => {
      const node = wavePiece();
      _wave.addChild(node);
      node.x = first + index * grain;
      return node;
    });
  }
}

/**
 * Both this and wavePiece make a new node at each call. They can stand below the class because its
 * methods run after the module has loaded.
 */
const anchor = picture('anchor', `${pictures}anchor`, { width: 40, height: 45, color: color.cyan });
const wavePiece = fill('piece', color.cyan, { height: 5 });

/**
 * The layout makes this many icons and lay switches off those beyond the storm's number, so a
 * storm that asked for more would not have its full row.
 */
const mostAnchors = 12;

/**
 * The wave, the buoy and the dropped anchors are children of _now, so their places count from the
 * upright line. It stands left of the middle, which leaves more room for what is coming than for
 * what has passed.
 */
export default gameFrame(
  unKnownSpacePrefab,
  `${pictures}place_rift`,
  [placed('_clock', clock, { right: 88, safe: true })],
  [
    box('ground', { ...whole, top: 64 }, [
      row(
        '_anchors',
        { top: 14, width: 700, height: 40, gap: 10, justify: 'center' },
        Array.from({ length: mostAnchors }, (_, index) =>
          picture(`anchor${index}`, `${pictures}anchor`, { width: 32, height: 36 }),
        ),
      ),
      box('_scope', { left: 60, right: 60, top: 62, bottom: 104, blocks: true }, [
        panel({ ...whole, opacity: 150 }),
        clipped('window', { left: 2, right: 2, top: 2, bottom: 2 }, [
          fill('_calm', color.green, { left: 0, right: 0, height: 60, opacity: 80 }),
          box('_now', { centerX: -260, width: 2, height: 400 }, [
            fill('line', color.text, { width: 2, height: 430, opacity: 110 }),
            box('_wave'),
            picture('_img_here', `${pictures}buoy`, { width: 34, height: 34 }),
            picture('_ring', 'ui/ring', { width: 130, height: 130, opacity: 0 }),
            text('_txt_miss', { key: 'game_space_miss', size: 26, bold: true, color: color.red, opacity: 0 }),
          ]),
        ]),
      ]),
      text('rule', {
        key: 'game_space_rule',
        left: 64,
        right: 320,
        bottom: 36,
        height: 50,
        size: 19,
        flow: 'fit',
        color: color.dim,
      }),
      framed('_btn_repair', 'ui/button', { right: 60, bottom: 22, width: 240, height: 68, with: has(Button) }, [
        picture('_img_patch', '', { left: 10, width: 52, height: 52 }),
        text('_txt_patch', { left: 66, width: 44, size: 20, bold: true }),
        text('use', { key: 'game_space_use', left: 108, right: 10, size: 18, weight: 600, align: 'center' }),
      ]),
    ]),
    lostBand,
  ],
);
