export enum ShopTabType {
  Recommend = 0,
  Weapon = 1,
  Resources = 2,
  Mount = 3,
  Advertising = 4,
  Role = 5,
  Recharge = 6,
  Prop = 7,
}
