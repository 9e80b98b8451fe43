import { BattleSceneMapIdMgr } from '../../../battle/BattleSceneMapIdMgr';
import { AppMain } from '../../../foundation/AppMain';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { DataThor } from '../../../foundation/ui/DataThor';
import type { BattleInfo, ItemEntry } from '../../../net/protocol';
import { annihilationCard } from './annihilationCard';

export interface HuntResult {
  rewards?: ItemEntry[];
  battleInfo: BattleInfo | null;
}

/** Time for the last reward before the other cards are turned. */
const lookAtLast = 0.7;

/** The rewards of an annihilation lie under cards, which the player turns. */
export class annihilationWin extends DataThor<HuntResult> {
  static override readonly className: string = 'annihilationWin';

  private rewards: ItemEntry[] = [];

  override onLoad(): void {
    Event.on(EventKeyEnum.annihilationWin_openCards, this.openCards, this);
    Event.on(EventKeyEnum.annihilationWin_openOtherCards, this.openOtherCards, this);
  }

  protected override show({ rewards = [], battleInfo }: HuntResult): void {
    this.rewards = [...rewards];
    annihilationCard.layNewOnes();
    for (const card of this.cards()) card.setData({ draw: () => this.draw() });
    this.$ui._labRounds.$i18nLabel.init('3_battleEnd18', [battleInfo?.result[0]?.round ?? 1]);
    this.showLeft();
  }

  private cards(): annihilationCard[] {
    return this.$ui._cards.getComponentsInChildren(annihilationCard);
  }

  private draw(): ItemEntry | undefined {
    const reward = this.rewards.shift();
    this.showLeft();
    if (!this.rewards.length) this.scheduleOnce(() => this.openOtherCards(), lookAtLast);
    return reward;
  }

  private showLeft(): void {
    this.$ui._labLeft.$i18nLabel.init('3_battleEnd17', [this.rewards.length]);
  }

  private openCards(): void {
    for (const card of this.cards()) card.turn();
  }

  private openOtherCards(): void {
    const { pveInfo } = BattleSceneMapIdMgr.parseMapId(this.data?.battleInfo?.mapId ?? '');
    const type = pveInfo?.pveSubType ?? 0;
    const floor = pveInfo?.pveFloor ?? 0;
    const others = AppMain.Invoke.Config.getRowAttrByKey2(
      'fb_madestroy_lev',
      'type',
      type,
      'floor',
      floor,
      'reward',
      true,
    );
    if (!others?.length) return;
    for (const [index, card] of this.cards().entries()) card.showOther(others[index % others.length]);
  }
}
