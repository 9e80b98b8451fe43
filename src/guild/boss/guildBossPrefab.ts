/*
 * Runs the screen of the guild's boss: it draws the current boss with its skills, life, places,
 * marks and supporters, and starts fights, sweeps and support. Everything is drawn from bossState
 * in updateUI, which runs at the start and again on each change of the user data; taps go to
 * guildBossHelper or to the formation and write no state here. The module keeps the damage last
 * seen outside the class, so a screen opened anew after a fight can let the bar fall from the old
 * value. The layout at the end names the nodes that the class reads through $ui.
 */
import { BATTLE_MODE, BATTLE_SCENE } from '../../battle/BattleGNS';
import { BattleMgr } from '../../battle/BattleMgr';
import { BattlingDataMgr } from '../../battle/running/BattlingDataMgr';
import { Currency } from '../../data/bag/itemKinds';
import { tween, tweens } from '../../engine/time/Tween';
import { CurEmbattleMgr } from '../../formation/CurEmbattleMgr';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, button, lightAmber, panel, progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, type Piece, picture, placed, row, text, whole } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { fullScreen } from '../../home/fullScreen';
import head from '../../home/items/heads/headPrefab';
import { getItems } from '../../home/items/rewards/getItems';
import { enemyLevel } from '../../units/skill/skillLevels';
import skill from '../../units/skill/skillPrefab';
import { followGuild } from '../followGuild';
import type { GuildBoss } from '../GuildRecord';
import { ownWork } from '../ownWork';
import { breathe } from '../pieces/breathe';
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
import mark from './guildBossHurtItemPrefab';
import places from './guildBossRankPrefab';

/** Where the fire begins, and how deep whoever is tall stands in it. */
const [fire, depth] = [150, 30];

/** What the player has seen of it: after a fight the bar goes on from there. */
let seen: Pick<GuildBoss, 'bossId' | 'hurt'> | undefined;

/** The boss in the cellar, which all members fight. */
export class guildBossPrefab extends Thor {
  /**
   * The bossId whose picture and texts are up; 0 until the first boss has been drawn.
   */
  private shownBoss = 0;

  override start(): void {
    // Comes before any subscription or drawing, so a screen that closes at once has not started
    // either.
    if (BattlingDataMgr.checkBackBattling(BATTLE_SCENE.GUILD_BOSS)) return this.close();
    followGuild(this);
    // Passes the instance along, since updateUI is handed over as a bare method.
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    this.updateUI();
    breathe(this.$ui._boss);
    this.letSparksRise();
  }

  /** Two swarms, one after the other. */
  private letSparksRise(): void {
    for (const [index, sparks] of [this.$ui._sparks0, this.$ui._sparks1].entries()) {
      // Read once, before the tween moves the node, so each round starts from the place in the
      // layout and the swarm does not climb further every time.
      const { y } = sparks;
      // The second swarm waits 3 seconds before it rises, the first one not at all.
      const rise = tween(sparks)
        .set({ y, opacity: 0 })
        .delay(index * 3);
      // One rise lasts 1 + 4 + 1 = 6 seconds and covers 180 in height, fading in over the first 30
      // and out over the last 30.
      rise
        .to(1, { opacity: 255, y: y + 30 })
        .to(4, { y: y + 150 })
        .to(1, { opacity: 0, y: y + 180 });
      // The waiting time is made up at the other end, so both loops last 9 seconds: the first
      // swarm rises from 0 to 6, the second from 3 to 9. With unequal loops they would drift
      // apart.
      rise
        .delay((1 - index) * 3)
        .forever()
        .start();
    }
  }

