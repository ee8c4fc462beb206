/*
 * Offers firstPerson under the key 'Character', uncalled until someone asks.
 */
import type { ModelNode } from '../kit';
import { firstPerson } from './firstPerson';

export const prefabs: Record<string, () => ModelNode> = {
  Character: firstPerson,
};
