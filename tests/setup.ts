import '../src/engine/stage/nodeEnvironment';
