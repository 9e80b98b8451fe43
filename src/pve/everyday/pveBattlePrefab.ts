import { BATTLE_SCENE } from '../../battle/BattleGNS';
import { BattlingDataMgr } from '../../battle/BattlingDataMgr';
import { Help } from '../../foundation/dialogs/Help';
import { tipsPrefab } from '../../foundation/dialogs/tipsPrefab';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { autoResolve } from './autoResolve';
import { pveBattleHelper } from './pveBattleHelper';

const cube = 1021;
/** So many floors lie before the last open one when the screen opens. */
const before = 3;
const scrollSeconds = 0.1;

/** The ladder of bosses that come back every day. */
export class pveBattlePrefab extends Thor {
  static override readonly className: string = 'pveBattlePrefab';

  private hasScrolled = false;

  override onLoad(): void {
    if (BattlingDataMgr.checkBackBattling(BATTLE_SCENE.PVE_BATTLE)) this.close();
  }

  override start(): void {
    if (!this.isValid) return;
    Event.on(EventKeyEnum.pveBattleUpdate, this.askForList, this);
    Event.on(EventKeyEnum.pveBattleSweepnum, this.updateUI, this);
    this.$ui._itemNumGold.$itemNum.setData({ id: pveBattleHelper.ticket().id });
    this.askForList();
  }

  /** Floors open with the player's units, which may have grown elsewhere. */
  override onOpacityByFullScreen(opacity: 0 | 255): void {
    if (opacity && this.started) this.askForList();
  }

  private askForList(): void {
    pveBattleHelper.getList(() => this.updateUI());
  }

  @isComponentValid
  updateUI(): void {
    const { battleCount, clearList, floorData, floorId } = pveBattleHelper.getPveBattleData();
    const free = pveBattleHelper.setting('boss_free_num');
    this.$ui._labFree.$i18nLabel.init('4_battle4', [`${free - Math.min(battleCount, free)} / ${free}`]);
    this.$ui._toggle.active = clearList.some((lev) => lev >= pveBattleHelper.setting('auto_resolve_lev'));
    this.$ui._check.$Toggle.isChecked = autoResolve.isOn();
    pveBattleHelper.tellHub();
    this.$ui._floors.$ScrollViewE.initScrollview(floorData, 'pveBattleItemPrefab');
    if (this.hasScrolled) return;
    this.hasScrolled = true;
    const first = Math.max(0, floorId - before);
    this.$ui._floors.$ScrollViewE.scrollToIndex(first, first * scrollSeconds);
  }

  /** Selling at once can't be undone: it is asked about when it is turned on. */
  _onCheckTouchEnd(): void {
    if (autoResolve.isOn()) return this.resolve(false);
    this.$ui._check.$Toggle.isChecked = false;
    tipsPrefab.show({
      ...{ strTip: '7_pvebattle2', itemId: cube },
      ...{ cbClickL: () => this.resolve(false), cbClickR: () => this.resolve(true) },
    });
  }

  @isComponentValid
  private resolve(isOn: boolean): void {
    autoResolve.turn(isOn);
    this.updateUI();
  }

  _onBtnHelpTouchEnd(): void {
    Help.show({ strTitle: '4_battle3', isI18nTitle: true, strText: 'fb_battle_tips', isI18nText: true });
  }
}
