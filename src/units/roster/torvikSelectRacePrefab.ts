/*
 * Class and layout use the same prefix and count, which gives toggles `_toggleRace_1` to
 * `_toggleRace_6` and no sign for all jointly.
 */
import { TypeMenu } from './TypeMenu';
import { typeMenu } from './typeMenus';

export class torvikSelectRacePrefab extends TypeMenu {
  protected readonly count = 6;
  protected readonly toggle = '_toggleRace_';
  protected readonly announces = 'setSelectRace';
}

export default typeMenu(torvikSelectRacePrefab, '_toggleRace_', 'race/', 6);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    torvikSelectRacePrefab: torvikSelectRacePrefab;
  }
}
