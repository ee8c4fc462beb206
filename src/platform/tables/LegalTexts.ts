// The operator's documents and contact. What stands here only holds their place: no build may be published with it.

export const ServiceContact = '（待运营方填写）';

const PLACEHOLDER = '（此处为占位文字，发布前须由运营方替换为正式文本。）';

const chapters = (...names: string[]) =>
  names.map((name, index) => `${index + 1}、${name}\n${PLACEHOLDER}`).join('\n\n');

export const LegalTexts = {
  agreement: `欢迎来到《VorleniaKelmira》。适度游戏益脑，沉迷游戏伤身。\n\n${chapters(
    '定义',
    '协议的变更与生效',
    '未成年人使用条款',
    '游戏账号',
    '用户信息的收集、使用与保护',
    '游戏服务',
    '软件许可',
    '用户行为规范',
    '免责声明',
    '知识产权',
    '遵守当地法律',
    '管辖与法律适用',
    '其他',
  )}\n\n客服QQ：${ServiceContact}`,
  privacy: chapters(
    '个人信息的收集',
    '个人信息的使用',
    '个人信息的安全',
    '个人信息的保存期限',
    '免责声明',
    '政策的变更',
    '隐私问题',
  ),
  /** What ad partners are told of the player, and what happens without consent. */
  adData: chapters('为提供定制服务与广告而收集并与广告伙伴共享的信息', '不同意或未授予所需权限时'),
};
