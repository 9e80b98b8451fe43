/*
 * Keeps the ten places of the player's side with their markers and figures, and moves figures
 * between them. The places are made once per build; another layout only shows or hides them and
 * hands the units round. A drag runs through lift, carry and drop, during which the figure hangs
 * in the layer instead of under its marker. Whatever changes a place ends in hang, which keeps
 * unit, figure and marker in step. The stored lineup isn't touched here; the caller reads it from
 * lineup.
 */
import { cloneNode } from '../../engine/node/cloneNode';
import type { Point } from '../../engine/node/matrix';
import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { GuideNodeEnum } from '../../foundation/guide/GuideNodeEnum';
import { GuideNodeMgr } from '../../foundation/guide/GuideNodeMgr';
import type { EmbattleHeroInfo } from '../EmbattleParam';
import { FormationCfg } from '../FormationCfg';
import embattleHeroRect from './embattleHeroRect';
import embattleHeroSpine from './embattleHeroSpine';
import embattlePos from './embattlePos';
import { gridPoint, gridScale } from './gridPoints';

/**
 * heroData and nodeMecha are set and cleared together, so a place has either both or neither.
 */
export interface PosInfo {
  pos: number;
  /** The marker; the unit's figure hangs under it. */
  nodePos: Node;
  /**
   * Lies in a layer of its own at the same spot as the marker, and lights up when the carried unit
   * is aimed at it.
   */
  nodeRect: Node;
  heroData: EmbattleHeroInfo | null;
  nodeMecha: Node | null;
  /** The layout uses the place. */
  bShow: boolean;
}

const positions = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;
const appearSeconds = 0.01;
const overItsTile = 100;
const wayBackSeconds = 0.2;
const landingSeconds = 0.1;

/** The ten places of the player's side, and the finger that carries a unit from one to another. */
export class OwnSide {
  readonly places: PosInfo[] = [];

  private layout = 1;
  /**
   * Null when no drag is going on; it is also what keeps a second finger out.
   */
  private carried: PosInfo | null = null;
  /** Where the finger took it up. */
  private grip: Point = { x: 0, y: 0 };
  /**
   * The place whose own figure is invisible while a copy of it stands where the carried unit came
   * from.
   */
  private previewed: PosInfo | null = null;

  constructor(
    private readonly layer: Node,
    private readonly rectLayer: Node,
  ) {}

  build(layout: number): void {
    // A drag still going on is forgotten first, as its figure is destroyed with the layer.
    this.carried = null;
    this.previewed = null;
    this.layout = layout;
    this.places.length = 0;
    this.layer.destroyAllChildren();
    this.rectLayer.destroyAllChildren();
    for (const pos of positions) this.places.push(this.buildPlace(pos));
    // Has to come before the fading, which skips places that the layout doesn't show.
    this.showLayout();
    this.fadeIn();
  }

  /** A place that another layout shows later is there at once, and so is whoever comes to stand on it. */
  private fadeIn(): void {
    for (const { pos, nodePos, nodeRect, bShow } of this.places) {
      if (!bShow) continue;
      for (const node of [nodePos, nodeRect]) {
        node.opacity = 0;
        // The places appear one after another: place 1 at once, place 10 after 0.09 seconds.
        tween(node)
          .delay((pos - 1) * appearSeconds)
          .to(0.1, { opacity: 255 })
          .start();
      }
    }
  }

  private buildPlace(pos: (typeof positions)[number]): PosInfo {
    const nodePos = embattlePos();
    const nodeRect = embattleHeroRect();
    const { x, y } = gridPoint(1, pos);
    for (const node of [nodePos, nodeRect]) {
      node.setPosition(x, y);
      node.scale = gridScale;
    }
    this.layer.addChild(nodePos);
    this.rectLayer.addChild(nodeRect);
    nodePos.$embattlePos.setData({ pos, teamId: 1 });
    nodeRect.$embattleHeroRect.setData({ pos });
    GuideNodeMgr.addGuideNodeMap(GuideNodeEnum[`embattlePos${pos}`], nodePos);
    return { pos, nodePos, nodeRect, heroData: null, nodeMecha: null, bShow: false };
  }

