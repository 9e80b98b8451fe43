import { track } from '../../art/sounds/sounds';

/** A process that writes one piece of music, for `songs.ts`. It stays until that has gone out, or its server has ended. */
process.channel?.ref();
const file = process.connected && (await track(process.argv[2]));
const leave = () => process.connected && process.disconnect();
if (file && process.connected) process.send!(file, leave);
