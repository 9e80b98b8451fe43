import { cloneDeep, once, range } from 'es-toolkit';
import { ItemType, unitOfItem } from '../../../data/bag/itemKinds';
import { farewell } from '../../../engine/farewell';
import { game } from '../../../engine/Game';
import { type Node, NodeEvent } from '../../../engine/node/Node';
import { tween } from '../../../engine/time/Tween';
import { pilotKey } from '../../../fleet/pilots/pilotAttributes';
import { AppMain } from '../../../foundation/AppMain';
import { openSoon } from '../../../foundation/loader/openSoon';
import { Thor } from '../../../foundation/ui/Thor';
import { buildDrawCardPrefab } from '../../../gacha/buildDrawCardPrefab';
import type { ItemEntry } from '../../../net/protocol';
import type { ItemIconOptions } from '../itemFace';
import { arrivingUnit } from './arrivingUnit';

/** Without `num` no count is shown. */
type Received = Pick<ItemEntry, 'id'> & Partial<ItemEntry>;

interface GetItemsOptions {
  getItemList?: Received[];
  i18nTitleString?: string;
  i18nTitleParams?: (string | number)[];
  /** Runs when the player closes the popup. */
  cbClick?: () => void;
  /** Keeps entries of the same item apart. */
  isNoMerge?: boolean;
  /** The name by which the popup opens here. */
  path?: string;
}

/** An entry as its cell shows it; a new one comes in after a while. */
export type RewardEntry = Received & ItemIconOptions & { arriveAfter?: number };

const mostColumns = 9;
const mostRows = 2;
const mostUnits = 3;
const rowHeight = 164;
/** From one icon to the next; long lists hurry. */
const beat = 0.1;
const longestEntrance = 1;
const mostBeats = 7;
/** Nobody sees a new unit here before its entrance has opened above. */
const untilReveal = 1.2;

/** Shows what the player just received. */
export class getItems extends Thor {
  /** What is on show comes first; the others wait until it has gone, or something has covered it. */
  private static readonly queue: { path: string; fill(popup: getItems): void }[] = [];

  private entries: RewardEntry[] = [];
  private title = { key: '', params: [] as (string | number)[] };
  private cbClick: (() => void) | undefined;
  private giveWay: () => void = () => {};

  static show(options: GetItemsOptions | null | undefined): void {
    if (!options?.getItemList?.length) return;
    const { i18nTitleString, i18nTitleParams, cbClick, isNoMerge, path = 'public/prefabs/getItems' } = options;
    const known = turnKnownPilots(options.getItemList.map((entry) => ({ ...entry })));
    const entries = isNoMerge ? known : mergeSame(known);
    getItems.queue.push({
      path,
      fill: (popup) => popup.setData(entries, i18nTitleString || undefined, i18nTitleParams, cbClick),
    });
    if (getItems.queue.length === 1) getItems.openFirst();
  }

  /** Whether some are in the player's way, or about to be. */
  static get isUp(): boolean {
    return getItems.queue.length > 0;
  }

  private static openFirst(): void {
    const [first] = getItems.queue;
    if (!first) return;
    const next = once(() => {
      getItems.queue.shift();
      getItems.openFirst();
    });
    const show = (node: Node) => {
      const popup = node.getComponent(getItems)!;
      popup.giveWay = next;
      node.once(NodeEvent.destroyed, next);
      first.fill(popup);
    };
    openSoon(first.path, 'Canvas', show);
    AppMain.Invoke.AudioMgr.playSound('receiveAward');
  }

  /** Under a full screen nobody sees it: later rewards come above. */
  override onOpacityByFullScreen(opacity: 0 | 255): void {
    if (opacity === 0) this.giveWay();
  }

  setData(entries: Received[], key = '3_20005', params: (string | number)[] = [], cbClick?: () => void): void {
    const pace = Math.min(beat, longestEntrance / entries.length);
    buildDrawCardPrefab.setPopReward(entries.map((entry) => ({ num: 1, ...entry })));
    this.entries = entries.map((entry, i) => ({
      ...entry,
      isClickShowInfo: true,
      isPlayColorEffect: true,
      arriveAfter: i * pace + (buildDrawCardPrefab.isKept(entry.id) ? untilReveal : 0),
    }));
    this.title = { key, params };
    this.cbClick = cbClick;
    this.scheduleOnce(() => buildDrawCardPrefab.showPopReward(), beat * Math.min(entries.length, mostBeats));
  }

