import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

/** What players see of numbers, names and prices, whatever the texts hold. */
const ALWAYS =
  Array.from({ length: 95 }, (_, index) => String.fromCharCode(32 + index)).join('') +
  '，。！？：；、“”‘’（）【】《》…—·×％￥～';

/** What players see before they choose how to play, or read that the game can't go on. */
const FIRST_SCREENS = [
  'core/ui/GameLoadingUI.ts',
  'core/ResLoader.ts',
  'game/StartUp.ts',
  'game/SceneEntries.ts',
  'frontend/ui/GameModeUI.ts',
  'frontend/ui/GameRoleUI.ts',
  'frontend/screens/GameRoleView.ts',
  'frontend/nameRefusal.ts',
  'platform/base/Messages.ts',
  'platform/ui/ErrModalUI.ts',
].map((file) => join('src', file));

/** Every character that the game's texts use, once. */
export function gameLetters(): string {
  return lettersOf(
    readdirSync('src', { recursive: true, withFileTypes: true })
      .filter((entry) => entry.isFile() && /\.(ts|json|html)$/.test(entry.name) && !entry.name.includes('.test.'))
      .map((entry) => join(entry.parentPath, entry.name)),
  );
}

/** Those of the first screens. */
export const firstLetters = () => lettersOf(FIRST_SCREENS);

function lettersOf(files: readonly string[]): string {
  const letters = new Set(ALWAYS);
  for (const file of files) {
    for (const letter of readFileSync(file, 'utf8')) if (letter > '\x7f') letters.add(letter);
  }
  return [...letters].sort().join('');
}
