import { battle3dSpine } from './battle3dSpine';

/** A picture that plays over the stage, or on the dark sheet behind the units. */
export class battle3dMaskSpine extends battle3dSpine {}
