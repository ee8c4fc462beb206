/** How many of a building a station may hold; what is not listed has no limit. */
export const BuildMaxCount: Record<number, number> = {
  1006: 1, // oxygen totem
  1210: 1, // life support
  1211: 1,
  1212: 1, // rocket
  1222: 1, // generator
  1223: 4, // gun
  1224: 2, // traps and artillery
  1225: 2,
  1226: 2,
  1227: 2,
  1228: 1, // shield
  1229: 1, // airplane
  1601: 1, // friend work
  1602: 1,
  1603: 1,
};
