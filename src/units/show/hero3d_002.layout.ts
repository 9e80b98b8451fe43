/*
 * Lays out the stage in space: camera, lights, hall, turntable and an empty node that takes the
 * unit, with a vignette and a full-size touch layer over the viewport. `at` puts a node in its
 * place and `lamp` gives one a direction and a light.
 */
import type { Node } from '../../engine/node/Node';
import { Camera3D } from '../../engine/space/Camera3D';
import { Light } from '../../engine/space/Light';
import { Model } from '../../engine/space/Model';
import { Sky } from '../../engine/space/Sky';
import { Viewport3D } from '../../engine/space/Viewport3D';
import { type Box, box, has, type Piece, picture, screen, whole } from '../../foundation/layout/pieces';
import { hero3d_002 } from './hero3d_002';

/** Stands at x, y, z of its parent. */
const at = (name: string, [x, y, z]: [number, number, number], look: Box = {}, children: Piece[] = []): Piece =>
  box(
    name,
    {
      ...look,
      // This `with` replaces the one spread from `look`, so it has to call that itself; otherwise
      // the node would lose its model, light or camera.
      with: (node: Node) => {
        node.setPosition(x, y, z);
        look.with?.(node);
      },
    },
    children,
  );

const lamp = (angleX: number, angleY: number, color: string, intensity: number): Box => ({
  with: (node) => {
    Object.assign(node, { angleX, angleY });
    has(Light, { color, intensity })(node);
  },
});

/**
 * Two nested nodes let the sideways shift of the outer one and the arrival flight of the inner one
 * run together without overwriting each other's x.
 */
const camera = at('_nodeCameraRoot', [0, 0, 0], {}, [
  at('_nodeCameraAnim', [0, 0, 0], {}, [at('_camera001', [0, 0, 0], { with: has(Camera3D, { fov: 38 }) })]),
]);

/** The hall with its turntable, one unit on it, and the camera that comes to meet it. */
export default screen(hero3d_002, [
  box('space', { ...whole, with: has(Viewport3D) }, [
    at('sky', [0, 0, 0], { with: has(Sky) }),
    camera,
    at('day', [0, 0, 0], { with: has(Light, { type: 'ambient', color: '#b9d4ea', intensity: 0.62 }) }),
    at('sun', [0, 0, 0], lamp(-34, 32, '#fff1d8', 0.72)),
    at('rim', [-3.4, 3.6, -2.4], { with: has(Light, { type: 'sphere', color: '#4fd1e8', intensity: 0.8, range: 9 }) }),
    at('_genaku', [0, 0, 0], {}, [
      at('_hall', [0, 0, 0], { with: has(Model) }),
      at('zhuanpan', [0, 0, 0], { with: has(Model) }),
    ]),
    at('_rootHero3dModel', [0, 0, 0], {}, [at('_rootHero3d', [0, 0, 0])]),
  ]),
  picture('vignette', 'ui/vignette', whole),
  box('_nodeTouchMove', whole),
]);
