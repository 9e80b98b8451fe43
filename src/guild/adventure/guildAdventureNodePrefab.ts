/*
 * Shows one enemy of the running guild adventure as a card on which the player picks one of three
 * difficulties, marks the enemy and sets out to fight it. What the card shows is read from the
 * adventure state whenever show runs, so picking a difficulty just stores it and runs show again
 * with the same enemy. The challenge button hands the enemy's group and the chosen difficulty to
 * the formation screen, along with a barrier that says why the fight cannot start, if it cannot.
 * The layout below the class builds the nodes that show finds by name through $ui, so the two must
 * change together.
 */
import { BATTLE_MODE, BATTLE_SCENE } from '../../battle/BattleGNS';
import { Button } from '../../engine/ui/Button';
import { CurEmbattleMgr } from '../../formation/CurEmbattleMgr';
import { AppMain } from '../../foundation/AppMain';
import { amberButton, iconButton, lightAmber, panel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  dressFrame,
  fill,
  framed,
  has,
  type Piece,
  picture,
  placed,
  text,
  whole,
  widget,
} from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import head from '../../home/items/heads/headPrefab';
import type { Line } from '../../home/items/rewards/claimRow';
import { rewards } from '../../home/items/rewards/rewardRow';
import { faceOfMember } from '../memberFaces';
import { canRaid, currentAdventure, type Enemy, enemies, isOver, raidsLeft } from './adventureState';
import { difficulties, groupAt, isDown, isOpen, levelFor, raidsADay } from './board';
import { guildAdventureHelper } from './guildAdventureHelper';

/** Somebody on the map: who has been there, the three ways to fight them, and what that brings. */
export class guildAdventureNodePrefab extends DataThor<Enemy> {
  /**
   * Begins at the middle way; show does not reset it, so the choice lasts as long as this
   * instance, even when another enemy is shown.
   */
  private difficulty = 2;

  protected override show(enemy: Enemy): void {
    const { $ui } = this;
    // There must be an adventure by the time a card is shown, since the exclamation mark checks
    // nothing at run time.
    const { hits, last, marks, powers } = currentAdventure()!;
    const id = enemy.enemy_id;
    const landed = hits[id] ?? 0;
    const open = isOpen(enemies(), hits, enemy);
    $ui._labName.$i18nLabel.init(enemy.name);
    $ui._btnMark.active = open && !isOver(currentAdventure()!);
    // Where nobody can be marked the words have that room, too.
    $ui._labLine.width = $ui._btnMark.active ? narrow : wide;
    // A beaten enemy is sorted out first, because lineOf looks at the hits an enemy needs and not
    // at those that landed.
    $ui._labLine.$i18nLabel.init(isDown(hits, enemy) ? '9_guild_26' : this.lineOf(enemy, open));
    $ui._labProgress.$Label.string = `${landed}/${enemy.hits}`;
    const face = faceOfMember(last[id]);
    $ui._head.active = Boolean(face);
    if (face) $ui._head.$headPrefab.setData({ ...face, isClickShowInfo: true });
    $ui._labLast.$i18nLabel.showPlain(face?.nickname ?? '');
    $ui._btnMark.getChildByName('flag')!.$Sprite.color = marks[id] ? color.amber : color.cyan;
    const power = AppMain.Invoke.userData.getPlayerTotalCombat();
    for (const way of difficulties) {
      // The ways count from 1 and powers from 0, so way 3 reads powers[2].
      const needed = powers[way - 1];
      const isChosen = way === this.difficulty;
      dressFrame($ui[`_btnWay${way}`], isChosen ? 'ui/panelOn' : 'ui/row');
      $ui[`_labWay${way}`].$Label.color = isChosen ? color.cyan : color.text;
      $ui[`_labPower${way}`].$i18nLabel.init('9_guild_33', [CoinTool.overLength(needed)]);
      // Just a warning: too little power colours the number, but barrierTo does not ask for it.
      // Equal power keeps the normal colour.
      $ui[`_labPower${way}`].$Label.color = needed > power ? '#ff9a7a' : color.text;
    }
    // An enemy's reward is the amount for way 1, so 50 of an item becomes 150 on way 3. New
    // entries are made, which leaves the enemy's own numbers untouched for the next call.
    $ui._rewards.$rewardRow.setData(enemy.reward.map(({ id, num }) => ({ id, num: num * this.difficulty })));
    if (isOver(currentAdventure()!)) $ui._labLeft.$i18nLabel.init('guild_raidOver');
    else $ui._labLeft.$i18nLabel.init('9_guild_14', [`${Math.max(0, raidsLeft())}/${raidsADay}`]);
    // These are the same conditions that barrierTo turns into a reason, so change them in both
    // places.
    lightAmber($ui._btnChallenge, open && canRaid());
  }

  /**
   * The test for more than 12 hits comes first, so an enemy that needs 13 gets the relic texts
   * whether or not it is a boss, while one with 12 goes on to the other three. Within this method
   * isOpen is the parameter, not the imported function.
   */
  private lineOf({ boss, hits }: Enemy, isOpen: boolean): string {
    if (hits > 12) return isOpen ? 'guild_raidRelic' : '6_guildAdventure_10001';
    if (!isOpen) return 'guild_raidFar';
    return boss ? 'guild_raidGuard' : 'guild_raidWild';
  }

