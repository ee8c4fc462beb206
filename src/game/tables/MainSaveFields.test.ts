import { readdirSync, readFileSync } from 'node:fs';
import { basename } from 'node:path';
import { expect, test } from 'vitest';
import { CreateSaveFields } from '../../create/CreateSaveFields';
import { MainSaveFields } from './MainSaveFields';

test('every static that a class merely declares has its line among the saved fields', () => {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter((file) => file.endsWith('.ts'));
  const declared = files.flatMap((file) => {
    const fields = readFileSync(`src/${file}`, 'utf8').matchAll(/^ *declare static (\w+)/gm);
    return [...fields].map(([, field]) => `${basename(file, '.ts')}.${field}`);
  });
  const saved = [...MainSaveFields(), ...CreateSaveFields()].map(
    ({ ClassType, FeildName }) => `${Reflect.get(ClassType, 'name')}.${FeildName}`,
  );
  expect(declared.sort()).toEqual(saved.sort());
});
