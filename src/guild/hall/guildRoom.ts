import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { color } from '../../foundation/layout/look';
import { DataThor } from '../../foundation/ui/DataThor';
import type { Line } from '../../home/items/claimRow';

export interface RoomState {
  /** What goes on there, when nothing waits. */
  state?: Line;
  /** What waits for the player: it takes the line, with a red dot. */
  badge?: string | null;
  /** How much of something is left. */
  share?: number;
  /** Nobody has moved in yet. */
  isDark?: boolean;
  enter(): void;
}

const shake = [12, 0, -12, 0];

/** A room of the guild's house: room and plate are one way in. */
export class guildRoom extends DataThor<RoomState> {
  static override readonly className: string = 'guildRoom';

  override start(): void {
    super.start();
    this.shakeBadge();
  }

  protected override show({ state, badge, share, isDark = false }: RoomState): void {
    const { _labState, _badge, _share, _dark } = this.$ui;
    _dark.active = isDark;
    _badge.active = Boolean(badge);
    if (_labState) {
      _labState.$i18nLabel.init(badge || state?.[0] || '', badge ? [] : [...(state?.[1] ?? [])]);
      _labState.$Label.color = badge ? color.amber : '#b9d3e0';
    }
    if (_share) {
      _share.active = share !== undefined;
      _share.$ProgressBar.progress = share ?? 0;
    }
  }

  /** Whoever overlooks a dot sees it move. */
  private shakeBadge(): void {
    const { _badge } = this.$ui;
    const run = tween<Node>(_badge).delay(5);
    for (const seconds of [0.08, 0.05]) for (const angle of shake) run.to(seconds, { angle });
    run.forever().start();
  }

  /** A pressed room lights up. */
  _onTouchStart(): void {
    this.light(40, 0.1);
  }

  _onTouchCancel(): void {
    this.light(0, 0.1);
  }

  _onTouchEnd(): void {
    this.light(0, 0.4);
    this.data?.enter();
  }

  private light(opacity: number, seconds: number): void {
    const { _light } = this.$ui;
    tweens.stop(_light);
    tween<Node>(_light).to(seconds, { opacity }).start();
  }
}
