import { Mask } from '../../engine/draw/Mask';
import { Sprite } from '../../engine/draw/Sprite';
import type { Component } from '../../engine/node/Component';
import { Node } from '../../engine/node/Node';
import { type Align, Label, type Overflow } from '../../engine/text/Label';
import type { Weight } from '../../engine/text/measure';
import { RichText } from '../../engine/text/RichText';
import { Layout } from '../../engine/ui/Layout';
import { type Edges, Widget } from '../../engine/ui/Widget';
import { i18nLabel } from '../i18n/i18nLabel';
import { i18nSprite } from '../i18n/i18nSprite';
import type { Thor } from '../ui/Thor';
import { kitPicture } from './kitPictures';
import { color, type FrameName, frameInsets } from './look';
import { PathPicture } from './PathPicture';

/**
 * Layouts are trees of pieces. A piece is a recipe: each call builds its nodes anew, so one layout serves any number of
 * open copies. Places are distances from the edges of the parent (`left`, `right`, `top`, `bottom`) or from its middle
 * (`centerX`, `centerY`); without any the piece stands in the middle.
 */
export type Piece = () => Node;

export interface Box extends Edges {
  width?: number;
  height?: number;
  anchorX?: number;
  anchorY?: number;
  /** false: hidden until the screen shows it. */
  active?: boolean;
  opacity?: number;
  angle?: number;
  scale?: number;
  /** Keeps touches from what lies beneath. */
  blocks?: boolean;
  /** Whatever else the node needs: components, their settings. */
  with?: (node: Node) => void;
}

/** The place that fills the parent. */
export const whole: Edges = { left: 0, right: 0, top: 0, bottom: 0 };

const edgeNames = ['left', 'right', 'top', 'bottom', 'centerX', 'centerY'] as const;

/** An empty node with children. Every other piece is one of these, dressed. */
export function box(name: string, place: Box = {}, children: Piece[] = [], dress?: (node: Node) => void): Piece {
  const edges = edgesOf(place);
  return () => {
    const node = new Node(name);
    node.setAnchor(place.anchorX ?? 0.5, place.anchorY ?? 0.5);
    node.setSize(place.width ?? 0, place.height ?? 0);
    if (edges) keepAt(node, edges);
    dress?.(node);
    applyLook(node, place);
    for (const child of children) node.addChild(child());
    finish(node, place);
    return node;
  };
}

/** A widget of another layout as a child with a name and a place of its own: `$ui._gold.$itemNum`. */
export function placed(name: string, widget: Piece, place: Box = {}): Piece {
  const edges = edgesOf(place);
  return () => {
    const node = widget();
    node.name = name;
    node.setSize(place.width ?? node.width, place.height ?? node.height);
    if (edges) keepAt(node, edges);
    applyLook(node, place);
    finish(node, place);
    return node;
  };
}

/** Nothing for a place that names no edge. */
function edgesOf(place: Box): Edges | undefined {
  if (!edgeNames.some((edge) => place[edge] !== undefined)) return undefined;
  const { left, right, top, bottom, safe } = place;
  // An axis without any edge is centred.
  const centerX = left === undefined && right === undefined ? (place.centerX ?? 0) : undefined;
  const centerY = top === undefined && bottom === undefined ? (place.centerY ?? 0) : undefined;
  return { left, right, top, bottom, centerX, centerY, safe };
}

function keepAt(node: Node, edges: Edges): void {
  const keeper = node.getComponent(Widget) ?? node.addComponent(Widget);
  keeper.place = edges;
}

function applyLook(node: Node, place: Box): void {
  if (place.opacity !== undefined) node.opacity = place.opacity;
  if (place.angle !== undefined) node.angle = place.angle;
  if (place.scale !== undefined) node.scale = place.scale;
  if (place.blocks) node.blocksTouch = true;
}

function finish(node: Node, place: Box): void {
  place.with?.(node);
  if (place.active === false) node.active = false;
}

export type ScreenClass = (new () => Thor) & { readonly className: string };

/** The root of a prefab: fills its parent and carries the screen's component. */
export function screen(type: ScreenClass, children: Piece[], place: Box = {}): Piece {
  return box(type.className, { ...whole, ...place }, children, (node) => {
    node.addComponent(type);
  });
}

/** The root of a widget: it has a size of its own. */
export function widget(type: ScreenClass, width: number, height: number, children: Piece[], place: Box = {}): Piece {
  return box(type.className, { width, height, ...place }, children, (node) => {
    node.addComponent(type);
  });
}

/** Adds a component and sets its fields: `with: has(ToggleGroup, { allowNone: true })`. */
export function has<C extends Component>(type: new () => C, fields: Partial<C> = {}): (node: Node) => void {
  return (node) => {
    Object.assign(node.addComponent(type), fields);
  };
}

/** A place whose node also gets `dress`, before whatever the place itself adds. */
export function dressed<B extends Box>(look: B, dress: (node: Node) => void): B {
  return {
    ...look,
    with: (node: Node) => {
      dress(node);
      look.with?.(node);
    },
  };
}

// ---- pictures

interface PictureLook extends Box {
  color?: string;
  /** Takes the size of whatever picture it shows. */
  natural?: boolean;
  /** Light on top of what lies beneath. */
  shines?: boolean;
}

/** A picture by its path; the ones that layouts are built of are there at once, others arrive when loaded. */
export function picture(name: string, path = '', look: PictureLook = {}, children: Piece[] = []): Piece {
  return box(name, look, children, (node) => {
    const sprite = node.addComponent(Sprite);
    sprite.natural = look.natural ?? false;
    sprite.shines = look.shines ?? false;
    if (look.color) sprite.color = look.color;
    const ready = kitPicture(path);
    if (ready) sprite.spriteFrame = ready;
    else if (path) node.addComponent(PathPicture).path = path;
  });
}