  /**
   * Redraws everything from the current state and may run at any time. It does nothing without a
   * boss, and nothing while a fight is watched once a boss has been drawn. Because it then also
   * leaves the seen damage alone, the next run after the fight still finds the difference and
   * plays the hit.
   */
  @isComponentValid
  updateUI(): void {
    const { $ui } = this;
    const boss = currentBoss();
    // What a fight has done to it shows when the player is back.
    if (!boss || (this.shownBoss && BattleMgr.isWatched())) return;
    // The picture and the texts change only with the boss, while the calls after it renew what can
    // change during the same boss.
    this.showBoss(boss);
    this.showSkills(boss);
    this.showLife(boss);
    $ui._labDamage.$Label.string = CoinTool.overLength(ownDamage());
    fillRows($ui._marks, mark, damageMarks());
    $ui._places.$guildBossRankPrefab.updateUI();
    this.showSupport(boss);
    $ui._labLeft.$i18nLabel.init('guild_bossFights', [fightsLeft(), fightsADay]);
    // The light only tells whether fights are left. The button has no lock here: without fights
    // the tap still leads to the formation, with a barrier.
    lightAmber($ui._btnChallenge, fightsLeft() > 0);
    // Sweeping needs a best result of the player's own; none, or one of 0, hides the button.
    $ui._btnSweep.active = Boolean(ownWork.boss?.best);
  }

  /**
   * Returns early for the same boss, so frequent updates do not load the picture again.
   */
  private showBoss(boss: GuildBoss): void {
    if (this.shownBoss === boss.bossId) return;
    this.shownBoss = boss.bossId;
    const { Card, Loader } = AppMain.Invoke;
    const { _boss, _labName, _labLine } = this.$ui;
    const unit = unitOf(boss);
    _labName.$i18nLabel.init(Card.GetNameById(unit));
    _labLine.$i18nLabel.init(`guild_bossLine${boss.bossId}`);
    // The place depends on the height of the picture, so stand has to wait until it is loaded.
    Loader.loadSpriteFrame(`ui/guild/giant${unit}`, _boss.$Sprite, () => this.stand());
  }

  /** They grow with the player's best unit, also while this screen lies beneath another one. */
  private showSkills(boss: GuildBoss): void {
    // Each skill gets the same unit and level, the level being taken from the boss's enemies.
    const unit = unitOf(boss);
    const asStrong = { heroID: unit, hero_level: enemyLevel(enemiesOf(boss)), isMonster: true };
    const skills = AppMain.Invoke.Card.GetMonsterSkillArryById(unit);
    fillRows(
      this.$ui._skills,
      skill,
      skills.map((skillId) => ({ skillId, ...asStrong })),
    );
  }

  /** Tall ones stand in the fire up to their hips, others swim on it. */
  @isComponentValid
  private stand(): void {
    const { _boss } = this.$ui;
    // Up to a height of 580 the upper edge stays at 550 and the bottom follows: 400 high gives
    // 150, 500 high gives 50. Above that the bottom stops at -30, so taller ones reach higher
    // instead of sinking further.
    _boss.$Widget.place = { ..._boss.$Widget.place, bottom: Math.max(-depth, fire + 400 - _boss.height) };
  }

  // ---- its life

  private showLife(boss: GuildBoss): void {
    const { _life, _last, _labLife, _labProgress } = this.$ui;
    // Another boss, or none seen yet, counts as unchanged, so the bar is simply set and no hit is
    // played.
    const hurt = seen?.bossId === boss.bossId ? seen.hurt : boss.hurt;
    const isHit = hurt < boss.hurt;
    // Both values come from the same boss record, once with the old damage and once with the new,
    // so they differ by the damage alone.
    const [before, now] = [lifeLeft({ ...boss, hurt }), lifeLeft(boss)];
    // Stored before any return and before the animation, so the same damage is played only once.
    seen = { bossId: boss.bossId, hurt: boss.hurt };
    _labProgress.active = boss.life > 0;
    // Shows what is gone, rounded down: with 0.255 of the life left, 74.5 becomes 74%. So 100%
    // appears only when nothing is left. A boss whose life is 0 has no such share, and the total
    // damage is shown instead.
    if (boss.life) _labLife.$i18nLabel.showPlain(`${Math.floor((1 - now) * 100)}%`);
    else _labLife.$i18nLabel.init('4_FORTRESS16', [CoinTool.overLength(boss.hurt)]);
    if (!isHit) {
      // Sets both bars together, and only when _life is not there yet.
      if (_life.$ProgressBar.progress !== now) _life.$ProgressBar.progress = _last.$ProgressBar.progress = now;
      return;
    }
    // The pale bar stays at the old value while the other falls, and so marks the size of the hit.
    _last.$ProgressBar.progress = before;
    // The tween moves this plain object, and shrink copies its number to the bar at each step.
    const drop = { progress: before };
    const shrink = (bar: { progress: number }) => () => Object.assign(bar, { progress: drop.progress });
    // Bound to the _life node, though the target itself is no node.
    const fall = tween(drop).bind(_life);
    fall.to(0.8, { progress: now }, 'cubicOut', shrink(_life.$ProgressBar));
    // The pale bar jumps to the new value 0.6 seconds after the fall of 0.8, so 1.4 seconds after
    // the hit.
    fall
      .delay(0.6)
      .call(() => Object.assign(_last.$ProgressBar, { progress: now }))
      .start();
    this.flinch();
  }

