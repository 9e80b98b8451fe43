/*
 * Lets one of the server's own captains shout every six seconds in each zone where a tournament is
 * running and somebody online is watching. The words follow from the time alone, so all zones get
 * the same ones at once, while the captain is picked at random.
 */
import { shouts } from '../../../content/languages/shouts';
import { moment } from '../../Agenda';
import { Random } from '../../battle/Random';
import { hearersOf } from '../../social/friendships';
import { stageOf } from './schedule';
import { stands } from './stands';
import { tournaments } from './tournament';

const pause = 6000;
const words = Object.entries(shouts);

/** Nobody hears one again before all others were shouted. */
function shoutAt(time: number): (typeof words)[number] {
  const number = Math.floor(time / pause);
  // With 10 shouts, number 23 is the fourth of turn 2. The turn seeds the order, so it stays the
  // same until all were used.
  const turn = Math.floor(number / words.length);
  return Random.of('shouts', turn).some(words, words.length)[number % words.length];
}

/** As long as somebody watches, the server's own captains can't keep quiet. */
moment(
  'elite shouts',
  (after) => after + pause,
  async (hand) => {
    const { game, now, random } = hand;
    for (const [zone, { start, watchers }] of hand.shared.lookAll(stands)) {
      const present = watchers.filter((userId) => game.isOnline(userId));
      const isRunning =
        stageOf(start, now).status !== -1 && Object.keys(hand.shared.look(tournaments, zone)!.field).length;
      if (!present.length || !isRunning) continue;
      // In a zone of several servers, the first watcher present decides whose captains shout.
      const gameId = game.briefs.get(present[0])!.gameId;
      const [captain] = random.some(game.captains.crewOf(gameId), 1);
      const [key, [, content]] = shoutAt(now);
      const { userId, nickname } = captain;
      hand.tellOthers(await hearersOf(hand, present, userId), 'on_pve_elite_chat_change', {
        chatRecord: { userId, nickname, content, key },
      });
    }
  },
  { isFleeting: true },
);
