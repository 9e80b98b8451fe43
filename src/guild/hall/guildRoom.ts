/*
 * Builds the rooms of the guild house and shows their state. roomAt turns an entry of `places`
 * into a pressable widget with a highlight and a plate; the hall then passes each room a RoomState
 * through setData, and show puts it on the plate. A press lights the room, and its release calls
 * the `enter` that came with the state. Large and small rooms share this path and the names of
 * their nodes, and differ in the plate and in what a badge covers.
 */
import { tween, tweens } from '../../engine/time/Tween';
import { Button } from '../../engine/ui/Button';
import { dots, progressBar, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  fill,
  framed,
  has,
  type Piece,
  picture,
  placed,
  text,
  whole,
  widget,
} from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import type { Line } from '../../home/items/rewards/claimRow';
import { places, type RoomName, type RoomPlace } from './places';

export interface RoomState {
  /** What goes on there, when nothing waits. */
  state?: Line;
  /** What waits for the player: it takes the line, with a red dot. */
  badge?: string | null;
  /** How much of something is left. */
  share?: number;
  /**
   * Added by the hall when it passes the state on; roomStates leaves it out.
   */
  enter(): void;
}

/**
 * One swing to both sides in degrees, ending upright so that the next round starts from there.
 */
const shake = [12, 0, -12, 0];

/** A room of the guild's house: room and plate are one way in. */
export class guildRoom extends DataThor<RoomState> {
  override start(): void {
    super.start();
    this.shakeBadge();
  }

  /**
   * The line has one text: the badge if there is one, else the state with its parameters, else
   * nothing. A badge of null or an empty string counts as none. The bar is hidden only when
   * `share` is undefined; a share of 0 still shows it, empty.
   */
  protected override show({ state, badge, share }: RoomState): void {
    const { _labState, _badge, _share } = this.$ui;
    _badge.active = Boolean(badge);
    _labState.$i18nLabel.init(badge || state?.[0] || '', badge ? [] : [...(state?.[1] ?? [])]);
    _labState.$Label.color = badge ? color.amber : '#b9d3e0';
    _share.active = share !== undefined;
    _share.$ProgressBar.progress = share ?? 0;
  }

  /** Whoever overlooks a dot sees it move. */
  private shakeBadge(): void {
    const { _badge } = this.$ui;
    // After 5 seconds of rest come four steps of 0.08 and four of 0.05 seconds, so a round lasts
    // 5.52 seconds.
    const run = tween(_badge).delay(5);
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

  /**
   * Before the first setData there is no data, and a press only lights the room.
   */
  _onTouchEnd(): void {
    this.light(0, 0.4);
    this.data?.enter();
  }

  private light(opacity: number, seconds: number): void {
    const { _light } = this.$ui;
    // A quick tap would otherwise leave the fade in and the fade out pulling at the same opacity.
    tweens.stop(_light);
    tween(_light).to(seconds, { opacity }).start();
  }
}

/** On its plate what waits takes the place of the name. */
export class guildSmallRoom extends guildRoom {
  /**
   * Name and state line lie on the same spot of a small plate. That works because roomStates gives
   * small rooms no `state`, so the line has words only while a badge hides the name.
   */
  protected override show(room: RoomState): void {
    super.show(room);
    this.$ui._labName.active = !room.badge;
  }
}

const [plateHeight, smallHeight] = [56, 44];
const corner = { right: -5, top: -5, width: 16, height: 16 };

const sign = (icon: string): Piece[] => [
  fill('sign', '#244b62', { left: 1, top: 12, bottom: 1, width: 45, opacity: 136 }),
  picture('icon', `ui/icon/${icon}`, { left: 9, width: 28, height: 28, color: color.cyan }),
];

const largePlate = ({ icon, key }: RoomPlace): Piece[] => [
  ...sign(icon),
  text('name', { key, left: 57, right: 8, top: 7, size: 19, bold: true }),
  text('_labState', { left: 57, right: 8, bottom: 7, size: 16, weight: 600 }),
  progressBar('_share', { left: 57, right: 14, bottom: 4, height: 4, active: false }),
];

/**
 * Without an icon the name moves to the middle and is dimmed. The bar is never needed by the
 * present small rooms but must exist, since the inherited show sets it.
 */
function smallPlate({ icon, key }: RoomPlace): Piece[] {
  const words = { left: icon ? 40 : 6, right: 6, size: 17, weight: 600, align: icon ? 'left' : 'center' } as const;
  return [
    picture('icon', icon && `ui/icon/${icon}`, { left: 10, width: 24, height: 24, color: color.cyan }),
    text('_labName', { key, ...words, color: icon ? color.text : color.dim }),
    text('_labState', words),
    progressBar('_share', { active: false }),
  ];
}

/** A room with its plate, where the house has it. */
export function roomAt(name: RoomName): Piece {
  const place: RoomPlace = places[name];
  const [left, top, width, height] = place.room;
  const [middle, plateTop, plateWidth] = place.plate;
  const tall = place.isSmall ? smallHeight : plateHeight;
  // The widget must span both room and plate, as either may reach further. For the war, the room
  // runs from 850 to 1056 and the plate from 840 to 1066, so the widget starts at 840 and is 226
  // wide.
  const [from, to] = [Math.min(left, middle - plateWidth / 2), Math.max(left + width, middle + plateWidth / 2)];
  // From here on places count from the widget's own corner: the war's plate sits at left 0 and top
  // 250 - 100 = 150, and its lower edge at 206 sets the widget's height, as the room is only 162
  // high.
  const plate = { left: middle - plateWidth / 2 - from, top: plateTop - top, width: plateWidth, height: tall };
  // A pressed scale of 1 keeps the size unchanged; the highlight answers the press instead.
  const room = widget(
    place.isSmall ? guildSmallRoom : guildRoom,
    to - from,
    Math.max(height, plateTop + tall - top),
    [
      fill('_light', '#ffffff', { left: left - from, top: 0, width, height, opacity: 0 }),
      framed('plate', 'ui/panel', plate, [
        ...(place.isSmall ? smallPlate(place) : largePlate(place)),
        box('_badge', { ...corner, active: false }, [picture('dot', 'ui/dot', whole)]),
        ...(place.kind ? [box('waiting', { ...corner, with: dots(place.kind) }, [redDot({ top: 0 })])] : []),
      ]),
    ],
    { with: has(Button, { pressedScale: 1 }) },
  );
  // The hall finds the room by this name, so the prefix has to match the one in showRoom.
  return placed(`_room_${name}`, room, { left: from, top });
}
