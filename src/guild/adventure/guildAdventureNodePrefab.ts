import { BATTLE_MODE, BATTLE_SCENE } from '../../battle/BattleGNS';
import { BattlingDataMgr } from '../../battle/BattlingDataMgr';
import { Sprite } from '../../engine/draw/Sprite';
import { CurEmbattleMgr } from '../../formation/CurEmbattleMgr';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { lightAmber } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { dressFrame } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { canRaid, currentAdventure, type Enemy, enemies, faceOfMember, raidsLeft } from './adventureState';
import { difficulties, groupAt, isDown, isOpen, levelFor, raidsADay } from './board';
import { guildAdventureHelper } from './guildAdventureHelper';

/** Somebody on the map: who has been there, the three ways to fight them, and what that brings. */
export class guildAdventureNodePrefab extends DataThor<Enemy> {
  static override readonly className: string = 'guildAdventureNodePrefab';

  private difficulty = 2;

  protected override show(enemy: Enemy): void {
    const { $ui } = this;
    const { hits, last, marks, powers } = currentAdventure()!;
    const id = enemy.enemy_id;
    const landed = hits[id] ?? 0;
    const open = isOpen(enemies(), hits, enemy);
    $ui._labName.$i18nLabel.init(enemy.name);
    $ui._labLine.$i18nLabel.init(isDown(hits, enemy) ? '9_guild_26' : this.lineOf(enemy, open));
    $ui._labProgress.$Label.string = `${landed} / ${enemy.hits}`;
    const face = faceOfMember(last[id]);
    $ui._head.active = Boolean(face);
    if (face) $ui._head.$headPrefab.setData({ ...face, isClickShowInfo: true });
    $ui._labLast.$i18nLabel.showPlain(face?.nickname ?? '');
    $ui._btnMark.active = open;
    $ui._btnMark.getChildByName('icon')!.getComponent(Sprite)!.color = marks[id] ? color.amber : color.cyan;
    const power = AppMain.Invoke.userData.getPlayerTotalCombat();
    for (const way of difficulties) {
      const needed = powers[way - 1];
      const isChosen = way === this.difficulty;
      dressFrame($ui[`_btnWay${way}`], isChosen ? 'ui/panelOn' : 'ui/row');
      $ui[`_labWay${way}`].$Label.color = isChosen ? color.cyan : color.text;
      $ui[`_labPower${way}`].$Label.string = CoinTool.overLength(needed);
      $ui[`_labPower${way}`].$Label.color = needed > power ? '#ff9a7a' : color.text;
    }
    $ui._rewards.$rewardRow.setData(enemy.reward.map(({ id, num }) => ({ id, num: num * this.difficulty })));
    $ui._labLeft.$i18nLabel.init('9_guild_14', [`${Math.max(0, raidsLeft())}/${raidsADay}`]);
    lightAmber($ui._btnChallenge, open && canRaid());
  }

  private lineOf({ boss, hits }: Enemy, isOpen: boolean): string {
    if (hits > 12) return isOpen ? 'guild_raidRelic' : '6_guildAdventure_10001';
    if (!isOpen) return 'guild_raidFar';
    return boss ? 'guild_raidGuard' : 'guild_raidWild';
  }

  private take(difficulty: number): void {
    this.difficulty = difficulty;
    this.show(this.data!);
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
    guildAdventureHelper.mark(this.data!.enemy_id);
  }

  _onBtnChallengeTouchEnd(): void {
    const enemy = this.data!;
    const { hits, level } = currentAdventure()!;
    if (BattlingDataMgr.checkBackBattling(BATTLE_SCENE.GUILD_ADV)) return;
    if (!isOpen(enemies(), hits, enemy)) return TooltipText.i18nShow(this.lineOf(enemy, false));
    if (!canRaid()) return TooltipText.i18nShow(raidsLeft() > 0 ? 'guild_raidOver' : '4_battle7');
    const { difficulty } = this;
    CurEmbattleMgr.goEmbattle({
      ...{ battleScene: BATTLE_SCENE.GUILD_ADV, battleMode: BATTLE_MODE.ATTACK },
      npcGroup: groupAt(enemy, levelFor(level, difficulty)),
      guildAdvInfo: { enemyId: enemy.enemy_id, difficulty, xy: [enemy.xy[0], enemy.xy[1]] },
    });
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    guildAdventureNodePrefab: guildAdventureNodePrefab;
  }
}
