import type { Node } from '../engine/node/Node';
import { AppMain } from '../foundation/AppMain';
import { slideIn } from '../foundation/ui/slideIn';
import type { UnitPage } from './unitPages';

/** The panels of the unit screen's pages: those of a kept page stay loaded, the others go when their page is left. */
export class UnitPanels {
  private page: UnitPage | null = null;
  /** By their path. */
  private readonly loaded = new Map<string, Node>();

  constructor(
    private readonly holderOf: (name: string) => Node,
    /** Shows the chosen unit in a panel. */
    private readonly fillOne: (panel: Node) => void,
  ) {}

  open(page: UnitPage): void {
    this.page = page;
    for (const { path, holder } of page.panels) {
      const place = this.holderOf(holder);
      place.active = true;
      if (this.loaded.has(path)) slideIn(place, { x: 40 });
      else AppMain.Invoke.Loader.loadPrefab(path, place, (panel) => this.take(page, path, panel));
    }
    this.fill();
  }

  close(): void {
    const { page } = this;
    this.page = null;
    for (const { path, holder } of page?.panels ?? []) {
      this.holderOf(holder).active = false;
      if (page?.isKept) continue;
      this.loaded.get(path)?.destroy();
      this.loaded.delete(path);
    }
  }

  /** Another unit was chosen, or this one has changed. */
  fill(): void {
    for (const { path } of this.page?.panels ?? []) {
      const panel = this.loaded.get(path);
      if (panel) this.fillOne(panel);
    }
  }

  /** A panel that comes when its page has been left already isn't wanted any more, unless that page is kept. */
  private take(page: UnitPage, path: string, panel: Node): void {
    const isOpen = this.page === page;
    if (this.loaded.has(path) || !(isOpen || page.isKept)) {
      panel.destroy();
      return;
    }
    this.loaded.set(path, panel);
    if (!isOpen) return;
    this.fillOne(panel);
    slideIn(panel, { x: 40 });
  }
}
