import { sortBy } from 'es-toolkit';
import { ReminderProfessionType as Kind } from '../../data/ReminderProfessionType';
import { ReminderProxy } from '../../data/ReminderProxy';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { buildHelper, pilotPools } from '../buildHelper';
import { percent } from '../PoolRules';
import { PilotPool } from '../pools/LastingPool';
import type { Pool } from '../pools/Pool';
import { poolRow } from '../pools/poolRows';
import { PoolPanel } from './PoolPanel';
import type { Scene } from './Stage';

const invitations = ['normal', 'ace'];
const dots = [
  [Kind.BuildPilotNormal, Kind.BuildPilotTenNormal],
  [Kind.BuildPilotAdvance, Kind.BuildPilotTenAdvance],
];
const shownOthers = 3;

export class buildPilotPrefab extends PoolPanel {
  static override readonly className: string = 'buildPilotPrefab';
  protected readonly rules = '6_build_10002';

  get pool(): PilotPool {
    return new PilotPool();
  }

  override get note(): string {
    const most = this.pool.row.getValFromColName('costdiamond_limit');
    return most ? i18nMgr._getLabel('6_build_10008', [most - this.pool.diamondDrawsLeft, most]) : '';
  }

  sceneOf(): Scene {
    const { pilot } = buildHelper.getPilotByStepData();
    const [, , month, day] = buildHelper.getPilotByStepDataStr();
    return { place: 'readyRoom', units: [], pilot, until: [month, day], light: '#ffd98a', glow: 0 };
  }

  protected show(pool: Pool): void {
    const { $ui } = this;
    const { Bag, Loader } = AppMain.Invoke;
    for (const [index, name] of invitations.entries()) {
      const [{ id }] = poolRow(pilotPools[index]).getValFromColName('one_costitem');
      Loader.loadSpriteFrame(Bag.smallPicture(id), $ui[`_${name}Icon`].$Sprite);
      $ui[`_${name}Count`].$Label.string = CoinTool.overLength(Bag.getPropertyCount(id));
      $ui[`_${name}On`].active = index === buildHelper.getPilotType();
      $ui[`_${name}Dot`].$Reminder.refreshReminder(dots[index]);
    }
    const { pilot } = buildHelper.getPilotByStepData();
    const isOther = ({ id }: { id: number }) =>
      id !== pilot && AppMain.Invoke.Config.get('pilot')!.getRowFromColName('id', id);
    const others = sortBy(pool.odds.prizes.filter(isOther), [({ id }) => -Bag.GetColorById(id)]).slice(0, shownOthers);
    for (let index = 0; index < shownOthers; index++) {
      const other = others[index];
      $ui[`_other${index}`].active = Boolean(other);
      if (other) $ui[`_other${index}`].$UnitLine.show(other.id, percent(other.chance));
    }
  }

  /** Who has looked at them needs no dot for them any more. */
  private choose(type: 0 | 1): void {
    buildHelper.setPilotType(type);
    if (type === 0) buildHelper.setBuildPilotNormalFirst(false);
    else buildHelper.setBuildPilotAdvTenFirst(false);
    for (const kind of dots[type]) ReminderProxy.changeValue(kind);
    Event.emit(EventKeyEnum.BUILD_PILOT);
    this.refresh();
  }

  _onNormalTouchEnd(): void {
    this.choose(0);
  }

  _onAceTouchEnd(): void {
    this.choose(1);
  }

  _onBtnRewardsTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/buildPrefab/buildPilotReward', 'Canvas');
  }
}
