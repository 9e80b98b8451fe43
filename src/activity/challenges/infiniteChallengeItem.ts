/*
 * Shows one stage of the infinite challenge as a card and starts the fight for it. The panel hands
 * in an InfiniteStage; `show` then reads the stage row, the player's points and the captain's
 * level, and decides between open, locked by level and locked by the stage before. A tap on the
 * button passes the same ids to CurEmbattleMgr. The layout at the end has to keep the underscored
 * names that `show` looks up.
 */
import { BATTLE_MODE, BATTLE_SCENE } from '../../battle/BattleGNS';
import { inThousands } from '../../engine/text/inThousands';
import { CurEmbattleMgr } from '../../formation/CurEmbattleMgr';
import { AppMain } from '../../foundation/AppMain';
import { button } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, picture, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import type { Line } from '../../home/items/rewards/claimRow';
import { rewards } from '../../home/items/rewards/rewardRow';
import { infiniteChallengeHelper as helper } from './infiniteChallengeHelper';
import { mostPoints, openEnded, type StageRow } from './infiniteStages';

/**
 * The panel builds one for each stage row. `barrier` stays a function so that it is answered at
 * the tap, not when the card was drawn.
 */
export interface InfiniteStage {
  activityId: number;
  id: number;
  /**
   * Counts from 1 and is also the key of the stage's points in `scores`; with `id` it finds the
   * stage row.
   */
  order: number;
  /** How far it stands above the first of its flight. */
  rise: number;
  /** What speaks against a fight now. */
  barrier(): Line | undefined;
}

/** A stage of the infinite challenge, on its landing. */
export class infiniteChallengeItem extends DataThor<InfiniteStage> {
  protected override show({ activityId, id, order, rise }: InfiniteStage): void {
    const { _foe, _labName, _labCaption, _rewards, _labScore, _btnChallenge, _locked, _labLocked } = this.$ui;
    this.$ui._stage.y = rise;
    const { stage } = this;
    const isUnlocked = helper.isUnlock(id, order);
    // The first stage needs the level alone; stage 3, say, also needs points above 0 in stage 2.
    const isOpen = isUnlocked && (order === 1 || helper.getOrderScore(activityId, order - 1) > 0);
    const score = helper.getOrderScore(activityId, order);
    const isEndless = stage.type === openEnded;
    AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/heroPicture/${this.foe}`, _foe.$Sprite);
    _foe.$Sprite.color = isOpen ? '#ffffff' : '#33485c';
    _labName.$i18nLabel.init(stage.name);
    _labCaption.$i18nLabel.init(score || isEndless ? '5_infiniteChallenge13' : '5_infiniteChallenge12');
    const items = isEndless ? this.prizes : stage[score ? 'after_reward' : 'first_reward'];
    // Two items are 48 + 4 + 48 = 100 wide. Three are 152, and a scale of 2/3 brings them to about
    // 101, so the row still ends before the button.
    _rewards.scale = items.length > 2 ? 2 / items.length : 1;
    _rewards.$rewardRow.setData(items);
    _labScore.$Label.string = isEndless ? score : `${inThousands(score)}/${inThousands(mostPoints(stage))}`;
    _btnChallenge.active = isOpen;
    _locked.active = !isOpen;
    // The level is told first; once it is reached, the stage before is the reason left. An open
    // stage gets the text too, but its box is hidden.
    if (isUnlocked) _labLocked.$i18nLabel.init('5_infiniteChallenge11');
    else _labLocked.$i18nLabel.init(stage.unlock_desc, [stage.player_lev]);
  }

  private get stage(): StageRow {
    const { id, order } = this.content;
    return helper.stageRow(id, order);
  }

  /** Whoever stands in front. */
  private get foe(): number {
    const row = AppMain.Invoke.Config.get('npc')?.getRowFromColName('group', this.stage.monster);
    // Without a row, or with an empty `monster1`, the picture number falls back to 0.
    return row?.monster1[0] ?? 0;
  }

  /** One of these comes, nobody knows which. */
  private get prizes() {
    const { id, order } = this.content;
    const row = AppMain.Invoke.Config.get('infi_challenge_reward_2')?.getRowFrom2ColName('id', id, 'order', order);
    // Keeps the ids and drops whatever else an entry holds, so no amount is handed on. No row
    // gives an empty list, and `show` then leaves the scale at 1.
    return (row?.reward ?? []).map(({ id }) => ({ id }));
  }

  _onBtnChallengeTouchEnd(): void {
    const { activityId, id, order, barrier } = this.content;
    CurEmbattleMgr.goEmbattle({
      battleScene: BATTLE_SCENE.ACTIVITY_INFINITE,
      battleMode: BATTLE_MODE.ATTACK,
      activityInfinite: { activityId, id, order },
      npcGroup: this.stage.monster,
      barrier: barrier(),
    });
  }
}

/**
 * Button and lock share a corner, both centred 34 above the card's lower edge (10 + 48/2 and 4 +
 * 60/2). `anchorX: 0` lets the rewards shrink towards the left.
 */
export default widget(infiniteChallengeItem, 236, 234, [
  box('_stage', { width: 236, height: 234 }, [
    picture('landing', 'ui/event/landing', { left: -4, right: -4, bottom: 0, height: 34 }),
    framed('card', 'ui/panel', { left: 0, right: 0, top: 0, height: 206 }, [
      picture('_foe', '', { left: 6, top: 6, width: 94, height: 112 }),
      text('_labName', { left: 104, right: 10, top: 14, height: 46, size: 19, bold: true, flow: 'fit' }),
      text('score', { key: '5_infiniteChallenge10', left: 104, right: 10, top: 64, size: 16, color: color.dim }),
      text('_labScore', { left: 104, right: 10, top: 86, size: 18, weight: 600, color: color.synced }),
      text('_labCaption', { left: 12, right: 12, bottom: 62, size: 16, color: color.dim }),
      rewards('_rewards', { left: 10, width: 152, bottom: 10, anchorX: 0, size: 48, gap: 4 }),
      button('_btnChallenge', '1_activityTab_plotchallenge_100001', {
        right: 10,
        width: 110,
        bottom: 10,
        height: 48,
        size: 18,
      }),
      box('_locked', { right: 8, width: 114, bottom: 4, height: 60 }, [
        picture('lock', 'ui/icon/lock', { left: 0, width: 20, height: 20, color: color.dim }),
        text('_labLocked', { left: 24, right: 0, height: 60, size: 16, flow: 'fit', color: color.dim }),
      ]),
    ]),
  ]),
]);
