/** A log line is a phrase of the building's own, then one of each of these. */
export const Des1Array = ['悄悄摸鱼', '被飘过的石块吓到', '睡着了，醒来时', '操作失误', '弄丢了晚饭', '突然摔倒'];
export const Des2Array = [
  '发现旁边竟然有：',
  '伸手一抓抓住：',
  '看见前方有：',
  '发现宝箱，打开一看：',
  '回头一看发现：',
];
