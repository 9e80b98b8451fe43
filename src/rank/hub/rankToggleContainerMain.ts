/*
 * Builds a node for each tab once and then redraws the whole tree whenever the choice changes. A
 * click or setData leads to check, which records the choice, draws it and tells the tabs that were
 * left or entered. Nodes are found by position, so build and draw must agree on their order. The
 * layout sets the three pieces on the component, and they must be there before the first setData.
 */
import { tween } from '../../engine/time/Tween';
import { scrollArea } from '../../foundation/layout/controls';
import { column, type Piece, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import type { TreeTab } from './rankTabs';
import { mainTab, type rankToggleMain, type rankToggleSub, subTab } from './rankToggle';

/** The tree of leaderboards: main tabs, and below the chosen one its sub-tabs. */
export class rankToggleContainerMain extends Thor {
  pfbMain!: Piece;
  pfbContainSub!: Piece;
  pfbSub!: Piece;

  private tabs: TreeTab[] = [];
  /** The chosen main tab, and its chosen sub-tab. */
  private checked: TreeTab[] = [];
  /** By main tab: where the player was last. */
  private readonly last = new Map<TreeTab, TreeTab>();

  /** Checks the default tab; of a main tab with sub-tabs the first one with it. */
  setData(tabs: TreeTab[], defaultId: string): void {
    if (tabs !== this.tabs) this.build(tabs);
    // The id may name a main tab or a sub-tab: pve2_3 finds pve2 as its main tab. An unknown id
    // changes nothing in the choice.
    const main = tabs.find(({ id, subList = [] }) => id === defaultId || subList.some((sub) => sub.id === defaultId));
    if (!main) return;
    const { subList = [] } = main;
    // For pve2 itself no sub-tab matches, so pve2_1 is taken; with an empty group this is
    // undefined and the main tab stands alone.
    this.check(main, subList.find(({ id }) => id === defaultId) ?? subList[0]);
  }

  private build(tabs: TreeTab[]): void {
    this.tabs = tabs;
    this.checked = [];
    const { _tabs } = this.$ui;
    _tabs.destroyAllChildren();
    for (const main of tabs) {
      _tabs.addChild(this.pfbMain());
      // Added even for a main tab without sub-tabs, so that the children stay in pairs and draw
      // can count on them.
      const subs = this.pfbContainSub();
      for (const _ of main.subList ?? []) subs.addChild(this.pfbSub());
      _tabs.addChild(subs);
    }
  }

  private check(main: TreeTab, sub: TreeTab | undefined): void {
    const [before, now] = [this.checked, sub ? [main, sub] : [main]];
    // Set before draw, which reads it to light the tabs.
    this.checked = now;
    if (sub) this.last.set(main, sub);
    this.draw(before[0]);
    // Just the difference is told: from pve2_1 to pve2_3, pve2 is in both lists and hears nothing,
    // while pve2_1 gets false and then pve2_3 true. Clicking the chosen tab again tells nobody.
    for (const tab of before) if (!now.includes(tab)) tab.cbChecked?.(false, tab);
    for (const tab of now) if (!before.includes(tab)) tab.cbChecked?.(true, tab);
  }

  private draw(before: TreeTab | undefined): void {
    const nodes = this.$ui._tabs.children;
    this.tabs.forEach((main, index) => {
      const { subList = [] } = main;
      const isChecked = this.checked.includes(main);
      // Looked up at the click and not while drawing, so it leads back to the sub-tab chosen last,
      // or to the first.
      const choose = () => this.check(main, this.last.get(main) ?? subList[0]);
      // Main tab i is child 2i and its sub-tabs are in child 2i + 1: the third, at index 2, has
      // children 4 and 5.
      nodes[index * 2].getComponent<rankToggleMain>('rankToggleMain')!.put(main, isChecked, choose);
      const subs = nodes[index * 2 + 1];
      subs.active = isChecked && subList.length > 0;
      // Fades in when another main tab opens; a change among its sub-tabs leaves them as they are.
      if (isChecked && main !== before) tween(subs).set({ opacity: 0 }).to(0.2, { opacity: 255 }).start();
      subList.forEach((sub, place) => {
        const toggle = subs.children[place].getComponent<rankToggleSub>('rankToggleSub')!;
        toggle.put(sub, this.checked.includes(sub), () => this.check(main, sub));
      });
    });
  }
}

const width = 216;

export default widget(
  rankToggleContainerMain,
  width,
  600,
  [scrollArea('_scroll', whole, column('_tabs', { width, gap: 6, fit: true, align: 'start' }))],
  {
    with: (node) => {
      // The piece is just handed over here; build calls it once for each main tab.
      const pfbContainSub = column('rankToggleContainSub', { width: width - 4, gap: 2, fit: true, align: 'end' });
      Object.assign(node.$rankToggleContainerMain, { pfbMain: mainTab, pfbSub: subTab, pfbContainSub });
    },
  },
);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    rankToggleContainerMain: rankToggleContainerMain;
  }
}
