/** Who the player is, as it is saved. */
export enum Role {
  Man = 1,
  Woman = 2,
}
