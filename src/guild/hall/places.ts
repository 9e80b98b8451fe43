import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';

/** A room of the guild's house, and the plate over its sill, where the picture of 1280 by 720 has them. */
export interface RoomPlace {
  room: readonly [left: number, top: number, width: number, height: number];
  /** Its middle, its upper edge and how wide it is. */
  plate: readonly [middle: number, top: number, width: number];
  icon: string;
  /** Language key of its name. */
  key: string;
  /** Rooms of less weight have one line only. */
  isSmall?: true;
  /** Its red dot, where the hall doesn't count what waits. */
  kind?: Kind;
}

export const places = {
  council: { room: [506, 86, 330, 176], plate: [671, 250, 208], icon: 'guild', key: '7_guild1' },
  war: { room: [850, 100, 206, 162], plate: [953, 250, 226], icon: 'flag', key: '7_guild6' },
  gifts: { room: [1070, 144, 132, 118], plate: [1136, 250, 116], icon: 'gift', key: '7_guild5', isSmall: true },
  lab: {
    room: [318, 168, 174, 178],
    plate: [405, 334, 170],
    icon: 'lab',
    key: '6_reform_10027',
    kind: Kind.GUILDLABREFORMBYTYPEALL,
  },
  shop: { room: [340, 408, 152, 124], plate: [416, 516, 144], icon: 'shop', key: '7_guild2', isSmall: true },
  cellar: { room: [506, 316, 400, 300], plate: [706, 548, 276], icon: 'boss', key: '4_guild119' },
  dock: { room: [920, 316, 330, 138], plate: [1085, 440, 236], icon: 'compass', key: '9_guild_8' },
  office: { room: [920, 504, 110, 78], plate: [975, 564, 112], icon: 'report', key: '7_guild187', isSmall: true },
  twisted: { room: [1042, 504, 98, 78], plate: [1091, 564, 108], icon: '', key: '7_guild3', isSmall: true },
  bounties: { room: [1152, 504, 98, 78], plate: [1201, 564, 98], icon: '', key: '7_guild4', isSmall: true },
} as const satisfies Record<string, RoomPlace>;

export type RoomName = keyof typeof places;
