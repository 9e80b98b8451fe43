import { clamp } from 'es-toolkit';
import { BATTLE_MODE, BATTLE_SCENE } from '../../battle/BattleGNS';
import { BattlingDataMgr } from '../../battle/BattlingDataMgr';
import { addedUp } from '../../data/addedUp';
import { toCamelCase } from '../../data/attrKeys';
import { ReminderProfessionType } from '../../data/ReminderProfessionType';
import { CurEmbattleMgr } from '../../formation/CurEmbattleMgr';
import { AppMain } from '../../foundation/AppMain';
import { lightAmber } from '../../foundation/layout/controls';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { fillRows } from '../../foundation/widgets/fillRows';
import type { ActivityInfo, ItemEntry } from '../../net/protocol';
import skill from '../../units/skill/skillPrefab.layout';
import { type BossChallengeState, bossChallengeData } from './bossChallengeData';
import type { BossMilestone } from './bossChallengeItemPrefab';
import mark from './bossChallengeItemPrefab.layout';
import { ChallengePanel } from './ChallengePanel';

/** A wanted boss: the best hit of the day pays, and the best of all ranks. */
export class bossChallengePrefab extends ChallengePanel<BossChallengeState> {
  static override readonly className: string = 'bossChallengePrefab';

  protected readonly clock = {
    open: ['5_bossChallenge4', '5_bossChallenge5', '5_bossChallenge6'] as [string, string, string],
    settling: '5_bossChallenge2',
  };

  protected override show(activity: ActivityInfo, { damage = 0 }: BossChallengeState): void {
    const { _labBest, _ranks, _btnChallenge } = this.$ui;
    this.showClock();
    this.showBoss(activity);
    this.showMarks(activity, damage);
    _labBest.$i18nLabel.init('4_activity32', [CoinTool.overLength(damage)]);
    _ranks.$bossChallengeRankPrefab.setData({ activity, scoreName: '7_activity12' });
    _btnChallenge.$Reminder.refreshReminder(ReminderProfessionType.bossChallenge, activity.activityId);
    lightAmber(_btnChallenge, !this.isSettling);
  }

  private showBoss(activity: ActivityInfo): void {
    const { Card, Loader } = AppMain.Invoke;
    const { _boss, _labBoss, _skills, _heroes } = this.$ui;
    const row = bossChallengeData.bossRow(activity);
    const heroID = row.getValFromColName('bossid');
    const isMonster = Boolean(row.getValFromColName('isMonster'));
    Loader.loadSpriteFrame(`$bundleRes/public/heroPicture/${row.getValFromColName('picture')}`, _boss.$Sprite);
    _labBoss.$i18nLabel.init(`${isMonster ? 'monster' : 'unit'}_${heroID}`);
    const skills = isMonster ? Card.GetMonsterSkillArryById(heroID) : Card.GetHeroSkillArryById(heroID);
    fillRows(
      _skills,
      skill,
      skills.slice(0, 4).map((skillId, index) => ({ index, heroID, hero_level: 250, isMonster, skillId })),
    );
    _heroes.$rewardRow.setData(row.getValFromColName('boost_hero').map((id) => ({ id })));
    this.showBonus(row.getValFromColName('boost_atr')[0]);
  }

  private showBonus(bonus: Record<string, number>): void {
    const { PropertyMgr } = AppMain.Invoke;
    const byName = Object.fromEntries(
      Object.entries(bonus).map(([attr, value]) => [toCamelCase(attr), { attr, value }]),
    );
    const lines = Object.keys(PropertyMgr.equipShowData).flatMap((name) => {
      const { attr, value } = byName[toCamelCase(name)] ?? {};
      if (!attr) return [];
      return `<LAN>${name}</LAN> <color=#B9DF1B>+${PropertyMgr.getDatasByAttrRate(attr, value)}</color>`;
    });
    this.$ui._labBonus.$i18nLabel.init('7_activity44', [lines.join(', ')]);
  }

  // ---- what the best hit pays tonight

  private showMarks({ dataList }: ActivityInfo, damage: number): void {
    const marks = dataList.damageReward ?? [];
    const reached = marks.filter((one) => damage >= one.damage).length;
    const milestones = marks.map((one, index): BossMilestone => {
      const reward = addedUp(marks.slice(0, index + 1).flatMap((before) => before.reward));
      return {
        ...{ damage: one.damage, id: one.id, reward, isReceive: index < reached, isGet: index === reached - 1 },
        open: () => this.openMark(index, { damage: one.damage, reward }),
      };
    });
    fillRows(this.$ui._marks, mark, milestones);
  }

  private openMark(index: number, milestone: { damage: number; reward: ItemEntry[] }): void {
    const left = clamp(index * 104 - 120, 0, 264);
    this.$ui._hurtReward.$pveMFHurtRewardPrefab.toggle(milestone, { left });
  }

  _onBtnChallengeTouchEnd(): void {
    const { activity } = this;
    if (!activity || !this.mayFight() || BattlingDataMgr.checkBackBattling(BATTLE_SCENE.ACTIVITY_BOSS)) return;
    const row = bossChallengeData.bossRow(activity);
    CurEmbattleMgr.goEmbattle({
      ...{ battleScene: BATTLE_SCENE.ACTIVITY_BOSS, battleMode: BATTLE_MODE.ATTACK },
      activityBossInfo: { bossType: activity.dataList.bossType ?? 0, activityId: activity.activityId },
      npcGroup: row.getValFromColName('monster'),
      ...{ race_limit: [], job_limit: [] },
    });
  }
}
