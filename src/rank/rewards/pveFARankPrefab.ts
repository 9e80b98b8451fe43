import { whole } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { bandPopup } from './bandPopup';
import { bandsOf, type RankRewardRow } from './bandsOf';

/** What the places of a mode's ranking bring, as a popup or as a part of another one. */
export class pveFARankPrefab extends DataThor<string> {
  private readonly known = new Map<string, RankRewardRow[]>();

  protected override show(kind: string): void {
    const bands = this.known.get(kind) ?? bandsOf(kind);
    this.known.set(kind, bands);
    this.$ui._bands.$ScrollViewE.initScrollview(bands, 'pvpPointsRaceRewardItem');
    this.$ui._bands.$ScrollViewE.scrollToIndex(0);
  }

  /** The list alone fills its place. */
  layInto(): void {
    this.$ui._frame.active = false;
    this.$ui._bands.$Widget.place = whole;
  }
}

export default bandPopup(pveFARankPrefab);