  private take(difficulty: number): void {
    this.difficulty = difficulty;
    this.show(this.content);
  }

  _onBtnWay1TouchEnd(): void {
    this.take(1);
  }

  _onBtnWay2TouchEnd(): void {
    this.take(2);
  }

  _onBtnWay3TouchEnd(): void {
    this.take(3);
  }

  _onBtnMarkTouchEnd(): void {
    guildAdventureHelper.mark(this.content.enemy_id);
  }

  _onBtnChallengeTouchEnd(): void {
    const enemy = this.content;
    const { level } = currentAdventure()!;
    const { difficulty } = this;
    CurEmbattleMgr.goEmbattle({
      battleScene: BATTLE_SCENE.GUILD_ADV,
      battleMode: BATTLE_MODE.ATTACK,
      npcGroup: groupAt(enemy, levelFor(level, difficulty)),
      guildAdvInfo: { enemyId: enemy.enemy_id, difficulty, xy: [enemy.xy[0], enemy.xy[1]] },
      barrier: this.barrierTo(enemy),
    });
  }

  /**
   * Gives the reason that bars the fight, or undefined if there is none. An enemy out of reach is
   * reported before anything else, and an adventure that is over comes before the general
   * '4_battle7'.
   */
  private barrierTo(enemy: Enemy): Line | undefined {
    const adventure = currentAdventure()!;
    if (!isOpen(enemies(), adventure.hits, enemy)) return [this.lineOf(enemy, false)];
    if (canRaid()) return undefined;
    return [isOver(adventure) ? 'guild_raidOver' : '4_battle7'];
  }
}

/**
 * The card is 320 wide and the mark button covers 234 to 308, so the narrow line, from 20 to 228,
 * ends just before it. The wide one runs on to 304 once the button is hidden.
 */
const [narrow, wide] = [208, 284];

const ways: [key: string, tint: string][] = [
  ['9_guild_29', '#7be89a'],
  ['9_guild_30', '#ffc858'],
  ['9_guild_31', '#ff8a5a'],
];

/**
 * The index counts from 0 but the names from 1, so way(1) makes _btnWay2, _labWay2 and _labPower2,
 * as show expects. Rows start at 148, 208 and 268, and the last one ends at 322, above the caption
 * at 334.
 */
const way = (index: number): Piece => {
  const [key, tint] = ways[index];
  const number = index + 1;
  const place = { left: 12, right: 12, top: 148 + index * 60, height: 54, with: has(Button) };
  return framed(`_btnWay${number}`, 'ui/row', place, [
    fill('tint', tint, { left: 1, width: 4, height: 32 }),
    text(`_labWay${number}`, { key, left: 18, width: 180, top: 5, size: 20, bold: true }),
    text(`_labPower${number}`, { left: 18, width: 184, bottom: 6, size: 16, weight: 600 }),
    text('hits', {
      key: `guild_raidHits${number}`,
      right: 14,
      width: 74,
      size: 18,
      bold: true,
      align: 'right',
      color: '#b9df1b',
    }),
  ]);
};

export default widget(guildAdventureNodePrefab, 320, 536, [
  panel(whole),
  text('_labName', { left: 20, width: 208, top: 14, size: 26, bold: true }),
  text('_labLine', {
    left: 20,
    width: narrow,
    top: 46,
    height: 44,
    size: 17,
    flow: 'fit',
    align: 'left',
    color: color.dim,
  }),
  iconButton('_btnMark', '', { right: 12, top: 12, width: 74, height: 72 }, [
    picture('flag', 'ui/icon/flag', { top: 12, width: 26, height: 26 }),
    text('word', { key: '9_guild_45', left: 4, right: 4, bottom: 9, size: 16, weight: 600, align: 'center' }),
  ]),
  fill('ground', color.ink, { left: 1, right: 1, top: 92, height: 52, opacity: 150 }, [
    text('caption', { key: 'guild_raidHitsDone', left: 19, width: 70, top: 3, size: 17, color: color.dim }),
    text('_labProgress', { left: 92, width: 76, top: 1, size: 20, bold: true, color: color.cyan }),
    text('_labLast', { left: 19, right: 66, bottom: 3, size: 17, weight: 600 }),
    placed('_head', head, { right: 12, width: 46, height: 46 }),
  ]),
  way(0),
  way(1),
  way(2),
  text('caption', { key: '9_guild_34', left: 20, top: 334, width: 200, size: 17, weight: 600, color: color.dim }),
  rewards('_rewards', { left: 20, right: 20, top: 360, size: 64, most: 4, justify: 'start' }),
  amberButton('_btnChallenge', '9_guild_28', {
    left: 16,
    right: 16,
    width: 288,
    bottom: 16,
    height: 76,
    size: 26,
    second: '_labLeft',
  }),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    guildAdventureNodePrefab: guildAdventureNodePrefab;
  }
}
