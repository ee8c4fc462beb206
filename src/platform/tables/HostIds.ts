/**
 * What the game's operator gets from each host. Without the id of an ad there is no such ad; without the one for videos
 * rewards are free.
 */
export const HostIds = {
  wx: {
    Videoids: ['', '', ''],
    Insertid: '',
    Bannerid: '',
    /** Other games, below a dialog and on both sides of it. */
    NGridsWid: '',
    NGridsLid: '',
    NGridsRid: '',
    /** Other games behind the HUD's button, which shows if the last one is set. */
    NGridid_Trg: '',
    NGridid_Demst: '',
  },
  qq: { Videoid: '', Bannerid: '', Insertid: '', GridAdid: '', BlockLid: '' },
  tt: { Videoid: '', Bannerid: '', Insertid: '' },
  ks: { Videoid: '' },
  swan: { Sid: '', Videoid: '', Bannerid: '', Insertid: '' },
  vivo: { Videoid: '', Nativeid: '', Bannerid: '', Insertid: '', BoxPortalid: '' },
  oppo: { Videoid: '', Nativeid: '', Bannerid: '', GamePortalid: '' },
  huawei: { appid: '', Videoid: '', Nativeid: '' },
  meizu: { Videoid: '', Nativeid: '', Bannerid: '', Insertid: '' },
};
