import { maxBy } from 'es-toolkit';
import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { Help } from '../../foundation/dialogs/Help';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { openPopup } from '../../foundation/loader/openPopup';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { shopPrefab } from '../../shop/openShop';
import { followGuild } from '../followGuild';
import { currentAdventure, type Enemy, enemies, figureOf, ownBoxes } from './adventureState';
import { isDown, isGuard, isOpen, isRelic, isSeen, landing, type Square } from './board';
import { cloud } from './clouds';
import type { guildAdventureMapItemPrefab } from './guildAdventureMapItemPrefab';
import item, { feet } from './guildAdventureMapItemPrefab.layout';
import { squareOnScreen } from './squares';

const folder = 'mainScene/prefabs/guildPrefab/guildAdventure/';
const ranks = 'mainScene/prefabs/guildPrefab/guildWar/guildWarRanksPrefab';
const adventureShop = 12;
/** Where the beams meet, above the relic's feet, and where they leave a guard. */
const [relicHeart, guardHeart] = [150, 70];
const beamLength = 200;

/** The forest over the relic: clouds lift where members have been. */
export class guildAdventureMapPrefab extends Thor {
  static override readonly className: string = 'guildAdventureMapPrefab';

  private readonly clouds = new Map<string, Node>();
  private readonly items = new Map<number, guildAdventureMapItemPrefab>();
  private readonly beams = new Map<number, Node>();
  private all: Enemy[] = [];
  private chosen: Enemy | undefined;
  private stands = false;
  private isFirst = true;

  override start(): void {
    followGuild(this);
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    Event.on(EventKeyEnum.GUILD_EXIT, this.close, this);
    this.all = enemies();
    this.lay();
    const best = maxBy(AppMain.Invoke.heroData.selectHeros({}), ({ level, star }) => level * 20 + star);
    const { _machine } = this.$ui;
    AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/heroPicture/${best?.id}`, _machine.$Sprite);
    this.updateUI();
    this.$ui._time.$Countdown.until(currentAdventure()?.endTime ?? 0, { around: '9_guild_15' });
  }

  // ---- the map

  /** From the back to the front: whoever stands in the clouds has some before the feet. */
  private lay(): void {
    const { _field } = this.$ui;
    const squares = Array.from({ length: 81 }, (_, n): Square => [n % 9, Math.floor(n / 9)]);
    squares.sort((a, b) => a[1] - a[0] - (b[1] - b[0]));
    for (const square of squares) {
      const { x, y } = squareOnScreen(square);
      const node = cloud(square);
      _field.addChild(node);
      this.clouds.set(String(square), node);
      const enemy = this.all.find(({ xy }) => String(xy) === String(square));
      if (!enemy) continue;
      const figure = item();
      _field.addChild(figure);
      figure.setPosition(x, y + figure.height / 2 - feet + 10);
      this.items.set(enemy.enemy_id, figure.getComponent('guildAdventureMapItemPrefab')!);
      if (isGuard(enemy)) this.layBeam(enemy);
    }
    for (const node of this.clouds.values()) this.breathe(node);
  }

  private layBeam(guard: Enemy): void {
    const relic = this.all.find(isRelic)!;
    const [from, to] = [squareOnScreen(guard.xy), squareOnScreen(relic.xy)];
    const [x, y] = [to.x - from.x, to.y + relicHeart - from.y - guardHeart];
    const beam = this.$ui[`_beam${this.beams.size}`] as Node;
    beam.setPosition(from.x, from.y + guardHeart);
    beam.angle = (Math.atan2(y, x) * 180) / Math.PI;
    beam.scaleX = Math.hypot(x, y) / beamLength;
    this.beams.set(guard.enemy_id, beam);
  }

  private breathe(node: Node): void {
    const seconds = 2 + Math.random() * 2;
    tween(node).to(seconds, { scale: 1.03 }, 'sineInOut').to(seconds, { scale: 1 }, 'sineInOut').forever().start();
  }

  @isComponentValid
  updateUI(): void {
    const adventure = currentAdventure();
    if (!adventure) return;
    const { all, $ui } = this;
    const { hits, marks, level } = adventure;
    // When it falls the next one is looked at.
    if (!this.chosen || (this.stands && isDown(hits, this.chosen))) this.chosen = this.first();
    this.stands = this.chosen !== undefined && !isDown(hits, this.chosen);
    for (const enemy of all) {
      const state = isDown(hits, enemy) ? 'down' : isOpen(all, hits, enemy) ? 'open' : 'hidden';
      this.items.get(enemy.enemy_id)!.setData({
        ...{ enemy, state, landed: hits[enemy.enemy_id] ?? 0, figure: figureOf(enemy, level) },
        ...{ isMarked: marks[enemy.enemy_id] > 0, isChosen: enemy === this.chosen },
        choose: () => this.choose(enemy),
      });
    }
    this.liftClouds(hits);
    for (const [id, beam] of this.beams) this.showBeam(beam, !isDown(hits, all[id - 1]));
    this.stepNear();
    $ui._node.$guildAdventureNodePrefab.setData(this.chosen!);
    $ui._clock.$guildAdventureMapInfoMiniPrefab.updateUI();
    $ui._btnBoxes.active = ownBoxes() > 0;
    this.isFirst = false;
  }

  private liftClouds(hits: Record<string, number>): void {
    let gone = 0;
    for (const [name, node] of this.clouds) {
      const [x, y] = name.split(',').map(Number);
      if (!node.active || !isSeen(this.all, hits, [x, y])) continue;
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
    if (beam.active === isOn) return;
    if (isOn || this.isFirst) beam.active = isOn;
    else tween(beam).to(0.4, { opacity: 0 }, 'sineIn').set({ active: false }).start();
  }

  /** Whom somebody has marked, else the nearest. */
  private first(): Enemy | undefined {
    const { hits, marks } = currentAdventure()!;
    const open = this.all.filter((enemy) => isOpen(this.all, hits, enemy));
    return open.find(({ enemy_id }) => marks[enemy_id]) ?? open.find(({ boss }) => boss) ?? open[0] ?? this.all.at(-1);
  }

  private choose(enemy: Enemy): void {
    this.chosen = enemy;
    AppMain.Invoke.AudioMgr.playSound('click');
    this.updateUI();
  }

  /** The own machine waits on the cleared square next to whom it is going to fight. */
  private stepNear(): void {
    const { hits } = currentAdventure()!;
    const [x, y] = this.chosen?.xy ?? landing;
    const cleared = [landing, ...this.all.filter((one) => isDown(hits, one)).map(({ xy }) => xy)];
    const away = ([a, b]: Square) => Math.abs(a - x) + Math.abs(b - y);
    const [near] = cleared.sort((a, b) => away(a) - away(b));
    const place = squareOnScreen(near);
    const { _me } = this.$ui;
    tweens.stop(_me);
    if (this.isFirst) _me.setPosition(place.x, place.y);
    else tween<Node>(_me).to(0.4, place, 'cubicOut').start();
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
    AppMain.Invoke.Loader.loadPrefab(ranks, 'TopFullScreen', (node) =>
      node.getComponent<Thor & { setData(id: string): void }>('guildWarRanksPrefab')?.setData('700'),
    );
  }

  _onBtnShopTouchEnd(): void {
    shopPrefab.show(adventureShop);
  }

  _onBtnHelpTouchEnd(): void {
    Help.show({ strTitle: '9_guild_16', isI18nTitle: true, strText: 'guild_raidHelp', isI18nText: true });
  }
}
