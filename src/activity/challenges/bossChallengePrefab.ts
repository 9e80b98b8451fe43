/*
 * Fills the boss challenge screen from the activity's settings, the player's best hit of the day
 * and the ranking. A run of show draws the clock, the boss and the reward marks at once, while the
 * ranks wait for the server's answer, which bossChallengeData stores before the rank widget reads
 * it. A tap on a mark opens one popup shared by the whole row, and a tap on the challenge button
 * checks the settling time again before the fight is handed to CurEmbattleMgr.
 */
import { clamp } from 'es-toolkit';
import { BATTLE_MODE, BATTLE_SCENE } from '../../battle/BattleGNS';
import { toCamelCase } from '../../data/attributes/attrKeys';
import { addedUp } from '../../data/bag/addedUp';
import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { CurEmbattleMgr } from '../../formation/CurEmbattleMgr';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { amberButton, lightAmber, panel, redDot, touchArea } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, picture, placed, richText, row, screen, text } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { rewards } from '../../home/items/rewards/rewardRow';
import type { ActivityInfo, ItemEntry } from '../../net/protocol';
import hurtReward from '../../pve/mobileFortress/pveMFHurtRewardPrefab';
import { enemyLevel } from '../../units/skill/skillLevels';
import skill from '../../units/skill/skillPrefab';
import { type BossChallengeState, bossChallengeData } from './bossChallengeData';
import mark, { type BossMilestone } from './bossChallengeItemPrefab';
import ranks from './bossChallengeRankPrefab';
import { ChallengePanel } from './ChallengePanel';
import { challengeHead } from './challengeHead';

/** A wanted boss on its notice: the best hit of the day pays, and the best of all ranks. */
export class bossChallengePrefab extends ChallengePanel<BossChallengeState> {
  /**
   * The inherited showClock uses the three open texts until the counting starts, then the settling
   * text in all three positions until the end. The cast is needed because the literal would
   * otherwise be typed as string[], which doesn't fit the tuple of the base class.
   */
  protected readonly clock = {
    open: ['5_bossChallenge4', '5_bossChallenge5', '5_bossChallenge6'] as [string, string, string],
    settling: '5_bossChallenge2',
  };

  protected override show({ activityId }: ActivityInfo): void {
    const { _labBest, _btnChallenge } = this.$ui;
    this.showClock();
    this.showBoss(activityId);
    this.showMarks(activityId);
    _labBest.$i18nLabel.init('4_activity32', [CoinTool.overLength(bossChallengeData.getBossDamage(activityId))]);
    // An answer without a result leaves the stored ranking as it was, and the callback still runs,
    // so the widget then shows the earlier ranking or the empty initial one.
    bossChallengeData.requestRank(() => this.showRanks());
    _btnChallenge.$Reminder.refreshReminder(ReminderProfessionType.bossChallenge, activityId);
    lightAmber(_btnChallenge, !this.isSettling);
  }

  /**
   * Runs from the callback of the request, by which time the panel may already be gone.
   */
  @isComponentValid
  private showRanks(): void {
    this.$ui._ranks.$bossChallengeRankPrefab.setData(this.activity.activityId);
  }

  private showBoss(activityId: number): void {
    const { Card, Loader } = AppMain.Invoke;
    const { _boss, _labBoss, _skills, _heroes } = this.$ui;
    const heroID = bossChallengeData.getCurrentIDBoss(activityId);
    // This flag picks the language key, the level and the skill lookup below, so all three must
    // follow it together. A 0 or false in the boss's own row counts as a value; getConfig turns to
    // the first row just for a missing value or an empty list.
    const isMonster = Boolean(bossChallengeData.getConfig(activityId, 'isMonster'));
    const picture = bossChallengeData.getConfig(activityId, 'picture');
    Loader.loadSpriteFrame(`$bundleRes/public/heroPicture/${picture}`, _boss.$Sprite);
    _labBoss.$i18nLabel.init(`${isMonster ? 'monster' : 'unit'}_${heroID}`);
    // A monster's level comes from the same enemy group that the fight uses as npcGroup; a hero is
    // shown at a fixed 250.
    const hero_level = isMonster ? enemyLevel(bossChallengeData.getConfig(activityId, 'monster')) : 250;
    const skills = isMonster ? Card.GetMonsterSkillArryById(heroID) : Card.GetHeroSkillArryById(heroID);
    fillRows(
      _skills,
      skill,
      skills.slice(0, 4).map((skillId, index) => ({ index, heroID, hero_level, isMonster, skillId })),
    );
    const heroes = bossChallengeData.getConfig(activityId, 'boost_hero');
    _heroes.$rewardRow.setData(heroes.map((id) => ({ id, bHideStar: true })));
    // The column holds a list, and its first entry is the one shown.
    this.showBonus(bossChallengeData.getConfig(activityId, 'boost_atr')[0]);
  }

  private showBonus(bonus: Record<string, number>): void {
    const { PropertyMgr } = AppMain.Invoke;
    // The table and equipShowData may spell an attribute differently, so both are matched in camel
    // case. The original spelling is kept beside the value because shownValue is called with it.
    const byName = Object.fromEntries(
      Object.entries(bonus).map(([attr, value]) => [toCamelCase(attr), { attr, value }]),
    );
    // Walking equipShowData gives the bonuses its order, and an attribute it doesn't know is
    // dropped.
    const gains = Object.keys(PropertyMgr.equipShowData).flatMap((name) => {
      const { attr, value } = byName[toCamelCase(name)] ?? {};
      return attr ? { name, gain: `+${PropertyMgr.shownValue(attr, value)}` } : [];
    });
    const lines = gains.map(({ name, gain }, index) => {
      // Counted over the gains that are left after the filter, so the last one shown never ends in
      // a comma: of two, the first gets one and the second none.
      const comma = index < gains.length - 1 ? ', ' : '';
      return `<LAN>${name}</LAN> <color=#B9DF1B>${gain}${comma}</color>`;
    });
    this.$ui._labBonus.$i18nLabel.init('7_activity44', [lines.join('')]);
  }

