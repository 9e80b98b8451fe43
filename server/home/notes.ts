import { FrameCode } from '../../src/net/connection/frames';
import { feature, refuse } from '../feature';
import { findAnswer } from '../players/lastAnswers';

const mostBytes = 32 * 1024;
const fits = (part: object) => JSON.stringify(part).length <= mostBytes;

/** Small things that the client keeps on the server, the guide's progress among them, and what it has missed. */
export const notes = feature({
  'game.userHandler.getClientData': ({ notes }, { key }) => ({
    data: Object.fromEntries(key.filter((name) => Object.hasOwn(notes, name)).map((name) => [name, notes[name]])),
  }),

  'game.userHandler.setClientData': ({ notes }, { data }) => {
    // Before the work: to take thousands of them over takes long.
    if (!fits(data)) throw refuse(FrameCode.badMessage);
    for (const [name, value] of Object.entries(data)) {
      if (value === null) delete notes[name];
      else if (name !== '__proto__') notes[name] = value;
    }
    if (!fits(notes)) throw refuse(FrameCode.badMessage);
    return {};
  },

  'game.userHandler.findAnswer': (player, { key }) => ({ answer: findAnswer(player, key) }),
});
