/*
 * Shows a queue of newcomers one after another and then hands over. `begin` runs once both
 * `setData` and `start` have happened, waits for the first pictures, and with a context plays the
 * crate before the first `goOn`. Each `goOn` takes one entry, fills the stage, shows the outline
 * and queues `land`, `shine` and the stars; a tap then leads to the next. An empty queue ends in
 * `leave`, which opens the cards when there is a context and closes this screen once they stand.
 */
import type { Node } from '../../engine/node/Node';
import { type Tween, tween, tweens } from '../../engine/time/Tween';
import { playVoice } from '../../fleet/pilots/voices';
import { AppMain } from '../../foundation/AppMain';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import { whenDrawn } from '../../foundation/ui/slideIn';
import { Thor } from '../../foundation/ui/Thor';
import type { ItemEntry } from '../../net/protocol';
import { campName, roleName } from '../../units/pieces/typeNames';
import { playCues } from './cues';
import { showName } from './fitName';
import { gradeOf } from './grades';
import { type Newcomer, newcomerOf } from './newcomer';
import { starSeconds } from './ShownStars';

/** A draw whose best results are revealed first: how good the best is, and what follows. */
interface DrawContext {
  bestStar: number;
  /** Opens the cards; `onOpen` comes once they stand. */
  showCards(onOpen: () => void): void;
}

/** The light of the gate, by the sky under which somebody arrives. */
const lights = {
  2: { frame: 'blue', beams: '#cfeaff', edge: '#103a66' },
  3: { frame: 'purple', beams: '#ead8ff', edge: '#3a1470' },
  4: { frame: 'orange', beams: '#fff3d0', edge: '#7a2010' },
} as const;

const folder = 'mainScene/img/buildPrefab/drawcard_';
const preload = '$bundleRes/public/preload/';
/** Seconds for which the outline stands still. */
const outlineSeconds = 0.6;
const outOfBlast = 0.3;
const duskParts = ['sky', 'haze', 'ground', 'blaze'];
const middle = { x: 0, scale: 1 };
/**
 * 640 less 230 is 410, where the layout makes the hero stand, so the light ends up behind it.
 */
const aside = { x: -230, scale: 1.07 };
const arrivals = ['_side', '_bg1', '_low', '_words', '_hero', '_echo'];
/** A picture of a pilot ends at the hips, lower than the feet of a unit, and in the dark. */
const hips = { _outline: -70, _hero: -25, _echo: -25 };

/** Whoever is rare or new arrives, one at a time: an outline before the light, then colours, name and grade. */
export class RareReveal extends Thor {
  /** The name by which the game asks for it. */
  static override get className() {
    return 'buildDrawCardPrefab';
  }

  private entries: ItemEntry[] = [];
  private all = 0;
  private context: DrawContext | undefined;
  private onClose: (() => void) | undefined;
  /** From the first one's last star on each tap leads on. */
  private hasLanded = false;
  private isLeaving = false;
  private cues: Tween | undefined;

  /**
   * The list must hold at least one entry, as `begin` reads the first. Before `start` the data
   * only waits here; afterwards it begins at once.
   */
  setData(entries: ItemEntry[], context?: DrawContext, onClose?: () => void): void {
    // A copy, because `goOn` takes entries out of it.
    this.entries = [...entries];
    this.all = entries.length;
    this.context = context;
    this.onClose = onClose;
    if (this.started) this.begin();
  }

  override start(): void {
    const { _beams, _embers1, _embers2 } = this.$ui;
    // Endless, at 4 degrees a second; `showOutline` leaves beams and embers out of what it stops,
    // so they go on from one newcomer to the next.
    tween(_beams).by(90, { angle: 360 }).forever().start();
    drift(_embers1, 34);
    drift(_embers2, 21);
    if (this.all) this.begin();
  }

  /** However it goes: what waits for it goes on. */
  override onDestroy(): void {
    this.onClose?.();
  }

  // ---- taps

