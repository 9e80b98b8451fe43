/*
 * Shows which races and jobs a mode demands and how many of them a team has. showTeam takes the
 * limits and the team's counts from CurEmbattleMgr, entriesOf joins them into one list, races
 * before jobs, and entryNode supplies an icon and a label for each item. The panel's width follows
 * the row inside it.
 */
import { cloneNode } from '../../engine/node/cloneNode';
import { type Node, NodeEvent } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { framed, picture, row, text, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { CurEmbattleMgr } from '../CurEmbattleMgr';
import { type Pairs, pairsOf } from '../EmbattleParam';

const signs = '$bundleRes/public/preload/';

/** What the mode asks of a team, beside what it has. */
export class embattleLimits extends Thor {
  /** As wide as what it says. */
  override onLoad(): void {
    const { _line } = this.$ui;
    const widen = () => {
      this.node.width = _line.width + 36;
    };
    _line.on(NodeEvent.sizeChanged, widen);
    // The event tells of later changes, so the first width is set by hand: a line of 164 makes the
    // panel 200 wide.
    widen();
  }

  showTeam(queue: number): void {
    this.node.active = CurEmbattleMgr.isHasEmbattleLimit();
    if (!this.node.active) return;
    const { _passed, _failed } = this.$ui;
    _failed.active = CurEmbattleMgr.isEmbattleLimitByQueueId(queue);
    _passed.active = !_failed.active;
    const { raceMap, jobMap } = CurEmbattleMgr.getJobRaceTotalByQueueId(queue);
    const entries = [
      ...entriesOf(CurEmbattleMgr.getCurBattleRaceLimit(), raceMap, `${signs}raceIcon/`),
      ...entriesOf(CurEmbattleMgr.getCurBattleJobLimit(), jobMap, `${signs}jobIcon/`),
    ];
    entries.forEach(({ icon, count, least }, index) => {
      // New copies are appended to the row, so the icon has to be asked for before its label, or
      // the two would stand in the wrong order.
      AppMain.Invoke.Loader.loadSpriteFrame(icon, this.entryNode('_imgLimit', index).$Sprite);
      const mark = index < entries.length - 1 ? ',' : '';
      this.entryNode('_labLimit', index).$i18nLabel.init('3_embattle6', [count, least, mark]);
    });
  }

  /** Further entries are copies of the first. */
  private entryNode(name: string, index: number): Node {
    const first = this.$ui[name];
    // Index 0 is the node from the layout. Index 1 is looked up as `_imgLimit_1` and cloned if
    // absent, so a second call reuses the copy.
    if (!index) return first;
    const { _entries } = this.$ui;
    const known = _entries.getChildByName(`${name}_${index}`);
    if (known) return known;
    const copy = cloneNode(first);
    copy.name = `${name}_${index}`;
    _entries.addChild(copy);
    return copy;
  }
}

/**
 * The pair of key 3 and least 2 with counts { 3: 1 } gives an icon path ending in 3, count 1 and
 * least 2. A key that the counts lack becomes 0.
 */
const entriesOf = (limit: Pairs, counts: Record<number, number>, folder: string) =>
  pairsOf(limit).map(([key, least]) => ({ icon: folder + key, count: counts[key] ?? 0, least }));

export default widget(embattleLimits, 300, 44, [
  framed('_passed', 'ui/panelOn', whole),
  framed('_failed', 'ui/panelAmber', whole),
  row('_line', { height: 44, gap: 10, fit: true }, [
    text('caption', { key: '3_embattle5', size: 17, weight: 600, color: color.dim }),
    row('_entries', { height: 30, gap: 4, fit: true }, [
      picture('_imgLimit', '', { width: 28, height: 28 }),
      text('_labLimit', { size: 20, bold: true }),
    ]),
  ]),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    embattleLimits: embattleLimits;
  }
}
