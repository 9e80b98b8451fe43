/*
 * Shows the notice board as a popup. On start it requests the notices, sorts them and shows the
 * first; a tap on a tab calls back into the same path with another notice. Panes are kept per
 * notice, so a notice is laid out once and later only switched on or off.
 */
import { sortBy } from 'es-toolkit';
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { list, popup } from '../../foundation/layout/controls';
import { box, clipped, picture, screen } from '../../foundation/layout/pieces';
import { AppConst } from '../../foundation/settings/AppConst';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import type { Notice, NoticeBoard } from '../protocol';
import createPane, { type noticeConcent } from './noticeConcent';
import noticePrefabTab from './noticePrefabTab';

export interface NoticeTab {
  notice: Notice;
  /**
   * Fixed when the tab is built, so a new choice needs a new set of tabs.
   */
  isChosen: boolean;
  choose(): void;
}

/** The notice board: titles on the left, the chosen notice on the right. */
export class noticePrefab extends Thor {
  private notices: Notice[] = [];
  /** Each notice's pane is built when it is first read. */
  private readonly panes = new Map<Notice, Node>();

  override start(): void {
    const { AudioMgr, Http } = AppMain.Invoke;
    AudioMgr.playSound('common_enter');
    Http.getRequest(`${AppConst.HTTP_URL_HEAD}/api/get_notice_board`, {}, (answer) => this.fill(answer));
  }

  @isComponentValid
  private fill(board?: NoticeBoard): void {
    // A missing answer or another code leaves the popup without tabs and text.
    if (board?.code !== 200) return;
    // A notice without `sort` counts as 1: the values 2, none, 0 come out as 0, none, 2.
    this.notices = sortBy(board.message, [({ sort }) => sort ?? 1]);
    if (this.notices.length) this.show(this.notices[0]);
  }

  private show(chosen: Notice): void {
    const tabs = this.notices.map(
      (notice): NoticeTab => ({ notice, isChosen: notice === chosen, choose: () => this.show(notice) }),
    );
    this.$ui._tabs.$ScrollViewE.initScrollview(tabs, 'noticePrefabTab');
    const shown = this.panes.get(chosen) ?? this.addPane(chosen);
    // A pane added just now is already in the map, so exactly one pane stays active.
    for (const pane of this.panes.values()) pane.active = pane === shown;
    shown.getComponent<noticeConcent>('noticeConcent')?.scrollToTop();
  }

  private addPane(notice: Notice): Node {
    const pane = createPane();
    this.panes.set(notice, pane);
    this.$ui._content.addChild(pane);
    // Filled only here, because `setData` adds labels to those already there.
    pane.getComponent<noticeConcent>('noticeConcent')?.setData(notice.content);
    return pane;
  }
}

export default screen(noticePrefab, [
  popup('ui_news', { width: 880, height: 480 }, [
    list('_tabs', { left: 0, top: 0, bottom: 0, width: 240, cell: noticePrefabTab }),
    clipped('banner', { left: 272, right: 0, top: 0, height: 132 }, [
      picture('art', 'ui/bg/login', { width: 1020, height: 576, centerX: 0, centerY: -66 }),
    ]),
    box('_content', { left: 272, right: 0, top: 152, bottom: 0 }),
  ]),
]);
