export { CharacterController } from './CharacterController';
export { Collider } from './Collider';
export { groupBit } from './groups';
export { HitResult } from './HitResult';
export { physics } from './Physics';
