/*
 * Shows one child of `_pages` at a time. Opening, before and next all go through turnTo, so the
 * stored page, the visible child and the buttons agree. Being destroyed emits DPLINE_HELP, whether
 * or not the last page was reached.
 */
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { Thor } from '../../foundation/ui/Thor';

/** How a game is played, page by page. */
export class gameHelp extends Thor {
  private page = 0;

  override start(): void {
    this.turnTo(0);
  }

  override onDestroy(): void {
    Event.emit(EventKeyEnum.DPLINE_HELP);
  }

  _onBtn_beforeTouchEnd(): void {
    this.turnTo(this.page - 1);
  }

  _onBtn_nextTouchEnd(): void {
    this.turnTo(this.page + 1);
  }

  _onBtn_doneTouchEnd(): void {
    this.close();
  }

  private turnTo(page: number): void {
    const { _pages, _btn_before, _btn_next, _btn_done } = this.$ui;
    const last = _pages.children.length - 1;
    this.page = page;
    _pages.children.forEach((each, index) => {
      each.active = index === page;
    });
    // Hidden buttons keep `page` in range: of three pages, 0 offers next, 2 offers before and
    // done.
    _btn_before.active = page > 0;
    _btn_next.active = page < last;
    _btn_done.active = page === last;
    AppMain.Invoke.AudioMgr.playSound('torvikUIMove');
  }
}
