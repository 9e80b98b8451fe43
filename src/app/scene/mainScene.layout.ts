/*
 * Builds the root of the scene with its layers bound to mainScene. The order of the list is the
 * order of drawing, so the loading screen covers the game's layers but not the wait, toast and
 * click layers. The loading chain finds several layers by name, so a rename has to reach it too.
 */
import { Skeleton } from '../../engine/skeleton/Skeleton';
import { box, has, picture, screen, whole } from '../../foundation/layout/pieces';
import { LogClickNode } from '../../foundation/widgets/LogClickNode';
import { GameRoot } from './GameRoot';
import loadGame from './loadGamePrefab.layout';
import { mainScene } from './mainScene';

/** The layers of the client, the lowest first. */
export default screen(
  mainScene,
  [
    picture('_loginBg', 'ui/bg/gate', { width: 1700, height: 960 }),
    box('_baseRoot', whole),
    box('_createRoleRoot', whole),
    box('_loginRoot', whole),
    box('_nodeTop', whole),
    box('_nodeBattle3dLoad', whole),
    box('_nodeGuide', whole),
    box('_nodeModal', whole),
    loadGame,
    box('_nodeWait', whole),
    box('_nodeToast', whole),
    box('_nodeClickEffect', whole, [box('_sp_clickEffect', { with: has(Skeleton) })]),
  ],
  {
    with: (canvas) => {
      canvas.addComponent(GameRoot);
      canvas.addComponent(LogClickNode).except = ['_nodeClickEffect'];
    },
  },
);
