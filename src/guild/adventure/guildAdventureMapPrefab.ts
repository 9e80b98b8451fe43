/*
 * Runs the main screen of the guild adventure: a 9 by 9 field of clouds and enemies, beams from
 * the guards to the relic, the own machine and the buttons to the other screens. start builds the
 * nodes once and fills the maps of clouds, items and beams; updateUI then brings them in line with
 * the current adventure. It runs again on change_userData and after every choice. The chosen enemy
 * ties the parts together: it gets the ring, fills the panel at the side and draws the machine
 * near.
 */
import { maxBy } from 'es-toolkit';
import { Currency } from '../../data/bag/itemKinds';
import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { Help } from '../../foundation/dialogs/Help';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { escapeText } from '../../foundation/i18n/escapeText';
import { amberButton } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, picture, placed, whole } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { countdown } from '../../foundation/widgets/Countdown';
import { fullScreen } from '../../home/fullScreen';
import { menuButton } from '../../home/menuButton';
import { shopPrefab } from '../../shop/openShop';
import { ShopId } from '../../shop/ShopId';
import { followGuild } from '../followGuild';
import type { GuildAdventure } from '../GuildRecord';
import { faceOfMember } from '../memberFaces';
import type { guildWarRanksPrefab } from '../war/seasons/guildWarRanksPrefab';
import { countDays, currentAdventure, type Enemy, enemies, figureOf, ownBoxes } from './adventureState';
import { isDown, isGuard, isOpen, isRelic, isSeen, landing, type Square } from './board';
import { cloud } from './clouds';
import clock from './guildAdventureMapInfoMiniPrefab';
import item, { feet, type guildAdventureMapItemPrefab } from './guildAdventureMapItemPrefab';
import node from './guildAdventureNodePrefab';
import { squareOnScreen } from './squares';

const folder = 'mainScene/prefabs/guildPrefab/guildAdventure/';
const ranks = 'mainScene/prefabs/guildPrefab/guildWar/guildWarRanksPrefab';
/** Where the beams meet, above the relic's feet, and where they leave a guard. */
const [relicHeart, guardHeart] = [150, 70];
/**
 * Has to equal the width of the beam pictures in the layout, as layBeam divides by it.
 */
const beamLength = 200;

/** The forest over the relic: clouds lift where members have been. */
export class guildAdventureMapPrefab extends Thor {
  /**
   * Keyed by the square as text, such as "3,5", because arrays with the same numbers would be
   * different keys. liftClouds splits the text again.
   */
  private readonly clouds = new Map<string, Node>();
  private readonly items = new Map<number, guildAdventureMapItemPrefab>();
  /**
   * By the guard's enemy_id; the size also numbers the next free beam while the map is laid.
   */
  private readonly beams = new Map<number, Node>();
  private all: Enemy[] = [];
  private chosen: Enemy | undefined;
  /**
   * Whether the chosen enemy still stood at the last update. It lets a fall move the choice on,
   * while an enemy that was already down when touched stays chosen.
   */
  private stands = false;
  /**
   * True until one update has run to its end. Until then things are put in place at once, without
   * motion or messages.
   */
  private isFirst = true;
  /**
   * Enemies whose fall has been dealt with, so that later updates don't tell it again.
   */
  private readonly fallen = new Set<number>();

