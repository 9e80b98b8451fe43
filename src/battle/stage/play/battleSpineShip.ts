import { Component } from '../../../engine/node/Component';

/** Marks the figure of a mother ship: the camera of its skills counts from where it hangs. */
export class battleSpineShip extends Component {}
