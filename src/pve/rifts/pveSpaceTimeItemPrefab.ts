/*
 * Draws one level of the rifts as a splinter of the map and lays out its nodes. A new RiftDay goes
 * through show, which picks the pictures by level and state and leaves the plate to showPlate and,
 * for the chosen level, the fighters to showFighters. The screen sets position and width apart
 * from that through spread, which runs repeatedly during a tween and therefore loads nothing. A
 * tap goes back to the screen through the day's select.
 */
import { maxBy } from 'es-toolkit';
import { BATTLE_SCENE } from '../../battle/BattleGNS';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { box, dressFrame, framed, has, picture, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { leaderIn } from '../leader';
import { DayAir } from './DayAir';
import type { RiftLevel } from './riftRules';
import { splinter } from './splinters';
import { stars } from './threeStars';

/** A level of the area on show. */
export interface RiftDay {
  level: RiftLevel;
  stars: number;
  isLocked: boolean;
  isChosen: boolean;
  select(): void;
}

const slots = [1, 2, 3, 4, 5, 6] as const;
const chipKinds = 4;
/** The third digit of an enemy's number tells how strong its kind is. */
const rank = (enemy: number) => Math.floor(enemy / 100) % 10;

/** One day of an area: a splinter of the view with the level's plate. The chosen one is wider, and both sides stand in it. */
export class pveSpaceTimeItemPrefab extends DataThor<RiftDay> {
  private shown = { dun: 0, stars: 0 };

  override start(): void {
    super.start();
    const { _chips } = this.$ui;
    tween(_chips).by(2.1, { y: 6 }, 'sineInOut').by(2.1, { y: -6 }, 'sineInOut').forever().start();
  }

  protected override show({ level, stars, isLocked, isChosen }: RiftDay): void {
    const { _view, _near, _chips, _air, _own, _foe } = this.$ui;
    const lev = level.lev;
    const day = `ui/rift/${level.pic_type}_${lev}`;
    const { Loader } = AppMain.Invoke;
    Loader.loadSpriteFrame(day, _view.$Sprite);
    // Four chip pictures take turns: level 1 gets chips2, level 4 gets chips1 and level 10 gets
    // chips3.
    Loader.loadSpriteFrame(`ui/rift/chips${1 + (lev % chipKinds)}`, _chips.$Sprite);
    _view.$Sprite.color = isLocked ? '#6a6a80' : '#ffffff';
    _own.active = isChosen;
    _foe.active = isChosen;
    _air.active = isChosen;
    if (isChosen) {
      Loader.loadSpriteFrame(`${day}on`, _near.$Sprite);
      _air.$DayAir.fill(lev);
      this.showFighters(level);
    }
    this.showPlate(level, stars, isLocked, isChosen);
  }

  private showPlate(level: RiftLevel, stars: number, isLocked: boolean, isChosen: boolean): void {
    const { _plate, _labLev, _stars, _lock } = this.$ui;
    const [dun, lev] = [level.dun_id, level.lev];
    // A chosen level looks open even while it is locked.
    const isShut = isLocked && !isChosen;
    const labelTop = isChosen ? 8 : isShut ? 10 : 2;
    dressFrame(_plate, isChosen ? 'ui/panelOn' : 'ui/panel');
    _plate.setSize(...((isChosen ? [132, 74] : isShut ? [78, 50] : [92, 58]) as [number, number]));
    const [sway] = level.pos;
    // A positive first entry of pos lowers the plate: 12 puts it at 38 instead of 50. The chosen
    // plate keeps a fixed 30.
    _plate.$Widget.place = { centerX: 0, bottom: isChosen ? 30 : 50 - sway };
    _stars.active = !isShut;
    _lock.active = isShut;
    _labLev.$Label.string = isChosen ? `${level.chapter_id}-${lev}` : String(lev);
    _labLev.$Label.fontSize = isChosen ? 32 : 24;
    _labLev.$Label.color = isChosen ? color.cyan : isShut ? color.dim : color.text;
    // The 34 on the right leaves room for the lock, which is 24 wide and 10 from the edge.
    _labLev.$Widget.place = { left: 4, right: isShut ? 34 : 4, top: labelTop };
    // The old count applies while the row still shows the same dun; for another one both numbers
    // are equal, so no star counts as newly won. This must be read before shown is overwritten.
    const before = this.shown.dun === dun ? this.shown.stars : stars;
    _stars.$threeStars.setStars(stars, before);
    this.shown = { dun, stars };
  }

  private showFighters(level: RiftLevel): void {
    const { _own, _foe } = this.$ui;
    const { Config, Loader } = AppMain.Invoke;
    const pictures = '$bundleRes/public/heroPicture/';
    Loader.loadSpriteFrame(`${pictures}${leaderIn(BATTLE_SCENE.PVE_PLANE)}`, _own.$Sprite);
    const group = Config.get('npc')?.getRowFromColName('group', level.unit_id);
    // An empty slot adds nothing, as flatMap drops the empty list.
    const enemies = slots.flatMap((slot) => group?.[`monster${slot}`][0] ?? []);
    // Shows the enemy with the highest rank: 1305 has rank 3 and beats 1240 with rank 2.
    Loader.loadSpriteFrame(`${pictures}${maxBy(enemies, rank)}`, _foe.$Sprite);
    _foe.scaleX = -1;
    tween(_own).set({ opacity: 0 }).delay(0.15).to(0.2, { opacity: 255 }).start();
  }

  /** As wide as the way of a finger's tap has come; between both widths the near view comes up. */
  spread(left: number, width: number): void {
    const { node } = this;
    const { _view, _near } = this.$ui;
    const { margin, width: narrow, chosen } = splinter;
    node.width = width;
    node.$Widget.place = { left, bottom: 0 };
    // Both views grow in step with the node, so that each is wider by two margins when the node
    // has that view's own width.
    _view.width = ((narrow + margin * 2) * width) / narrow;
    _near.width = ((chosen + margin * 2) * width) / chosen;
    // Runs from 0 at the narrow width to 1 at the chosen one. At 0.5 both views are active and the
    // near one has half opacity; at either end one of them is switched off.
    const share = (width - narrow) / (chosen - narrow);
    _near.active = share > 0;
    _near.opacity = 255 * share;
    _view.active = share < 1;
  }

  _onTouchEnd(): void {
    this.data?.select();
  }
}

const high = splinter.foot - splinter.top;
const figure = { bottom: 166, width: 107, height: 127, active: false };

export default widget(
  pveSpaceTimeItemPrefab,
  splinter.width,
  high,
  [
    picture('_view', '', { bottom: 0, height: high }),
    picture('_near', '', { bottom: 0, height: high }),
    box('_air', { centerX: 0, bottom: 60, width: splinter.chosen - 70, height: 440, with: has(DayAir) }),
    picture('_own', '', { centerX: -82, ...figure }),
    picture('_foe', '', { centerX: 88, ...figure }),
    picture('_chips', '', { left: -24, bottom: 90, width: 48, height: 440 }),
    framed('_plate', 'ui/panel', { centerX: 0, bottom: 50 }, [
      text('_labLev', { left: 4, right: 4, top: 4, size: 24, bold: true, align: 'center' }),
      stars('_stars', 20, { bottom: 6 }),
      picture('_lock', 'ui/icon/lock', { right: 10, width: 24, height: 24, color: color.dim }),
    ]),
  ],
  { left: 0, bottom: 0, blocks: true },
);

/**
 * Gives the component's name its type for lookups on nodes, such as $pveSpaceTimeItemPrefab.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    pveSpaceTimeItemPrefab: pveSpaceTimeItemPrefab;
  }
}
