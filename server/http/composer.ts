import { track } from '../../art/sounds/sounds';

/** A process that writes one piece of music, for `songs.ts`. It stays until that has gone out. */
process.channel!.ref();
process.send!(await track(process.argv[2]), () => process.disconnect());
