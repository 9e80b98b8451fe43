import { PathModel } from '../world/PathModel';

/** Missiles that are solid bodies; they are there before the first one flies. */
export const missileModels = ['missile001', 'missile002', 'missile003'].map((name) => `effect3DMissile/${name}`);

/** The body of a missile, its nose towards +x. */
export class battle3dDaodan extends PathModel {}
