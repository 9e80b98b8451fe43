import { Emitter } from './node/Emitter';

/** Keys of a keyboard: 'down' and 'up' with the key's name ("Escape", "h", "`"). Keys typed into a text field don't arrive. */
export const keys = new Emitter();
