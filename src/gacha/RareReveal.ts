/*
 * Presents a queue of new units and pilots, one per tap. `showNext` takes the first entry off the
 * queue, `describe` turns it into a `Newcomer`, `fill` puts its texts and pictures on the nodes,
 * and `land` with `shine` moves them in. `isLanded` holds taps back until that is done; a tap with
 * the queue empty closes the window, and `onDestroy` then calls whoever waits.
 */
import { ItemType } from '../data/itemKinds';
import type { Node } from '../engine/node/Node';
import { tween, tweens } from '../engine/time/Tween';
import { AppMain } from '../foundation/AppMain';
import { i18nMgr } from '../foundation/i18n/i18nMgr';
import { color } from '../foundation/layout/look';
import { Thor } from '../foundation/ui/Thor';
import type { ItemEntry } from '../net/protocol';
import { campName, roleName } from '../units/pieces/typeNames';

/** What is told of a unit or a pilot. */
interface Newcomer {
  title: string;
  name: string;
  picture: string;
  /** A quality, 0 to 5. */
  tier: number;
  /** 0 for pilots. */
  camp: number;
  role: number;
  stars: number;
  rarity: string;
  voices: string[];
}

const folder = 'mainScene/img/buildPrefab/drawcard_';
/** By quality. */
const frames: Record<number, string> = { 2: `${folder}blue`, 3: `${folder}purple`, 4: `${folder}orange` };
const marks = '$bundleRes/public/preload/';
/** Seconds until a tap counts: the newcomer has landed. */
const landed = 1;

/** New units and pilots, one at a time: each lands in its frame, then a tap goes on. */
export class RareReveal extends Thor {
  /** The name by which the game asks for it. */
  static override readonly className: string = 'buildDrawCardPrefab';

  private entries: ItemEntry[] = [];
  private onClose: (() => void) | undefined;
  private isLanded = false;
  /**
   * Data may come before or after `start`. Before it, `setData` only stores the entries and
   * `start` shows the first; after it, `setData` shows it itself.
   */
  private is_start = false;

  setData(entries: ItemEntry[], _draw?: undefined, onClose?: () => void): void {
    this.entries = [...entries];
    this.onClose = onClose;
    if (this.is_start) this.showNext();
  }

  override start(): void {
    this.is_start = true;
    tween<Node>(this.$ui._beams).by(90, { angle: -360 }).forever().start();
    this.showNext();
  }

  /** However it goes: what waits for it goes on. */
  override onDestroy(): void {
    this.onClose?.();
  }

  _onTouchEnd(): void {
    if (!this.isLanded) return;
    if (this.entries.length) this.showNext();
    else this.close();
  }

  private showNext(): void {
    const entry = this.entries.shift();
    if (!entry) return;
    const newcomer = describe(entry);
    this.fill(newcomer);
    this.land(newcomer);
  }

  private fill({ title, name, picture, tier, camp, role, stars, rarity }: Newcomer): void {
    const { Loader } = AppMain.Invoke;
    const { $ui } = this;
    // Only the qualities 2 to 4 have a frame, so 0 and 1 take that of 2, and 5 takes that of 4.
    const light = Math.min(4, Math.max(2, tier));
    Loader.loadSpriteFrame(frames[light], $ui._bg.$Sprite);
    Loader.loadSpriteFrame(picture, $ui._hero.$Sprite);
    Loader.loadSpriteFrame(picture, $ui._echo.$Sprite);
    $ui._beams.$Sprite.color = $ui._haze.$Sprite.color = color.tiers[light];
    $ui._imgTitleLabel.$i18nLabel.init(title);
    $ui._heroName.$i18nLabel.init(name);
    $ui._layout.active = camp > 0;
    $ui._labTip.active = camp === 0;
    $ui._profession.active = role > 0;
    if (camp) {
      Loader.loadSpriteFrame(`ui/unit/sign${camp}`, $ui._bg1.$Sprite);
      Loader.loadSpriteFrame(`${marks}race/${camp}`, $ui._attribute.$Sprite);
      Loader.loadSpriteFrame(`${marks}job/${role}`, $ui._profession.$Sprite);
      const words = [campName(camp), roleName(role)].map((key) => i18nMgr._getLabel(key));
      $ui._labKind.$i18nLabel.showPlain(words.join(' · '));
    }
    $ui._stars.$starsPrefab.setStar(stars);
    // Without a rarity the picture of the one before stays on the node, which `land` then leaves
    // hidden.
    if (rarity) Loader.loadSpriteFrame(`$bundleRes/public/heroRarity/${rarity}`, $ui._rank.$Sprite);
  }

