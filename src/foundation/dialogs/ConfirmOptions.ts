/** What a confirm dialog says and does. Texts are language keys. */
export interface ConfirmOptions {
  strTip?: string;
  strTipParams?: (string | number)[];
  strBtnL?: string;
  strBtnR?: string;
  /** Only the right button, in the middle. */
  bOneBtn?: boolean;
  bNotBtn?: boolean;
  cbClickL?: () => void;
  cbClickR?: () => void;
  /** Above everything, whatever is open already. */
  isModal?: boolean;
}