  private showLayout(): void {
    for (const place of this.places) {
      place.bShow = FormationCfg.isFormationPos(this.layout, place.pos);
      const zIndex = FormationCfg.getHeroZIndex(this.layout, place.pos);
      place.nodePos.$embattlePos.setShow(place.bShow);
      place.nodePos.zIndex = zIndex;
      place.nodeRect.active = place.bShow;
      place.nodeRect.zIndex = zIndex;
    }
  }

  // ---- who stands where

  /** In the order of the places. */
  get occupied(): PosInfo[] {
    return this.places.filter(({ heroData }) => heroData);
  }

  get firstFree(): PosInfo | undefined {
    return this.places.find(({ bShow, heroData }) => bShow && !heroData);
  }

  /**
   * Takes 1 to 10; build fills the list in that order, so place 1 is at index 0.
   */
  at(pos: number): PosInfo {
    return this.places[pos - 1];
  }

  /** The places of the layout in the order in which a lineup is saved. */
  get inLineupOrder(): PosInfo[] {
    return FormationCfg.getFormationPosList(this.layout).map((pos) => this.at(pos));
  }

  get lineup(): (string | null)[] {
    return this.inLineupOrder.map(({ heroData }) => heroData?.idAlias ?? null);
  }

  /**
   * For a free place only: a figure already standing there would be neither removed nor
   * remembered.
   */
  put(place: PosInfo, hero: EmbattleHeroInfo, lands = false): void {
    const figure = embattleHeroSpine();
    figure.$embattleHeroSpine.setHeroData(hero, { pos: place.pos, teamId: 1 });
    if (lands) figure.$embattleHeroSpine.land();
    this.hang(place, hero, figure);
  }

  /** The same unit as the store knows it now. */
  update(place: PosInfo, hero: EmbattleHeroInfo): void {
    place.heroData = hero;
    place.nodeMecha?.$embattleHeroSpine.updateLevel(hero);
  }

  takeOff(place: PosInfo): void {
    // Ends the drag before the figure is destroyed, so that no later move of the finger reaches
    // for it.
    if (this.carried === place) this.letGo();
    place.nodeMecha?.destroy();
    this.hang(place, null, null);
  }

  /** The units keep their order in the places of another layout. */
  rearrange(layout: number): void {
    // The carried figure goes back first, so no drag goes on across two layouts.
    this.letGo();
    const units = this.occupied.map(({ heroData, nodeMecha }) => ({ heroData, nodeMecha }));
    this.layout = layout;
    this.showLayout();
    const free = this.places.filter(({ bShow }) => bShow);
    // Units on places 1 and 4 go to 2 and 3 if the new layout shows 2, 3 and 5, and 5 stays empty.
    // Hidden places are cleared too, so the new layout needs at least as many places as there are
    // units.
    for (const place of this.places) {
      const unit = place.bShow ? units[free.indexOf(place)] : undefined;
      this.hang(place, unit?.heroData ?? null, unit?.nodeMecha ?? null);
    }
  }

  /**
   * Doesn't destroy the figure that was here: the caller either has done so or hangs it elsewhere.
   */
  private hang(place: PosInfo, hero: EmbattleHeroInfo | null, figure: Node | null): void {
    place.heroData = hero;
    place.nodeMecha = figure;
    place.nodePos.$embattlePos.setOccupied(hero !== null);
    if (!figure) return;
    // A walk still running would go on moving the figure after it has been set to the middle.
    tweens.stop(figure);
    if (figure.parent !== place.nodePos) place.nodePos.addChild(figure);
    figure.scale = 1;
    figure.setPosition(0, 0);
    figure.zIndex = overItsTile;
  }

  // ---- carrying; a second finger changes nothing

  lift(pos: number, posWorld: Point): void {
    const place = this.at(pos);
    if (this.carried || !place.nodeMecha) return;
    this.carried = place;
    // Kept in the coordinates of the layer, like the positions of the markers it is reckoned with.
    this.grip = this.layer.fromWorld(posWorld);
    tweens.stop(place.nodeMecha);
    this.layer.addChild(place.nodeMecha);
    // Under the marker the figure had the marker's scale; outside it needs that scale itself to
    // keep its size.
    place.nodeMecha.scale = gridScale;
    this.moveFigure(place.nodeMecha, place.nodePos);
  }

