import { once } from 'es-toolkit';
import { assets } from '../engine/assets/assets';
import type { AudioClip } from '../engine/assets/kinds';
import type { AudioSource } from '../engine/audio/AudioSource';
import { application, device } from '../engine/device';
import { game } from '../engine/Game';
import { type Tween, tween } from '../engine/time/Tween';
import { Button } from '../engine/ui/Button';
import { Constants } from './Constants';
import { AppConst } from './settings/AppConst';
import { logger } from './tools/logger';
import { StorageEx } from './tools/StorageEx';

const fadeSeconds = 0.5;
/** In ms: a sound that arrives later belongs to nothing that is seen any more. */
const latestSound = 1000;
const bundleName = 'bundleAudio';
const { SETTING_MUSIC, SETTING_SOUND, SETTING_DUBBERSOUND } = Constants.StorageName;

/** Music that changes with a fade, short sounds, and voices, each with the player's own volume. */
export class AudioManager {
  static readonly getInstance = once(() => new AudioManager());

  soundVolume = 1;
  dubberSoundVolume = 1;
  /** The track that was asked for last. */
  musicName = '';

  private music!: AudioSource;
  private sound!: AudioSource;
  private voice!: AudioSource;
  /** How much of the player's volume the music has; less than 1 while it changes. */
  private readonly level = { part: 1 };
  private fading: Tween | null = null;
  /** In the background nothing begins to sound; the music that has come by then plays on the return. */
  private isAway = false;
  /** A sound was asked for within this very touch, or whatever else runs now. */
  private hasAsked = false;
  private beforeMusic: Promise<unknown> | null = null;
  /** Counts music changes: of two, the one asked for last plays, whichever loads first. */
  private change = 0;

  init(music: AudioSource, sound: AudioSource, voice: AudioSource): void {
    this.soundVolume = this.getSoundConfiguration();
    this.dubberSoundVolume = this.getDubberSoundConfiguration();
    Object.assign(this, { music, sound, voice });
    // A tap doesn't cut off what sounds, and where it has a sound of its own, it is heard by that alone.
    Button.onTap = () => {
      if (!this.hasAsked) this.playOnce(sound, `${AppConst.APP_AUDIO_SOUND}click`, () => this.soundVolume, false);
    };
    application.on('hide', () => {
      this.isAway = true;
      this.pauseMusic();
    });
    application.on('show', () => {
      this.isAway = false;
      this.resumeMusic(true);
    });
  }

  /** Music is big and can wait: no track is fetched while this goes on. */
  loadMusicAfter(work: Promise<unknown>): void {
    this.beforeMusic = work.catch(() => {}).then(() => (this.beforeMusic = null));
  }

  playMusic(name: string, loop = true): void {
    this.checkInit();
    this.musicName = name;
    const change = ++this.change;
    const load = async () => {
      this.music.stop();
      await this.beforeMusic;
      const clip = change === this.change ? await this.load('music', AppConst.APP_AUDIO_MUSIC + name) : null;
      if (change !== this.change) return;
      if (clip) {
        Object.assign(this.music, { clip, loop });
        if (!this.isAway) this.music.play();
      }
      // Also without a new track: the player's volume counts again.
      this.fade(1);
    };
    this.fade(0, load);
  }

  playSound(name: string): void {
    this.hasAsked = true;
    queueMicrotask(() => {
      this.hasAsked = false;
    });
    this.playOnce(this.sound, AppConst.APP_AUDIO_SOUND + name, () => this.soundVolume);
  }

  playDubberSound(name: string): void {
    this.playOnce(this.voice, AppConst.APP_AUDIO_DUBBERSOUND + name, () => this.dubberSoundVolume);
  }

  pauseMusic(): void {
    this.music.pause();
  }

  /** A track that doesn't play begins again from its start. */
  resumeMusic(loop: boolean): void {
    this.music.loop = loop;
    if (!this.music.playing) this.music.play();
  }

  setMusicVolume(volume: number): void {
    StorageEx.set(SETTING_MUSIC, clamp(volume));
    this.applyMusicVolume();
  }

  setSoundVolume(volume: number): void {
    this.soundVolume = clamp(volume);
    StorageEx.set(SETTING_SOUND, this.soundVolume);
  }

  setDubberSoundVolume(volume: number): void {
    this.dubberSoundVolume = clamp(volume);
    StorageEx.set(SETTING_DUBBERSOUND, this.dubberSoundVolume);
  }

  getMusicConfiguration(): number {
    return StorageEx.getFloat(SETTING_MUSIC) ?? 1;
  }

  getSoundConfiguration(): number {
    return StorageEx.getFloat(SETTING_SOUND) ?? 1;
  }

  getDubberSoundConfiguration(): number {
    return StorageEx.getFloat(SETTING_DUBBERSOUND) ?? 1;
  }

  resetSoundVolume(): void {
    this.setMusicVolume(this.getMusicConfiguration());
    this.setSoundVolume(this.getSoundConfiguration());
    this.setDubberSoundVolume(this.getDubberSoundConfiguration());
  }

  private checkInit(): void {
    if (!this.music) throw new Error('AudioManager not inited!');
  }

  /** In steps of a whole hundredth while it fades. */
  private applyMusicVolume(): void {
    const volume = this.getMusicConfiguration();
    const { part } = this.level;
    this.music.volume = part === 1 ? volume : Math.max(0, Math.ceil(part * volume * 100 - 1e-9)) / 100;
  }

  /** To silence (0) or to the player's volume (1); on the way down half a second of silence follows. */
  private fade(part: number, onDone?: () => void): void {
    this.fading?.stop();
    this.fading = tween(this.level)
      .bind(game.root)
      .to(fadeSeconds, { part }, 'linear', () => this.applyMusicVolume())
      .delay(onDone ? fadeSeconds : 0)
      .call(() => onDone?.())
      .start();
  }

  private playOnce(source: AudioSource, path: string, volume: () => number, isAlone = true): void {
    this.checkInit();
    const asked = device.now();
    void this.load('sound', path).then((clip) => {
      if (!clip || this.isAway || device.now() - asked > latestSound) return;
      if (isAlone) source.stop();
      // Sounds at the player's volume, whatever the source's own is.
      source.playOneShot(clip, source.volume === 0 ? 0 : volume() / source.volume);
    });
  }

  private async load(kind: 'sound' | 'music', path: string): Promise<AudioClip | null> {
    const bundle = assets.getBundle(bundleName) ?? (await assets.loadBundle(bundleName).catch(report('bundle')));
    return (await bundle?.load(kind, path).catch(report('audioClip'))) ?? null;
  }
}

const report = (what: string) => (error: unknown) => {
  logger.warn(`load ${what} failed: `, error);
  return null;
};

function clamp(volume: number): number {
  return Math.min(1, Math.max(0, volume));
}
