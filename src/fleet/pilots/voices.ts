import { AppMain } from '../../foundation/AppMain';

/** Plays one of several clips, "0" standing for none, and tells which: what it says stands under its name in the texts. */
export function playVoice(clips: string): string {
  const names = clips.split(',').filter((clip) => clip && clip !== '0');
  const clip = names[Math.floor(Math.random() * names.length)] ?? '';
  if (clip) AppMain.Invoke.AudioMgr.playDubberSound(clip);
  return clip;
}
