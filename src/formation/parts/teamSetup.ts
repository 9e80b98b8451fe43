/*
 * Shows the ship tech, tactic and two robots of the current team on four buttons, and opens the
 * popup where they are changed. showTeam reads the team from CurEmbattleMgr and passes each id to
 * showIcon. The taps all end in `open`, differing in the tab they ask for. When the popup reports
 * its closing by event, showTeam runs again, so the buttons catch up without the popup knowing
 * them.
 */
import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import type { Node } from '../../engine/node/Node';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { clipped, dressed, framed, has, type Piece, picture, row, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { CurEmbattleMgr } from '../CurEmbattleMgr';
import type { battleCfgCarrier } from '../carrier/battleCfgCarrier';

const popup = 'battleScene/prefabs/battleCfgCarrier/battleCfgCarrier';
/**
 * The keys are node names: `start` uses them to find the buttons, so they have to match the names
 * given in the layout below.
 */
const kinds = {
  _btnCfgShip: Kind.EmbattleShip,
  _btnCfgTactics: Kind.EmbattleTactics,
  _btnCfgSupport1: Kind.EmbattleSupport1,
  _btnCfgSupport2: Kind.EmbattleSupport2,
};

/** What a team takes along besides its units: the ship's combat tech, a tactic and two robots. */
export class teamSetup extends Thor {
  override start(): void {
    for (const [button, kind] of Object.entries(kinds)) this.$ui[button].$Reminder.refreshReminder(kind);
    // Listens for later changes; the first showTeam is left to whoever owns the widget.
    Event.on(EventKeyEnum.battleCfg_close, this.showTeam, this);
  }

  showTeam(): void {
    const queue = CurEmbattleMgr.getCurEmbattleQueueId();
    const { techId, tacticsType, reinforceIdList } = CurEmbattleMgr.getCurBattleDataByQueueId(queue);
    const { _btnCfgShip, _btnCfgTactics, _btnCfgSupport1, _btnCfgSupport2 } = this.$ui;
    showIcon(_btnCfgShip, '$bundleRes/public/iconEmbattle/openShipCfg/iconTech', techId);
    showIcon(_btnCfgTactics, '$bundleRes/public/img/tacticsIcon/embattleTactics', tacticsType);
    showIcon(_btnCfgSupport1, 'mainScene/img/reinforce/icon/', reinforceIdList[0]);
    showIcon(_btnCfgSupport2, 'mainScene/img/reinforce/icon/', reinforceIdList[1]);
    // Tells listeners of the tech at every refresh, also when it is null.
    Event.emit(EventKeyEnum.motherShip_setTechId, { teamId: 1, techId });
  }

  _onBtnCfgShipTouchEnd(): void {
    this.open();
  }

  _onBtnCfgTacticsTouchEnd(): void {
    this.open('tactics');
  }

  _onBtnCfgSupport1TouchEnd(): void {
    this.open('support');
  }

  /**
   * Opens the same tab as the first robot's button; which of the two was tapped is not passed on.
   */
  _onBtnCfgSupport2TouchEnd(): void {
    this.open('support');
  }

  private open(tab?: 'tactics' | 'support'): void {
    AppMain.Invoke.Loader.loadPrefab(popup, 'Canvas', (node) => {
      // Without a tab, as for the ship, the popup stays on the one it opens with.
      if (tab) node.getComponent<battleCfgCarrier>('battleCfgCarrier')?.switchShow(tab);
    });
  }
}

/** Without a choice the button shows what could be chosen there. */
function showIcon(button: Node, path: string, id: number | null): void {
  // The picture lies inside `window`, while `none` is a direct child of the button, hence the two
  // ways of looking them up.
  const icon = button.find('choice')!;
  // Null alone means that nothing was chosen; an id of 0 would be shown like any other.
  icon.active = id !== null;
  button.getChildByName('none')!.active = id === null;
  if (id !== null) AppMain.Invoke.Loader.loadSpriteFrame(path + id, icon.$Sprite);
}

const choice = (name: string, sign: string, width: number, height = width): Piece =>
  framed(
    name,
    'ui/panel',
    dressed({ width: 64, height: 48 }, (node) => {
      has(Button)(node);
      // `start` calls refreshReminder on this component, so a button without it would break there.
      has(Reminder)(node);
    }),
    [
      picture('none', sign, { width: 26, height: 26, color: color.dim }),
      clipped('window', { left: 2, right: 2, top: 2, bottom: 2 }, [
        picture('choice', '', { width, height, active: false }),
      ]),
      redDot({ right: -4, top: -4 }),
    ],
  );

/**
 * Four buttons of 64 with three gaps of 8 fill the width of 280 exactly.
 */
export default widget(teamSetup, 280, 48, [
  row('choices', { ...whole, gap: 8 }, [
    choice('_btnCfgShip', 'ui/icon/ship', 60, 36),
    choice('_btnCfgTactics', 'ui/icon/embattle', 38),
    choice('_btnCfgSupport1', 'ui/icon/mech', 60),
    choice('_btnCfgSupport2', 'ui/icon/mech', 60),
  ]),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    teamSetup: teamSetup;
  }
}
