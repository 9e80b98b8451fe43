import { Mask } from '../../../engine/draw/Mask';
import { AppMain } from '../../../foundation/AppMain';
import { color } from '../../../foundation/layout/look';
import { box, fill, has, picture, text } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import { square } from '../square';
import { openPlayerCard } from './openPlayerCard';

export interface HeadOptions {
  /** Head picture and frame: rows of the table "avatarConfig". */
  flag?: number | string;
  headFrame?: number | string;
  gender?: number | string;
  level?: number;
  showLevel?: boolean;
  userId?: number | string;
  /** A tap opens the card of the player `userId`. */
  isClickShowInfo?: boolean;
}

const heads = '$bundleRes/public/peopleHead/';

/** A player's head in its frame. */
export class headPrefab extends DataThor<HeadOptions> {
  protected override show({ flag, gender, headFrame, level = 0, showLevel = false }: HeadOptions): void {
    const { Config, Loader } = AppMain.Invoke;
    const name = flag && Config.getRowAttr('avatarConfig', 'id', flag, 'name');
    // Whoever chose no picture has the first one of their gender.
    Loader.loadSpriteFrame(heads + (name || `head${gender || 1}`), this.$ui._picture.$Sprite);
    Loader.loadSpriteFrame(`${heads}kuang${headFrame || 1}`, this.$ui._frame.$Sprite);
    this.$ui._level.active = showLevel;
    this.$ui._labLevel.$Label.string = level;
  }

  /** Without a card to open the tap belongs to whatever holds the head. */
  _onFrameTouchStart(): boolean {
    return Boolean(this.data?.isClickShowInfo);
  }

  _onFrameTouchEnd(): void {
    const { userId, isClickShowInfo } = this.data ?? {};
    if (!userId || !isClickShowInfo) return;
    openPlayerCard({ userId });
  }
}

const radius = 44;
const corners = 32;
export const circle = Array.from({ length: corners }, (_, i) => ({
  x: radius * Math.cos((i * 2 * Math.PI) / corners),
  y: radius * Math.sin((i * 2 * Math.PI) / corners),
}));

export default square(headPrefab, [
  box('round', { width: 90, height: 90, with: has(Mask, { polygon: circle }) }, [
    picture('_picture', '', { width: 90, height: 90 }),
  ]),
  picture('_frame', '', { width: 102, height: 102 }),
  fill('_level', color.ink, { bottom: -2, width: 42, height: 22, active: false }, [
    text('_labLevel', { left: 2, right: 2, size: 18, weight: 600, align: 'center' }),
  ]),
]);

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    headPrefab: headPrefab;
  }
}