  _onTouchEnd(): void {
    const { _crateBox } = this.$ui;
    // While the crate is closed a tap only opens it. From then until the first one's last star
    // taps do nothing, so the first newcomer can't be skipped.
    if (_crateBox.$Crate.isClosed) _crateBox.$Crate.open();
    else if (this.hasLanded) this.goOn();
  }

  /** Out of the crate at once. */
  _onBtnSkipTouchEnd(): void {
    this._onTouchEnd();
  }

  // ---- one after the other

  /** Nothing of it is lost while pictures are on their way. */
  private begin(): void {
    const { _dock, _btnSkip } = this.$ui;
    _dock.active = _btnSkip.active = Boolean(this.context);
    this.prepare(this.entries[0]);
    // Filled before the wait, so that `whenDrawn` has the first one's pictures to wait for; `goOn`
    // fills the same again.
    this.fill(newcomerOf(this.entries[0]));
    whenDrawn(this.node, () => (this.context ? this.openCrate(this.context.bestStar) : this.goOn()));
  }

  private openCrate(bestStar: number): void {
    const { _crateBox, _dock, _btnSkip, _blast } = this.$ui;
    _crateBox.$Crate.play(bestStar, () => {
      // A crate being destroyed calls back too, and this screen may be gone with it.
      if (!this.isValid) return;
      _dock.active = _btnSkip.active = false;
      _blast.$Blast.burst(gradeOf(bestStar));
      this.goOn();
      // After `goOn`, because that starts the ordinary outline tween, which `burst` replaces with
      // its own.
      this.burst();
    });
  }

  private goOn(): void {
    // Read before `shift`, which makes the two lengths differ.
    const isFirst = this.entries.length === this.all;
    const entry = this.entries.shift();
    if (!entry) return this.leave();
    const newcomer = newcomerOf(entry);
    // Counted after the shift: with three in all and two left it shows 1/3. A single newcomer gets
    // no counter.
    this.$ui._count.$Label.string = this.all > 1 ? `${this.all - this.entries.length}/${this.all}` : '';
    this.fill(newcomer);
    this.showOutline(newcomer);
    const stars = starSeconds(newcomer.star);
    // After a crate the first lands at 0.9 seconds, 0.3 of it for the blast, and its name comes at
    // 1.35; the others land at 0.6 and are named at 1.05.
    const guess = outlineSeconds + (isFirst && this.context ? outOfBlast : 0);
    // A tap may come before the last one has finished; its remaining cues would land it over the
    // next.
    this.cues?.stop();
    this.cues = playCues(this.node, [
      [guess, () => this.land(newcomer)],
      [guess + 0.2, () => fall(this.$ui._hero, 5, 0.25)],
      [guess + 0.45, () => this.shine(newcomer)],
      [guess + 0.6, () => this.$ui._starsLayer.$ShownStars.show(newcomer.star)],
      [
        guess + 0.6 + stars,
        () => {
          this.hasLanded = this.$ui._hint.active = true;
        },
      ],
    ]);
    if (this.entries[0]) this.prepare(this.entries[0]);
  }

  private leave(): void {
    // Further taps while the cards are loading must not open them twice.
    if (this.isLeaving) return;
    this.isLeaving = true;
    if (this.context) this.context.showCards(() => this.close());
    else this.close();
  }

  /** Their pictures are drawn while the crate, or whoever came before, is on show. */
  private prepare(entry: ItemEntry): void {
    const { Loader } = AppMain.Invoke;
    const newcomer = newcomerOf(entry);
    const dusk = duskOf(newcomer.tier);
    const paths = [
      ...Object.values(picturesOf(newcomer)),
      `${folder}${lights[dusk].frame}`,
      ...duskParts.map((part) => `ui/draw/${part}${dusk}`),
    ];
    for (const path of paths) {
      // The picture is tied to this node, or let go if the screen went away meanwhile. A failed
      // load is passed over here: `fill` asks for the same paths itself.
      Loader.load('picture', path).then(
        (picture) => (this.isValid ? Loader.tie(picture, this.node) : Loader.letGo(picture)),
        () => {},
      );
    }
  }

