import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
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
  static override readonly className: string = 'headPrefab';

  protected override show({ flag, gender, headFrame, level = 0, showLevel = false }: HeadOptions): void {
    const { Config, Loader } = AppMain.Invoke;
    const name = flag && Config.getRowAttr('avatarConfig', 'id', flag, 'name');
    // Whoever chose no picture has the first one of their gender.
    Loader.loadSpriteFrame(heads + (name || `head${gender || 1}`), this.$ui._picture.$Sprite);
    Loader.loadSpriteFrame(`${heads}kuang${headFrame || 1}`, this.$ui._frame.$Sprite);
    this.$ui._level.active = showLevel;
    this.$ui._labLevel.$Label.string = String(level);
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

declare module '../../engine/node/Component' {
  interface ComponentNames {
    headPrefab: headPrefab;
  }
}
