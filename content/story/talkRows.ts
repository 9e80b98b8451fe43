import { foe } from '../enemies';
import type { CampaignTalkRow } from '../tables/campaign';
import type { Line, Mood, Sign, Talk } from './talk';

const signs: Record<Sign, string> = {
  '!': 'gantanhao',
  '?': 'wenhao',
  sweat: 'liuhan',
  anger: 'shengqi',
  gloom: 'heixian',
};

/** Small ones have their head further down, and the sign with it. */
const signPlaces: Record<string, [number, number]> = { [foe.rustMite]: [40, -250] };

/** The client gives the player's own face in its place. */
const PLAYER = '10001';

/** The rows of a conversation: the player on the left, on the right whoever spoke there last. */
export function talkRows(id: number, { place, lines }: Talk): CampaignTalkRow[] {
  const isPlayer = (line: Line) => line.face === 'player';
  const moods: Record<string, Mood> = {};
  let other = lines.find((line) => !isPlayer(line));
  return lines.map((line, index) => {
    const isLeft = isPlayer(line);
    const isNew = index === 0 || (!isLeft && line.face !== other?.face);
    if (!isLeft) other = line;
    moods[line.face] = line.mood;
    const sign = line.sign ? signs[line.sign] : '0';
    return {
      id,
      order_id: index + 1,
      desc: `talk_${id}_${index + 1}`,
      pos: Number(!isLeft),
      talk_pic: place,
      plot_pic: '',
      npc_name_left: 'talk_player',
      npc_name_right: other?.name ?? '',
      npc_spine_left: `halfPic_${PLAYER}_${moods.player ?? 'calm'}`,
      npc_spine_right: other ? `halfPic_${other.face}_${moods[other.face] ?? 'calm'}` : '0',
      npc_feel_left: isLeft ? sign : '0',
      npc_feel_right: isLeft ? '0' : sign,
      npc_feel_offset_left: [0, 0],
      npc_feel_offset_right: signPlaces[other?.face ?? ''] ?? [0, 0],
      offset_left: [110, 0],
      offset_right: [0, 0],
      npc_insert: Number(isNew),
      npc_shack: Number(line.shakes === 'speaker'),
      shack: Number(line.shakes === 'place'),
    };
  });
}
