import type { Glb, GltfScene } from '../../src/engine/space/Glb';

interface OutlineNode {
  name: string;
  children: OutlineNode[];
}

/** Nodes and clips of a built model or scene. */
export class ModelOutline {
  private readonly top: OutlineNode;
  private readonly clips: Set<string>;

  constructor({ json }: Glb, { nodes = [] }: GltfScene) {
    const own = new Set<number>();
    const outline = (index: number): OutlineNode => {
      own.add(index);
      const { name = '', children = [] } = json.nodes?.[index] ?? {};
      return { name, children: children.map(outline) };
    };
    const roots = nodes.map(outline);
    // A scene's named nodes stand side by side, a prefab's below its one root.
    this.top = roots.length === 1 && roots[0] ? roots[0] : { name: '', children: roots };
    const clips = json.animations?.filter(({ channels }) => own.has(channels[0]?.target.node ?? -1)) ?? [];
    this.clips = new Set(clips.map(({ name = '' }) => name));
  }

  hasNode(path: string): boolean {
    return this.at(path) !== undefined;
  }

  /** Whether the animator at this node has the clip. */
  hasClip(path: string, clip: string): boolean {
    return this.clips.has(`${this.at(path)?.name}/${clip}`);
  }

  /** The path's first name may lie at any depth; below it go direct children, by name or number. */
  private at(path: string): OutlineNode | undefined {
    const [first = '', ...rest] = path.split('/');
    const step = (node: OutlineNode | undefined, name: string) =>
      /^\d+$/.test(name) ? node?.children[Number(name)] : node?.children.find((child) => child.name === name);
    const start = /^\d+$/.test(first) ? step(this.top, first) : find(this.top, first);
    return rest.reduce(step, start);
  }
}

function find(node: OutlineNode, name: string): OutlineNode | undefined {
  for (const child of node.children) {
    const found = child.name === name ? child : find(child, name);
    if (found) return found;
  }
  return undefined;
}
