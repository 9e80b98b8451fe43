/*
 * Holds the choices shared by founding and changing a guild: cloth, emblem, way of joining and
 * lowest level. Subclasses put their first values into the protected fields, then call
 * `super.start()`, which listens for choices and draws them. List cells and the emblem picker
 * answer through events, and the handlers here store the value and redraw the part concerned.
 * Nothing is sent from here: a subclass reads the fields when its own button is pressed.
 */
import type { TouchEvent } from '../../engine/touch/TouchEvent';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { offeredParts } from './flagCell';
import type { guildCreateFlagPrefab } from './guildCreateFlagPrefab';
import { partCell } from './pieces';

const picker = 'mainScene/prefabs/guildPrefab/guildCreateFlagPrefab';
/** By value: somebody decides who joins, or everybody may. */
const joinTypes = ['4_guild32', '4_guild31'] as const;
const [clothCell, emblemCell] = [partCell(66), partCell(62)];

/** What founding a guild and changing it have in common: the flag, and who may join. */
export abstract class GuildForm extends Thor {
  protected color = 1;
  protected emblem = 1;
  protected joinType: 0 | 1 = 1;
  protected joinLevel = 1;

  /**
   * Draws from the fields at once, so a subclass must set them before it calls this; later changes
   * wouldn't show by themselves.
   */
  override start(): void {
    Event.on(EventKeyEnum.GUILD_JOIN_TYPE, this.onJoinType, this);
    Event.on(EventKeyEnum.GUILD_JOIN_LEVEL, this.onJoinLevel, this);
    Event.on(EventKeyEnum.GUILD_JOIN_FLAG, this.onEmblem, this);
    this.showFlag();
    this.showJoining();
    // A copy, since `levels` is readonly. Its order must stay that of `levels`, because a cell
    // reports just its index.
    this.$ui._levelList.$ScrollViewE.initScrollview([...this.levels], 'guildCreateItemPrefab');
  }

  protected get levels(): readonly number[] {
    return AppMain.Invoke.guildData.getGuildConfigureData('level_limit_count');
  }

  /**
   * Cloth first, then emblem: cloth 3 with emblem 7 is `3-7`.
   */
  protected get flag(): string {
    return `${this.color}-${this.emblem}`;
  }

  // ---- the flag

  private showFlag(): void {
    const { $ui, color, emblem } = this;
    $ui._flag.$guildFlag.show(this.flag);
    // Turns the offered parts into cell data. The mark goes by `number`, not by position in the
    // list, because parts that aren't offered leave gaps.
    const cells = (type: 'cloth' | 'emblem', chosen: number, choose: (number: number) => void) =>
      offeredParts(type).map((part) => ({
        ...part,
        isSelected: part.number === chosen,
        choose: () => choose(part.number),
      }));
    const chooseColor = (number: number) => {
      this.color = number;
      this.showFlag();
    };
    fillRows($ui._cloths, clothCell, cells('cloth', color, chooseColor));
    fillRows(
      $ui._emblems,
      emblemCell,
      cells('emblem', emblem, (number) => this.onEmblem(null, number)),
    );
  }

  /**
   * Also the listener for GUILD_JOIN_FLAG, which is why an unused event comes first; callers
   * without one pass null. The emblem already chosen is skipped, which saves filling both grids
   * again.
   */
  private onEmblem(_event: TouchEvent | null, number: number): void {
    if (number === this.emblem) return;
    this.emblem = number;
    this.showFlag();
  }

  _onBtnFlagTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(picker, this.node, (node) =>
      node.getComponent<guildCreateFlagPrefab>('guildCreateFlagPrefab')?.setData(this.color, this.emblem),
    );
  }

  // ---- who may join

  private showJoining(): void {
    const { $ui, joinType, joinLevel } = this;
    $ui._labJoinType.$i18nLabel.init(joinTypes[joinType]);
    // There are two types, so 1 - `joinType` is the other one: 0 gives 1 and 1 gives 0.
    $ui._labOtherType.$i18nLabel.init(joinTypes[1 - joinType]);
    $ui._labJoinLevel.$i18nLabel.init('guild_fromLevel', [joinLevel]);
  }

  private onJoinType(): void {
    this.joinType = this.joinType ? 0 : 1;
    this.showJoining();
    this.toggle('_types');
  }

  private onJoinLevel(index: number): void {
    // With levels 1, 10 and 20, index 2 stores 20. The list closes afterwards by the same toggle
    // that opened it.
    this.joinLevel = this.levels[index];
    this.showJoining();
    this.toggle('_levels');
  }

  private toggle(name: '_types' | '_levels'): void {
    this.$ui[name].active = !this.$ui[name].active;
  }

  _onBtnJoinTypeTouchEnd(): void {
    this.toggle('_types');
  }

  _onBtnOtherTypeTouchEnd(): void {
    Event.emit(EventKeyEnum.GUILD_JOIN_TYPE);
  }

  _onBtnJoinLevelTouchEnd(): void {
    this.toggle('_levels');
  }
}
