import { Node } from '../../engine/node/Node';
import { Widget } from '../../engine/ui/Widget';
import { AppMain } from '../AppMain';
import { whole } from '../layout/pieces';

/** The panels of a screen's tabs: each is loaded when its tab is chosen for the first time, and kept for the next. */
export class Panels {
  constructor(private readonly room: Node) {}

  /** Shows one and hides the others. `onOpen` gets a new panel as soon as it stands; the same panel may come again. */
  show(name: string, path: string, onOpen?: (panel: Node) => void): void {
    this.showBy(name, (holder) => AppMain.Invoke.Loader.loadPrefab(path, holder, onOpen, () => holder.destroy()));
  }

  /** The same where `fill` puts the panel into its place. */
  showBy(name: string, fill: (holder: Node) => void): void {
    const known = this.room.getChildByName(name);
    for (const holder of this.room.children) holder.active = holder === known;
    if (known) return;
    const holder = new Node(name);
    holder.setSize(this.room.width, this.room.height);
    holder.addComponent(Widget).place = whole;
    this.room.addChild(holder);
    fill(holder);
  }

  /** The panel that shows, as soon as it has come. */
  get shown(): Node | undefined {
    return this.room.children.find(({ active }) => active)?.children[0];
  }
}
