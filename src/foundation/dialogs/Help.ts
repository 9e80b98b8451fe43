import { popup, scrollArea } from '../layout/controls';
import { column, richText, screen, whole } from '../layout/pieces';
import { openPopup } from '../loader/openPopup';
import { HelpDialog } from './HelpDialog';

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
    openPopup<HelpDialog>('public/prefabs/Help', options);
  }

  /** Title and text by their keys. */
  static i18nShow(strTitle: string, strText: string): void {
    Help.show({ strTitle, isI18nTitle: true, strText, isI18nText: true });
  }
}

export default screen(HelpDialog, [
  popup('', { width: 760, height: 500 }, [
    scrollArea(
      '_scrollview',
      whole,
      column('_words', { fit: true, width: 712, align: 'start' }, [richText('_labText', { size: 20, maxWidth: 700 })]),
    ),
  ]),
]);
