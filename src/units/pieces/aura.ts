import type { Node } from '../../engine/node/Node';

/** The last three stars shine behind the unit, each in a light of its own. */
const lights: Record<number, string> = { 13: '#ff8a5c', 14: '#ffd166', 15: '#c9f3ff' };

export function showAura(node: Node, star: number): void {
  const light = lights[Math.min(star, 15)];
  node.active = light !== undefined;
  if (light) node.$Sprite.color = light;
}