  /**
   * Shakes the whole stage for 0.28 seconds. The steps 8, -12 and 4 add up to 0, but a shake cut
   * short would leave the stage aside, so it is stopped and aligned before the next one starts.
   */
  private flinch(): void {
    const { _stage } = this.$ui;
    AppMain.Invoke.AudioMgr.playSound('hit');
    tweens.stop(_stage);
    _stage.$Widget.align();
    tween(_stage).by(0.06, { x: 8 }).by(0.12, { x: -12 }).by(0.1, { x: 4 }).start();
  }

  // ---- support

  private showSupport({ supporters }: GuildBoss): void {
    const { $ui } = this;
    const members = AppMain.Invoke.guildData.getData()?.userMap ?? {};
    // Goes through all places, not just the supporters, so heads left over from an earlier state
    // are hidden. The layout has _friend0 to _friend4, so mostSupporters must not exceed 5.
    for (let index = 0; index < mostSupporters; index++) {
      // Without a supporter at this index, or with one who is not in the member map, there is no
      // face and the head stays hidden.
      const face = members[supporters[index]]?.userData;
      const head = $ui[`_friend${index}`];
      head.active = Boolean(face);
      if (face) head.$headPrefab.setData(face);
    }
    $ui._labNobody.active = !supporters.length;
    // The player's own support does not strengthen the player: among three supporters including
    // them, two count. With a share of 0.05 that would read +10%.
    const others = supporters.filter((userId) => userId !== AppMain.Invoke.userData.getUserInfo().userId).length;
    $ui._labStronger.$Label.string = others ? `+${Math.round(others * supportShare * 100)}%` : '';
    // Needs both a support left for the player and a free place with this boss.
    $ui._btnJoin.active = supportsLeft() > 0 && supporters.length < mostSupporters;
  }

  _onBtnJoinTouchEnd(): void {
    guildBossHelper.support();
  }

  // ---- fights

  _onBtnSweepTouchEnd(): void {
    // The button stays visible without fights, so the tap has to check and explain itself.
    if (fightsLeft() <= 0) return TooltipText.i18nShow('4_battle7');
    guildBossHelper.sweep((getItemList) => getItems.show({ getItemList }));
  }

  _onBtnChallengeTouchEnd(): void {
    const boss = currentBoss();
    if (!boss) return;
    // Opens the formation even without fights left; the barrier then carries the text key for the
    // reason. The scene is the same one that start asks about when the player comes back.
    CurEmbattleMgr.goEmbattle({
      battleScene: BATTLE_SCENE.GUILD_BOSS,
      battleMode: BATTLE_MODE.ATTACK,
      npcGroup: enemiesOf(boss),
      guildBossInfo: { bossId: boss.bossId },
      barrier: fightsLeft() > 0 ? undefined : ['4_battle7'],
    });
  }
}

/**
 * Head, road and stage all count their right edge from this panel width, so changing it moves them
 * along.
 */
const side = 402;
/** What lies between the left edge and the panel. */
const stage = { left: 0, right: side + 16 } as const;
const scene = { bottom: 0, width: 1990, height: 980 };
/**
 * The opacity of 0 matches the start of each rise, so nothing flashes before the tween begins.
 */
const sparks = { bottom: 100, width: 900, height: 420, opacity: 0 };

/**
 * Drawn without a ground of its own, because _last and _life share the one around them and the
 * upper must let the lower show through.
 */
