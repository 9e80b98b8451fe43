import { BATTLE_MODE, BATTLE_SCENE } from '../../battle/BattleGNS';
import { BattlingDataMgr } from '../../battle/BattlingDataMgr';
import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { CurEmbattleMgr } from '../../formation/CurEmbattleMgr';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { lightAmber } from '../../foundation/layout/controls';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/fillRows';
import { getItems } from '../../home/items/getItems';
import skill from '../../units/skill/skillPrefab.layout';
import { breathe } from '../breathe';
import { followGuild } from '../followGuild';
import type { GuildBoss } from '../GuildRecord';
import { ownWork } from '../ownWork';
import { fightsADay, mostSupporters, supportShare } from './bossLevel';
import {
  currentBoss,
  damageMarks,
  enemiesOf,
  fightsLeft,
  lifeLeft,
  ownDamage,
  supportsLeft,
  unitOf,
} from './bossState';
import { guildBossHelper } from './guildBossHelper';
import mark from './guildBossHurtItemPrefab.layout';

/** Where the fire begins, and how deep whoever is tall stands in it. */
const [fire, depth] = [150, 30];

/** What the player has seen of it: after a fight the bar goes on from there. */
let seen: Pick<GuildBoss, 'bossId' | 'hurt'> | undefined;

/** The boss in the cellar, which all members fight. */
export class guildBossPrefab extends Thor {
  static override readonly className: string = 'guildBossPrefab';

  private shownBoss = 0;

  override start(): void {
    if (BattlingDataMgr.checkBackBattling(BATTLE_SCENE.GUILD_BOSS)) return this.close();
    followGuild(this);
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    Event.on(EventKeyEnum.GUILD_EXIT, this.close, this);
    this.updateUI();
    breathe(this.$ui._boss);
    this.letSparksRise();
  }

  /** Two swarms, one after the other. */
  private letSparksRise(): void {
    for (const [index, sparks] of [this.$ui._sparks0, this.$ui._sparks1].entries()) {
      const { y } = sparks;
      const rise = tween<Node>(sparks)
        .set({ y, opacity: 0 })
        .delay(index * 3);
      rise
        .to(1, { opacity: 255, y: y + 30 })
        .to(4, { y: y + 150 })
        .to(1, { opacity: 0, y: y + 180 });
      rise
        .delay((1 - index) * 3)
        .forever()
        .start();
    }
  }

  @isComponentValid
  updateUI(): void {
    const { $ui } = this;
    const boss = currentBoss();
    if (!boss) return;
    this.showBoss(boss);
    this.showLife(boss);
    $ui._labDamage.$Label.string = CoinTool.overLength(ownDamage());
    fillRows($ui._marks, mark, damageMarks());
    $ui._places.$guildBossRankPrefab.updateUI();
    this.showSupport(boss);
    $ui._labLeft.$i18nLabel.init('guild_bossFights', [fightsLeft(), fightsADay]);
    lightAmber($ui._btnChallenge, fightsLeft() > 0);
    $ui._btnSweep.active = Boolean(ownWork.boss?.best);
  }

  private showBoss(boss: GuildBoss): void {
    if (this.shownBoss === boss.bossId) return;
    this.shownBoss = boss.bossId;
    const { Card, Loader } = AppMain.Invoke;
    const { _boss, _labName, _labLine, _skills } = this.$ui;
    const unit = unitOf(boss);
    _labName.$i18nLabel.init(Card.GetNameById(unit));
    _labLine.$i18nLabel.init(`guild_bossLine${boss.bossId}`);
    Loader.loadSpriteFrame(`ui/guild/giant${unit}`, _boss.$Sprite, () => this.stand());
    const skills = Card.GetMonsterSkillArryById(unit).map((skillId) => ({ skillId, heroID: unit, isMonster: true }));
    fillRows(_skills, skill, skills);
  }

  /** Tall ones stand in the fire up to their hips, others swim on it. */
  @isComponentValid
  private stand(): void {
    const { _boss } = this.$ui;
    _boss.$Widget.place = { ..._boss.$Widget.place, bottom: Math.max(-depth, fire + 400 - _boss.height) };
  }

  // ---- its life

  private showLife(boss: GuildBoss): void {
    const { _life, _last, _labLife } = this.$ui;
    const hurt = seen?.bossId === boss.bossId ? seen.hurt : boss.hurt;
    const isHit = hurt < boss.hurt;
    const [before, now] = [lifeLeft({ ...boss, hurt }), lifeLeft(boss)];
    seen = { bossId: boss.bossId, hurt: boss.hurt };
    if (boss.life) _labLife.$i18nLabel.showPlain(`${Math.ceil(now * 100)}%`);
    else _labLife.$i18nLabel.init('4_FORTRESS16', [CoinTool.overLength(boss.hurt)]);
    if (!isHit) {
      if (_life.$ProgressBar.progress !== now) _life.$ProgressBar.progress = _last.$ProgressBar.progress = now;
      return;
    }
    _last.$ProgressBar.progress = before;
    const drop = { progress: before };
    const shrink = (bar: { progress: number }) => () => Object.assign(bar, { progress: drop.progress });
    const fall = tween(drop).bind(_life);
    fall.to(0.8, { progress: now }, 'cubicOut', shrink(_life.$ProgressBar));
    fall
      .delay(0.6)
      .call(() => Object.assign(_last.$ProgressBar, { progress: now }))
      .start();
    this.flinch();
  }

  private flinch(): void {
    const { _stage } = this.$ui;
    AppMain.Invoke.AudioMgr.playSound('hit');
    tweens.stop(_stage);
    tween<Node>(_stage).by(0.06, { x: 8 }).by(0.12, { x: -12 }).by(0.1, { x: 4 }).start();
  }

  // ---- support

  private showSupport({ supporters }: GuildBoss): void {
    const { $ui } = this;
    const members = AppMain.Invoke.guildData.getData()?.userMap ?? {};
    for (let index = 0; index < mostSupporters; index++) {
      const face = members[supporters[index]]?.userData;
      const head = $ui[`_friend${index}`];
      head.active = Boolean(face);
      if (face) head.$headPrefab.setData(face);
    }
    $ui._labNobody.active = !supporters.length;
    $ui._labStronger.$Label.string = supporters.length ? `+${Math.round(supporters.length * supportShare * 100)}%` : '';
    $ui._btnJoin.active = supportsLeft() > 0 && supporters.length < mostSupporters;
  }

  _onBtnJoinTouchEnd(): void {
    guildBossHelper.support();
  }

  // ---- fights

  _onBtnSweepTouchEnd(): void {
    if (fightsLeft() <= 0) return TooltipText.i18nShow('4_battle7');
    guildBossHelper.sweep((getItemList) => getItems.show({ getItemList }));
  }

  _onBtnChallengeTouchEnd(): void {
    const boss = currentBoss();
    if (!boss || BattlingDataMgr.checkBackBattling(BATTLE_SCENE.GUILD_BOSS)) return;
    if (fightsLeft() <= 0) return TooltipText.i18nShow('4_battle7');
    CurEmbattleMgr.goEmbattle({
      ...{ battleScene: BATTLE_SCENE.GUILD_BOSS, battleMode: BATTLE_MODE.ATTACK, npcGroup: enemiesOf(boss) },
      guildBossInfo: { bossId: boss.bossId },
    });
  }
}
