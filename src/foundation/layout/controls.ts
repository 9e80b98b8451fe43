import { Reminder } from '../../data/reminders/Reminder';
import type { ReminderKinds } from '../../data/reminders/ReminderProxy';
import type { Node } from '../../engine/node/Node';
import { type Align, Label } from '../../engine/text/Label';
import { Button } from '../../engine/ui/Button';
import { EditBox } from '../../engine/ui/EditBox';
import { ProgressBar } from '../../engine/ui/ProgressBar';
import { ScrollView } from '../../engine/ui/ScrollView';
import { Slider } from '../../engine/ui/Slider';
import { Toggle } from '../../engine/ui/Toggle';
import { popupDlgBg } from '../dialogs/popupDlgBg';
import { ScrollMark } from '../widgets/lists/ScrollMark';
import { ScrollViewE } from '../widgets/lists/ScrollViewE';
import { color, type FrameName } from './look';
import {
  type Box,
  box,
  clipped,
  dressed,
  dressFrame,
  fill,
  framed,
  has,
  type Piece,
  picture,
  row,
  text,
  whole,
} from './pieces';

const pressable = has(Button);

// ---- buttons

interface ButtonLook extends Box {
  size?: number;
  /** Picture before the text. */
  icon?: string;
  /** The name of a smaller line below, for what is left or what it costs. */
  second?: string;
}

const textButton =
  (frame: FrameName, ink: string, secondInk: string) =>
  (name: string, key: string, look: ButtonLook = {}, more: Piece[] = []): Piece => {
    const { icon, size = 20, second, height = 50 } = look;
    const place = dressed({ width: 168, height, ...look }, pressable);
    const middle = second ? height * 0.13 : 0;
    return framed(name, frame, place, [
      ...(icon ? [picture('icon', icon, { left: 16, width: 26, height: 26, color: ink })] : []),
      text('label', {
        key,
        size,
        bold: true,
        color: ink,
        align: 'center',
        left: icon ? 46 : 10,
        right: 10,
        centerY: middle,
      }),
      ...(second ? [secondLine(second, -height * 0.24, secondInk)] : []),
      ...more,
    ]);
  };

const secondLine = (name: string, centerY: number, ink: string) =>
  text(name, { left: 6, right: 6, centerY, size: 17, weight: 600, align: 'center', color: ink });

/** An ordinary button. Its tap is heard by the screen's method `_on<Name>TouchEnd`. */
export const button = textButton('ui/button', color.text, color.cyan);
const secondOnAmber = '#5c3c00';
/** The one main action of a screen. */
export const amberButton = textButton('ui/buttonMain', color.onAmber, secondOnAmber);

/** Lies over a button that is closed yet, with a sign of what opens it. */
export const lockShade = (name: string, sign: Piece): Piece =>
  framed(name, 'ui/panel', { ...whole, color: '#3b4a58', opacity: 150, active: false }, [sign]);

/** Dulls an amber button that has nothing to do yet; a tap may still tell why. */
export function lightAmber(amber: Node, isReady: boolean): void {
  dressFrame(amber, isReady ? 'ui/buttonMain' : 'ui/buttonOff');
  for (const line of amber.children) {
    const ink = line.name === 'label' ? color.onAmber : secondOnAmber;
    const label = line.getComponent(Label);
    if (label) label.color = isReady ? ink : color.dim;
  }
}

/** Gives a text button other words. */
export function relabel(button: Node, key: string, params?: (string | number)[]): void {
  button.getChildByName('label')!.$i18nLabel.init(key, params);
}

interface IconButtonLook extends Box {
  size?: number;
  ink?: string;
}

/** A button that shows a picture alone. */
export function iconButton(name: string, icon: string, look: IconButtonLook = {}, more: Piece[] = []): Piece {
  const { size = 24, ink = color.text } = look;
  return framed(name, 'ui/panel', dressed({ width: 52, height: 44, ...look }, pressable), [
    picture('icon', icon, { width: size, height: size, color: ink }),
    ...more,
  ]);
}

/** Words at the right edge that lead to more. */
export function textLink(name: string, key: string, place: Box): Piece {
  const look = { key, height: 44, size: 17, weight: 600, align: 'right', color: color.cyan } as const;
  return text(name, dressed({ ...look, ...place }, pressable));
}

/** An area that takes taps and shows nothing. */
export function touchArea(name: string, place: Box = whole): Piece {
  return box(name, { blocks: true, ...place });
}

// ---- the bar above, popups and panels

/**
 * The bar above a full screen: the way back (`_btnClose`), the title with what follows it, and on the right the currencies
 * it spends.
 */
export function titleBar(key: string, right: Piece[] = [], beside: Piece[] = []): Piece {
  return fill('titleBar', color.ink, { left: 0, right: 0, top: 0, height: 64, blocks: true }, [
    fill('line', color.line, { left: 0, right: 0, bottom: 0, height: 1 }),
    framed('_btnClose', 'ui/button', dressed({ left: 16, width: 56, height: 44, safe: true }, pressable), [
      picture('icon', 'ui/back', { width: 18, height: 22 }),
    ]),
    row('title', { left: 92, width: 420, height: 44, gap: 18, safe: true }, [
      text('words', { key, size: 28, bold: true }),
      ...beside,
    ]),
    ...right,
  ]);
}

