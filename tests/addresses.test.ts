/*
 * Runs the build tool as a process of its own with unusable addresses. It has to end with status
 * 1, print nothing to stdout and name the setting or address at fault on stderr.
 */
import { spawnSync } from 'node:child_process';
import { expect, test } from 'vitest';

const server = 'https://play.example';
const files = 'https://files.example';

test.each([
  [{ VITE_SERVER_HOST: server }, 'VITE_CONTENT_HOST has to name the server'],
  [{ VITE_SERVER_HOST: server, VITE_CONTENT_HOST: 'files.example' }, "can't ask files.example/Tovi/CDN/:"],
  // The first of the two is sound: it goes on to the second.
  [{ VITE_CONTENT_HOST: `${files}/game`, VITE_SERVER_HOST: 'play.example' }, "can't ask play.example:5510/:"],
  [{ VITE_CONTENT_HOST: `${files}:8443/`, VITE_SERVER_HOST: `${server}:443` }, `can't ask ${server}:443:5510/:`],
])('a package for %o is refused before it is built', (settings, said) => {
  // Only PATH is taken over from the surrounding process. A VITE_CONTENT_HOST set in the shell
  // would otherwise fill the gap that the first case is about.
  const env = { PATH: process.env.PATH, BUILD_INTO: 'build/trials', ...settings };
  const { status, stdout, stderr } = spawnSync(process.execPath, ['tools/build.mjs', '--host', 'wx'], {
    encoding: 'utf8',
    env,
  });
  expect([status, stdout, stderr]).toEqual([1, '', expect.stringContaining(said)]);
});
