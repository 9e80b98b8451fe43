import { Node } from '../../../engine/node/Node';
import { AppMain } from '../../../foundation/AppMain';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { BATTLE_SCENE, HP_CHANGE_TYPE } from '../../BattleGNS';
import { BattleInfoMgr } from '../../BattleInfoMgr';
import { modeOf } from '../../modes';
import type { PlayBattleData } from '../../record/PlayBattleData';
import { followLayer } from '../world/followLayer';
import type { hero3dPfb } from './hero3dPfb';
import { buffAttr, type ShownBuff } from './shownBuffs';
import { playStatus } from './statusPop';
import createBar, { type unitBar } from './unitBar';

/** One change of a unit's hit points, shield or armour. */
export interface Damage {
  /** Negative: a loss. */
  hp: number;
  bShield?: boolean;
  bArmor?: boolean;
  /** The number shows and the bar stays. */
  bHpCache?: boolean;
  bCritHit?: boolean;
  isBuffDamage?: boolean;
  /** What the value is afterwards, where that is known. */
  surplusHp?: number;
  surplusHpShield?: number;
  surplusHpArmor?: number;
  restrain?: number;
}

const ringColors = { 1: '#4fd1e8', 2: '#ff7a4d' };
/** From the screen's edges. */
const barInset = { x: 58, top: 120 };
/** Marks stand above the bar, and where there is none below a boss's gauge. */
const marksPlace = { withBar: { y: 50, top: 70 }, alone: { y: 0, top: 190 } };
const usualBarPlace = [0, 237] as const;

/** A unit's hit points, shield and armour as they are shown, its bar, and the numbers and texts that rise from it. */
export class UnitHealth {
  maxHp = 0;
  hp = 0;
  surplusHpShield = 0;
  surplusHpArmor = 0;
  /** What a hit has brought besides, and whose numbers are still to rise. */
  owed = 0;

  private bar: unitBar | null = null;
  /** Who shows no bar has marks, too. */
  private readonly marks = new Node('marks');

  constructor(private readonly unit: hero3dPfb) {}

  take(maxHp: number, hp: number, shield: number, armor: number): void {
    Object.assign(this, { maxHp, hp, surplusHpShield: shield, surplusHpArmor: armor });
  }

  /** As the fight itself has it, but for what is still to rise. */
  follow(reader: PlayBattleData): void {
    const { id } = this.unit.heroData;
    this.take(
      this.maxHp,
      reader.getHeroSurplusHp(id) - this.owed,
      reader.getHeroSurplusHpShield(id),
      reader.getHeroSurplusHpArmor(id),
    );
    this.updateHp();
  }

  // --- the bar

  showBar(): void {
    const { unit } = this;
    const { teamId, level, syncLevel } = unit.heroData;
    const [x, y] = unit.spineAttr('hpbar_move') ?? usualBarPlace;
    unit.$ui._headBar.setPosition(x * unit.spineScale, y * unit.spineScale);
    unit.$ui._ring.$SpacePicture.color = ringColors[teamId];
    this.bar ??= this.hang();
    this.bar.showSide(teamId);
    this.bar.showLevel(level, syncLevel);
    this.bar.showRace(unit.rowAttr('race') ?? 0);
    this.updateHp();
    this.setHeadBarActive(true);
  }

  /** Bar and marks lie over the stage and follow the unit, so that they are as large in the depth as in front. */
  private hang(): unitBar {
    const { $unitBar } = createBar();
    const { _headBar } = this.unit.$ui;
    const { y, top } = marksPlace[this.hasBar() ? 'withBar' : 'alone'];
    const layer = followLayer(this.unit.uiCanvas!);
    layer?.follow($unitBar.node, _headBar, { x: 0, y: 0 }, barInset);
    layer?.follow(this.marks, _headBar, { x: 0, y }, { x: barInset.x, top });
    return $unitBar;
  }

  free(): void {
    this.bar?.node.destroy();
    this.marks.destroy();
  }

  private hasBar(): boolean {
    return !this.isBoss() && !this.unit.heroData.c_followSummoner;
  }

  /** Effects beside the figure come and go with the bar. */
  setHeadBarActive(on: boolean): void {
    const { $ui } = this.unit;
    if (this.bar?.isValid) this.bar.node.active = on && this.hasBar();
    for (const name of ['_rootOtherSpine_B', '_rootOtherSpine', '_addSpineB', '_addSpineT']) $ui[name].active = on;
  }

  isBoss(): boolean {
    const { teamId, type, heroId } = this.unit.heroData;
    return (
      teamId === 2 && type === 3 && AppMain.Invoke.Config.getRowAttr('monster', 'bid', heroId, 'isboss', true) === true
    );
  }

