import { JumpManager } from '../../data/JumpManager';
import * as to from '../../data/jumpIds';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { DataThor } from '../../foundation/ui/DataThor';
import type { HeroRecord } from '../../units/HeroCalculator';
import { type PilotChoiceEntry, PilotStatus, pilotHelper } from './pilotHelper';

/** One who could fly a unit. Who flies another one changes over; who isn't recruited is found on the pilot screen. */
export class pilotListItemPrefab extends DataThor<PilotChoiceEntry> {
  static override readonly className: string = 'pilotListItemPrefab';

  private hero: HeroRecord | null = null;

  /** As a cell of a list it finds its unit in what all rows share. */
  override setData(entry: PilotChoiceEntry, hero?: unknown, _all?: unknown, shared?: HeroRecord): void {
    this.hero = shared ?? (hero as HeroRecord);
    super.setData(entry);
  }

  protected override show({ id, name, skill, heroIdAlias, status }: PilotChoiceEntry): void {
    const { Config, Loader, heroData } = AppMain.Invoke;
    const { _icon, _lock, _txtName, _txtSkill, _unit, _txtGo } = this.$ui;
    _icon.$itemIconPrefab.setData({ id });
    _lock.active = status === PilotStatus.unknown;
    _txtName.$i18nLabel.init(name);
    _txtSkill.$i18nLabel.init(Config.getRowAttr('skill_desc', 'id', skill, 'base_desc') ?? '');
    const flown = heroData.getMap(true)[heroIdAlias];
    _unit.active = Boolean(flown);
    if (flown) Loader.loadSpriteFrame(`$bundleRes/public/heroHead/${flown.id}`, _unit.$Sprite);
    _txtGo.$i18nLabel.init(status === PilotStatus.unknown ? '4_guild109' : 'ui_board');
  }

  _onBtnGoTouchEnd(): void {
    const { data, hero } = this;
    if (!data || !hero) return;
    if (data.status === PilotStatus.unknown) {
      pilotHelper.setPilotById(data.id);
      return JumpManager.jump(to.PILOTS);
    }
    pilotHelper.entryHero(hero.idAlias, data.idAlias, () => Event.emit(EventKeyEnum.PILOT_LIST_SELECT, hero.idAlias));
  }
}
