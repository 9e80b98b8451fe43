import { track } from '../../art/sounds/sounds';

/** A process that writes one piece of music, for `songs.ts`. */
process.send!(await track(process.argv[2]));
