/** The picture of a raid's grade, from 1 to 5. */
export const badgeOf = (grade: number) => `subpkg/pvp/score_${grade}.png`;