  // ---- what the best hit pays tonight

  private showMarks(activityId: number): void {
    const marks = bossChallengeData.getRewardItems(activityId);
    const damage = bossChallengeData.getBossDamage(activityId);
    // A count serves as an index below, which needs the marks sorted by rising damage. With marks
    // at 100, 200 and 300 and a best hit of 250, reached is 2: the first two are received and
    // index 1 is the current one. With none reached, the current index would be -1, which matches
    // no mark.
    const reached = marks.filter((one) => damage >= one.damage).length;
    const milestones = marks.map((one, index): BossMilestone => {
      // Adds up the rewards of this mark and those before it, so the third mark holds the sum of
      // the first three.
      const reward = addedUp(marks.slice(0, index + 1).flatMap((before) => before.reward));
      return {
        damage: one.damage,
        id: one.id,
        reward,
        isReceive: index < reached,
        isGet: index === reached - 1,
        isFirst: index === 0,
        open: () => this.openMark(index, { damage: one.damage, reward }),
      };
    });
    fillRows(this.$ui._marks, mark, milestones);
  }

  private openMark(index: number, milestone: { damage: number; reward: ItemEntry[] }): void {
    // Marks stand 104 apart, 98 of width and a gap of 6, so the popup moves along with the index.
    // The clamp keeps it within the row's ends: index 0 gives -120 and becomes 0, index 3 gives
    // 192, index 4 gives 296 and becomes 264.
    const left = clamp(index * 104 - 120, 0, 264);
    this.$ui._hurtReward.$pveMFHurtRewardPrefab.toggle(milestone, { left });
  }

  _onBackgroundTouchEnd(): void {
    this.$ui._hurtReward.active = false;
  }

  _onBtnChallengeTouchEnd(): void {
    if (!this.activity) return;
    const { activityId } = this.activity;
    // The button's light was set when show last ran, and the counting may have begun since, so the
    // time is asked anew.
    if (this.isSettling) return TooltipText.i18nShow('7_activity11');
    CurEmbattleMgr.goEmbattle({
      battleScene: BATTLE_SCENE.ACTIVITY_BOSS,
      battleMode: BATTLE_MODE.ATTACK,
      activityBossInfo: { bossType: bossChallengeData.getBossType(activityId), activityId },
      npcGroup: bossChallengeData.getCurrentIDMonster(activityId),
      race_limit: [],
      job_limit: [],
    });
  }
}

const ink = '#3a2a18';
const onPaper = { left: 36, right: 36, align: 'center' } as const;
const small = { size: 17, weight: 600, color: color.dim } as const;

/**
 * The marks row is 620 wide, 644 less 12 on either side, which holds six marks: six times 98 and
 * five gaps of 6 make 618.
 */
export default screen(bossChallengePrefab, [
  touchArea('_background'),
  box('notice', { left: 24, width: 400, height: 520, centerY: -30, angle: 2 }, [
    picture('sheet', 'ui/event/notice', { width: 400, height: 520 }),
    text('wanted', {
      ...onPaper,
      key: 'challenge_wanted',
      top: 26,
      height: 84,
      size: 66,
      bold: true,
      color: '#7a2f22',
    }),
    picture('_boss', '', { top: 128, width: 214, height: 254, color: '#c8a878' }),
    text('_labBoss', { ...onPaper, top: 400, height: 36, size: 28, bold: true, color: ink }),
    text('_labBest', { ...onPaper, top: 440, height: 26, size: 19, weight: 600, color: ink }),
  ]),
  box('known', { right: 16, width: 644, height: 530, centerY: -34 }, [
    panel({ left: 0, width: 318, top: 0, height: 296 }),
    text('skills', { key: 'challenge_knownFor', left: 18, top: 14, width: 280, ...small }),
    row('_skills', { left: 18, top: 42, width: 282, height: 66, gap: 12 }),
    text('heroes', { key: 'challenge_enemies', left: 18, top: 128, width: 280, ...small }),
    rewards('_heroes', { left: 18, top: 156, width: 282, size: 68, gap: 8 }),
    richText('_labBonus', { left: 18, width: 282, top: 238, size: 17 }),
    panel({ right: 0, width: 316, top: 0, height: 296 }),
    placed('_ranks', ranks, { right: 16, top: 16 }),
    panel({ left: 0, right: 0, top: 306, height: 118 }),
    text('marks', { key: '5_bossChallenge3', left: 18, top: 318, width: 300, ...small }),
    row('_marks', { left: 12, right: 12, top: 342, height: 74, gap: 6, justify: 'center' }),
    placed('_hurtReward', hurtReward, { left: 132, top: 180, active: false }),
    amberButton(
      '_btnChallenge',
      '3_pveVirtualDrill1',
      { right: 0, width: 316, bottom: 0, height: 92, size: 32, with: (node) => void node.addComponent(Reminder) },
      [redDot()],
    ),
  ]),
  ...challengeHead,
]);
