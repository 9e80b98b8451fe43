import { box, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import { fillRows } from '../../../foundation/widgets/lists/fillRows';
import { commanderHelper } from './commanderHelper';
import commanderItemPrefab from './commanderItemPrefab';

/** The five roles that a captain learns to command, around the captain. */
export class commanderPrefab extends DataThor<{ type: number; choose: (type: number) => void }> {
  protected override show({ type, choose }: { type: number; choose: (type: number) => void }): void {
    const entries = commanderHelper.getCommanderListData();
    const { _nodes } = this.$ui;
    fillRows(
      _nodes,
      commanderItemPrefab,
      entries.map((one) => ({ one, isChosen: one.type === type, choose })),
    );
    entries.forEach(({ pos }, index) => {
      _nodes.children[index].setPosition(pos.x, pos.y);
    });
  }
}

export default widget(commanderPrefab, 400, 640, [box('_nodes')]);

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    commanderPrefab: commanderPrefab;
  }
}
