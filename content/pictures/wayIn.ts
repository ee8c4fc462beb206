import { pathsInCode } from '../check/wantedPaths';

/** Screens that every player meets on the way in, in this order. */
const WAY_IN = [
  /^src\/frontend\/(ui|screens)\/Game(Mode|Role)/,
  /^src\/(base|windows|hud\/level|hud\/ui\/(level|GetItemTip|StateTips)|station\/ui\/BuildingIcon)/,
];
/** What so many files show is met soon as well: frames, buttons, crosses. */
const COMMON = 3;

const LATER = WAY_IN.length;

/** For each picture that is met on the way in, the number of the first screen that shows it. */
export function picturesOfWayIn(folder: string): Map<string, number> {
  const places = new Map<string, Set<string>>();
  for (const { path, place } of pathsInCode()) {
    if (!path.startsWith(`${folder}/`)) continue;
    places.set(path, (places.get(path) ?? new Set()).add(place.replace(/:\d+$/, '')));
  }
  const firstScreen = (files: Set<string>) => {
    const screen = WAY_IN.findIndex((pattern) => [...files].some((file) => pattern.test(file)));
    return screen < 0 && files.size >= COMMON ? LATER - 1 : screen;
  };
  const screens = [...places].map(([path, files]): [string, number] => [path, firstScreen(files)]);
  return new Map(screens.filter(([, screen]) => screen >= 0).sort(([a], [b]) => (a < b ? -1 : 1)));
}
