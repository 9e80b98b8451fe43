import { tween } from '../../../engine/time/Tween';
import type { BattleSide } from '../../../net/protocol';
import { openingShot, restShot } from '../camera/CameraMan';
import { battleDelay, startInBattle } from '../time/battleTime';
import type { battle3dPlay } from './battle3dPlay';

const ships = { seconds: 1.1, from: 5 };
const turnSeconds = 0.6;
/** The camera has come to rest. */
const dropAfter = 0.2;
const bannerAfter = 1;
/** Between two units of a side. */
const dropEvery = 0.1;
const sides = [1, 2] as const;

/** Ships fly in, the camera comes to rest, the units drop in. */
export function playOpening(stage: battle3dPlay, done: () => void): void {
  const { cast, camera } = stage;
  const units = cast.units();
  cast.takeAway();
  for (const side of sides) cast.getShip(side)?.flyIn(ships.from, ships.seconds);
  camera.cut(openingShot);
  camera.go(restShot, turnSeconds, 'fade');
  startInBattle(
    tween({})
      .bind(stage.node)
      .delay(turnSeconds + dropAfter)
      .call(() => {
        // The first wave of a fortress may have taken their places already.
        if (!units.some(({ isValid }) => isValid)) return;
        for (const side of sides) playMechaEnterByTeamId(stage, side, dropEvery);
      })
      .delay(bannerAfter)
      .call(done),
  );
}

/** The units of a side drop in one after the other; calls back when all of them stand. */
export function playMechaEnterByTeamId(
  stage: battle3dPlay,
  side: BattleSide,
  interval: number,
  done?: () => void,
): void {
  const units = stage.cast.unitsOf(side);
  let open = units.length;
  if (!open) done?.();
  units.forEach((unit, k) => {
    battleDelay(stage.node, k * interval, () => {
      unit.playStart(() => {
        if (--open === 0) done?.();
      });
    });
  });
}
