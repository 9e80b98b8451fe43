/*
 * Draws one place of a lineup in the elite stands and, on a tap, opens the card with that hero's
 * details. The unit handed in is enough for the icon, but equipment, chips, combat and attributes
 * are asked for through EliteStands only when the place is tapped. The answer is then reshaped
 * into the maps that the popup takes.
 */
import { BATTLE_MODE, BATTLE_SCENE } from '../../../battle/BattleGNS';
import { Button } from '../../../engine/ui/Button';
import { fill, framed, has, placed, whole, widget } from '../../../foundation/layout/pieces';
import { openPopup } from '../../../foundation/loader/openPopup';
import { DataThor } from '../../../foundation/ui/DataThor';
import itemIcon from '../../../home/items/itemIconPrefab';
import type { EnemyQueueData } from '../../../net/protocol';
import { tints } from '../../rivals/duelist';
import { EliteStands } from '../EliteStands';

interface LineupUnit {
  unit: EnemyQueueData['heroList'][number];
  bLeft: boolean;
  /**
   * Whose lineup it is; without it the place is still drawn but a tap does nothing.
   */
  userId?: number;
}

const cardInfo = 'mainScene/prefabs/pveDimensionWar/DimensionWarCardInfo';

/** Equipment tells its slot by the tens of its id. */
const slotOf = (id: number) => Math.floor((id % 100) / 10);

/** A unit of somebody's lineup; a tap tells what it is made of. */
export class pvpEliteInteractHero extends DataThor<LineupUnit> {
  protected override show({ unit, bLeft }: LineupUnit): void {
    const { _icon, _left, _right } = this.$ui;
    // An empty place hides its icon but keeps the coloured strip of its side, so the strips are
    // set before the early return.
    _icon.active = Boolean(unit);
    _left.active = bLeft;
    _right.active = !bLeft;
    if (!unit) return;
    const { heroId, level, syncLevel, star } = unit;
    // A synced level wins over the hero's own; a syncLevel of 0 or none falls back to level.
    _icon.$itemIconPrefab.setData({ id: heroId, fixedHeroLevel: syncLevel || level, fixedStar: star });
  }

  _onTouchEnd(): void {
    const { unit, userId } = this.data ?? {};
    if (!unit || !userId) return;
    const asked = { userId, scene: BATTLE_SCENE.PVP_ELITE, mode: BATTLE_MODE.ATTACK };
    EliteStands.getBattleDataHeroDetail(asked, ({ result }) => {
      const detail = result.userBattleData.heroDataArr.find(({ heroId }) => heroId === unit.heroId);
      // The answer holds the whole lineup; if this hero is not in it, no card opens.
      if (!detail) return;
      const { equipArr, chipArr, combat, attr } = detail;
      const equipment = equipArr.map((worn) => [worn.idAlias, { ...worn, pos: slotOf(worn.id) }]);
      // The place in chipArr is the chip's slot, so gaps are dropped only after counting: [a,
      // null, b] gives slots 0 and 2.
      const chips = chipArr.flatMap((worn, pos) => (worn ? [[worn.idAlias, { ...worn, pos }]] : []));
      openPopup(cardInfo, {
        id: unit.heroId,
        star: unit.star,
        level: unit.level,
        syncLevel: unit.syncLevel,
        combat,
        attr,
        wearEquipMap: Object.fromEntries(equipment),
        wearChipMap: Object.fromEntries(chips),
      });
    });
  }
}

export default widget(
  pvpEliteInteractHero,
  54,
  57,
  [
    framed('empty', 'ui/well', whole),
    placed('_icon', itemIcon, { top: 0, width: 54, height: 54 }),
    fill('_left', tints.left, { left: 0, right: 0, bottom: 0, height: 3 }),
    fill('_right', tints.right, { left: 0, right: 0, bottom: 0, height: 3 }),
  ],
  { with: has(Button) },
);
