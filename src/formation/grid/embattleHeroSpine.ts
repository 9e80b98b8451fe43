import { Skeleton } from '../../engine/skeleton/Skeleton';
import type { SkeletonEvent, TrackEntry } from '../../engine/skeleton/TrackEntry';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { box, fill, has, type Piece, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { logger } from '../../foundation/tools/logger';
import { Thor } from '../../foundation/ui/Thor';
import type { EmbattleHeroInfo } from '../EmbattleParam';
import type { Side } from './gridPoints';

interface PosOfUnit {
  pos: number;
  teamId: Side;
}

type OnEvent = (entry: TrackEntry, event: SkeletonEvent) => void;
interface Asked {
  name: string;
  loop: boolean;
  onEvent?: OnEvent;
  onEnd?: (entry: TrackEntry) => void;
}

/** A little smaller than in battle, so that twelve of them leave the plates to be read. */
const figureScale = 0.94;
/** The plate's middle over the tip of its head. */
const plateGap = 18;
/** The evening light of the battle's stage, and an edge in the colour of the side. */
const rims = { 1: '#8fe6f7', 2: '#ffb38a' } as const;
const evening = '#ffdca8';

/** A unit as it stands on the grid: its figure, and over its head its camp and level. */
export class embattleHeroSpine extends Thor {
  isLoadSpineSkeleton = false;
  private spineHeroData: EmbattleHeroInfo | null = null;
  private posInfo: PosOfUnit = { pos: 1, teamId: 1 };
  private asked: Asked | null = null;

  setHeroData(hero: EmbattleHeroInfo, posInfo: PosOfUnit): void {
    this.spineHeroData = hero;
    this.posInfo = posInfo;
  }

  override start(): void {
    const hero = this.spineHeroData;
    if (!hero) return;
    const { _figure, _spine, _plate } = this.$ui;
    const { teamId } = this.posInfo;
    this.playAnimation('idle', true);
    _figure.scaleX = teamId === 2 ? -1 : 1;
    this.setScale(hero.model_scale || 1);
    const height = AppMain.Invoke.Config.getRowAttr('spineAnimetor', 'id', hero.spine, 'model_height') ?? 300;
    _plate.y = height * this.$ui._spine.scale + plateGap;
    this.skeleton.lighting = {
      rims: [
        { color: evening, x: 1.6, y: 2.4 },
        { color: rims[teamId], x: -1.6, y: 0.6 },
      ],
      shade: { color: '#0a1426', amount: 120, from: 0, to: 170 },
    };
    this.showPlate(hero);
    // The copy of one that stands there already.
    if (this.isLoadSpineSkeleton) return;
    AppMain.Invoke.Loader.loadSpineSkeleton(`$bundleBattle/spine/heroSpine/${hero.spine}`, this.skeleton, () =>
      this.onSpine(),
    );
    if (!this.isLoadSpineSkeleton) _spine.opacity = 0;
  }

  setScale(scale: number): void {
    this.$ui._spine.scale = scale * figureScale;
  }

  private get skeleton(): Skeleton {
    return this.$ui._spine.$Skeleton;
  }

  private onSpine(): void {
    this.isLoadSpineSkeleton = true;
    const shadow = this.skeleton.findSlot('touying');
    if (shadow) shadow.attachment = null;
    const { _spine } = this.$ui;
    if (_spine.opacity < 255) tween(_spine).to(0.15, { opacity: 255 }, 'sineOut').start();
    if (this.asked) this.play(this.asked);
    this.asked = null;
  }

  /** The unit has grown, or is synced to others now. */
  updateLevel(hero: EmbattleHeroInfo): void {
    this.spineHeroData = hero;
    this.showPlate(hero);
  }

  private showPlate({ level, syncLevel, race }: EmbattleHeroInfo): void {
    const { _own, _foe, _labLv, _imgRace } = this.$ui;
    _own.active = this.posInfo.teamId === 1;
    _foe.active = !_own.active;
    _labLv.$Label.string = `Lv.${syncLevel || level}`;
    _labLv.$Label.color = syncLevel ? color.synced : '#ffffff';
    AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/preload/raceMin/${race}`, _imgRace.$Sprite);
  }

  /** Drops in from a little above. */
  land(): void {
    const { _figure } = this.$ui;
    _figure.y = 40;
    tween(_figure).to(0.18, { y: 0 }, 'cubicIn').start();
  }

  /** Before the figure has come, the last one that was asked for counts. */
  playAnimation(name: string, loop: boolean, onEvent?: OnEvent, onEnd?: (entry: TrackEntry) => void): void {
    if (!this.isValid) return;
    const asked = { name, loop, onEvent, onEnd };
    if (this.isLoadSpineSkeleton) this.play(asked);
    else this.asked = asked;
  }

  private play({ name, loop, onEvent, onEnd }: Asked): void {
    const entry = this.skeleton.hasAnimation(name) ? this.skeleton.setAnimation(0, name, loop) : null;
    if (!entry) return logger.error(`${this.spineHeroData?.spine} has no animation ${name}`);
    entry.onComplete = onEnd ?? null;
    entry.onEvent = (_, event) => {
      logger.log(`formation: ${name}, ${event.name}`);
      onEvent?.(entry, event);
    };
  }
}

const ground = (name: string, edge: string, inside: string): Piece =>
  fill(name, edge, whole, [fill('inside', inside, { left: 1, right: 1, top: 1, bottom: 1 })]);

/** Its middle is the point between the feet. */
export default widget(embattleHeroSpine, 0, 0, [
  picture('shadow', 'ui/unitShadow', { width: 190, height: 44 }),
  box('_figure', {}, [box('_spine', { with: has(Skeleton) })]),
  box('_plate', { width: 96, height: 30 }, [
    ground('_own', '#3b8ea3', '#0d2a38'),
    ground('_foe', '#a8493f', '#3d191c'),
    picture('_imgRace', '', { left: 2, width: 26, height: 26 }),
    text('_labLv', { size: 21, bold: true, left: 29, right: 5, align: 'right' }),
  ]),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    embattleHeroSpine: embattleHeroSpine;
  }
}