  // ---- the outline

  /** The first outline appears out of the blast. */
  private burst(): void {
    const { _blaze, _outline, _stage } = this.$ui;
    _stage.$ShakeNode.shake(0.25);
    Object.assign(_blaze, { active: true, opacity: 255 });
    tween(_blaze).delay(0.14).to(0.2, { opacity: 0 }).start();
    tweens.stop(_outline);
    Object.assign(_outline, { opacity: 60, scale: 1.06 });
    // Full at 0.3 seconds, just as the extra time for the blast runs out, so the outline still
    // stands for its 0.6.
    tween(_outline)
      .delay(0.1)
      .to(outOfBlast - 0.1, { opacity: 255, scale: 1 }, 'sineIn')
      .start();
  }

  private showOutline({ kind }: Newcomer): void {
    const { $ui } = this;
    for (const node of [$ui._sun, $ui._ground, $ui._hero, $ui._echo, $ui._outline, $ui._words]) {
      tweens.stop(node);
    }
    for (const name of arrivals) $ui[name].active = false;
    // Must follow the loop above, which hides `_low`. A pilot needs that darkness already under
    // the outline, where the picture ends.
    if (kind === 'pilot') appear($ui._low, 0, 0.1);
    $ui._stage.active = true;
    Object.assign($ui._sun, middle);
    $ui._ground.opacity = 255;
    Object.assign($ui._outline, { active: true, opacity: 90, scale: 1.03 });
    tween($ui._outline).to(0.25, { opacity: 255, scale: 1 }, 'cubicOut').start();
    AppMain.Invoke.AudioMgr.playSound('build_wind');
  }

  private fill(newcomer: Newcomer): void {
    const { Loader } = AppMain.Invoke;
    const { $ui } = this;
    const { id, kind, tier, camp, role, rarity, name, says } = newcomer;
    const dusk = duskOf(tier);
    const { frame, beams, edge } = lights[dusk];
    const pictures = picturesOf(newcomer);
    Loader.loadSpriteFrame(`${folder}${frame}`, $ui._bg.$Sprite);
    for (const part of duskParts) Loader.loadSpriteFrame(`ui/draw/${part}${dusk}`, $ui[`_${part}`].$Sprite);
    for (const light of ['_beams', '_embers1', '_embers2']) $ui[light].$Sprite.color = beams;
    Loader.loadSpriteFrame(pictures.outline, $ui._outline.$Sprite);
    // A pilot has no outline picture of its own: the arrival picture is tinted nearly black
    // instead. White leaves the others as drawn.
    $ui._outline.$Sprite.color = kind === 'pilot' ? '#0c0408' : '#ffffff';
    for (const figure of ['_hero', '_echo']) Loader.loadSpriteFrame(pictures.arrived, $ui[figure].$Sprite);
    for (const [figure, below] of Object.entries(hips)) {
      $ui[figure].$Widget.place = { bottom: kind === 'pilot' ? below : 0, centerX: 0 };
    }
    // At most one in the bag still counts as new, so the one just drawn may already be in there.
    $ui._new.active = kind === 'unit' && AppMain.Invoke.Bag.getItemCount(id) <= 1;
    $ui._imgTitleLabel.$i18nLabel.init(kind === 'pilot' ? '7_build_2' : '7_build_1');
    $ui._rankBg.active = Boolean(rarity);
    if (rarity) Loader.loadSpriteFrame(`$bundleRes/public/heroRarity/${rarity}`, $ui._rank.$Sprite);
    showName($ui._heroName.$Label, name, edge);
    const told = kind === 'pilot' ? [says, '7_pilot23'] : [says];
    $ui._labSays.$i18nLabel.showPlain(told.map((key) => i18nMgr._getLabel(key)).join('\n'));
    $ui._tab_bg.active = kind === 'unit';
    $ui._tab_bg1.active = kind === 'robot';
    $ui._tab_bg2.active = false;
    // Without a camp the signs below keep their last frames; `shine` shows `_bg1` only when there
    // is one.
    if (!camp) return;
    Loader.loadSpriteFrame(`ui/unit/sign${camp}`, $ui._bg1.$Sprite);
    Loader.loadSpriteFrame(`${preload}race/${camp}`, $ui._attribute.$Sprite);
    Loader.loadSpriteFrame(`${preload}job/${role}`, $ui._profession.$Sprite);
    const words = [campName(camp), roleName(role)].map((key) => i18nMgr._getLabel(key));
    $ui._labKind.$i18nLabel.showPlain(words.join(' · '));
  }

