import type { BuildingInfo } from '../station/BuildingInfo';

// How a base is written to travel: a row of ten values for each building, one of which is a row of what its component
// keeps.

type Row = readonly unknown[];

const SLOT = ['GenItemFixedID', 'GenItemNum', 'GenResidueTime', 'GenProductTime', 'IsLock', 'ByVideo'];
/** Columns that came later, behind all others. Rows that end without them are as they have always been. */
const LATER = ['ByVideo'];
const CELL = ['Id', 'Itemid', 'Type', 'Num', 'Index', 'Durability', 'Timeliness', 'DieTime', 'GetTime'];
const MATERIAL = ['Id', 'Num', 'Now'];
const VALUES = ['Level', 'Exp', 'Power', 'IsWorking', 'Num'];
/**
 * What follows the values in a component's row: lists, whose empty ones are left out or null. Records become rows of
 * these columns; a list without columns is copied as it is.
 */
const LISTS: [name: string, columns?: string[]][] = [
  ['Slots', SLOT],
  ['Item', CELL],
  ['RocketDataArray', MATERIAL],
  ['other'],
];
const ROW_LENGTH = 10;

const isFilled = (value: unknown): value is unknown[] => Array.isArray(value) && value.length > 0;

function toRow(columns: readonly string[], record: unknown): Row {
  if (typeof record !== 'object' || record === null) throw new Error('Not a record');
  const row = columns.map((name) => Reflect.get(record, name) ?? null);
  while (LATER.includes(columns[row.length - 1]) && !row.at(-1)) row.pop();
  return row;
}

function toRecord(columns: readonly string[], row: unknown): Record<string, unknown> {
  if (!Array.isArray(row)) throw new Error('Not a row');
  return Object.fromEntries(columns.map((name, index) => [name, row[index] ?? null]));
}

function componentRow(data: Record<string, unknown>): Row {
  const row = [...toRow(VALUES, data)];
  for (const [index, [name, columns]] of LISTS.entries()) {
    const list = data[name];
    if (!isFilled(list)) continue;
    while (row.length < VALUES.length + index) row.push(null);
    row.push(columns ? list.map((record) => toRow(columns, record)) : list);
  }
  return row;
}

function componentData(row: Row): Record<string, unknown> {
  const data = toRecord(VALUES, row);
  for (const [index, [name, columns]] of LISTS.entries()) {
    const list = row[VALUES.length + index];
    if (isFilled(list)) data[name] = columns ? list.map((one) => toRecord(columns, one)) : list;
  }
  return data;
}

/** Null when a record isn't whole. */
export function SaveBuildingSystem(infos: readonly BuildingInfo[]): Row[] | null {
  try {
    return infos.map(({ ConfigID, Grid: { x, y, z }, RotDir, Level, ComponentData, OnlyId, Damage, RepairTime }) => {
      const component = ComponentData ? componentRow(ComponentData) : null;
      return [ConfigID, x, y, z, RotDir, Level, component, OnlyId ?? null, Damage ?? null, RepairTime ?? null];
    });
  } catch (fault) {
    console.error('保存建筑数据出错', fault);
    return null;
  }
}

/** Null unless it is a list of at least one building, all of them whole. */
export function LoadBuildingSystem(listOrText: unknown): BuildingInfo[] | null;
export function LoadBuildingSystem(listOrText: unknown): unknown {
  try {
    const rows: unknown = typeof listOrText === 'string' ? JSON.parse(listOrText) : listOrText;
    return isFilled(rows) ? rows.map(buildingInfo) : null;
  } catch {
    console.log('加载建筑数据出错');
    return null;
  }
}

function buildingInfo(row: unknown) {
  if (!Array.isArray(row) || row.length < ROW_LENGTH) throw new Error('Not a building');
  const [ConfigID, x, y, z, RotDir, Level, component, OnlyId, Damage, RepairTime] = row;
  const ComponentData = isFilled(component) ? componentData(component) : null;
  return { ConfigID, Grid: { x, y, z }, RotDir, Level, ComponentData, OnlyId, Damage, RepairTime };
}
