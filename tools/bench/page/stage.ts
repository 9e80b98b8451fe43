/*
 * Measures how many frames a second the engine manages with twelve animated figures at 1280 by
 * 720. It loads the skeletons, builds the stage and draws until the textures are there, so that
 * the timing starts with a complete picture. The same stage is then timed twice, without and with
 * smooth edges. The results carry no limit and are for information.
 */
import { assets } from '../../../src/engine/assets/assets';
import { game } from '../../../src/engine/Game';
import type { Component } from '../../../src/engine/node/Component';
import { Node } from '../../../src/engine/node/Node';
import { Skeleton } from '../../../src/engine/skeleton/Skeleton';
import { Camera3D } from '../../../src/engine/space/Camera3D';
import { Light } from '../../../src/engine/space/Light';
import { Viewport3D } from '../../../src/engine/space/Viewport3D';
import { edges, spaceMemory } from '../../../src/engine/view/space/renderer';
import { type Figure, timeEach } from '../figures';
import { finish, openView, passFrame } from './draw';

const units = [23401, 21201, 22201, 23201, 24201, 25201, 26201, 22301, 22401, 24301, 23501, 21301];
const unitsPerMetre = 150;
const whole = { width: 1280, height: 720 };

/** Two teams of six that idle on a 3D stage. */
export default async function stage(): Promise<Figure[]> {
  const view = await openView(whole);
  const battle = await assets.loadBundle('bundleBattle');
  const skeletons = await Promise.all(units.map((unit) => battle.load('skeleton', `spine/heroSpine/side/${unit}`)));

  const window = child(game.root, Viewport3D);
  window.setSize(whole.width, whole.height);
  const eye = child(window, Camera3D);
  eye.setPosition(0, 3.6, 12);
  eye.angleX = -10;
  child(window, Light).$Light.type = 'ambient';
  skeletons.forEach((data, i) => {
    const unit = child(window, Skeleton);
    // The first six stand on the left, the others mirrored on the right, three in front and three
    // behind. Unit 4 gets x = -(1.6 + 1.8 * 1) = -3.4 and z = -2.5; unit 10 has the same place on
    // the other side.
    const side = i < 6 ? -1 : 1;
    unit.setPosition(side * (1.6 + 1.8 * (i % 3)), 0, i % 6 < 3 ? 0 : -2.5);
    unit.scaleX = -side / unitsPerMetre;
    unit.scaleY = 1 / unitsPerMetre;
    unit.$Skeleton.skeletonData = data.addRef();
    unit.$Skeleton.setAnimation(0, 'idle', true);
  });
  // The 3D part arrives after the first frame.
  while (spaceMemory().textures < units.length) {
    passFrame(view);
    await new Promise((resolve) => setTimeout(resolve));
  }
  // Ends the drawing of the warm-up frames, which would otherwise run into the first measurement.
  finish(view.renderer.gl);

  const speed = (name: string, smooth: boolean): Figure => {
    // `edges` is shared by the whole renderer, so it's set before the timing starts and keeps the
    // value of the last call.
    edges.smooth = smooth;
    const [time] = timeEach(31, 4, () => {
      passFrame(view);
      finish(view.renderer.gl);
    });
    // The time is in ms for one frame: 20 ms make 50 frames a second.
    return { name, measured: `${Math.round(1000 / time)} frames a second`, ok: true };
  };
  return [
    speed('12 idling units on a 3D stage, drawn by the processor', false),
    speed('the same with the smooth edges that a graphics chip gets', true),
  ];
}

function child<C extends Component>(parent: Node, type: new () => C) {
  const node = new Node();
  parent.addChild(node);
  node.addComponent(type);
  return node;
}
