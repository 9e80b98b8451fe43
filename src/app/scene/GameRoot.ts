import { AudioSource } from '../../engine/audio/AudioSource';
import { Component } from '../../engine/node/Component';
import { AppMain } from '../../foundation/AppMain';

/** Holds the scene's three sources of sound and hands them to the audio service. */
export class GameRoot extends Component {
  readonly music = new AudioSource();
  readonly sound = new AudioSource();
  readonly voice = new AudioSource();

  override onLoad(): void {
    AppMain.Invoke.AudioMgr.init(this.music, this.sound, this.voice);
  }

  override onDestroy(): void {
    for (const source of [this.music, this.sound, this.voice]) source.stop();
  }
}