/** A picture of the player's language. */
export function localPicture(name: string, path = '', look: PictureLook = {}, children: Piece[] = []): Piece {
  return box(name, look, children, (node) => {
    node.addComponent(Sprite).natural = look.natural ?? false;
    node.addComponent(i18nSprite).string = path;
  });
}

/** A frame whose corners keep their shape. */
export function framed(name: string, frame: FrameName, look: PictureLook = {}, children: Piece[] = []): Piece {
  return box(name, look, children, (node) => dressFrame(node, frame, look.color));
}

export function dressFrame(node: Node, frame: FrameName, tint?: string): void {
  const sprite = node.getComponent(Sprite) ?? node.addComponent(Sprite);
  sprite.insets = [...frameInsets[frame]];
  sprite.spriteFrame = kitPicture(frame) ?? null;
  if (tint) sprite.color = tint;
}

/** A plain area of one colour. What lies beneath may shine through it, but not through what stands on it. */
export function fill(name: string, tint: string, look: Box = {}, children: Piece[] = []): Piece {
  const { opacity, ...place } = look;
  const isSheer = opacity !== undefined && children.length > 0;
  if (!isSheer) return picture(name, 'ui/white', { ...look, color: tint }, children);
  return box(name, place, [picture('ground', 'ui/white', { ...whole, color: tint, opacity }), ...children]);
}

// ---- texts

export interface TextLook extends Box {
  /** Language key; the screen may set another by `$i18nLabel.init`. */
  key?: string;
  params?: (string | number)[];
  /** A text that is the same in every language. */
  text?: string;
  size?: number;
  bold?: boolean;
  weight?: Weight;
  color?: string;
  align?: Align;
  valign?: 'top' | 'center' | 'bottom';
  /** With a width: one line that shrinks to fit ("shrink", the default) or is cut, or lines that break ("wrap", "fit"). */
  flow?: Overflow;
  spacing?: number;
  /** A number is the width of a dark one. */
  outline?: number | { color: string; width: number };
}

/** A text. Without a width it takes its own; with one it stays within it in every language. */
export function text(name: string, look: TextLook = {}): Piece {
  const stretched = look.left !== undefined && look.right !== undefined;
  const flow = look.flow ?? (look.width || stretched ? 'shrink' : 'none');
  const size = look.size ?? 20;
  return box(name, { height: Math.ceil(size * 1.25), ...look }, [], (node) => {
    const label = node.addComponent(Label);
    // First of all: a label that may take its own size does so at every change.
    label.overflow = flow;
    label.fontSize = size;
    label.weight = look.weight ?? (look.bold ? 700 : 500);
    label.align = look.align ?? (look.left !== undefined ? 'left' : look.right !== undefined ? 'right' : 'center');
    label.verticalAlign = look.valign ?? 'center';
    label.color = look.color ?? color.text;
    if (look.spacing) label.spacing = look.spacing;
    const { outline } = look;
    if (outline) label.outline = typeof outline === 'number' ? { color: color.ink, width: outline } : outline;
    label.string = look.text ?? '';
    node.addComponent(i18nLabel).init(look.key ?? '', look.params);
  });
}

interface RichLook extends Box {
  key?: string;
  params?: (string | number)[];
  text?: string;
  size?: number;
  color?: string;
  weight?: Weight;
  align?: Align;
  /** Where lines break. Without it they do at the box's width, when it has one or stands at both sides. */
  maxWidth?: number;
}

/** A text with markup: colours, sizes, pictures, spans that can be tapped. */
export function richText(name: string, look: RichLook = {}): Piece {
  return box(name, look, [], (node) => {
    const rich = node.addComponent(RichText);
    rich.fontSize = look.size ?? 20;
    rich.weight = look.weight ?? 500;
    rich.color = look.color ?? color.text;
    rich.horizontalAlign = look.align ?? 'left';
    rich.maxWidth = look.maxWidth ?? look.width ?? 0;
    rich.stretched = !rich.maxWidth && look.left !== undefined && look.right !== undefined;
    rich.string = look.text ?? '';
    node.addComponent(i18nLabel).init(look.key ?? '', look.params);
  });
}

// ---- order

interface Line extends Box {
  gap?: number;
  align?: 'start' | 'center' | 'end';
  justify?: 'start' | 'center' | 'end';
  /** The node is as long as its children. */
  fit?: boolean;
  /** The children share the node's length. */
  share?: boolean;
}

function line(type: 'row' | 'column' | 'grid', name: string, look: Line, children: Piece[]): Piece {
  return box(name, look, children, (node) => {
    const layout = node.addComponent(Layout);
    const gap = look.gap ?? 8;
    Object.assign(layout, { type, spacingX: gap, spacingY: gap, fit: look.fit ?? false, share: look.share ?? false });
    layout.align = look.align ?? 'center';
    layout.justify = look.justify ?? 'start';
  });
}

export const row = (name: string, look: Line, children: Piece[] = []) => line('row', name, look, children);
export const column = (name: string, look: Line, children: Piece[] = []) => line('column', name, look, children);
export const grid = (name: string, look: Line, children: Piece[] = []) => line('grid', name, look, children);

/** Cuts its children to its box. */
export function clipped(name: string, look: Box, children: Piece[] = []): Piece {
  return box(name, look, children, (node) => {
    node.addComponent(Mask);
  });
}
