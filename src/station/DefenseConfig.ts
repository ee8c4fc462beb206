import { type DefenseInfo, DefenseTable } from './tables/DefenseTable';

export class DefenseConfig {
  static readonly DefenseTable = DefenseTable;

  static getCfg(id: number): DefenseInfo | undefined {
    const row = DefenseTable.find((one) => one.id === id);
    if (!row) console.error('No such defence building', id);
    return row;
  }
}
