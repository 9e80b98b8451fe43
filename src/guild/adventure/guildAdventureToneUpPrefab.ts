/*
 * Shows what strengthens the members on the adventure: the morale in the first row, then the relic
 * buffs, which the beaten guards unlock one after another. All numbers are worked out once in
 * start from the hits of the current adventure, and each row then gets its finished data, so the
 * row class only draws.
 */
import { AppMain } from '../../foundation/AppMain';
import { popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, picture, placed, screen, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { Thor } from '../../foundation/ui/Thor';
import { currentAdventure, enemies } from './adventureState';
import { buffShare, guardsDown, moraleOf, relicBuffs } from './board';

/**
 * The type demands an entry for each name in relicBuffs, so a new buff does not compile without
 * its icon and text. It would need another row in the layout as well.
 */
const names: Record<(typeof relicBuffs)[number], [icon: string, key: string]> = {
  atk_per: ['atk', 'guild_attr_atk'],
  hp_max_per: ['hp', 'guild_attr_hp_max'],
  def_per: ['def', 'guild_attr_def'],
};

/** What strengthens every member on the adventure. */
export class guildAdventureToneUpPrefab extends Thor {
  override start(): void {
    // Without an adventure this counts as no hits at all.
    const hits = currentAdventure()?.hits ?? {};
    const [morale, guards] = [moraleOf(enemies(), hits), guardsDown(enemies(), hits)];
    // Guards unlock the buffs in the order of relicBuffs: with 2 down, the buffs at index 0 and 1
    // count once and the third stays at 0. The share is a fraction, so 0.1 would show as 10
    // percent.
    const buffs = relicBuffs.map((name, index): Buff => {
      const [icon, key] = names[name];
      return { icon, key, stacks: Number(index < guards), percent: index < guards ? buffShare * 100 : 0 };
    });
    // One point of morale is one percent, hence the same number twice. The position decides the
    // row, so morale lands in _buff0 and the relic buffs follow.
    const all: Buff[] = [{ icon: 'atk', key: '9_guild_24', stacks: morale, percent: morale }, ...buffs];
    for (const [index, buff] of all.entries()) this.$ui[`_buff${index}`].$guildAdventureToneUpItem.setData(buff);
  }
}

interface Buff {
  icon: string;
  key: string;
  stacks: number;
  percent: number;
}

/** A buff and how often it counts. */
export class guildAdventureToneUpItem extends DataThor<Buff> {
  protected override show({ icon, key, stacks, percent }: Buff): void {
    const { $ui, node } = this;
    const { Loader } = AppMain.Invoke;
    Loader.loadSpriteFrame(`$bundleRes/public/preload/property/${icon}`, $ui._icon.$Sprite);
    $ui._labName.$i18nLabel.init(key);
    $ui._labStacks.$i18nLabel.init('6_guildAdventure_10011', [stacks]);
    $ui._labPercent.$Label.string = `+${percent}%`;
    // A buff without stacks is dimmed but not hidden, so the list keeps its four rows.
    node.opacity = stacks ? 255 : 120;
  }
}

const buff = widget(guildAdventureToneUpItem, 560, 64, [
  framed('ground', 'ui/row', whole),
  picture('_icon', '', { left: 16, width: 34, height: 34 }),
  text('_labName', { left: 66, width: 220, size: 20, bold: true }),
  text('_labStacks', { right: 140, width: 130, size: 17, color: color.dim, align: 'right' }),
  text('_labPercent', { right: 18, width: 110, size: 24, bold: true, color: '#b9df1b', align: 'right' }),
]);

export default screen(guildAdventureToneUpPrefab, [
  popup('6_guildAdventure_10010', { width: 608, height: 440 }, [
    ...[0, 1, 2, 3].map((index) => placed(`_buff${index}`, buff, { top: index * 72 })),
    text('rule', {
      key: 'guild_raidBuffRule',
      left: 0,
      right: 0,
      bottom: 0,
      height: 46,
      size: 17,
      flow: 'fit',
      color: color.dim,
    }),
  ]),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    guildAdventureToneUpItem: guildAdventureToneUpItem;
  }
}
