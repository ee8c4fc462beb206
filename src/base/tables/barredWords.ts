/** By sound, see `
  soundsAlike`. */ export const insults = ` cao ni ma, cao ni ma de, cao ni niang, cao ni mei, cao ni BA,
  cao ni da ye, cao ni zu zong, cao ni quan jia, cao ta ma, cao ni ye ye, ri ni da ye, gun ni da ye, qu ni ye ye,
  CAO si ni, nong si ni, ri ni ma, ri ni niang, ri ni xian ren, gan ni ma, gan ni niang, gun ni ma, ta ma de,
  ta niang de, ni ma bi, ma le ge bi, qu ni ma de, qu ni da ye, ni ma si, si MA, si quan jia, quan jia si, sha bi,
  sha diao, er BI, zhuang BI, niu BI, chou BI, sao BI, lan BI, jian BI, MA BI, JI ba, gou ri de, gou za zhong,
  gou dong xi, gou niang yang, za zhong, wang ba dan, gui er zi, gui sun zi, hun dan, gun dan, qu si, si pang zi,
  si zhu, zhu nao, nao can, shen jing bing, zhi zhang, bai chi, ruo zhi, jian ren, jian huo, lan huo, biao zi,
  sao huo, chu sheng, yin fu, yin dang
`;

export const foreignInsults = `
  fuck bitch cunt asshole bastard nigger nigga faggot whore slut retard porn penis vagina dildo blowjob
  cnm cnmb wcnm nmsl rnm rnmb tmd djb mlgb
`;

/** Words that have no place in a game that children play. */
export const indecent = `
  色情 黄片 黄网 裸聊 裸照 裸贷 约炮 一夜情 援交 卖淫 嫖娼 三级片 成人网 成人片 嫖客 强奸 轮奸 迷奸 乱伦 阴茎 阴道 自慰
  手淫 口交 肛交 性交 性爱 性奴 情趣用品 招嫖 催情 春药 迷药 壮阳 找小姐 裸播 脱衣舞 特殊服务
  博彩 赌博 赌场 赌球 赌钱 六合彩 时时彩 百家乐 网赌 下注 开盘口 彩票内幕 稳赚不赔
  冰毒 海洛因 可卡因 摇头丸 吸毒 贩毒 毒品 吸大麻 老虎机
`;

/** Sellers and cheats. */
export const adverts = `
  代练 代充 外挂 私服 刷钻 刷单 卖号 买号 高价收号 低价充值 半价充值 充值返利 出售账号 挂机脚本 辅助脚本 破解版 免费领钻
  加微信 加薇信 加徽信 加威信 加VX 加vx 加V信 加v信 加扣扣 加QQ 加qq 加企鹅号 微信号 薇信号 扣扣号 扣扣群 QQ群 qq群 进群领 扫码领
  办证 刻章 假钞 代开发票 洗钱 套现 高利贷 网贷 无抵押 日赚 工资日结 兼职刷 传销 中奖通知 点击链接
  http: https: www. .com .cn .net .top .xyz .vip
`;
