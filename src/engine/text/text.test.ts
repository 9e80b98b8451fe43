/*
 * Checks how labels and rich texts break, shrink, are cut and take taps. The expected lines rest
 * on the estimated widths of measure.ts: at size 20 an "a" takes 10, an "r" or "t" 5.6, a space
 * 4.8 and a Chinese letter 20. Other widths there would move the breaks.
 */
import { expect, test } from 'vitest';
import { game } from '../Game';
import { Node } from '../node/Node';
import { Label } from './Label';
import { wrap } from './measure';
import { RichText } from './RichText';

const lines = (text: string, width: number) => wrap(text, { size: 20, weight: 500 }, width).map((line) => line.text);

// In the row of one last letter, the first line had room for six letters (120 of 145). As pieces
// joins the last two, "来了。" needs 60 after the first 100 and moves down whole.
test.each([
  ['words stay whole', 'one two three', 70, ['one two', 'three']],
  ['a word breaks after its hyphen, a number does not', 'Cross-server 3-4', 65, ['Cross-', 'server', '3-4']],
  ['a word too long for a line breaks', 'aaaaaaaa', 50, ['aaaaa', 'aaa']],
  ['an emoji and its parts stay together', '😀😀👨‍👩‍👧', 45, ['😀😀', '👨‍👩‍👧']],
  ['marks neither begin nor end a line', '你好，“世界”', 45, ['你', '好，', '“世', '界”']],
  ['no Chinese text ends in a line of one letter', '敌人还是进来了。', 145, ['敌人还是进', '来了。']],
  ['a width that is not known yet breaks nothing', 'one two', 0, ['one two']],
])('%s', (_name, text, width, expected) => {
  expect(lines(text, width)).toEqual(expected);
});

// At size 20 "reservations" measures 102.4 and would be cut at 100; at 19 it takes 97.28. The
// height gives no reason to shrink, as two lines need 47.5 of 100.
test('a text that fits its box takes smaller letters before it cuts a word', () => {
  const label = new Node().addComponent(Label);
  label.overflow = 'fit';
  label.node.setSize(100, 100);
  label.string = 'one reservations';
  expect(label.layout.lines.map(({ text }) => text)).toEqual(['one', 'reservations']);
});

// "…" takes 10 of the 105, which leaves 95: "one reserv" measures 86, and the next letter would
// make it 96.
test('a line that is cut keeps its size and tells so', () => {
  const label = new Node().addComponent(Label);
  label.overflow = 'cut';
  label.node.setSize(105, 30);
  const drawn = (text: string) => {
    label.string = text;
    return [label.layout.size, ...label.layout.lines.map((line) => line.text)];
  };
  expect([drawn('one two'), drawn('one reservation')]).toEqual([
    [label.fontSize, 'one two'],
    [label.fontSize, 'one reserv…'],
  ]);
});

test('rich text stays within its width, whatever a player typed', () => {
  const rich = new Node().addComponent(RichText);
  rich.maxWidth = 100;
  rich.string = `<b>Ann</b>: ${'a'.repeat(30)} ok`;
  expect(rich.node.width).toBeLessThanOrEqual(100);
  // Spaces before a break lose their width but stay in the runs, so the joined text is complete.
  expect(rich.runs.map((run) => run.text).join('')).toBe(`Ann: ${'a'.repeat(30)} ok`);
});

test('a stretched rich text breaks at the width of its node, also when that changes', () => {
  const rich = new Node().addComponent(RichText);
  rich.stretched = true;
  rich.string = 'one <b>two</b> three';
  // Only onLoad binds the handler for a new width, so the text joins the tree before its width
  // changes.
  game.root.addChild(rich.node);
  const sizes = [300, 70].map((width) => {
    rich.node.width = width;
    return [rich.node.width, rich.node.height];
  });
  expect(sizes).toEqual([
    [300, 26],
    [70, 52],
  ]);
  rich.node.destroy();
});

test('a tap on a marked span calls its method and nothing else; a text without any lets touches through', () => {
  const heard: string[] = [];
  const cell = new Node('cell');
  cell.setSize(200, 100);
  cell.on('touch-end', () => heard.push('cell'));
  const node = new Node('text');
  cell.addChild(node);
  const rich = node.addComponent(RichText);
  Object.assign(rich, { showSkill: (_event: unknown, param: string) => heard.push(`skill ${param}`) });
  rich.string = '<on click="showSkill" param="7">skill</on>';
  game.root.addChild(cell);
  game.touch.tap(node);
  // A finger that trembles means where it came down.
  const { x, y } = node.toWorld();
  game.touch.begin(1, { x, y }, 18);
  game.touch.end(1, { x, y: y + 16 });
  // The new layout finds no tap and takes the listener off, so the last tap reaches the cell.
  rich.string = 'no skill';
  expect(node.takesTouch).toBe(false);
  game.touch.tap(node);
  expect(heard).toEqual(['skill 7', 'skill 7', 'cell']);
  cell.destroy();
});