/** A dark cover over everything beneath; the screen may hear taps on `_mask`. */
export const cover: Piece = fill('_mask', color.shade, { ...whole, opacity: 184, blocks: true });

interface PopupLook extends Box {
  /** The popup closes by its own buttons only. */
  noCross?: boolean;
}

/** A popup over a dark cover: frame, title (`_popupTitle`), cross (`_btnClose`). What it holds counts from below these. */
export function popup(key: string, look: PopupLook, children: Piece[]): Piece {
  const { width = 720, height = 480, noCross } = look;
  const cross = box('_btnClose', dressed({ right: 0, width: 60, height: 44 }, pressable), [
    picture('icon', 'ui/close', { width: 18, height: 18, color: color.dim }),
  ]);
  return box('popup', whole, [
    cover,
    framed('_panel', 'ui/popup', dressed({ ...look, width, height, blocks: true }, has(popupDlgBg)), [
      framed('title', 'ui/popupTitle', { left: 1, right: 1, top: 1, height: 44 }, [
        text('_popupTitle', { key, size: 21, bold: true, left: 22, right: 70 }),
        ...(noCross ? [] : [cross]),
      ]),
      box('body', { left: 24, right: 24, top: 61, bottom: 24 }, children),
    ]),
  ]);
}

export function panel(place: Box, children: Piece[] = [], name = 'panel'): Piece {
  return framed(name, 'ui/panelBig', place, children);
}

/** A small amber mark with a word on it. */
export function tag(name: string, key: string, place: Box): Piece {
  const size = Math.max(16, Math.round((place.height ?? 26) * 0.62));
  return framed(name, 'ui/tag', place, [
    text('word', { key, size, bold: true, left: 5, right: 5, align: 'center', color: color.onAmber }),
  ]);
}

// ---- choices

interface TabLook extends Box {
  key?: string;
  params?: (string | number)[];
  icon?: string;
  size?: number;
  align?: Align;
}

/** One of several tabs, lit while chosen, with a red dot (`$Reminder`); put them under a node with a ToggleGroup. */
export function tab(name: string, look: TabLook = {}): Piece {
  const { key, params, icon, size = 20, align = 'left' } = look;
  const edge = align === 'center' ? 8 : 18;
  const face = (ink: string): Piece[] => [
    ...(icon ? [picture('icon', icon, { left: 14, width: 26, height: 26, color: ink })] : []),
    text('label', {
      key,
      params,
      size,
      align,
      weight: 600,
      color: ink,
      left: icon ? 50 : edge,
      right: Math.min(edge, 12),
    }),
  ];
  const place = dressed({ width: 176, height: 54, ...look }, (node) => {
    addToggle(node);
    node.addComponent(Reminder);
  });
  return box(name, place, [
    framed('off', 'ui/panel', whole, face(color.text)),
    framed('on', 'ui/panelOn', whole, face(color.cyan)),
    redDot(),
  ]);
}

/** A square with a tick. With words beside it, take `checkLine`. */
export function checkBox(name: string, place: Box = {}): Piece {
  return picture(name, 'ui/box', dressed({ width: 28, height: 28, ...place }, addToggle), [
    picture('on', 'ui/check', { width: 20, height: 20 }),
  ]);
}

interface CheckLook extends Box {
  justify?: 'start' | 'center' | 'end';
  words?: Partial<Parameters<typeof text>[1]>;
}

/** A square with a tick and what it means; a tap on either turns it. At the end of a line the square comes last. */
export function checkLine(name: string, key: string, { justify = 'start', words, ...place }: CheckLook): Piece {
  const square = picture('square', 'ui/box', { width: 28, height: 28 }, [
    picture('on', 'ui/check', { width: 20, height: 20 }),
  ]);
  const label = text('word', { key, size: 18, ...words });
  const children = justify === 'end' ? [label, square] : [square, label];
  return row(name, dressed({ height: 46, gap: 12, justify, ...place }, addToggle), children);
}

/** Shows what is named "on" or what is named "off". */
export function addToggle(node: Node): void {
  const toggle = node.addComponent(Toggle);
  toggle.checkMark = node.find('on');
  toggle.uncheckMark = node.find('off');
}

/** The red dot in the upper right corner of what holds it, or where it is told; the node's badge shows and hides it. */
export function redDot(place: Box = {}): Piece {
  const side = place.left === undefined ? { right: 0 } : {};
  return picture('ReminderBadge', 'ui/dot', { ...side, top: -2, width: 16, height: 16, active: false, ...place });
}

/** For a dot that the screen itself counts, without a kind of red dots. */
export function showDot(node: Node, isDue: boolean): void {
  node.getChildByName('ReminderBadge')!.active = isDue;
}

/** What can be tapped and carries a red dot: `with: dottedButton`, and `redDot()` in it. */
export function dottedButton(node: Node): void {
  node.addComponent(Button);
  node.addComponent(Reminder);
}

