/*
 * A confirm dialog whose size, alignment and button label the caller can choose, with an optional
 * tick for not being asked again. The init method turns its arguments into the options of the base
 * class, while look and lineup stay here for show, leastHeight and the tick to read.
 */
import { AppMain } from '../AppMain';
import { i18nMgr } from '../i18n/i18nMgr';
import { StorageEx } from '../tools/StorageEx';
import type { LineupPlace, ToastLook } from './asToastPrefab';
import type { ConfirmOptions } from './Confirm';
import { ConfirmDialog } from './ConfirmDialog';

/** News that only ask to be read. */
const withoutChoice = ['4_activity23', '4_guild137'];
const edges = 80;

export class ToastDialog extends ConfirmDialog {
  static override get className() {
    return 'asToastPrefab';
  }

  private look: ToastLook = {};
  private lineup = '';
  private isAgreed = false;

  init(
    text: string | LineupPlace,
    params?: (string | number)[] | null,
    look?: ToastLook | null,
    onConfirm?: () => void,
    onCancel?: () => void,
  ): void {
    // Both fields are set ahead of setData, because drawing depends on them.
    this.look = look ?? {};
    this.lineup = typeof text === 'string' ? '' : `<LAN>${lineupName(text)}</LAN>`;
    const { size, maxWidth, left, btnLabel, quietKey } = this.look;
    const { _panel, _labTip, _quiet } = this.$ui;
    if (size) _panel.width = size.width;
    // An explicit maxWidth wins; otherwise a panel 500 wide leaves 420 for the text.
    const width = maxWidth ?? (size && size.width - edges);
    if (width) _labTip.$RichText.maxWidth = width;
    if (left) _labTip.$RichText.horizontalAlign = 'left';
    _quiet.active = quietKey !== undefined;
    this.setData({
      strTip: typeof text === 'string' ? text : '',
      strTipParams: params ?? [],
      strBtnR: btnLabel,
      bOneBtn: typeof text === 'string' && withoutChoice.includes(text),
      cbClickR: () => {
        // Noted before the callback, so a yes counts even if that throws.
        this.isAgreed = true;
        onConfirm?.();
      },
      cbClickL: onCancel,
    });
  }

  /** "Don't ask again" goes with a yes alone: the next tap would pay unasked. */
  override onDestroy(): void {
    const { quietKey } = this.look;
    if (quietKey && !this.isAgreed) StorageEx.set(quietKey, '');
  }

  protected override show(options: ConfirmOptions): void {
    // The base writes an empty strTip for a lineup, so the real text has to follow it.
    super.show(options);
    const { $i18nLabel } = this.$ui._labTip;
    // The enumeration commas belong to lists of several lineups.
    if (this.lineup) $i18nLabel.showPlain(i18nMgr._getLabel('4_wish124', [this.lineup]).replaceAll('、', ''));
  }

  protected override get leastHeight(): number {
    return this.look.size?.height ?? super.leastHeight;
  }

  _onQuietTouchEnd(): void {
    const { _tick } = this.$ui;
    _tick.active = !_tick.active;
    // Ticking stores the server's time at once, unticking an empty text; onDestroy empties it
    // again unless the answer was yes.
    StorageEx.set(this.look.quietKey ?? '', _tick.active ? AppMain.Invoke.userData.getServerTime() : '');
  }
}

/** Scenes and modes as the saved lineups are keyed by. */
function lineupName({ scene, mode }: LineupPlace): string {
  // Scene 1 ignores the mode; scene 3 has its own name in mode 1 only, and everything else shares
  // the last.
  if (scene === 1) return '4_wish125';
  return scene === 3 && mode === 1 ? '4_wish126' : '4_wish127';
}
