import type { Plugin } from 'vite';

export function hashedFiles(content?: string): Plugin;