/** The red dot of something that needs no more: `with: dots(Kind.MailUnread)`. */
export const dots = (kinds: ReminderKinds) => (node: Node) => node.addComponent(Reminder).refreshReminder(kinds);

// ---- values

/** Shows a share: `$ui._life.$ProgressBar.progress = 0.4`. With the ground "none" it can lie over another one. */
export function progressBar(name: string, look: Box & { tint?: string; ground?: string } = {}): Piece {
  const { tint = color.cyan, ground = color.ink, height = 8 } = look;
  const place = dressed({ width: 200, height, ...look }, (node) => {
    node.addComponent(ProgressBar).bar = node.getChildByName('bar');
  });
  const bar = fill('bar', tint, { height });
  return ground === 'none' ? box(name, place, [bar]) : fill(name, ground, place, [bar]);
}

/** A slider with a bar that grows behind its handle. */
export function slider(name: string, look: Box = {}): Piece {
  const place = dressed({ width: 220, height: 44, ...look }, (node) => {
    const slider = node.addComponent(Slider);
    slider.handle = node.getChildByName('handle');
    slider.bar = node.getChildByName('bar')!.getComponent(ProgressBar);
  });
  return box(name, place, [
    progressBar('bar', { left: 0, right: 0, height: 8 }),
    picture('handle', 'ui/knob', { width: 20, height: 26 }),
  ]);
}

interface InputLook extends Box {
  /** Language key of what stands there while it is empty. */
  hint?: string;
  maxLength?: number;
  lengthOf?: EditBox['lengthOf'];
  kind?: EditBox['kind'];
  size?: number;
  /** What was typed breaks into lines. */
  isLong?: boolean;
}

export function input(name: string, look: InputLook = {}): Piece {
  const { hint, size = 20, maxLength = 0, lengthOf = () => 1, kind = 'text', isLong } = look;
  const lines = isLong ? ({ top: 8, bottom: 8, flow: 'fit', valign: 'top', align: 'left' } as const) : {};
  const flow = kind === 'number' ? 'shrink' : 'cut';
  const place = dressed({ width: 280, height: 48, ...look }, (node) => {
    const edit = node.addComponent(EditBox);
    edit.label = node.getChildByName('text');
    edit.placeholderLabel = node.getChildByName('hint');
    Object.assign(edit, { maxLength, lengthOf, kind });
  });
  return framed(name, 'ui/well', place, [
    text('text', { size, left: 14, right: 14, flow, ...lines }),
    text('hint', { key: hint, size, color: color.dim, left: 14, right: 14, ...lines }),
  ]);
}

// ---- lists

interface ListLook extends Box {
  /** What one cell is made of; a prefab's piece. */
  cell?: Piece;
  gap?: number;
  /** Cells in a row: a number, or as many as there is room for. */
  columns?: number | 'fit';
  horizontal?: boolean;
  /** Cells share the width of the list instead of keeping their own. */
  stretch?: boolean;
  /** What an empty list says (a language key), and the picture above it. */
  empty?: string;
  emptyIcon?: string | null;
}

/** A recycling list; the screen fills it by `$ScrollViewE`. */
export function list(name: string, look: ListLook): Piece {
  const { cell, gap = 8, columns = 1, horizontal = false, stretch = false, empty, emptyIcon } = look;
  const place = dressed(look, (node) => {
    const scroll = node.addComponent(ScrollView);
    Object.assign(scroll, { content: node.getChildByName('content'), horizontal, vertical: !horizontal });
    node.addComponent(ScrollMark).bar = node.getChildByName('mark')!;
    const cells = node.addComponent(ScrollViewE);
    Object.assign(cells, { interval: gap, intervalAdd: gap, itemPrefab: cell ?? null, stretch });
    if (columns === 'fit') cells.isFitted = true;
    else cells.itemCellCount = columns;
  });
  return clipped(name, place, [box('content'), scrollMark, ...(empty ? [emptyNote(empty, emptyIcon)] : [])]);
}

/** An area whose content may be longer than it shows; `content` takes the height of what it holds. */
export function scrollArea(name: string, look: Box, content: Piece): Piece {
  const place = dressed(look, (node) => {
    node.addComponent(ScrollView).content = node.children[0];
    node.addComponent(ScrollMark).bar = node.getChildByName('mark')!;
  });
  return clipped(name, place, [content, scrollMark]);
}

const scrollMark = fill('mark', color.dim, { width: 3, height: 3, opacity: 150, active: false });

/** What stands where there is nothing to show; a low place has room for the words alone. A list shows and hides its own. */
export function emptyNote(key: string, icon: string | null = 'ui/icon/bag', place: Box = {}): Piece {
  return box('empty', { ...whole, active: false, ...place }, [
    ...(icon ? [picture('icon', icon, { centerY: 40, width: 72, height: 72, color: color.line })] : []),
    text('words', { key, size: 20, centerY: icon ? -24 : 0, left: 8, right: 8, align: 'center', color: color.dim }),
  ]);
}
