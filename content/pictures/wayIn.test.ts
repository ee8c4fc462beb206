/*
 * Checks that one shared picture is counted among those met early.
 */
import { expect, test } from 'vitest';
import { picturesOfWayIn } from './wayIn';

test('the frame of all small windows comes with the first pictures', () => {
  expect([...picturesOfWayIn('subpkg/GameUI').keys()]).toContain('subpkg/GameUI/backpack_ui_17.png');
});