  /** The interface shows a gauge with several bars instead. */
  isShowBossHpBar(): boolean {
    const { heroId } = this.unit.heroData;
    return this.isBoss() && Boolean(AppMain.Invoke.Config.getRowAttr('monster', 'bid', heroId, 'hp_pow', true));
  }

  showBuffs(buffs: readonly ShownBuff[]): void {
    this.bar?.showBuffs(buffs);
  }

  clearBuffs(): void {
    this.bar?.clearBuffs();
  }

  updateHp(): void {
    if (this.unit.heroData.teamId === 2 && BattleInfoMgr.getCurBattleScene() === BATTLE_SCENE.ACTIVITY_BOSS) {
      this.bar?.showHp(1, 1);
      return;
    }
    const { maxHp } = this;
    this.hp = clamp(this.hp, maxHp);
    this.surplusHpShield = Math.max(0, this.surplusHpShield);
    const whole = Math.max(maxHp, this.hp + this.surplusHpShield) || 1;
    this.bar?.showHp(this.hp / whole, (this.hp + this.surplusHpShield) / whole);
  }

  setSurplusHpShield(value: number): void {
    this.surplusHpShield = value;
    this.updateHp();
  }

  setSurplusHpArmor(value: number): void {
    this.surplusHpArmor = value;
  }

  // --- changes and their numbers

  playDamage(damage: Damage): void {
    const { hp, bShield, bArmor } = damage;
    if (this.unit.isDie() && hp > 0) return;
    if (hp < 0 || bShield || bArmor) this.tellMode(-Math.abs(hp));
    this.addHp(damage);
  }

  private tellMode(amount: number): void {
    const counted = modeOf(BattleInfoMgr.getCurBattleScene() ?? 0)?.hitEvent;
    if (this.unit.heroData.teamId !== 2 || !counted) return;
    const place = this.unit.camera3d!.$Camera3D.worldToScreen(this.unit.aim.getHitWorldPosition());
    Event.emit(counted, amount, place);
  }

  addHp(damage: Damage): void {
    if (!damage.bHpCache) this.change(damage);
    if (this.isShowBossHpBar()) Event.emit(EventKeyEnum.battle3d_bossHpChange, this.hp);
    const amount = Math.trunc(damage.hp);
    const isShield = (damage.bShield || damage.bArmor) && amount !== 0;
    const { id, teamId } = this.unit.heroData;
    Event.emit(EventKeyEnum.battle3dAddHpChange, {
      id,
      teamId,
      hpChangeType: isShield ? HP_CHANGE_TYPE.shield : changeType(amount, damage),
      showAdd: isShield ? `d${Math.abs(amount)}` : amount > 0 ? `+${amount}` : String(amount),
      follow3dNode: this.unit.$ui._nodeHp,
      follow3dNode100: null,
      restrain: damage.restrain,
    });
  }

  private change({ hp, bShield, bArmor, surplusHp, surplusHpShield, surplusHpArmor }: Damage): void {
    if (bShield) this.surplusHpShield = surplusHpShield ?? Math.max(0, this.surplusHpShield + hp);
    else if (bArmor) this.surplusHpArmor = surplusHpArmor ?? Math.max(0, this.surplusHpArmor + hp);
    else this.hp = surplusHp ?? clamp(this.hp + hp, this.maxHp);
    this.updateHp();
  }

  // --- texts

  playBuffText(buffId: number): void {
    if (buffAttr(buffId, 'name')) this.tellText(buffId);
  }

  playTriggerBuffText(buffId: number): void {
    const name = buffAttr(buffId, 'show_name');
    if (name) this.tellText(buffId, name);
  }

  /** A language key. */
  playCustomText(i18nName: string): void {
    if (this.unit.heroData) this.tellText(0, i18nName);
  }

  private tellText(buffId: number, i18nName?: string): void {
    const { id, teamId } = this.unit.heroData;
    const follow3dNode = this.unit.$ui._nodeHit;
    Event.emit(EventKeyEnum.battle3dAddBuffText, { id, teamId, buffId, i18nName, follow3dNode });
  }

  /** `picture` lies below "battleStatus/" in the language's folder. */
  playStatus(picture: string): void {
    playStatus(this.marks, picture);
  }

  playMiss(): void {
    this.playStatus('img_shan_bi');
  }
}

const clamp = (hp: number, maxHp: number) => Math.min(maxHp, Math.max(0, hp));

function changeType(amount: number, { bCritHit, isBuffDamage }: Damage): HP_CHANGE_TYPE {
  if (amount > 0) return HP_CHANGE_TYPE.add;
  if (bCritHit) return HP_CHANGE_TYPE.subBaoji;
  return isBuffDamage ? HP_CHANGE_TYPE.subBuff : HP_CHANGE_TYPE.sub;
}
