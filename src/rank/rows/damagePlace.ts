import { Sprite } from '../../engine/draw/Sprite';
import { color } from '../../foundation/layout/look';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { isOwn, type RankEntry } from '../records';

interface Place {
  entry: RankEntry | undefined;
  /** Of what the best has done. */
  share: number;
}

/** What somebody has done, as a bar behind the name. */
export class damagePlace extends DataThor<Place> {
  static override readonly className: string = 'damagePlace';

  protected override show({ entry, share }: Place): void {
    const { $ui } = this;
    $ui._full.active = Boolean(entry);
    $ui._empty.active = !entry;
    if (!entry) return;
    const own = isOwn(entry);
    $ui._bar.$ProgressBar.progress = share;
    $ui._bar.getChildByName('bar')!.getComponent(Sprite)!.color = own ? color.cyan : color.amber;
    $ui._labPlace.$Label.string = String(entry.rank);
    $ui._labPlace.$Label.color = entry.rank <= 3 ? color.amber : color.dim;
    $ui._head.$headPrefab.setData({ ...entry, isClickShowInfo: true });
    $ui._labName.$i18nLabel.showPlain(entry.nickname ?? '');
    $ui._labName.$Label.color = own ? color.cyan : color.text;
    $ui._labDamage.$Label.string = CoinTool.overLength(entry.integral ?? 0);
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    damagePlace: damagePlace;
  }
}
