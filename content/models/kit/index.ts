export { bake } from '../../pipeline/bake/bake';
export { ModelNode } from '../../pipeline/gltf/ModelNode';
export { bevelled, withoutBevels } from './bevels';
export { clip, type Easing, keyed, type Motion, type Move, type Pose, sides, together, trailing, wave } from './clips';
export { hollow } from './hollow';
export { chain, type NodeOptions, node, skinned, twoChains } from './node';
export { lights, linear, type Paint, palette } from './palette';
export { join, Shape, type Triple } from './Shape';
export { ball, box, capsule, cylinder, lathe, pillow, plate, torus, tube } from './shapes';