  override start(): void {
    const { _band, _scrollview, _labTitle } = this.$ui;
    _labTitle.$i18nLabel.init(this.title.key, this.title.params);
    const rows = Math.min(mostRows, Math.ceil(this.entries.length / mostColumns));
    _band.height += (rows - 1) * rowHeight;
    if (rows === 1) this.showUnits();
    _scrollview.$ScrollViewE.itemCellCount = Math.min(mostColumns, Math.ceil(this.entries.length / rows));
    // The light of arriving rewards spills over, unless there is something to scroll.
    _scrollview.$Mask.enabled = this.entries.length > mostRows * mostColumns;
    _scrollview.$ScrollViewE.initScrollview(this.entries, 'rewardItem');
    // What is scrolled to later stands there already.
    for (const entry of this.entries) entry.arriveAfter = undefined;
    _band.scaleY = 0.5;
    _band.opacity = 0;
    tween(_band).to(0.2, { scaleY: 1, opacity: 255 }, 'cubicOut').start();
    game.touch.rest(this.node);
  }

  /** Above the band, which makes room for them. */
  private showUnits(): void {
    const { _units, _band, _mask } = this.$ui;
    const units = this.entries.filter(({ id }) => unitBehind(Number(id))).slice(0, mostUnits);
    if (!units.length) return;
    _units.active = true;
    // The one on the home screen doesn't stand behind it.
    _mask.opacity = 235;
    for (const { id, arriveAfter = 0 } of units) {
      _units.addChild(arrivingUnit(AppMain.Invoke.Card.GetIconById(unitBehind(Number(id))), arriveAfter));
    }
    _band.$Widget.place = { left: 0, right: 0, centerY: -210 };
  }

  override onDestroy(): void {
    farewell.show(this.node);
  }

  _onMaskTouchEnd(): void {
    this.cbClick?.();
    this.close();
  }

  _onScrollviewTouchEnd(): void {
    this._onMaskTouchEnd();
  }
}

/** The unit that an item is; 0 for anything else. */
function unitBehind(itemId: number): number {
  const type = AppMain.Invoke.Config.getRowAttr('item', 'id', itemId, 'itemType', true);
  if (type === ItemType.unitOfStar) return unitOfItem(itemId).heroId;
  return type === ItemType.unit ? itemId : 0;
}

/**
 * A pilot whom the player knows already turns into what recruiting them costs, behind the other rewards; so does each
 * further copy of a new one. One without a count was recruited just now.
 */
function turnKnownPilots(entries: Received[]): Received[] {
  const { Config, pilotData } = AppMain.Invoke;
  const known = new Set(Object.keys(pilotData.getLastMap()));
  const copies: Received[] = [];
  const rest = entries.flatMap((entry) => {
    const { id, num } = entry;
    if (num === undefined || Config.getRowAttr('item', 'id', id, 'itemType', true) !== ItemType.pilot) return [entry];
    const isNew = !known.has(pilotKey(id));
    known.add(pilotKey(id));
    const value = Config.getRowAttr('pilot', 'id', id, 'unlock_cost') ?? [];
    const further = isNew ? num - 1 : num;
    copies.push(...range(further).flatMap(() => value.map((item) => ({ ...item }))));
    return isNew ? [{ ...entry, num: 1 }] : [];
  });
  pilotData.setLastMap(cloneDeep(pilotData.getMap(true)));
  return [...rest, ...copies];
}

/** One entry for each item, where it came first. Lists whose counts are texts stay as they are; no count is one. */
function mergeSame(entries: Received[]): Received[] {
  if (typeof entries[0]?.num !== 'number') return entries;
  const merged = new Map<number, Received>();
  for (const entry of entries) {
    const first = merged.get(Number(entry.id));
    merged.set(Number(entry.id), first ? { ...first, num: (first.num ?? 1) + (entry.num ?? 1) } : entry);
  }
  return [...merged.values()];
}