  carry(pos: number, posWorld: Point): void {
    if (this.carried?.pos !== pos) return;
    const feet = this.feetOf(this.carried, posWorld);
    this.moveFigure(this.carried.nodeMecha!, feet);
    const below = this.placeUnder(feet) ?? null;
    this.aim(below);
    this.preview(below?.heroData ? below : null);
  }

  /** False when the finger carried nobody. */
  drop(pos: number, posWorld: Point): boolean {
    const from = this.carried;
    if (from?.pos !== pos) return false;
    // Looked up while carried is still set, because placeUnder leaves out the place the unit came
    // from.
    const to = this.placeUnder(this.feetOf(from, posWorld));
    if (!to) {
      this.letGo();
      return true;
    }
    this.aim(null);
    // Before carried is cleared, since preview finds the copy to remove through it.
    this.preview(null);
    this.carried = null;
    // Read before walkTo overwrites the target. The two units change places; a free target gives
    // null, which empties the place left behind.
    const { heroData, nodeMecha } = to;
    this.walkTo(to, from.heroData, from.nodeMecha!, landingSeconds);
    this.hang(from, heroData, nodeMecha);
    return true;
  }

  /** The carried unit walks back to where it came from. */
  private letGo(): void {
    this.aim(null);
    this.preview(null);
    const place = this.carried;
    const figure = place?.nodeMecha;
    this.carried = null;
    if (place && figure) this.walkTo(place, place.heroData, figure, wayBackSeconds);
  }

  /** From where the finger let go of it. */
  private walkTo(place: PosInfo, hero: EmbattleHeroInfo | null, figure: Node, seconds: number): void {
    // Read before hang puts the figure at 0, 0.
    const { x, y } = figure;
    this.hang(place, hero, figure);
    // From the layer into the scaled marker: at a gridScale of 0.5, a figure 30 to the right of
    // the marker starts at 60.
    figure.setPosition((x - place.nodePos.x) / gridScale, (y - place.nodePos.y) / gridScale);
    tween(figure).to(seconds, { x: 0, y: 0 }, 'sineOut').start();
  }

  /** They keep their distance to the finger. */
  private feetOf({ nodePos }: PosInfo, posWorld: Point): Point {
    const { grip } = this;
    const finger = this.layer.fromWorld(posWorld);
    // With the grip at x 100, the marker at 90 and the finger now at 150, the feet are at 140.
    return { x: finger.x + nodePos.x - grip.x, y: finger.y + nodePos.y - grip.y };
  }

  private moveFigure(figure: Node, { x, y }: Point): void {
    figure.setPosition(x, y);
    // The depth follows the spot, so a carried figure is sorted anew with each move.
    figure.zIndex = FormationCfg.getZIndexByPosition(this.layout, { x, y });
  }

  /** The first other place whose marker lies there. */
  private placeUnder({ x, y }: Point): PosInfo | undefined {
    const covers = ({ nodePos }: PosInfo) =>
      Math.abs(x - nodePos.x) <= (nodePos.width * gridScale) / 2 &&
      Math.abs(y - nodePos.y) <= (nodePos.height * gridScale) / 2;
    return this.places.find((place) => place !== this.carried && place.bShow && covers(place));
  }

  private aim(place: PosInfo | null): void {
    // With null no place matches, which puts out all of them.
    for (const each of this.places) each.nodeRect.$embattleHeroRect.setAimed(each === place);
  }

  /** Shows whom the carried unit would change places with, already where it came from. */
  private preview(other: PosInfo | null): void {
    // Every move of the finger comes through here; without this the figure would be copied each
    // time.
    if (other === this.previewed) return;
    const { previewed, carried } = this;
    this.previewed = other;
    if (previewed?.nodeMecha) previewed.nodeMecha.opacity = 255;
    const root = carried?.nodePos.getChildByName('_moveTempHeroRoot');
    root?.destroyAllChildren();
    if (!other?.nodeMecha) return;
    // Copied before the original is made invisible, or the copy would be invisible as well.
    root?.addChild(cloneNode(other.nodeMecha));
    other.nodeMecha.opacity = 0;
  }
}
