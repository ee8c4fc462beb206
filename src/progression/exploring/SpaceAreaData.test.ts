/*
 * Checks the rules of the star map on a freshly loaded save: exploring opens the next area, ruins
 * are looked up by id, and an arrival is noted once. The save is loaded anew before each test,
 * because the calls change SpaceAreaData's static lists in place.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { scheduleFestival } from '../../../tests/festival';
import { loadSave } from '../../../tests/save';
import { EventCenter } from '../../base/EventCenter';
import { ProbeState } from './ProbeState';
import { SpaceAreaData } from './SpaceAreaData';

const { Lock, Unlock, Probeing, ProbeComplete } = ProbeState;
const states = () => [9001, 9002, 9003, 9004].map(SpaceAreaData.GetSpaceAreaState);

beforeEach(() => {
  loadSave();
});

test('exploring an area opens the next one', () => {
  const heard = vi.fn();
  EventCenter.Ins.on(EventCenter.kGenLockArea, heard, heard);
  expect(states()).toEqual([ProbeComplete, ProbeComplete, Unlock, Lock]);
  SpaceAreaData.ProbeSpaceArea(9003);
  expect(states()[2]).toBe(Probeing);
  expect(SpaceAreaData.CurProbeAreaStartTime).toBeGreaterThan(0);
  SpaceAreaData.ProbeSpaceComplete(9003);
  expect(states()).toEqual([ProbeComplete, ProbeComplete, ProbeComplete, Unlock]);
  expect(SpaceAreaData.CurProbeAreaStartTime).toBe(0);
  expect(heard.mock.calls).toEqual([[9003]]);
  EventCenter.Ins.offAllCaller(heard);
});

test('a ruin is found in the first area that has it', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // 9007 lists 10011 too, but 9003 stands before it in the table.
  expect(SpaceAreaData.GetSpaceAreaOfTranscript(10011)?.Id).toBe(9003);
  // The ruin of the first visit is on no area's list, so it has an area although GetTranscript
  // finds nothing.
  expect(SpaceAreaData.GetSpaceAreaOfTranscript(100011)?.Id).toBe(9002);
  expect(SpaceAreaData.GetTranscript(100011)).toBeNull();
});

// The dates carry no zone and are read as local time; ten seconds before midnight the festival is
// already over.
test.each([
  ['2021-02-05T00:00:00', 20001],
  ['2021-02-18T23:59:50', undefined],
])("on %s the festival's ruin is %s", (date, id) => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  scheduleFestival();
  vi.useFakeTimers({ now: new Date(date) });
  expect(SpaceAreaData.GetTranscript(20001)?.Id).toBe(id);
  vi.useRealTimers();
});

test('an area is reached once', () => {
  SpaceAreaData.FireRocket(9002);
  SpaceAreaData.FireRocket(9002);
  expect(SpaceAreaData.RocketArriveProbeAreaList).toEqual([9001, 9002]);
});