const lifeBar = (name: string, tint: string): Piece =>
  progressBar(name, { left: 2, right: 2, top: 2, height: 12, tint, ground: 'none' });

const outline = { color: '#1c0e0a', width: 3 };

/**
 * The tap handlers carry the names of their buttons, as _btnJoin and _onBtnJoinTouchEnd do, and
 * nothing in the class registers them, so rename both together. The heads of the supporters are 46
 * wide but only 32 apart, so they overlap; the fifth ends at 128 + 46 = 174, just before
 * _labStronger at 180.
 */
export default fullScreen(
  guildBossPrefab,
  {
    title: '4_guild119',
    home: true,
    currencies: [Currency.guildMerit],
    background: fill('background', '#140b0b', whole, [
      box('place', { ...stage, bottom: 0, height: 980 }, [
        box('_stage', { centerX: 0, bottom: 0, width: 1990, height: 980 }, [
          picture('wall', 'ui/guild/cellar', scene),
          picture('_boss', '', { bottom: 0, natural: true, anchorY: 0 }),
          picture('_sparks0', 'ui/guild/sparks0', { ...sparks, centerX: -40 }),
          picture('_sparks1', 'ui/guild/sparks1', { ...sparks, centerX: 60 }),
          picture('fire', 'ui/guild/cellarFire', scene),
        ]),
      ]),
    ]),
  },
  [
    box('_head', { left: 24, right: side + 40, top: 78, height: 190, safe: true }, [
      text('_labName', { left: 0, width: 520, top: 0, size: 34, bold: true, outline }),
      row('life', { right: 0, top: 0, width: 290, height: 42, gap: 10, justify: 'end' }, [
        text('_labProgress', { key: '4_guild126', size: 18, color: '#f0d8c4', outline: { ...outline, width: 2 } }),
        text('_labLife', { size: 34, bold: true, outline }),
      ]),
      fill('ground', color.ink, { left: 0, right: 0, top: 44, height: 16 }, [
        lifeBar('_last', '#ffe0b0'),
        lifeBar('_life', '#f0502e'),
      ]),
      text('_labLine', { left: 0, width: 500, top: 68, size: 18, color: '#f0d8c4', outline: { ...outline, width: 2 } }),
      row('_skills', { left: 0, top: 102, width: 420, height: 60, gap: 16 }),
    ]),
    box('_road', { left: 16, right: side + 32, bottom: 16, height: 86, safe: true }, [
      panel(whole),
      text('caption', { key: 'guild_bossOwn', left: 18, top: 14, width: 150, size: 16, color: color.dim }),
      text('_labDamage', { left: 18, bottom: 14, width: 150, size: 28, bold: true }),
      row('_marks', { right: 24, width: 640, height: 86 }),
    ]),
    box('_side', { right: 16, top: 80, bottom: 16, width: side, safe: true }, [
      panel(whole),
      placed('_places', places, { left: 24, top: 20 }),
      text('caption', {
        key: '4_guild125',
        left: 24,
        bottom: 202,
        width: 300,
        size: 17,
        weight: 600,
        color: color.dim,
      }),
      box('support', { left: 24, right: 24, bottom: 136, height: 60 }, [
        ...[0, 1, 2, 3, 4].map((index) => placed(`_friend${index}`, head, { left: index * 32, width: 46, height: 46 })),
        text('_labNobody', { key: 'guild_bossNobody', left: 0, width: 236, height: 44, size: 17, flow: 'fit' }),
        text('_labStronger', { left: 180, width: 70, size: 24, bold: true, color: color.green }),
        button('_btnJoin', 'guild_bossJoin', { right: 0, width: 100, height: 48, size: 18 }),
      ]),
      text('_labLeft', { left: 24, right: 24, bottom: 100, size: 17, align: 'center', color: color.dim }),
      button('_btnSweep', '4_wish100', { left: 24, bottom: 24, width: 112, height: 62 }),
      amberButton('_btnChallenge', '3_pveVirtualDrill1', { right: 24, bottom: 24, width: 232, height: 62, size: 26 }),
    ]),
  ],
);
