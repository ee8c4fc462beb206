export { Box3, Color, Euler, Matrix4, Quaternion, Ray, Vector2, Vector3 } from 'three';
