import type { AudioClip } from '../assets/kinds';

/** A sounding clip, as the machine plays it. */
export interface Voice {
  setVolume(volume: number): void;
  stop(): void;
}

export interface PlayOptions {
  volume: number;
  loop: boolean;
  onEnd: () => void;
}

/** How the machine makes sound; the view puts the browser's way here. Without one everything is silent. */
export const speaker: { play: (clip: AudioClip, options: PlayOptions) => Voice } = {
  play: () => ({ setVolume() {}, stop() {} }),
};

/** Plays one clip at a time at its own volume, and short ones once over it. */
export class AudioSource {
  clip: AudioClip | null = null;
  loop = false;

  private level = 1;
  private main: Voice | null = null;
  private readonly shots = new Set<Voice>();

  get playing(): boolean {
    return this.main !== null;
  }

  get volume(): number {
    return this.level;
  }

  set volume(volume: number) {
    this.level = volume;
    this.main?.setVolume(volume);
  }

  play(): void {
    if (!this.clip) return;
    this.main?.stop();
    const voice = speaker.play(this.clip, {
      volume: this.level,
      loop: this.loop,
      onEnd: () => {
        if (this.main === voice) this.main = null;
      },
    });
    this.main = voice;
  }

  /** The clip, once, at the source's volume times `scale`. */
  playOneShot(clip: AudioClip, scale = 1): void {
    const voice = speaker.play(clip, {
      volume: this.level * scale,
      loop: false,
      onEnd: () => this.shots.delete(voice),
    });
    this.shots.add(voice);
  }

  pause(): void {
    this.main?.stop();
    this.main = null;
  }

  stop(): void {
    this.pause();
    for (const voice of this.shots) voice.stop();
    this.shots.clear();
  }
}
