import { BATTLE_SCENE } from '../../battle/BattleGNS';
import { BattlingDataMgr } from '../../battle/BattlingDataMgr';
import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { Help } from '../../foundation/dialogs/Help';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { openPopup } from '../../foundation/loader/openPopup';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import type { Claim } from '../../home/items/claimRow';
import { getItems } from '../../home/items/getItems';
import type { UserInfo } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import { shopPrefab } from '../../shop/openShop';
import { showTeam } from '../leader';
import { ENUM_PVE_TYPE, pveHelper } from '../pveHelper';
import { pveMAHelper } from './pveMAHelper';
import { daysOf } from './pveMAwarItem1Prefab';

const newsPath = 'mainScene/prefabs/pveMAwarPrefab/pveMAnewsPrefab';
export const firstClearsPath = 'mainScene/prefabs/pveMAwarPrefab/pveMArankReward';
const huntShop = 11;
const types = [1, 2, 3];
/** By the fire, and to its left and right in the dark: the middle of each, and how large it stands there. */
const spots = [
  { centerX: -150, centerY: -10, scale: 0.94 },
  { centerX: -420, centerY: 56, scale: 0.6 },
  { centerX: 132, centerY: 56, scale: 0.6 },
];

/** The hunters' camp: today's quarry stands by the fire, the others wait for their day. */
export class pveMAwarPrefab extends Thor {
  static override readonly className: string = 'pveMAwarPrefab';

  private type = 1;
  private floor = 1;

  override start(): void {
    if (BattlingDataMgr.checkBackBattling(BATTLE_SCENE.PVE_ANNI)) return this.close();
    Event.on(EventKeyEnum.endBattle_callback, this.askForState, this);
    Event.on(EventKeyEnum.change_userData, this.onUserChange, this);
    this.showFigures();
    showTeam([this.$ui._own0, this.$ui._own1], BATTLE_SCENE.PVE_ANNI);
    this.showToday();
  }

  private showToday(): void {
    this.select(types.find((type) => pveMAHelper.isOpenToday(type)) ?? 1);
    this.askForState();
  }

  /** With a new day another quarry stands by the fire. */
  private onUserChange({ loginDayCount }: Partial<UserInfo>): void {
    if (loginDayCount) this.showToday();
    else this.updateUI();
  }

  /** The fights of today are counted by the hub's record. */
  private askForState(): void {
    pveHelper.getList(() => {
      const battleNum = pveHelper.getPveData(ENUM_PVE_TYPE.ANNI)?.battleNum;
      Event.emit(EventKeyEnum.REFRESH_PVEFALAYER, { itemType: ENUM_PVE_TYPE.ANNI, battleNum });
      this.updateUI();
    });
  }

  @isComponentValid
  updateUI(): void {
    const { type, floor } = this;
    this.$ui._card.$pveMAwarItem1Prefab.setData({ type, floor, choose: (floor) => this.choose(floor) });
    const waiting = pveMAHelper.firstClearsToClaim();
    this.$ui._btnFirst.getChildByName('ReminderBadge')!.active = waiting > 0;
  }

  private choose(floor: number): void {
    this.floor = floor;
    this.updateUI();
  }

  // ---- the quarry

  private showFigures(): void {
    for (const type of types) {
      const [row] = pveMAHelper.floorsOf(type);
      const boss = row.getValFromColName('boss_name').replace('monster_', '');
      AppMain.Invoke.Loader.loadSpriteFrame(
        `$bundleRes/public/heroPicture/${boss}`,
        this.$ui[`_figure${type}`].$Sprite,
      );
      this.$ui[`_labName${type}`].$i18nLabel.init(row.getValFromColName('boss_name'));
      this.$ui[`_labDays${type}`].$i18nLabel.init('4_MA3', [daysOf(row.getValFromColName('open_day'))]);
      const breath = tween<Node>(this.$ui[`_figure${type}`]);
      breath.by(1.5, { scaleY: 0.008 }, 'sineInOut').by(1.5, { scaleY: -0.008 }, 'sineInOut').forever().start();
    }
  }

  /** It steps to the fire, the others into the dark. */
  private select(type: number): void {
    this.type = type;
    this.floor = Math.min(pveMAHelper.cleared(type) + 1, pveMAHelper.floorsOf(type).length);
    const order = [type, ...types.filter((one) => one !== type)];
    for (const [index, one] of order.entries()) {
      const [quarry, figure] = [this.$ui[`_quarry${one}`], this.$ui[`_figure${one}`]];
      const { centerX, centerY, scale } = spots[index];
      const isBright = !index || pveMAHelper.isOpenToday(one);
      figure.$Sprite.color = isBright ? '#ffffff' : '#5f4f78';
      const plate = this.$ui[`_plate${one}`];
      plate.active = index > 0;
      plate.$Widget.place = { ...plate.$Widget.place, centerX };
      plate.$Widget.align();
      quarry.$Widget.place = { centerX, centerY };
      quarry.$Widget.align();
      quarry.zIndex = index ? 0 : 1;
      tweens.stop(quarry);
      tween<Node>(quarry).to(0.3, { scale }, 'cubicOut').start();
    }
    this.updateUI();
  }

  _onQuarry1TouchEnd(): void {
    this.select(1);
  }

  _onQuarry2TouchEnd(): void {
    this.select(2);
  }

  _onQuarry3TouchEnd(): void {
    this.select(3);
  }

  // ---- what else the camp has

  _onBtnNewsTouchEnd(): void {
    openPopup(newsPath, { type: this.type, floor: this.floor });
  }

  _onBtnFirstTouchEnd(): void {
    openPopup(firstClearsPath, { claims: () => this.firstClears() });
  }

  private firstClears(): Claim[] {
    return types.flatMap((type) =>
      pveMAHelper.floorsOf(type).map((row) => {
        const floor = row.getValFromColName('floor');
        const isPaid = pveMAHelper.isFirstClearPaid(type, floor);
        const isReached = floor <= pveMAHelper.cleared(type);
        return {
          title: ['sorties_clearOf', [`LAN.${row.getValFromColName('boss_name')}`, floor]] as const,
          rewards: [{ id: 3, num: floor * 5 }],
          state: isPaid ? 'taken' : isReached ? 'ready' : 'open',
          claim: () =>
            requestOnce('game.annihilationHandler.receiveFirstClear', { type, floor }, ({ rewards }) =>
              getItems.show({ getItemList: rewards }),
            ),
        } satisfies Claim;
      }),
    );
  }

  _onBtnShopTouchEnd(): void {
    shopPrefab.show(huntShop);
  }

  _onBtnHelpTouchEnd(): void {
    Help.show({ strTitle: 'jump_22', isI18nTitle: true, strText: 'fb_madestroy_tips', isI18nText: true });
  }
}
