/*
 * Builds a node that flies along a given path and removes itself on arrival. create() puts the
 * look on the node and hangs it under the parent; fly() then runs `way.part` from 0 to 1 and, at
 * each update, asks the flight for the point and the direction there. The caller learns of the
 * arrival through onHit and may follow the node through onWay.
 */
import { Component } from '../../../engine/node/Component';
import { Node } from '../../../engine/node/Node';
import { tween } from '../../../engine/time/Tween';
import { FormationCfg } from '../../../formation/FormationCfg';
import { battle3dSpine } from '../skeletons/battle3dSpine';
import { startInBattle } from '../time/battleTime';
import { battle3dDaodan } from './battle3dDaodan';
import { directionOn, type Flight, pointOn } from './flight';
import type { MissileShow } from './skillRows';

/** Anything that flies from one unit to another: a drawn shot or a solid missile. */
export class battle3dMissile extends Component {
  /**
   * How much of the way is done, from 0 to 1. It is never set back, so a missile flies once.
   */
  private readonly way = { part: 0 };

  static create({ type, res }: MissileShow, parent: Node): battle3dMissile {
    const node = new Node(battle3dMissile.className);
    if (type === 1) node.addComponent(battle3dDaodan).path = `effect3DMissile/${res}`;
    const look = battle3dSpine.create(battle3dSpine, node);
    look.node.scale = FormationCfg.SCALE_TO_3D;
    // A solid missile draws fire and smoke behind it.
    look.setData({ spinePath: `$bundleBattle/spine/effectSpine/${type === 1 ? 'missile_trail' : res}` });
    look.playAnimation('skill0', true);
    const missile = node.addComponent(battle3dMissile);
    parent.addChild(node);
    return missile;
  }

  /** Gone as soon as it has arrived. */
  fly(flight: Flight, seconds: number, onHit: () => void, onWay?: (missile: Node) => void): void {
    const { node, way } = this;
    const show = () => {
      const { x, y, z } = pointOn(flight, way.part);
      node.setPosition(x, y, z);
      node.angle = directionOn(flight, way.part);
      onWay?.(node);
    };
    // Puts it at the start of its way at once, before the tween's first update.
    show();
    startInBattle(
      tween(way)
        .bind(node)
        .to(seconds, { part: 1 }, 'linear', show)
        .call(() => {
          node.destroy();
          onHit();
        }),
    );
  }
}
