import { AppMain } from '../AppMain';
import type { HelpDialog } from './HelpDialog';

export interface HelpOptions {
  strTitle: string;
  /** The title is a language key, not a text. */
  isI18nTitle?: boolean;
  strText: string;
  isI18nText?: boolean;
}

/** Explains a feature: a title and a longer text to scroll. */
export class Help {
  static show(options: HelpOptions): void {
    AppMain.Invoke.Loader.loadPrefab('public/prefabs/Help', 'Canvas', (node) => {
      node.getComponent<HelpDialog>('Help')?.setData(options);
    });
  }
}
