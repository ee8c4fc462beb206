import {
  type BufferGeometry,
  Color,
  type Material,
  type Matrix4,
  MeshBasicMaterial,
  MeshLambertMaterial,
  type Vector2,
} from 'three';
import type { Drawing, Drawn } from './Drawing';
import type { ModelFile } from './ModelFile';
import type { Node3D } from './Node3D';
import { NodePart } from './NodePart';
import type { Scene3D } from './Scene3D';

/** The bones that bend a mesh. */
export interface Skin {
  joints: Node3D[];
  inverses: Matrix4[];
}

/** One mesh of a node, with a material: how it looks on this node alone. */
export class MeshRenderer extends NodePart {
  private drawing: Drawing | null = null;
  private drawn: Drawn | null = null;
  private look = {
    tint: null as Color | null,
    glow: null as Color | null,
    alpha: 1,
    visible: true,
    castShadow: true,
    receiveShadow: true,
  };

  constructor(
    node: Node3D,
    readonly geometry: BufferGeometry,
    private shownMaterial: Material,
    readonly skin: Skin | null = null,
    private readonly file: ModelFile | null = null,
  ) {
    super(node);
    file?.retain();
  }

  /** Multiplies the mesh's colours; above 1 it lightens. Assign a colour to show a change of it. */
  get tint(): Color | null {
    return this.look.tint;
  }

  set tint(tint: Color | null) {
    this.look.tint = tint ? (this.look.tint ?? new Color()).copy(tint) : null;
    this.drawn?.recolor(this);
  }

  /** Light that is added to the colours of a mesh that bends. */
  get glow(): Color | null {
    return this.look.glow;
  }

  set glow(glow: Color | null) {
    this.look.glow = glow && (this.look.glow ?? new Color()).copy(glow);
    this.drawn?.recolor(this);
  }

  get alpha(): number {
    return this.look.alpha;
  }

  set alpha(alpha: number) {
    const wasFaded = this.faded;
    this.look.alpha = alpha;
    if (this.faded === wasFaded) this.drawn?.recolor(this);
    else this.redraw();
  }

  get faded(): boolean {
    return this.look.alpha < 1;
  }

  get visible(): boolean {
    return this.look.visible;
  }

  set visible(visible: boolean) {
    if (this.look.visible === visible) return;
    this.look.visible = visible;
    this.redraw();
  }

  get castShadow(): boolean {
    return this.look.castShadow;
  }

  set castShadow(cast: boolean) {
    if (this.look.castShadow === cast) return;
    this.look.castShadow = cast;
    this.redraw();
  }

  get receiveShadow(): boolean {
    return this.look.receiveShadow;
  }

  set receiveShadow(receive: boolean) {
    if (this.look.receiveShadow === receive) return;
    this.look.receiveShadow = receive;
    this.redraw();
  }

  /** Shared with every mesh made from the same file; a change of it shows on all. */
  get material(): Material {
    return this.shownMaterial;
  }

  set material(material: Material) {
    this.shownMaterial = material;
    this.redraw();
  }

  /** Where the material's picture begins, in fractions of its size; none without a picture. */
  get pictureOffset(): Vector2 | undefined {
    const { shownMaterial: material } = this;
    const lit = material instanceof MeshLambertMaterial || material instanceof MeshBasicMaterial;
    return lit ? material.map?.offset : undefined;
  }

  override enter(scene: Scene3D) {
    this.drawing = scene.drawing;
    if (this.look.visible) this.drawn = this.drawing.add(this);
  }

  override leave() {
    this.drawn?.release(this);
    this.drawn = null;
    this.drawing = null;
  }

  override follow() {
    this.drawn?.follow(this);
  }

  override copyTo(copy: Node3D, copies: ReadonlyMap<Node3D, Node3D>) {
    const skin = this.skin && { ...this.skin, joints: this.skin.joints.map((joint) => copies.get(joint) ?? joint) };
    const renderer = new MeshRenderer(copy, this.geometry, this.shownMaterial, skin, this.file);
    renderer.look = { ...this.look, tint: this.look.tint?.clone() ?? null, glow: null };
    copy.addPart(renderer);
  }

  override destroy() {
    this.file?.letGo();
  }

  /** Another way of drawing may fit now. */
  redraw() {
    this.drawn?.release(this);
    this.drawn = this.drawing && this.look.visible ? this.drawing.add(this) : null;
    this.drawn?.follow(this);
  }
}