  /**
   * The order matters: lay needs the enemies, and updateUI needs the items and beams that lay
   * registers.
   */
  override start(): void {
    followGuild(this);
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    this.all = enemies();
    this.lay();
    // A level counts as much as 20 stars: level 50 with 3 stars gives 1003 and beats level 49 with
    // 12 stars, which gives 992.
    const best = maxBy(AppMain.Invoke.heroData.selectHeros({}), ({ level, star }) => level * 20 + star);
    const { _machine } = this.$ui;
    AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/heroPicture/${best?.id}`, _machine.$Sprite);
    this.updateUI();
  }

  // ---- the map

  /** From the back to the front: whoever stands in the clouds has some before the feet. */
  private lay(): void {
    const { _field } = this.$ui;
    const squares = Array.from({ length: 81 }, (_, n): Square => [n % 9, Math.floor(n / 9)]);
    // Sorted by row minus column: [8, 0] comes first with -8 and [0, 8] last with 8. Children
    // added later cover earlier ones, so this order is the depth on screen.
    squares.sort((a, b) => a[1] - a[0] - (b[1] - b[0]));
    for (const square of squares) {
      const { x, y } = squareOnScreen(square);
      const node = cloud(square);
      _field.addChild(node);
      this.clouds.set(String(square), node);
      // Finds one enemy per square. Two on the same square, or one outside the 9 by 9 field, would
      // leave an enemy without an item, and updateUI counts on there being one.
      const enemy = this.all.find(({ xy }) => String(xy) === String(square));
      if (!enemy) continue;
      const figure = item();
      _field.addChild(figure);
      // Half the height minus feet brings the square's middle inside the item onto y, and 10 more
      // lifts it a little. For a height of 104 that is y + 52 - 26 + 10 = y + 36.
      figure.setPosition(x, y + figure.height / 2 - feet + 10);
      this.items.set(enemy.enemy_id, figure.getComponent('guildAdventureMapItemPrefab')!);
      if (isGuard(enemy)) this.layBeam(enemy);
    }
    for (const node of this.clouds.values()) this.breathe(node);
  }

  /**
   * Lays the next free beam from guard to relic. With the guard at 0, 0 and the relic at 300, 320,
   * x is 300 and y is 320 + 150 - 70 = 400: the length is 500, so scaleX becomes 2.5 and the angle
   * about 53 degrees. The layout has three beams, so no more than three guards can be laid.
   */
  private layBeam(guard: Enemy): void {
    const relic = this.all.find(isRelic)!;
    const [from, to] = [squareOnScreen(guard.xy), squareOnScreen(relic.xy)];
    const [x, y] = [to.x - from.x, to.y + relicHeart - from.y - guardHeart];
    const beam = this.$ui[`_beam${this.beams.size}`];
    beam.setPosition(from.x, from.y + guardHeart);
    beam.angle = (Math.atan2(y, x) * 180) / Math.PI;
    beam.scaleX = Math.hypot(x, y) / beamLength;
    this.beams.set(guard.enemy_id, beam);
  }

  /**
   * Two to four seconds each way, drawn per cloud, so that the clouds don't swell in step.
   */
  private breathe(node: Node): void {
    const seconds = 2 + Math.random() * 2;
    tween(node).to(seconds, { scale: 1.03 }, 'sineInOut').to(seconds, { scale: 1 }, 'sineInOut').forever().start();
  }

  @isComponentValid
  updateUI(): void {
    // Leaving here keeps isFirst true, so the first update with an adventure still sets everything
    // without motion.
    const adventure = currentAdventure();
    if (!adventure) return;
    const { all, $ui } = this;
    const { hits, marks, level } = adventure;
    // When it falls the next one is looked at.
    if (!this.chosen || (this.stands && isDown(hits, this.chosen))) this.chosen = this.first();
    // Has to follow the choice above, which compares the old value with the new hits.
    this.stands = this.chosen !== undefined && !isDown(hits, this.chosen);
    for (const enemy of all) {
      // Down is asked first and wins over open; what is neither stays hidden.
      const state = isDown(hits, enemy) ? 'down' : isOpen(all, hits, enemy) ? 'open' : 'hidden';
      this.items.get(enemy.enemy_id)!.setData({
        enemy,
        state,
        landed: hits[enemy.enemy_id] ?? 0,
        figure: figureOf(enemy, level),
        isMarked: marks[enemy.enemy_id] > 0,
        isChosen: enemy === this.chosen,
        // Closes over this enemy, so the item can report a touch without knowing the map.
        choose: () => this.choose(enemy),
      });
    }
    this.tellFallen(adventure);
    this.liftClouds(adventure);
    // Takes the enemy with id n from place n - 1, so the list has to be ordered by id, starting at
    // 1 and without gaps. A beam shines as long as its guard stands.
    for (const [id, beam] of this.beams) this.showBeam(beam, !isDown(hits, all[id - 1]));
    this.stepNear();
    $ui._node.$guildAdventureNodePrefab.setData(this.chosen!);
    $ui._clock.$guildAdventureMapInfoMiniPrefab.updateUI();
    $ui._btnBoxes.active = ownBoxes() > 0;
    countDays($ui._time.$Countdown, adventure);
    // Comes last, since the messages, clouds, beams and the machine's step above all read it.
    this.isFirst = false;
  }

  /** Whoever looks at the map hears of what the others do. */
  private tellFallen({ hits, last }: GuildAdventure): void {
    // On the first update this holds all who fell earlier. They enter the set silently, and just
    // those who fall later are announced, provided a face is found for the member who landed the
    // last hit.
    const news = this.all.filter((enemy) => isDown(hits, enemy) && !this.fallen.has(enemy.enemy_id));
    for (const { enemy_id, name } of news) {
      this.fallen.add(enemy_id);
      const winner = faceOfMember(last[enemy_id]);
      if (winner && !this.isFirst) TooltipText.i18nShow('7_adventure10', [escapeText(winner.nickname), `LAN.${name}`]);
    }
  }

  /** The last ones go with the relic. */
  private liftClouds({ hits, clearedAt }: GuildAdventure): void {
    let gone = 0;
    for (const [name, node] of this.clouds) {
      const [x, y] = name.split(',').map(Number);
      // Skips clouds that are gone already. Once clearedAt is set the rest lift too, whether or
      // not their square is seen.
      if (!node.active || !(clearedAt || isSeen(this.all, hits, [x, y]))) continue;
      if (this.isFirst) {
        node.active = false;
        continue;
      }
      // One after the other they roll off.
      const roll = tween(node).delay(gone++ * 0.08);
      roll
        .to(0.5, { x: node.x + 60, opacity: 0 }, 'sineIn')
        .set({ active: false })
        .start();
    }
  }

  private showBeam(beam: Node, isOn: boolean): void {
    // Nothing to do when the beam is already as wanted, so an update without news starts no fade.
    if (beam.active === isOn) return;
    if (isOn || this.isFirst) beam.active = isOn;
    else tween(beam).to(0.4, { opacity: 0 }, 'sineIn').set({ active: false }).start();
  }

  /** Whom somebody has marked, else the nearest; in the end the relic, which all this was about. */
  private first(): Enemy | undefined {
    const { hits, marks, clearedAt } = currentAdventure()!;
    if (clearedAt) return this.all.find(isRelic);
    const open = this.all.filter((enemy) => isOpen(this.all, hits, enemy));
    // Among the open enemies a marked one goes first, then a boss, then whichever comes first in
    // the list. With none open it falls back to the last enemy of the list. Marks on enemies that
    // aren't open don't count.
    return open.find(({ enemy_id }) => marks[enemy_id]) ?? open.find(({ boss }) => boss) ?? open[0] ?? this.all.at(-1);
  }

  /**
   * Redraws the whole map, as ring, side panel and machine all follow the choice.
   */
  private choose(enemy: Enemy): void {
    this.chosen = enemy;
    AppMain.Invoke.AudioMgr.playSound('click');
    this.updateUI();
  }

  /** The own machine waits on the cleared square next to whom it is going to fight. */
  private stepNear(): void {
    const { hits } = currentAdventure()!;
    const [x, y] = this.chosen?.xy ?? landing;
    // The landing square is always among them, so there is a place to stand even before the first
    // victory.
    const cleared = [landing, ...this.all.filter((one) => isDown(hits, one)).map(({ xy }) => xy)];
    // Steps along columns and rows: from [4, 3] to [4, 5] it is 2, from [1, 3] it is 5, so the
    // machine would wait on [4, 3]. If the chosen enemy is down itself, its own square is 0 away
    // and wins.
    const away = ([a, b]: Square) => Math.abs(a - x) + Math.abs(b - y);
    const [near] = cleared.sort((a, b) => away(a) - away(b));
    const place = squareOnScreen(near);
    const { _me } = this.$ui;
    // Ends a step still under way, which would otherwise pull the machine towards its former goal.
    tweens.stop(_me);
    if (this.isFirst) _me.setPosition(place.x, place.y);
    else tween(_me).to(0.4, place, 'cubicOut').start();
  }

  // ---- ways on

  _onBtnMapTouchEnd(): void {
    openPopup(`${folder}guildAdventureMiniMapPrefab`);
  }

  _onBtnRecordsTouchEnd(): void {
    openPopup(`${folder}guildAdventureRecordPrefab`);
  }

  _onBtnBuffsTouchEnd(): void {
    openPopup(`${folder}guildAdventureToneUpPrefab`);
  }

  _onBtnBoxesTouchEnd(): void {
    openPopup(`${folder}guildAdventureBoxEntrancePrefab`);
  }

  _onBtnRanksTouchEnd(): void {
    // The data can be set only in the callback, once the prefab is loaded and its component
    // exists.
    AppMain.Invoke.Loader.loadPrefab(ranks, 'TopFullScreen', (node) =>
      node.getComponent<guildWarRanksPrefab>('guildWarRanksPrefab')?.setData('700'),
    );
  }

  _onBtnShopTouchEnd(): void {
    shopPrefab.show(ShopId.adventure);
  }

  _onBtnHelpTouchEnd(): void {
    Help.i18nShow('9_guild_16', 'guild_raidHelp');
  }
}

const menu = { left: 16, width: 90, height: 76, safe: true } as const;
/**
 * Anchored at the left end so that layBeam can set that end on the guard and turn the beam around
 * it.
 */
const beam = { width: 200, height: 24, anchorX: 0 };

/**
 * Button names are tied to methods of the class: _btnMap goes with _onBtnMapTouchEnd, and likewise
 * for the others.
 */
export default fullScreen(
  guildAdventureMapPrefab,
  {
    title: '9_guild_16',
    help: '_btnHelp',
    home: true,
    currencies: [Currency.guildMerit],
    background: box('background', whole, [
      picture('forest', 'ui/guild/forest', { width: 1740, height: 980 }),
      box('_map', { centerX: -120, centerY: -38, width: 1100, height: 720 }, [
        picture('board', 'ui/guild/board', { width: 1100, height: 720 }),
        picture('light', 'ui/guild/relicLight', { centerY: 230, width: 420, height: 340 }),
        box('_field', { width: 1100, height: 720 }),
        picture('_beam0', 'ui/guild/beam', beam),
        picture('_beam1', 'ui/guild/beam', beam),
        picture('_beam2', 'ui/guild/beam', beam),
        box('_me', { width: 84, height: 46 }, [
          picture('ring', 'ui/guild/ownRing', { width: 84, height: 46 }),
          picture('_machine', '', { bottom: 14, width: 96, height: 114 }),
        ]),
      ]),
    ]),
  },
  [
    countdown('_time', { right: 246, top: 20, width: 300, size: 18, align: 'right', color: color.dim, safe: true }),
    menuButton('_btnMap', { icon: 'map', key: '9_guild_12', top: 80, ...menu }),
    menuButton('_btnRecords', { icon: 'report', key: '9_guild_11', top: 164, ...menu }),
    menuButton('_btnBuffs', { icon: 'up', key: '9_guild_13', top: 248, ...menu }),
    menuButton('_btnRanks', { icon: 'rank', key: '9_guild_10', top: 332, ...menu }),
    menuButton('_btnShop', { icon: 'shop', key: '9_guild_9', top: 416, ...menu }),
    placed('_clock', clock, { left: 0, right: 0, bottom: 0, height: 96 }),
    // There are some once the relic has fallen: then nothing else is left to do.
    amberButton('_btnBoxes', 'guild_raidBoxes', {
      icon: 'ui/icon/gift',
      right: 16,
      bottom: 16,
      width: 320,
      height: 62,
      safe: true,
    }),
    placed('_node', node, { right: 16, top: 80, safe: true }),
  ],
);
