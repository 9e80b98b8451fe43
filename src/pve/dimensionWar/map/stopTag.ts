import { Button } from '../../../engine/ui/Button';
import { AppMain } from '../../../foundation/AppMain';
import { color } from '../../../foundation/layout/look';
import { framed, has, picture, row, text, whole, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import type { Line } from '../../../home/items/rewards/claimRow';

export interface StopTag {
  icon: string;
  /** What it is, or the name of who waits there. */
  name: Line | { text: string };
  brings: Line;
  /** Stars that it may bring. */
  stars: number;
}

/** A tag is touched as often as the stop that it stands for. */
type TagOnMap = StopTag & { go(): void };

/** What a stop within reach is, and what it brings. */
export class stopTag extends DataThor<TagOnMap> {
  protected override show({ icon, name, brings, stars }: StopTag): void {
    const { _icon, _labName, _labBrings, _stars } = this.$ui;
    AppMain.Invoke.Loader.loadSpriteFrame(`ui/icon/${icon}`, _icon.$Sprite);
    if ('text' in name) _labName.$i18nLabel.showPlain(name.text);
    else _labName.$i18nLabel.init(...name);
    _labBrings.$i18nLabel.init(...brings);
    _stars.active = stars > 0;
  }

  _onTouchEnd(): void {
    this.data?.go();
  }
}

const star = (name: string) => picture(name, '$bundleRes/public/preload/star1/da', { width: 20, height: 20 });

const pieces = [
  framed('ground', 'ui/panelOn', whole),
  picture('_icon', '', { left: 10, width: 28, height: 28, color: color.cyan }),
  text('_labName', { left: 46, right: 6, top: 6, size: 18, bold: true }),
  text('_labBrings', { left: 46, right: 52, bottom: 5, size: 16, weight: 600, color: color.synced }),
  row('_stars', { right: 6, bottom: 6, width: 42, height: 20, gap: 1, justify: 'end' }, [star('one'), star('two')]),
];

/** A captain's name fits. */
export const tagWidth = 200;

export const stopTagPiece = widget(stopTag, tagWidth, 54, pieces, { with: has(Button) });
