import { partition } from 'es-toolkit';
import { BATTLE_SCENE } from '../../battle/BattleGNS';
import { BattlingDataMgr } from '../../battle/BattlingDataMgr';
import { ReminderProfessionType } from '../../data/ReminderProfessionType';
import { ReminderProxy } from '../../data/ReminderProxy';
import { ScrollEvent } from '../../engine/ui/ScrollView';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { Help } from '../../foundation/dialogs/Help';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/fillRows';
import { openRanks } from '../../rank/openRanks';
import { pveVirtualDrillHelper } from './pveVirtualDrillHelper';
import type { Lift } from './pveVirtualDrillItem';
import item from './pveVirtualDrillItem.layout';

const gap = 12;
const closedWidth = 224;

/** What is open has room: the more is, the less each gets. */
const widthOf = (index: number, open: number) => {
  if (index >= open) return closedWidth;
  if (open > 2) return 296;
  return index ? 320 : 416;
};

/** The tower from inside, with a lift for each drill. */
export class pveVirtualDrill extends Thor {
  static override readonly className: string = 'pveVirtualDrill';

  override start(): void {
    if (BattlingDataMgr.checkBackBattling(BATTLE_SCENE.PVE_VIR)) return this.close();
    Event.on(EventKeyEnum.pveVirtualDrill_updateUI, this.onEventUpdateUI, this);
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    this.$ui._drills.on(ScrollEvent.scrolling, this.showMore, this);
    this.updateUI();
  }

  override onDestroy(): void {
    pveVirtualDrillHelper.isFirstEnter = false;
    ReminderProxy.changeValue(ReminderProfessionType.PveVirtualDrillCombat);
  }

  onEventUpdateUI(): void {
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    const { isOpenByPveSubType, isUnlockByPveSubType } = pveVirtualDrillHelper;
    const types = rowsOf(AppMain.Invoke.Config, 'Virtual_drill_type').map((row) => row.getValFromColName('type'));
    const [open, closed] = partition(
      types.sort((a, b) => a - b),
      (type) => isOpenByPveSubType(type) && isUnlockByPveSubType(type),
    );
    const lifts = [...open, ...closed].map(
      (pveSubType, index): Lift => ({
        ...{ pveType: 1, pveSubType, isMain: index === 0 },
        width: widthOf(index, open.length),
      }),
    );
    const { _drills, _lifts } = this.$ui;
    const all = lifts.reduce((sum, { width }) => sum + width + gap, -gap);
    _lifts.setSize(Math.max(all, _drills.width), _drills.height);
    fillRows(_lifts, item, lifts);
    this.showMore();
  }

  /** Arrows tell that there are more beyond the edges. */
  private showMore(): void {
    const { _drills, _moreLeft, _moreRight } = this.$ui;
    const { offset, maxOffset } = _drills.$ScrollView;
    _moreLeft.active = offset.x > 2;
    _moreRight.active = offset.x < maxOffset.x - 2;
  }

  _onBtnRewardTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/pveVirtualDrill/pveVirtualDrillReward', 'Canvas');
  }

  _onBtnRankTouchEnd(): void {
    openRanks('pve5');
  }

  _onBtnHelpTouchEnd(): void {
    Help.show({ strTitle: '3_spaceStation3', isI18nTitle: true, strText: 'Virtual_drill_tips', isI18nText: true });
  }
}
