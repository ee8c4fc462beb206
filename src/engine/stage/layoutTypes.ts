import type { Box } from './Box';
import type { Button, CheckBox } from './Button';
import type { Control } from './Control';
import type { Image, Sprite } from './Image';
import type { Label, RichText } from './Label';
import type { List } from './List';
import type { Panel } from './Panel';
import type { ProgressBar } from './ProgressBar';
import type { SceneView } from './SceneView';
import type { Tab } from './Tab';
import type { TextInput } from './TextInput';
import type { Key, Timeline } from './Timeline';
import type { Dialog, View } from './View';

/** The controls a layout is made of, by their name there. */
export interface ControlTypes {
  View: View;
  Dialog: Dialog;
  Box: Box;
  Panel: Panel;
  Image: Image;
  Sprite: Sprite;
  Label: Label;
  RichText: RichText;
  Button: Button;
  CheckBox: CheckBox;
  Tab: Tab;
  List: List;
  TextInput: TextInput;
  ProgressBar: ProgressBar;
  SceneView: SceneView;
}

export type ControlType = keyof ControlTypes;

type Plain = string | number | boolean | null;

/** What a layout may set on a control: its plain values. */
type PropsOf<C> = { [K in keyof C as C[K] extends Plain ? K : never]?: C[K] } & {
  /** The field under which the view reaches the control. */
  var?: string;
  /** A Sprite's picture. */
  texture?: string;
};

export type LayoutNode = {
  [T in ControlType]: {
    readonly type: T;
    readonly props?: PropsOf<ControlTypes[T]>;
    readonly compId?: number;
    readonly child?: readonly LayoutNode[];
  };
}[ControlType];

export interface TimelineRecord {
  readonly name: string;
  /** Frames a second; 60 when left out. */
  readonly frameRate?: number;
  /** 2: loops from the moment the view is made. */
  readonly action?: number;
  readonly nodes: readonly {
    /** A control's `var` or `compId`. */
    readonly target: string | number;
    readonly keyframes: { readonly [property: string]: readonly Key[] };
  }[];
}

export type LayoutRecord = LayoutNode & {
  readonly type: 'View' | 'Dialog';
  readonly animations?: readonly TimelineRecord[];
};

type AllNodes<N> = N | (N extends { child: readonly (infer C)[] } ? AllNodes<C> : never);

/** Properties that a control of the record is given but doesn't have. */
type UnknownProps<N> = N extends { type: infer T extends ControlType; props: infer P }
  ? `${T} has no ${Exclude<keyof P, keyof PropsOf<ControlTypes[T]>> & string}`
  : never;

/** Refuses misspelt properties; the compiler's message names them. */
export type Checked<R> = [UnknownProps<AllNodes<R>>] extends [never] ? unknown : { mistake: UnknownProps<AllNodes<R>> };

/** A node and all below it, but for the cells of lists. */
type Nodes<N> = N extends { type: 'List' } ? N : N | (N extends { child: readonly (infer C)[] } ? Nodes<C> : never);

type ChildOf<N> = N extends { child: readonly (infer C)[] } ? C : never;

type NameOf<N> = N extends { props: { var: infer V extends string } }
  ? V
  : N extends { props: { name: infer V extends string } }
    ? V
    : never;

/** A cell with its named children. */
export type CellOf<N> = N extends { type: infer T extends ControlType }
  ? ControlTypes[T] & { parts: { [M in Nodes<ChildOf<N>> as NameOf<M>]: ControlOf<M> } }
  : Control;

type ControlOf<N> = N extends { type: 'List' }
  ? List<CellOf<Extract<ChildOf<N>, { props: { name: 'render' } }>>>
  : N extends { type: infer T extends ControlType }
    ? ControlTypes[T]
    : never;

type Fields<R> = {
  [N in Nodes<ChildOf<R>> as N extends { props: { var: infer V extends string } } ? V : never]: ControlOf<N>;
};

type Timelines<R> = R extends { animations: readonly (infer A)[] }
  ? { [T in A as T extends { name: infer V extends string } ? V : never]: Timeline }
  : object;

export interface LayoutClass<Root> {
  new (): Root;
  readonly layoutName: string;
  /** The pictures it uses. */
  readonly loadList: readonly string[];
}

export type LayoutOf<R> = R extends { type: infer T extends 'View' | 'Dialog' }
  ? ControlTypes[T] & Fields<R> & Timelines<R>
  : never;
