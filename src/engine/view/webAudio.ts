import type { AudioClip } from '../assets/kinds';
import { speaker, type Voice } from '../audio/AudioSource';

/** Browsers let a page sound only after the first touch; what was asked for before starts then. */
export function useWebAudio(): void {
  let context: AudioContext | undefined;
  const waiting = new Set<() => void>();
  const wake = () => {
    context ??= new AudioContext();
    if (context.state !== 'running') void context.resume();
    for (const start of waiting) start();
    waiting.clear();
  };
  // A finger counts when it leaves the screen, a mouse when it is pressed.
  for (const event of ['pointerdown', 'pointerup', 'keydown'] as const)
    window.addEventListener(event, wake, { capture: true });

  const decoded = new WeakMap<AudioClip, Promise<AudioBuffer>>();
  const bufferOf = (clip: AudioClip, player: AudioContext) => {
    let buffer = decoded.get(clip);
    if (!buffer) {
      buffer = player.decodeAudioData(clip.bytes.slice(0));
      decoded.set(clip, buffer);
    }
    return buffer;
  };

  speaker.play = (clip, { volume, loop, onEnd }): Voice => {
    let level = volume;
    let stopped = false;
    let gain: GainNode | undefined;
    let source: AudioBufferSourceNode | undefined;
    const start = async () => {
      const player = context!;
      const buffer = await bufferOf(clip, player).catch(() => null);
      if (stopped || !buffer) {
        onEnd();
        return;
      }
      gain = player.createGain();
      gain.gain.value = level;
      source = player.createBufferSource();
      Object.assign(source, { buffer, loop });
      source.connect(gain).connect(player.destination);
      source.onended = () => {
        gain?.disconnect();
        onEnd();
      };
      source.start();
    };
    if (context) void start();
    // A short sound of before the first touch is past by then.
    else if (loop) waiting.add(start);
    else setTimeout(onEnd, 0);
    return {
      setVolume(next) {
        level = next;
        if (gain) gain.gain.value = next;
      },
      stop() {
        stopped = true;
        waiting.delete(start);
        if (source) source.stop();
      },
    };
  };
}
