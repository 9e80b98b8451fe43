import { expect, test } from 'vitest';
import { Node } from '../node/Node';
import { EditBox } from './EditBox';

test('a letter with its marks is one letter, however the keyboard sends it', () => {
  const box = new Node().addComponent(EditBox);
  box.maxLength = 6;
  box.type('Việt Nam'.normalize('NFD'));
  expect(box.string).toBe('Việt N');
});
