/** What opens a map: so many videos, or gold, which falls by 50 for each video watched. */
export const CreateMapTable = [
  { AdNum: 0, GoldNum: 0 },
  { AdNum: 5, GoldNum: 250 },
  { AdNum: 10, GoldNum: 500 },
];