  /** The frame falls into place, then the newcomer, and an echo of it flies off. */
  private land({ camp, rarity, voices }: Newcomer): void {
    const { _bg, _bg1, _hero, _echo, _words, _rank, _imgTitleBg, _beams, _haze } = this.$ui;
    const { AudioMgr } = AppMain.Invoke;
    this.isLanded = false;
    AudioMgr.playSound('build_show');
    if (voices.length) AudioMgr.playDubberSound(voices[Math.floor(Math.random() * voices.length)]);
    // A tap counts after 1 second, but the echo fades until 0.45 + 0.1 + 0.5 = 1.05, so its old
    // tween could run on into the next newcomer. `_beams` must stay off this list: stopping it
    // would also end the endless turn begun in `start`.
    for (const node of [_bg, _bg1, _hero, _echo, _words, _rank, _imgTitleBg] as Node[]) tweens.stop(node);
    for (const node of [_bg1, _hero, _echo, _words, _rank, _imgTitleBg]) node.active = false;
    _beams.opacity = _haze.opacity = 0;
    fall(_bg, 0, 2.5, 0.3);
    fall(_hero, 0.2, 5, 0.25);
    if (camp) fall(_bg1, 0.4, 4, 0.25);
    if (rarity) fall(_rank, 0.45, 3, 0.1);
    // The newcomer starts at 0.2 and falls for 0.25 seconds, so the light comes on just as it
    // lands.
    this.scheduleOnce(() => this.shine(), 0.45);
  }

  private shine(): void {
    const { _echo, _words, _imgTitleBg, _beams, _haze } = this.$ui;
    for (const light of [_beams, _haze] as Node[]) tween(light).to(0.3, { opacity: 210 }, 'sineOut').start();
    Object.assign(_echo, { active: true, opacity: 150, scale: 1.05 });
    tween<Node>(_echo).to(0.4, { scale: 1.28 }, 'cubicOut').start();
    tween<Node>(_echo).delay(0.1).to(0.5, { opacity: 0 }).start();
    for (const [node, from] of [
      [_imgTitleBg, -60],
      [_words, 60],
    ] as [Node, number][]) {
      node.active = true;
      // The resting place is read before the node is moved aside and is where the tween ends. It
      // arrives 0.75 seconds after landing began, before a tap can start the next round and read
      // it again.
      const { x } = node;
      Object.assign(node, { x: x + from, opacity: 0 });
      tween(node).to(0.3, { x, opacity: 255 }, 'cubicOut').start();
    }
    this.scheduleOnce(() => {
      this.isLanded = true;
    }, landed - 0.45);
  }
}

/** Comes in from before the screen. */
function fall(node: Node, wait: number, from: number, seconds: number): void {
  node.active = true;
  // Read before it is set to 0, so each node comes back to the opacity it had. The longest fall
  // ends at 0.65 seconds, before a tap counts, so no half-faded value is picked up.
  const { opacity } = node;
  Object.assign(node, { scale: from, opacity: 0 });
  tween(node).delay(wait).to(seconds, { scale: 1, opacity }, 'cubicIn').start();
}

function describe({ id }: ItemEntry): Newcomer {
  const { Bag, Card, Config } = AppMain.Invoke;
  const pilot = Config.get('pilot')?.getRowFromColName('id', id);
  // Both tables have to agree: an id with a row in `pilot` whose item is of another type is told
  // as a unit.
  if (pilot && Config.getRowAttr('item', 'id', id, 'itemType') === ItemType.pilot) {
    const voices = pilot.getValFromColName('sound_ex');
    return {
      title: '7_build_2',
      name: pilot.getValFromColName('name'),
      picture: `$bundleRes/public/pilotBust/${id}`,
      tier: pilot.getValFromColName('quality'),
      ...{ camp: 0, role: 0, stars: 0, rarity: '' },
      voices: voices === '0' ? [] : voices.split(','),
    };
  }
  return {
    title: '7_build_1',
    name: Card.GetNameById(id),
    picture: `$bundleRes/public/heroPicture/${Card.GetIconById(id)}`,
    tier: Bag.GetColorById(id),
    camp: Card.GetRaceById(id),
    role: Card.GetJobById(id),
    stars: Card.GetStarById(id),
    rarity: Config.getRowAttr('hero', 'id', id, 'rarity') ?? '',
    voices: [],
  };
}
