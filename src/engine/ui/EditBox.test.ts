/*
 * Types into edit boxes without a real field and checks what the length limit leaves of the text.
 */
import { expect, test } from 'vitest';
import { Node } from '../node/Node';
import { EditBox } from './EditBox';

test('a letter with its marks is one letter, however the keyboard sends it', () => {
  const box = new Node().addComponent(EditBox);
  box.maxLength = 6;
  box.type('Việt Nam'.normalize('NFD'));
  expect(box.string).toBe('Việt N');
  // The emoji has three parts, two pictures and a joiner: 4 + 3 is over 6, so it is dropped whole.
  box.type('Dock👩‍🚀');
  expect(box.string).toBe('Dock');
});

test('whoever pastes a whole book does not wait', () => {
  const box = new Node().addComponent(EditBox);
  box.maxLength = 6;
  box.type('测试 test🚀 '.repeat(10_000));
  expect(box.string).toBe('测试 tes');
});

test('letters that count double leave room for half as many', () => {
  const box = new Node().addComponent(EditBox);
  Object.assign(box, { maxLength: 6, lengthOf: (letter: string) => (letter > '\u2e80' ? 2 : 1) });
  // 2 + 2 + 1 + 1 fills the 6, so x no longer fits.
  box.type('铁狐Fox7');
  expect(box.string).toBe('铁狐Fo');
});
