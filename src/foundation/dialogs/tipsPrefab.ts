import { ask, type ConfirmOptions } from './Confirm';

export interface TipsOptions extends ConfirmOptions {
  /** The item that a yes costs. */
  itemId?: number | string;
}

/** Asks a yes or a no and shows what the yes costs. */
export class tipsPrefab {
  static show(options: TipsOptions): void {
    ask('mainScene/prefabs/commonPrefab/tipsPrefab', options);
  }
}
