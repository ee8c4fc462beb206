import { ShaderChunk } from 'three';

const NOISY = /vec2 radius = shadowRadius \* texelSize;\s+float phi[\s\S]*?\) \* 0\.2;/;

/** Four filtered samples weighted as a tent over 3 x 3 texels, one for hard edges; towards its rim the map fades out. */
const SMOOTH = `
vec2 texel = shadowCoord.xy * shadowMapSize;
vec2 base = floor(texel + 0.5);
vec2 s = texel + 0.5 - base;
base -= 0.5;
vec2 w0 = 3.0 - 2.0 * s;
vec2 w1 = 1.0 + 2.0 * s;
vec2 p0 = (base + (2.0 - s) / w0 - 1.0) * texelSize;
vec2 p1 = (base + s / w1 + 1.0) * texelSize;
shadow = shadowRadius == 0.0 ? texture(shadowMap, shadowCoord.xyz) : (
  w0.x * w0.y * texture(shadowMap, vec3(p0, shadowCoord.z)) +
  w1.x * w0.y * texture(shadowMap, vec3(p1.x, p0.y, shadowCoord.z)) +
  w0.x * w1.y * texture(shadowMap, vec3(p0.x, p1.y, shadowCoord.z)) +
  w1.x * w1.y * texture(shadowMap, vec3(p1, shadowCoord.z))
) / 16.0;
vec2 rim = abs(shadowCoord.xy * 2.0 - 1.0);
shadow = mix(shadow, 1.0, smoothstep(0.85, 1.0, max(rim.x, rim.y)));`;

/** The library's soft shadows are grainy; these have even edges, for less work. */
export function smoothShadows() {
  ShaderChunk.shadowmap_pars_fragment = ShaderChunk.shadowmap_pars_fragment.replace(NOISY, SMOOTH);
}
