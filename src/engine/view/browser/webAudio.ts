import type { AudioClip } from '../../assets/kinds';
import { type PlayOptions, speaker, type Voice } from '../../audio/AudioSource';
import { trackIn } from '../../audio/track';

/** In seconds: two thirds of the way to another volume. */
const glide = 0.003;

/** Browsers let a page sound only after the first touch; what was asked for before starts then. */
export function useWebAudio(): void {
  let player: AudioContext | undefined;
  let hasSounded = false;
  const waiting = new Set<WebVoice>();
  const wake = () => {
    player ??= openPlayer(() => {
      hasSounded = true;
    });
    if (!player) return;
    // During a phone call it refuses; the next touch tries again.
    if (player.state !== 'running') player.resume().catch(() => {});
    for (const voice of waiting) void voice.start(player);
    waiting.clear();
  };
  // A finger counts when it leaves the screen, a mouse when it is pressed.
  for (const event of ['pointerdown', 'pointerup', 'keydown'] as const)
    window.addEventListener(event, wake, { capture: true });

  speaker.play = (clip, options) => {
    const voice = new WebVoice(clip, options);
    // After a phone call or a locked screen the player may stand still until somebody asks.
    if (player && options.loop) wake();
    // During a phone call the player stands still, too.
    const isHeard = player && (player.state === 'running' || !hasSounded);
    if (player && (isHeard || options.loop)) void voice.start(player);
    else if (options.loop) waiting.add(voice);
    // A short sound would be past by the time that it is heard.
    else setTimeout(options.onEnd, 0);
    return voice;
  };
}

/** Nothing where a browser has no sound. */
function openPlayer(onSound: () => void): AudioContext | undefined {
  try {
    const player = new AudioContext();
    player.addEventListener('statechange', () => player.state === 'running' && onSound());
    return player;
  } catch {
    return undefined;
  }
}

/** A clip that sounds as soon as it is decoded, unless it was stopped by then. */
class WebVoice implements Voice {
  private volume: number;
  private stopped = false;
  private gain: GainNode | undefined;
  private source: AudioBufferSourceNode | undefined;
  private begun = 0;

  constructor(
    private readonly clip: AudioClip,
    private readonly options: PlayOptions,
  ) {
    this.volume = options.volume;
  }

  async start(player: AudioContext): Promise<void> {
    if (this.stopped) return;
    const { loop, onEnd } = this.options;
    const buffer = await bufferOf(this.clip, player).catch(() => null);
    if (this.stopped || !buffer) {
      onEnd();
      return;
    }
    const gain = player.createGain();
    gain.gain.value = this.volume;
    const source = player.createBufferSource();
    const { from, to } = this.clip.isTrack ? trackIn(buffer.duration) : { from: 0, to: buffer.duration };
    Object.assign(source, { buffer, loop, loopStart: from, loopEnd: to });
    source.connect(gain).connect(player.destination);
    source.onended = () => {
      gain.disconnect();
      onEnd();
    };
    if (loop) source.start(0, from);
    else source.start(0, from, to - from);
    this.gain = gain;
    this.source = source;
    this.begun = player.currentTime;
  }

  /** A jump would click. */
  setVolume(volume: number): void {
    this.volume = volume;
    this.gain?.gain.setTargetAtTime(volume, this.gain.context.currentTime, glide);
  }

  stop(): void {
    this.stopped = true;
    this.setVolume(0);
    if (!this.source) return;
    const { currentTime } = this.source.context;
    // What has only just begun leaves no tail: ten at once would be as loud as ten.
    this.source.stop(currentTime + Math.min(6 * glide, currentTime - this.begun));
  }
}

const decoded = new WeakMap<AudioClip, Promise<AudioBuffer>>();

function bufferOf(clip: AudioClip, player: AudioContext): Promise<AudioBuffer> {
  let buffer = decoded.get(clip);
  if (!buffer) {
    buffer = player.decodeAudioData(clip.bytes.slice(0));
    decoded.set(clip, buffer);
  }
  return buffer;
}
