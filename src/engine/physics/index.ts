export { CharacterController } from './CharacterController';
export { Collider } from './Collider';
export { groupBit } from './groups';
export { HitResult } from './HitResult';
export { PHYSICS } from './library';
export { physics } from './Physics';
