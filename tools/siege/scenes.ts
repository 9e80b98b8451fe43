import { BATTLE_SCENE } from '../../src/battle/BattleGNS';
import { modeOf } from '../../src/battle/modes';
import { AppMain } from '../../src/foundation/AppMain';
import type { netHelper } from '../../src/net/connection/netHelper';
import type { RouteName } from '../../src/net/protocol';

const byHandler = new Map<string, BATTLE_SCENE>();
const handlerOf = (route: RouteName) => route.split('.')[1];

/** The client's modes know whom they ask to settle a battle. */
for (const scene of Object.values(BATTLE_SCENE)) {
  const request = (route: RouteName) => byHandler.set(handlerOf(route), scene);
  AppMain.Invoke.Net = { request } as unknown as typeof netHelper;
  // The campaign's looks at its story first, which isn't here.
  modeOf(scene)
    ?.settle?.(`${scene}_1_1_1`, null)
    .catch(() => {});
}

/** Where the battles of a route's handler take place: in the campaign, if no other mode asks it. */
export const sceneFor = (route: RouteName): BATTLE_SCENE => byHandler.get(handlerOf(route)) ?? BATTLE_SCENE.MAIN;
