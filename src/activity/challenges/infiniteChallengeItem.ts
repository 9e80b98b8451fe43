import { BATTLE_MODE, BATTLE_SCENE } from '../../battle/BattleGNS';
import { BattlingDataMgr } from '../../battle/running/BattlingDataMgr';
import { inThousands } from '../../engine/text/inThousands';
import { CurEmbattleMgr } from '../../formation/CurEmbattleMgr';
import { AppMain } from '../../foundation/AppMain';
import { numberIn } from '../../foundation/config/Tables';
import { button } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, picture, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { rewards } from '../../home/items/rewards/rewardRow';
import { type InfiniteState, isStageOpen, mostPoints, openEnded, type StageRow } from './infiniteStages';

export interface InfiniteStage {
  activityId: number;
  stage: StageRow;
  state: InfiniteState;
  /** How far it stands above the first of its flight. */
  rise: number;
  mayFight(): boolean;
}

/** A stage of the infinite challenge, on its landing. */
export class infiniteChallengeItem extends DataThor<InfiniteStage> {
  protected override show({ stage, state, rise }: InfiniteStage): void {
    const { _foe, _labName, _labCaption, _rewards, _labScore, _btnChallenge, _locked, _labLocked } = this.$ui;
    this.$ui._stage.y = rise;
    const order = stage.order;
    const isOpen = isStageOpen(state, order);
    const score = state.scores?.[order] ?? 0;
    const isEndless = stage.type === openEnded;
    AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/heroPicture/${this.foe}`, _foe.$Sprite);
    _foe.$Sprite.color = isOpen ? '#ffffff' : '#33485c';
    _labName.$i18nLabel.init(stage.name);
    _labCaption.$i18nLabel.init(score || isEndless ? '5_infiniteChallenge13' : '5_infiniteChallenge12');
    _rewards.$rewardRow.setData(isEndless ? this.prizes : stage[score ? 'after_reward' : 'first_reward']);
    _labScore.$Label.string = isEndless ? score : `${inThousands(score)} / ${inThousands(mostPoints(stage))}`;
    _btnChallenge.active = isOpen;
    _locked.active = !isOpen;
    _labLocked.$i18nLabel.init('5_infiniteChallenge11');
  }

  /** Whoever stands in front. */
  private get foe(): number {
    const row = AppMain.Invoke.Config.get('npc')?.getRowFromColName('group', numberIn(this.content.stage, 'monster'));
    return row?.monster1[0] ?? 0;
  }

  /** One of these comes, nobody knows which. */
  private get prizes() {
    const { stage } = this.content;
    const row = AppMain.Invoke.Config.get('infi_challenge_reward_2')?.getRowFrom2ColName(
      ...(['id', stage.id, 'order', stage.order] as const),
    );
    return (row?.reward ?? []).map(({ id }) => ({ id }));
  }

  _onBtnChallengeTouchEnd(): void {
    const { activityId, stage, mayFight } = this.content;
    if (!mayFight() || BattlingDataMgr.checkBackBattling(BATTLE_SCENE.ACTIVITY_INFINITE)) return;
    CurEmbattleMgr.goEmbattle({
      battleScene: BATTLE_SCENE.ACTIVITY_INFINITE,
      battleMode: BATTLE_MODE.ATTACK,
      activityInfinite: { activityId, id: stage.id, order: stage.order },
      npcGroup: stage.monster,
    });
  }
}

export default widget(infiniteChallengeItem, 236, 234, [
  box('_stage', { width: 236, height: 234 }, [
    picture('landing', 'ui/event/landing', { left: -4, right: -4, bottom: 0, height: 34 }),
    framed('card', 'ui/panel', { left: 0, right: 0, top: 0, height: 206 }, [
      picture('_foe', '', { left: 6, top: 6, width: 94, height: 112 }),
      text('_labName', { left: 104, right: 10, top: 14, height: 46, size: 19, bold: true, flow: 'fit' }),
      text('_labScore', { left: 104, right: 10, top: 66, size: 18, weight: 600, color: color.synced }),
      text('_labCaption', { left: 12, right: 12, bottom: 62, size: 16, color: color.dim }),
      rewards('_rewards', { left: 10, width: 100, bottom: 10, size: 48, gap: 4, most: 2 }),
      button('_btnChallenge', '1_activityTab_plotchallenge_100001', {
        right: 10,
        width: 110,
        bottom: 10,
        height: 48,
        size: 18,
      }),
      box('_locked', { right: 8, width: 114, bottom: 10, height: 48 }, [
        picture('lock', 'ui/icon/lock', { left: 0, width: 20, height: 20, color: color.dim }),
        text('_labLocked', { left: 24, right: 0, height: 48, size: 16, flow: 'fit', color: color.dim }),
      ]),
    ]),
  ]),
]);
