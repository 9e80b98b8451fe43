/*
 * Class and layout use the same prefix and count, which gives toggles `_toggleJob_1` to
 * `_toggleJob_5` and no sign for all.
 */
import { TypeMenu } from './TypeMenu';
import { typeMenu } from './typeMenus';

export class torvikSelectJobPrefab extends TypeMenu {
  protected readonly count = 5;
  protected readonly toggle = '_toggleJob_';
  protected readonly announces = 'setSelectJob';
}

export default typeMenu(torvikSelectJobPrefab, '_toggleJob_', 'job/', 5);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    torvikSelectJobPrefab: torvikSelectJobPrefab;
  }
}
