/*
 * Checks which value is read back while the device refuses writes and after it accepts them again.
 */
import { expect, test, vi } from 'vitest';
import { device } from '../../engine/device';
import { StorageEx } from './StorageEx';

test('what a full device refuses to keep holds until the page is left', () => {
  StorageEx.set('volume', 0.8);
  const refuse = vi.spyOn(device.storage, 'setItem').mockImplementation(() => {
    throw new Error('full');
  });
  // The device still holds 0.8, so the refused value must take precedence when read.
  StorageEx.set('volume', 0);
  expect(StorageEx.getFloat('volume')).toBe(0);
  refuse.mockRestore();
  // `set` forgets the refused 0 first; otherwise it would go on hiding the stored 0.5.
  StorageEx.set('volume', 0.5);
  expect(StorageEx.getFloat('volume')).toBe(0.5);
  StorageEx.remove('volume');
  expect(StorageEx.getString('volume')).toBe('');
});
