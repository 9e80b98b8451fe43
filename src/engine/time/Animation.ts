import { Component } from '../node/Component';
import type { Node } from '../node/Node';
import type { Tween } from './Tween';

/** Named movements of a node, each told as a tween: a camera's flight, an arrow that nods. */
export class Animation extends Component {
  clips: Record<string, (node: Node) => Tween<Node>> = {};
  /** Plays as soon as the node shows. */
  playOnLoad = '';
  /** Told when a clip has come to its end by itself. */
  onFinished: ((clip: string) => void) | null = null;

  private playing: Tween<Node> | null = null;

  override start(): void {
    if (this.playOnLoad) this.play(this.playOnLoad);
  }

  /** Starts a clip in place of the one that runs. */
  play(name: string): void {
    this.stop();
    const clip = this.clips[name];
    if (!clip) {
      console.error(`${this.node.name} has no clip ${name}`);
      return;
    }
    const playing = clip(this.node).start();
    this.playing = playing;
    playing.wait().then(() => {
      if (this.playing !== playing || !this.isValid) return;
      this.playing = null;
      this.onFinished?.(name);
    });
  }

  stop(): void {
    const { playing } = this;
    this.playing = null;
    playing?.stop();
  }

  get isPlaying(): boolean {
    return this.playing !== null;
  }
}

declare module '../node/Component' {
  interface ComponentNames {
    Animation: Animation;
  }
}
