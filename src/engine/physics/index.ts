export { CharacterController, type CharacterOptions } from './CharacterController';
export { Collider, type ColliderShape } from './Collider';
export { groupBit } from './groups';
export { HitResult } from './HitResult';
export { physics } from './Physics';
