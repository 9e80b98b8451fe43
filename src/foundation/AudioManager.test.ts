/*
 * Plays music and sounds through an `AudioManager` without real files: the mocked bundle answers
 * each load with an object that holds its path. The manager and its music source live through all
 * tests, so each one begins with the track and volume that the last one left. Time passes in
 * frames run by `pass`.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { assets } from '../engine/assets/assets';
import { AudioSource } from '../engine/audio/AudioSource';
import { application, device, NodeDevice, setDevice } from '../engine/device';
import { game } from '../engine/Game';
import { Button } from '../engine/ui/Button';
import { AudioManager } from './AudioManager';

const audio = new AudioManager();
const music = new AudioSource();

beforeAll(() => {
  setDevice(new NodeDevice());
  vi.spyOn(assets, 'getBundle').mockReturnValue({ load: async (_: string, path: string) => ({ path }) } as never);
  audio.init(music, new AudioSource(), new AudioSource());
});
afterAll(() => vi.restoreAllMocks());

const track = () => (music.clip as { path?: string } | null)?.path;
/**
 * Runs frames of 0.05 seconds. The awaits after each let the promises of a load settle before the
 * next frame.
 */
async function pass(seconds: number): Promise<void> {
  for (let time = 0; time < seconds; time += 0.05) {
    game.run(0.05);
    await Promise.resolve();
    await Promise.resolve();
    await Promise.resolve();
  }
}

test('the music changes to the last one asked for, also while the player sets the volume', async () => {
  audio.playMusic('login');
  await pass(0.3);
  audio.playMusic('home');
  await pass(0.7);
  // One second in, the old music is silent and neither track has begun; `login` never gets its
  // turn.
  expect([track(), music.volume]).toEqual([undefined, 0]);
  audio.setMusicVolume(0.37);
  // A volume set during the change isn't heard at once: the new track rises to it.
  expect(music.volume).toBe(0);
  await pass(0.6);
  expect(track()).toBe('audio/music/home');
  expect(music.volume).toBeLessThan(0.37);
  await pass(0.5);
  expect(music.volume).toBe(0.37);
});

test('a track that arrives while the application is in the background begins on the return', async () => {
  // Keeps the load's `resolve`, so that the test decides when the clip arrives.
  let arrive = (_clip: object) => {};
  const load = () => new Promise<object>((resolve) => (arrive = resolve));
  vi.spyOn(assets, 'getBundle').mockReturnValueOnce({ load } as never);
  audio.playMusic('battle');
  await pass(1.2);
  application.emit('hide');
  arrive({ path: 'late' });
  await pass(0.1);
  // The clip is already in place, but playing waits for `show`.
  expect([track(), music.playing]).toEqual(['late', false]);
  application.emit('show');
  expect(music.playing).toBe(true);
});

test('after a track that fails to load the old one stays silent, and the volume can be set as before', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.spyOn(assets, 'getBundle').mockReturnValueOnce({ load: () => Promise.reject(new Error('gone')) } as never);
  audio.playMusic('nowhere');
  await pass(2);
  audio.setMusicVolume(0.8);
  expect([music.playing, music.volume]).toEqual([false, 0.8]);
});

test('a sound that arrives long after its moment, or in the background, stays silent', async () => {
  const play = vi.spyOn(AudioSource.prototype, 'playOneShot').mockImplementation(() => {});
  const now = vi.spyOn(device, 'now');
  for (const late of [200, 6000]) {
    // The first reading is the moment of the request, the second that of the arrival: 200 ms late
    // is still heard, 6000 ms is not.
    now.mockReturnValueOnce(0).mockReturnValueOnce(late);
    audio.playSound('hit');
    await pass(0.1);
  }
  application.emit('hide');
  audio.playSound('hit');
  await pass(0.1);
  application.emit('show');
  expect(play).toHaveBeenCalledOnce();
});

test('a tap that has a sound of its own is heard by that alone', async () => {
  const play = vi.spyOn(AudioSource.prototype, 'playOneShot').mockClear();
  audio.playSound('common_quit');
  // The sound asked for just before takes the place of the click. The second tap has none, so it
  // clicks.
  Button.onTap();
  await pass(0.1);
  Button.onTap();
  await pass(0.1);
  expect(play.mock.calls.map(([clip]) => clip)).toEqual([
    { path: 'audio/sound/common_quit' },
    { path: 'audio/sound/click' },
  ]);
});

test('volumes stay between silence and full', () => {
  audio.setSoundVolume(1.5);
  audio.setDubberSoundVolume(-1);
  expect(['setting_sound', 'setting_dubberSound'].map((key) => device.storage.getItem(key))).toEqual(['1', '0']);
});
