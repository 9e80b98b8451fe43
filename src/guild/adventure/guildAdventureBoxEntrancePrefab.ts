import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/fillRows';
import { getItems } from '../../home/items/getItems';
import type { ItemEntry } from '../../net/protocol';
import { followGuild } from '../followGuild';
import { currentAdventure, ownBoxes } from './adventureState';
import { grades } from './board';
import type { guildAdventureBoxItemIconPrefab } from './boxWidgets';
import { boxItem, boxMiniItem, possible } from './boxWidgets.layout';
import { guildAdventureHelper } from './guildAdventureHelper';

const beat = 0.5;

/** The boxes that the relic leaves behind: the sooner it fell, the more. */
export class guildAdventureBoxEntrancePrefab extends Thor {
  static override readonly className: string = 'guildAdventureBoxEntrancePrefab';

  private goods: ItemEntry[] = [];

  override start(): void {
    followGuild(this);
    this.goods = rowsOf(AppMain.Invoke.Config, 'guild_adv_box').flatMap((row) => row.getValFromColName('reward'));
    fillRows(this.$ui._goods, possible, this.goods);
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    const { $ui } = this;
    const boxes = Array.from({ length: grades[0].boxes }, (_, index) => ({
      isClosed: index < ownBoxes(),
      open: () => this.open(),
    }));
    fillRows($ui._boxes, boxItem, boxes);
    const finds = currentAdventure()?.finds ?? [];
    $ui._found.active = finds.length > 0;
    fillRows($ui._finds, boxMiniItem, finds.slice(0, 7));
    $ui._labLeft.$i18nLabel.init('guild_raidBoxesLeft', [ownBoxes()]);
  }

  private open(): void {
    guildAdventureHelper.openBox((found) => this.reveal(found));
  }

  /** The find lights up among all that could have been, then it is shown. */
  @isComponentValid
  private reveal(found: ItemEntry[]): void {
    this.$ui._flash.$guildAdventureBoxRewardAniPrefab.playAni();
    const index = this.goods.findIndex(({ id }) => id === found[0]?.id);
    const icon = this.$ui._goods.children[index];
    icon?.getComponent<guildAdventureBoxItemIconPrefab>('guildAdventureBoxItemIconPrefab')?.playAni();
    this.scheduleOnce(() => getItems.show({ getItemList: found }), beat);
  }
}
