import { Box } from './Box';
import { Button, CheckBox } from './Button';
import type { Control } from './Control';
import { Image, Sprite } from './Image';
import { Label, RichText } from './Label';
import { List } from './List';
import type {
  Checked,
  ControlType,
  LayoutClass,
  LayoutNode,
  LayoutOf,
  LayoutRecord,
  TimelineRecord,
} from './layoutTypes';
import { Panel } from './Panel';
import { ProgressBar } from './ProgressBar';
import { SceneView } from './SceneView';
import { Tab } from './Tab';
import { TextInput } from './TextInput';
import { Timeline } from './Timeline';
import { Dialog, View } from './View';

const makers: { [T in ControlType]: () => Control } = {
  View: () => new View(),
  Dialog: () => new Dialog(),
  Box: () => new Box(),
  Panel: () => new Panel(),
  Image: () => new Image(),
  Sprite: () => new Sprite(),
  Label: () => new Label(),
  RichText: () => new RichText(),
  Button: () => new Button(),
  CheckBox: () => new CheckBox(),
  Tab: () => new Tab(),
  List: () => new List(),
  TextInput: () => new TextInput(),
  ProgressBar: () => new ProgressBar(),
  SceneView: () => new SceneView(),
};

/** What each node sets on its controls; its names are checked once, with the first of them. */
const settings = new WeakMap<object, object>();
const layouts = new Map<string, LayoutClass<View>>();

/** Builds the controls of one record and keeps those that it names. */
class Builder {
  /** By their `var`. */
  readonly fields = new Map<string, Control>();
  /** By their `name` or `var`. */
  readonly named = new Map<string, Control>();
  private readonly byId = new Map<number, Control>();

  constructor(private readonly layoutName: string) {}

  fill(control: Control, { props = {}, compId, child = [] }: LayoutNode) {
    if (compId !== undefined) this.byId.set(compId, control);
    Object.assign(control, this.settingsFor(control, props));
    if (props.var) {
      this.fields.set(props.var, control);
      control.name ||= props.var;
    }
    if (control.name) this.named.set(control.name, control);
    for (const node of child) {
      if (control instanceof List && node.props?.name === 'render') this.makeCells(control, node);
      else control.addChild(this.make(node));
    }
  }

  timeline({ frameRate = 60, nodes }: TimelineRecord): Timeline {
    const tracks = nodes.flatMap(({ target, keyframes }) => {
      const control = typeof target === 'number' ? this.byId.get(target) : this.fields.get(target);
      if (!control) throw new Error(`${this.layoutName}: no control ${target} to animate`);
      return Object.entries(keyframes).map(([property, keys]) => ({ target: control, property, keys }));
    });
    return new Timeline(tracks, frameRate);
  }

  private settingsFor(control: Control, props: object): object {
    const known = settings.get(props);
    if (known) return known;
    const own = Object.fromEntries(Object.entries(props).filter(([key]) => key !== 'var'));
    const unknown = Object.keys(own).find((key) => !(key in control));
    if (unknown) throw new Error(`${this.layoutName}: a ${control.constructor.name} has no "${unknown}"`);
    settings.set(props, own);
    return own;
  }

  private make(node: LayoutNode): Control {
    const control = makers[node.type]();
    this.fill(control, node);
    return control;
  }

  /** Each cell is a small layout of its own. */
  private makeCells(list: List, node: LayoutNode) {
    list.makeCell = () => {
      const builder = new Builder(this.layoutName);
      const cell = builder.make(node);
      return Object.assign(cell, { parts: Object.fromEntries([...builder.named, ...builder.fields]) });
    };
  }
}

function build(view: View, name: string, record: LayoutRecord): Timeline[] {
  const builder = new Builder(name);
  builder.fill(view, record);
  const timelines = (record.animations ?? []).map((animation) => {
    const timeline = builder.timeline(animation);
    if (animation.action === 2) timeline.play(0, true);
    return [animation.name, timeline] as const;
  });
  for (const [field, value] of [...builder.fields, ...timelines]) {
    if (value === view) continue;
    if (field in view) throw new Error(`${name}: "${field}" is already something of every view`);
    Object.assign(view, { [field]: value });
  }
  return timelines.map(([, timeline]) => timeline);
}

function picturesOf(node: LayoutNode): string[] {
  const props: Record<string, unknown> = { ...node.props };
  const own = [props.skin, props.texture].filter((path) => typeof path === 'string' && path !== '').map(String);
  if (node.type === 'ProgressBar') own.push(...own.map((path) => path.replace(/(\.\w+)$/, '$$bar$1')));
  return [...own, ...(node.child ?? []).flatMap(picturesOf)];
}

function picturesOfTimelines({ animations = [] }: LayoutRecord): string[] {
  return animations
    .flatMap(({ nodes }) => nodes)
    .flatMap(({ keyframes }) => keyframes.skin ?? [])
    .flatMap(({ value }) => (typeof value === 'string' && value ? [value] : []));
}

/**
 * Makes a view's class from its layout. Every control with a `var` is a field of that name, every timeline too;
 * children named inside a list's cell are in the cell's `parts`.
 */
export function defineLayout<const R extends LayoutRecord>(
  name: string,
  record: R & Checked<R>,
): LayoutClass<LayoutOf<R>>;
export function defineLayout(name: string, record: LayoutRecord): LayoutClass<View> {
  const Base = record.type === 'Dialog' ? Dialog : View;
  const loadList = [...new Set([...picturesOf(record), ...picturesOfTimelines(record)])];
  class Layout extends Base {
    static readonly layoutName = name;
    static readonly loadList = loadList;

    constructor() {
      super();
      this.timelines.push(...build(this, name, record));
    }
  }
  layouts.set(name, Layout);
  return Layout;
}

/** Makes a view by its layout's name. */
export function createLayout(name: string): View {
  const Layout = layouts.get(name.replace(/^ui\./, ''));
  if (!Layout) throw new Error(`There is no layout ${name}`);
  return new Layout();
}
