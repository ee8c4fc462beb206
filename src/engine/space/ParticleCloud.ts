import {
  AdditiveBlending,
  DynamicDrawUsage,
  InstancedBufferAttribute,
  InstancedBufferGeometry,
  Mesh,
  NormalBlending,
  PlaneGeometry,
  type Scene,
  ShaderMaterial,
  UniformsLib,
  UniformsUtils,
} from 'three';
import { PARTICLE_SHAPES, type ParticleEmitter } from './ParticleEmitter';
import { fragmentShader, vertexShader } from './particleShaders';

const FIRST_ROOM = 256;
const ATTRIBUTES = { place: 4, tint: 4, motion: 4, look: 3 };

/** All particles of one way of blending in a scene: one draw call. */
class Swarm {
  private geometry: InstancedBufferGeometry | null = null;
  private mesh: Mesh | null = null;
  private room = 0;

  constructor(
    private readonly root: Scene,
    private readonly additive: boolean,
  ) {}

  fill(emitters: ParticleEmitter[]) {
    let count = 0;
    for (const emitter of emitters) count += emitter.alive.length;
    if (this.mesh) this.mesh.visible = count > 0;
    if (count === 0) return;
    const geometry = this.withRoomFor(count);
    const [place, tint, motion, look] = Object.keys(ATTRIBUTES).map((name) => {
      const attribute = geometry.getAttribute(name);
      attribute.needsUpdate = true;
      return attribute.array;
    });
    let i = 0;
    for (const { alive, colors, options } of emitters) {
      const { size, stretch, behind } = options;
      const shape = PARTICLE_SHAPES.indexOf(options.shape);
      for (const particle of alive) {
        const t = particle.age / particle.life;
        const at = t * (colors.length - 1);
        const from = colors[Math.floor(at)];
        const to = colors[Math.ceil(at)];
        const share = at % 1;
        particle.position.toArray(place, i * 4);
        place[i * 4 + 3] = (size[0] + (size[1] - size[0]) * t) * particle.scale;
        for (let c = 0; c < 4; c++) tint[i * 4 + c] = from[c] + (to[c] - from[c]) * share;
        particle.velocity.toArray(motion, i * 4);
        motion[i * 4 + 3] = stretch;
        look[i * 3] = particle.angle;
        look[i * 3 + 1] = shape;
        look[i * 3 + 2] = behind * particle.scale;
        i++;
      }
    }
    geometry.instanceCount = count;
  }

  destroy() {
    this.geometry?.dispose();
    if (this.mesh) {
      this.root.remove(this.mesh);
      if (this.mesh.material instanceof ShaderMaterial) this.mesh.material.dispose();
    }
  }

  private withRoomFor(count: number): InstancedBufferGeometry {
    if (this.geometry && count <= this.room) return this.geometry;
    this.geometry?.dispose();
    this.room = Math.max(FIRST_ROOM, count * 2);
    const { attributes, index } = new PlaneGeometry(1, 1);
    const geometry = new InstancedBufferGeometry();
    geometry.setIndex(index);
    geometry.setAttribute('position', attributes.position);
    for (const [name, itemSize] of Object.entries(ATTRIBUTES)) {
      const attribute = new InstancedBufferAttribute(new Float32Array(this.room * itemSize), itemSize);
      geometry.setAttribute(name, attribute.setUsage(DynamicDrawUsage));
    }
    this.geometry = geometry;
    if (this.mesh) this.mesh.geometry = geometry;
    else this.mesh = this.makeMesh(geometry);
    return geometry;
  }

  private makeMesh(geometry: InstancedBufferGeometry): Mesh {
    const material = new ShaderMaterial({
      uniforms: UniformsUtils.clone(UniformsLib.fog),
      vertexShader,
      fragmentShader,
      transparent: true,
      depthWrite: false,
      fog: true,
      blending: this.additive ? AdditiveBlending : NormalBlending,
    });
    const mesh = new Mesh(geometry, material);
    mesh.frustumCulled = false;
    // Light shines over smoke, and both over glass.
    mesh.renderOrder = this.additive ? 2 : 1;
    this.root.add(mesh);
    return mesh;
  }
}

/** The particles of a scene. */
export class ParticleCloud {
  private readonly glowing: Swarm;
  private readonly covering: Swarm;

  constructor(root: Scene) {
    this.glowing = new Swarm(root, true);
    this.covering = new Swarm(root, false);
  }

  fill(emitters: ReadonlySet<ParticleEmitter>) {
    const all = [...emitters];
    this.glowing.fill(all.filter(({ options }) => options.blend === 'add'));
    this.covering.fill(all.filter(({ options }) => options.blend === 'normal'));
  }

  destroy() {
    this.glowing.destroy();
    this.covering.destroy();
  }
}
