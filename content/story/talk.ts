import { foe } from '../enemies';
import { type Text, texts } from '../languages/texts';

export type Mood = 'calm' | 'fierce' | 'glad' | 'shaken';
/** In a bubble above the head. */
export type Sign = '!' | '?' | 'sweat' | 'anger' | 'gloom';

export interface Line {
  /** The speaker's face, as art/people has it; a number is a pilot, a unit or a monster. */
  face: string;
  /** Language key of the speaker's name. */
  name: string;
  mood: Mood;
  /** "{0}" is the player's name. */
  words: Text;
  sign?: Sign;
  /** The place shakes, or the speaker does. */
  shakes?: 'place' | 'speaker';
}

export interface Talk {
  /** The picture behind the speakers. */
  place: string;
  lines: Line[];
}

export const talk = (place: string, ...lines: Line[]): Talk => ({ place, lines });

const speaker =
  (face: string, name = `talk_${face}`) =>
  (mood: Mood, words: Text, sign?: Sign, shakes?: Line['shakes']): Line => ({ face, name, mood, words, sign, shakes });
const pilot = (id: number) => speaker(`${id}`, `pilot_${id}`);
const monster = (id: number) => speaker(`${id}`, `monster_${id}`);

/** The player, who always stands on the left; all others stand on the right. */
export const you = speaker('player');
export const chief = speaker('chief');

/** The Black Engine's. */
export const envoy = speaker('envoy');
export const bookkeeper = speaker('bookkeeper');
/** Crystal Core's, who lends no paper without a signature. */
export const archivist = speaker('archivist');
/** The Beam Net's, who has something for everybody. */
export const seller = speaker('seller');
/** The Sub-Reactor's. */
export const courier = speaker('courier');
export const cook = speaker('cook');
/** Light Frame's. */
export const gardener = speaker('gardener');
/** Who brings lunch, everywhere, also past doors that nobody gets past. */
export const lunchBoy = speaker('lunchBoy');
export const mite = monster(foe.rustMite);
export const auditor = monster(foe.auditor);
export const oldIron = monster(foe.oldIron);
export const landlord = monster(foe.landlord);

export const tamar = pilot(7001);
export const deng = pilot(7002);
export const vika = pilot(7003);
export const minh = pilot(7004);
export const corvin = pilot(7005);
export const rocha = pilot(7006);
export const ilsa = pilot(7007);
export const baili = pilot(7008);

export const names = texts({
  talk_player: ['{0}', '{0}', '{0}'],
  talk_chief: ['甲板长', 'Deck Chief', 'Trưởng boong'],
  talk_envoy: ['黑擎代表', 'The Envoy', 'Đại diện'],
  talk_bookkeeper: ['会计', 'The Bookkeeper', 'Kế toán'],
  talk_archivist: ['档案员', 'The Archivist', 'Thủ thư'],
  talk_courier: ['信使', 'The Courier', 'Người đưa tin'],
  talk_cook: ['厨师长', 'Head Cook', 'Bếp trưởng'],
  talk_gardener: ['园丁', 'The Gardener', 'Người làm vườn'],
  talk_lunchBoy: ['送饭的小伙子', 'The Lunch Boy', 'Cậu giao cơm'],
  talk_seller: ['推销员', 'The Saleswoman', 'Cô bán hàng'],
});
