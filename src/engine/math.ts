export { Box3, Color, Quaternion, Vector3 } from 'three';
