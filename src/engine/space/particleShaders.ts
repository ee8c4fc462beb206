export const vertexShader = `
attribute vec4 place; // xyz and size
attribute vec4 tint;
attribute vec4 motion; // xyz and how long it is drawn out
attribute vec3 look; // angle, shape and how far behind its place
varying vec2 spot;
varying vec4 color;
varying float shape;
varying float grain;
#include <fog_pars_vertex>
void main() {
  spot = position.xy * 2.0;
  color = tint;
  shape = look.y;
  grain = look.x;
  vec4 mvPosition = viewMatrix * vec4(place.xyz, 1.0);
  mvPosition.xyz += normalize(mvPosition.xyz) * look.z;
  // What would fill the view fades, so that nobody is blinded by what bursts in his face.
  color.a *= 1.0 - 0.9 * smoothstep(0.6, 1.8, place.w / max(-mvPosition.z, 0.01));
  vec2 corner = position.xy * place.w;
  if (motion.w > 0.0) {
    vec2 flight = (viewMatrix * vec4(motion.xyz, 0.0)).xy;
    float speed = length(flight);
    vec2 along = speed > 0.0001 ? flight / speed : vec2(0.0, 1.0);
    corner = along * position.y * (place.w + motion.w * speed) + vec2(along.y, -along.x) * corner.x;
  } else {
    float s = sin(look.x);
    float c = cos(look.x);
    corner = vec2(corner.x * c - corner.y * s, corner.x * s + corner.y * c);
  }
  mvPosition.xy += corner;
  gl_Position = projectionMatrix * mvPosition;
  #include <fog_vertex>
}`;

/** The shapes stand in the order of PARTICLE_SHAPES. */
export const fragmentShader = `
varying vec2 spot;
varying vec4 color;
varying float shape;
varying float grain;
#include <common>
#include <fog_pars_fragment>
float noise(vec2 p) {
  vec2 i = floor(p);
  vec2 f = fract(p);
  f = f * f * (3.0 - 2.0 * f);
  return mix(mix(rand(i), rand(i + vec2(1.0, 0.0)), f.x), mix(rand(i + vec2(0.0, 1.0)), rand(i + vec2(1.0, 1.0)), f.x), f.y);
}
void main() {
  float r = length(spot);
  float a;
  if (shape < 0.5) { // soft
    a = 1.0 - smoothstep(0.0, 1.0, r);
  } else if (shape < 1.5) { // spark
    a = pow(max(0.0, 1.0 - r), 2.0) + 0.8 * (1.0 - smoothstep(0.12, 0.3, r));
  } else if (shape < 2.5) { // ring
    a = smoothstep(0.62, 0.82, r) * (1.0 - smoothstep(0.84, 1.0, r));
  } else if (shape < 3.5) { // smoke
    float puff = noise(spot * 2.2 + grain * 7.0) * 0.6 + noise(spot * 4.7 - grain * 3.0) * 0.4;
    a = (1.0 - smoothstep(0.25, 1.0, r + (puff - 0.5) * 0.55)) * (0.65 + 0.5 * puff);
  } else if (shape < 4.5) { // flame
    vec2 p = vec2(spot.x * (1.5 + spot.y * 0.9), spot.y);
    a = 1.0 - smoothstep(0.15, 0.95, length(p));
  } else if (shape < 5.5) { // star
    vec2 p = abs(spot);
    a = clamp((0.13 / (p.x * p.y * 9.0 + 0.1) - 0.1) * (1.0 - smoothstep(0.3, 1.0, r)), 0.0, 1.0);
  } else { // shard
    a = 1.0 - smoothstep(0.68, 0.72, abs(spot.x) * 1.6 + abs(spot.y));
  }
  gl_FragColor = vec4(color.rgb, color.a * min(a, 1.0));
  if (gl_FragColor.a < 0.003) discard;
  #include <tonemapping_fragment>
  #include <colorspace_fragment>
  #include <fog_fragment>
}`;
