/*
 * Draws one unit as a row of the status board and opens the list of its buffs on a tap. Name,
 * level and stars come from the unit passed in, but its buffs and whether it is destroyed are
 * asked of the current fight at each drawing, so a redraw picks up what has changed. The event of
 * a unit's fall leads to such a redraw. A tap loads the buff popup and hands it the unit's id.
 */
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { list } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, has, placed, text, whole, widget } from '../../foundation/layout/pieces';
import { GrayTool } from '../../foundation/tools/GrayTool';
import { DataThor } from '../../foundation/ui/DataThor';
import itemIcon from '../../home/items/itemIconPrefab';
import { BattleInfoMgr } from '../BattleInfoMgr';
import type { FightUnit } from '../record/FightState';
import { shownBuffs } from '../stage/unit/shownBuffs';
import { battle3dBuffList } from './battle3dBuffList';
import buffCell from './battle3dStatusItem1';
import { followBuffs } from './followBuffs';
import { nameOfUnit } from './nameOfUnit';

const path = 'battle3dScene/prefabs/battle3dUI/battle3dBuffList';
const redrawSeconds = 1;

/** A unit on the status board; a tap tells what its buffs do. */
export class battle3dStatusItem extends DataThor<FightUnit> {
  override start(): void {
    Event.on(EventKeyEnum.battle_hero_die_change, this.onEventDieChange, this);
    followBuffs(this, redrawSeconds);
    // The strip lies inside a row of a scrolling list, so its own scrolling is switched off.
    this.$ui._buffs.$ScrollView.enabled = false;
    super.start();
  }

  /**
   * Worked out anew at each access. A destroyed unit or a missing fight gives an empty list, on
   * which both the state text and the tap rely.
   */
  private get buffs() {
    const reader = BattleInfoMgr.getCurPlayBattleData();
    const id = this.data?.id ?? 0;
    return reader && !reader.isDieMecha(id) ? shownBuffs(reader.getBuffIdListById(id)) : [];
  }

  protected override show(unit: FightUnit): void {
    const { id, heroId, type, level, syncLevel, star } = unit;
    const { _icon, _buffs, _labName, _labState } = this.$ui;
    _icon.$itemIconPrefab.setData({
      id: heroId,
      isMonsterId: type === 3,
      isClickShowInfo: false,
      heroLevel: level,
      heroSyncLevel: syncLevel,
      fixedStar: star,
    });
    _labName.$i18nLabel.init(nameOfUnit(unit));
    const isDestroyed = BattleInfoMgr.getCurPlayBattleData()?.isDieMecha(id) ?? false;
    // Called for a standing unit too, so that an icon greyed before gets its colour back.
    GrayTool.grayNode(_icon, isDestroyed);
    // Read once, so that the strip and the state text agree.
    const { buffs } = this;
    _buffs.$ScrollViewE.initScrollview(buffs, 'battle3dStatusItem1');
    // The text lies where the strip does. A destroyed unit has an empty list here, so its text
    // shows as well.
    _labState.active = buffs.length === 0;
    _labState.$i18nLabel.init(isDestroyed ? 'ui_destroyed' : 'ui_noBuffs');
  }

  private onEventDieChange(id: number): void {
    // The event can name any unit; only the row that holds it redraws.
    if (id === this.data?.id) this.updateUI();
  }

  _onTouchEnd(): void {
    // A destroyed unit or one without buffs has nothing to list, so no popup is loaded.
    if (!this.data || !this.buffs.length) return;
    // Taken before the loading, as the row may hold another unit by the time the popup is there.
    const { id } = this.data;
    AppMain.Invoke.Loader.loadPrefab(path, 'Canvas', (node) => node.getComponent(battle3dBuffList)?.setId(id));
  }
}

export default widget(
  battle3dStatusItem,
  400,
  76,
  [
    framed('back', 'ui/row', whole),
    placed('_icon', itemIcon, { left: 7, width: 62, height: 62 }),
    text('_labName', { left: 86, right: 12, top: 8, size: 18, weight: 600 }),
    text('_labState', { size: 16, left: 86, right: 12, bottom: 10, color: color.dim }),
    list('_buffs', { left: 86, right: 12, bottom: 8, height: 28, cell: buffCell, gap: 8, horizontal: true }),
  ],
  { with: has(Button) },
);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    battle3dStatusItem: battle3dStatusItem;
  }
}