  // ---- colours, name and grade

  /** The gate falls into place, then the newcomer, and an echo of it flies off. */
  private land(newcomer: Newcomer): void {
    const { $ui } = this;
    const { AudioMgr } = AppMain.Invoke;
    AudioMgr.playSound('build_show');
    const line = playVoice(newcomer.voices);
    $ui._tab_bg2.active = Boolean(line);
    if (line) $ui._labVoice.$i18nLabel.init(line);
    tween($ui._outline).to(0.22, { scale: 1.7, opacity: 0 }, 'quadIn').start();
    tween($ui._ground).to(0.2, { opacity: 0 }).start();
    Object.assign($ui._sun, { x: aside.x, scale: 2.5 });
    tween($ui._sun).to(0.3, { scale: aside.scale }, 'cubicIn').start();
    for (const name of ['_side', '_low']) appear($ui[name], 0.28, 0.2);
  }

  private shine(newcomer: Newcomer): void {
    const { $ui } = this;
    const { _echo, _words, _rank, _bg1, _starsLayer } = $ui;
    Object.assign(_echo, { active: true, opacity: 150, scale: 1.05 });
    tween(_echo).to(0.4, { scale: 1.28 }, 'cubicOut').start();
    tween(_echo).delay(0.1).to(0.5, { opacity: 0 }).start();
    if (newcomer.camp) {
      // Comes before the scaling, as `appear` stops the node's tweens. At 26 of 255 the sign stays
      // faint, about a tenth.
      appear(_bg1, 0, 0.25, 26);
      _bg1.scale = 4;
      tween(_bg1).to(0.25, { scale: 1 }, 'cubicIn').start();
    }
    _words.active = true;
    // Aligned before `x` is read: a slide cut short by a tap would otherwise shift the resting
    // place.
    _words.$Widget.align();
    const { x } = _words;
    Object.assign(_words, { x: x + 60, opacity: 0 });
    tween(_words).to(0.3, { x, opacity: 255 }, 'cubicOut').start();
    fall(_rank, 3, 0.1);
    _starsLayer.$ShownStars.clear();
  }
}

const duskOf = (tier: number): 2 | 3 | 4 => gradeOf(tier).dusk;

function picturesOf({ kind, picture }: Newcomer): { outline: string; arrived: string } {
  const arrived = `ui/draw/arrived/${picture}`;
  return { arrived, outline: kind === 'pilot' ? arrived : `ui/draw/outline/${picture}` };
}

/** Comes in from before the screen. */
function fall(node: Node, from: number, seconds: number): void {
  Object.assign(node, { active: true, scale: from, opacity: 0 });
  tween(node).to(seconds, { scale: 1, opacity: 255 }, 'cubicIn').start();
}

function appear(node: Node, wait: number, seconds: number, opacity = 255): void {
  tweens.stop(node);
  Object.assign(node, { active: true, opacity: 0 });
  tween(node).delay(wait).to(seconds, { opacity }).start();
}

/** Rises slowly for as long as it shows. */
function drift(embers: Node, seconds: number): void {
  // The starting height is kept, so a round of 68 or 42 seconds ends where it began; the unequal
  // rounds keep the two layers from moving in step.
  const { y } = embers;
  tween(embers)
    .to(seconds, { y: y + 90, opacity: 120 }, 'sineInOut')
    .to(seconds, { y, opacity: 255 }, 'sineInOut')
    .forever()
    .start();
}
