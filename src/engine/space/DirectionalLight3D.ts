import { Color, DirectionalLight, Matrix4, type Object3D, type PerspectiveCamera, Vector3 } from 'three';
import { Node3D } from './Node3D';
import type { Scene3D } from './Scene3D';
import type { Sight } from './Sight';

/** Behind the lit area, so that tall things outside the view still throw their shadows into it. */
const BEHIND = 40;
const UP = new Vector3(0, 1, 0);
const toLight = new Matrix4();
const toWorld = new Matrix4();
const center = new Vector3();
const direction = new Vector3();

/** Sunlight along the node's -z. */
export class DirectionalLight3D extends Node3D {
  color = new Color(1, 1, 1);
  intensity = 1;
  /** How far from the camera shadows reach. */
  shadowDistance = 35;
  shadowMapSize = 1024;
  shadows: 'none' | 'hard' | 'soft' = 'soft';

  private readonly lamp = new DirectionalLight();
  private pictures = 0;

  protected override live(around: Scene3D | null) {
    const before = this.livesIn;
    super.live(around);
    if (this.livesIn === before) return;
    if (before) {
      before.lights.delete(this);
      before.drawing.root.remove(this.lamp);
      this.lamp.dispose();
    }
    if (this.livesIn) {
      this.livesIn.lights.add(this);
      this.livesIn.drawing.root.add(this.lamp);
    }
  }

  /** Lays the shadow map over what the camera sees up to the shadow distance. */
  prepare(camera: PerspectiveCamera, sight: Sight) {
    const { lamp, shadowDistance } = this;
    lamp.color.copy(this.color);
    // The renderer divides by pi what it takes for a physical light.
    lamp.intensity = this.intensity * Math.PI;
    lamp.castShadow = this.shadows !== 'none';
    direction.copy(this.forward);
    toLight.lookAt(center.set(0, 0, 0), direction, UP);
    const radius = Math.ceil(shadowDistance * 0.6);
    center.set(0, 0, -shadowDistance / 2).applyMatrix4(camera.matrixWorld);
    if (lamp.castShadow) {
      const { shadow } = lamp;
      if (shadow.mapSize.x !== this.shadowMapSize) {
        shadow.mapSize.setScalar(this.shadowMapSize);
        shadow.dispose();
        this.pictures = 0;
      }
      // Every other picture is often enough for shadows. In a scene's first one, the library has their shaders built for
      // no lights, and in the next ones again.
      shadow.radius = this.shadows === 'soft' ? 1 : 0;
      shadow.autoUpdate = false;
      shadow.needsUpdate ||= this.pictures++ % 2 === 1;
      // Whole texels only, or the edges of shadows would crawl as the camera moves.
      const texel = (2 * radius) / this.shadowMapSize;
      center.applyMatrix4(toWorld.copy(toLight).invert());
      center.set(Math.round(center.x / texel) * texel, Math.round(center.y / texel) * texel, center.z);
      center.applyMatrix4(toLight);
      shadow.normalBias = texel * 1.2;
      shadow.bias = -0.0005;
      const lens = shadow.camera;
      if (lens.right !== radius) {
        Object.assign(lens, { left: -radius, right: radius, top: radius, bottom: -radius });
        Object.assign(lens, { near: 0, far: 2 * radius + BEHIND });
        lens.updateProjectionMatrix();
      }
    }
    sight.shade(center, direction, lamp.castShadow ? radius : 0);
    lamp.target.matrixWorld.setPosition(center);
    lamp.matrixWorld.setPosition(center.addScaledVector(direction, -(radius + BEHIND)));
  }

  override copy(source: Object3D, recursive?: boolean): this {
    super.copy(source, recursive);
    if (source instanceof DirectionalLight3D) {
      const { intensity, shadowDistance, shadowMapSize, shadows } = source;
      Object.assign(this, { intensity, shadowDistance, shadowMapSize, shadows });
      this.color.copy(source.color);
    }
    return this;
  }
}
