import { ReminderProfessionType as Kind } from '../../data/ReminderProfessionType';
import type { Component } from '../../engine/node/Component';
import type { BoundNode } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { Thor } from '../../foundation/ui/Thor';
import { CurEmbattleMgr } from '../CurEmbattleMgr';

const popup = 'battleScene/prefabs/battleCfgCarrier/battleCfgCarrier';
const kinds = {
  _btnCfgShip: Kind.EmbattleShip,
  _btnCfgTactics: Kind.EmbattleTactics,
  _btnCfgSupport1: Kind.EmbattleSupport1,
  _btnCfgSupport2: Kind.EmbattleSupport2,
};

/** What a team takes along besides its units: the ship's combat tech, a tactic and two robots. */
export class teamSetup extends Thor {
  static override readonly className: string = 'teamSetup';

  override start(): void {
    for (const [button, kind] of Object.entries(kinds)) this.$ui[button].$Reminder.refreshReminder(kind);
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

  _onBtnCfgSupport2TouchEnd(): void {
    this.open('support');
  }

  private open(tab?: string): void {
    AppMain.Invoke.Loader.loadPrefab(popup, 'Canvas', (node) => {
      if (tab) node.getComponent<Component & { switchShow(tab: string): void }>('battleCfgCarrier')?.switchShow(tab);
    });
  }
}

/** Without a choice the button shows what could be chosen there. */
function showIcon(button: BoundNode, path: string, id: number | null): void {
  const icon = button.find('choice')!;
  icon.active = id !== null;
  button.getChildByName('none')!.active = id === null;
  if (id !== null) AppMain.Invoke.Loader.loadSpriteFrame(path + id, icon.$Sprite);
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    teamSetup: teamSetup;
  }
}
