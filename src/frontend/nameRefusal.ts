import { TextFilter } from '../base/TextFilter';

const LONGEST_NAME = 7;

/** Why nobody may be called so, or undefined. */
export function nameRefusal(name: string): string | undefined {
  if (name === '') return '名字不可为空';
  if (name.length > LONGEST_NAME) return '名字过长';
  return TextFilter.CheckName(name) ? undefined : '涉嫌违规！请重新输入';
}
