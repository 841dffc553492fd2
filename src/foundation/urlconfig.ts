// The publishers' channels that one build serves: which one this run belongs to, and the settings of each.
import { platform } from '../engine';
import type { LanCode } from './landef';
import { channelOfApp } from './nativeapp';

/** Ids of the channels, both ways: id to name and name to id. */
export enum SDK_ENUM {
  NONE = 100000,
  Business = 2000000,
  Vantor = 2000001,
  Vantor_new = 2000002,
  Vantor_Android = 2000004,
  Vantor_IOS = 2000005,
  Vantor_H5 = 2000006,
  Vantor_Android_DC = 2000007,
  Vantor_H5_DC = 2000008,
  Ostrel_SQ = 2000009,
  Vantor_MT_Game = 2000010,
  Vantor_QQGame = 2000011,
  Ostrel_QZ_WEB = 2000012,
  Sylvek_android = 2000013,
  Sylvek_tap_android = 2000014,
  Sylvek_tap_android_ml = 2000015,
  Sylvek_tap_android_yh = 2000016,
  Sylvek_H5 = 2000017,
}

export const DEV_MODE_ENUM = { DEBUG: 1, RELEASE: 2 } as const;

export interface GameConfig {
  name?: string;
  /** A note under the name in the preview's list of channels. */
  msg?: string;
  /** The channel is offered in the preview's list of channels. */
  isAllowChange?: boolean;
  /** 0 account and password, 1 straight in (when absent), 2 the channel's own login. */
  login_type?: number;
  /** The login server, with a slash at the end. */
  loginUrl?: string;
  /** Where the channel's remote files lie, with a slash at the end. */
  remoteResUrl?: string;
  version?: string;
  /** The remote switch file is fetched; with isDebug its debug copy. */
  isNeedGameJson?: boolean;
  isDebug?: boolean;
  isOpenAD?: boolean;
  isShowLogo?: boolean;
  logoResPath?: string;
  loginRes?: string;
  /** Languages that the player may choose, the default first. Without a list: simplified Chinese. */
  lan?: readonly LanCode[];
  /** The login screen's footer: 1 (when absent) or 2, and its lines. */
  copyrightType?: number;
  copyright1?: string;
  copyright2?: string;
  copyright3?: string;
  agetip?: string;
  isShowBeiAn?: boolean;
  beiAnStr?: string;
  beiAnUrl?: string;
  isBusiness?: boolean;
  /** 1: the channel plays music and voices itself. */
  isSdkAudio?: number;
  /** 1: the bundles login and res come from remoteResUrl, in the versions named by these hashes. */
  isRomte?: number;
  remoteLoginMD5?: string;
  remoteresMD5?: string;
}

// What a publisher fills in for its own release: approval number, holder of the rights, publisher and operator.
const ONE = '审批文号';
const TWO = '著作权人';
const THREE = '出版单位 运营单位';
const footer = (copyrightType: number, copyright1 = '', copyright2 = '', copyright3 = ''): GameConfig => ({
  copyrightType,
  copyright1,
  copyright2,
  copyright3,
});
/** A released channel: its login server is the one that serves the game, until the deployment names another. */
const row = (name: string, login_type: number, more: GameConfig): GameConfig => ({ name, isAllowChange: true, login_type, loginUrl: '/', ...more });

const CONFIG: Record<number, GameConfig | undefined> = {
  [SDK_ENUM.NONE]: row('内网测试服', 0, {
    isNeedGameJson: true,
    version: '1.0.0',
    isShowLogo: true,
    loginRes: 'ui/loginbg/startup_005',
    lan: ['zhcn', 'zhtw', 'en'],
  }),
  [SDK_ENUM.Business]: row('商务服', 0, { isBusiness: true }),
  [SDK_ENUM.Vantor]: row('Vantor-WX正式服', 2, { isNeedGameJson: true, remoteResUrl: '/wechat/', version: '1.0.35', ...footer(1, ONE, TWO, THREE) }),
  [SDK_ENUM.Vantor_new]: row('Vantor 灯火江湖-WX正式服', 2, {
    isNeedGameJson: true,
    remoteResUrl: '/wechat/',
    version: '1.0.36',
    logoResPath: 'ui/startup/startup_015',
    loginRes: 'ui/startup/startup_201',
    ...footer(1, ONE, TWO, THREE),
  }),
  [SDK_ENUM.Vantor_IOS]: row('Vantor-苹果正式服', 2, { isNeedGameJson: true, remoteResUrl: '/ios/', version: '1.0.35', isShowLogo: false, ...footer(2) }),
  [SDK_ENUM.Vantor_H5]: row('Vantor-H5', 1, { isNeedGameJson: false, version: '1.0.35', ...footer(1, ONE, TWO, THREE) }),
  [SDK_ENUM.Vantor_Android_DC]: row('Vantor-安卓正式服New', 2, { version: '1.0.35', isShowLogo: false, ...footer(2, ONE, TWO) }),
  [SDK_ENUM.Vantor_H5_DC]: row('Vantor-H5', 2, {
    isNeedGameJson: false,
    version: '1.0.35',
    agetip: '本游戏适合年满12岁以上的用户使用：请您确定已如实进行实名注册。为了您的健康，请合理控制游戏时间。',
    ...footer(1, ONE, TWO, THREE),
  }),
  [SDK_ENUM.Ostrel_SQ]: row('Ostrel-手Q', 2, {
    isNeedGameJson: true,
    remoteResUrl: '/dravin_qq/',
    version: '1.0.3',
    isShowLogo: false,
    loginRes: 'ui/loginbg/login_bg_003',
    ...footer(1, ONE, TWO),
  }),
  [SDK_ENUM.Vantor_MT_Game]: row('美团-游戏', 2, { isNeedGameJson: true, remoteResUrl: '/meituan/', version: '1.0.28', ...footer(1, ONE, TWO, THREE) }),
  [SDK_ENUM.Vantor_QQGame]: row('Vantor-QQ大厅H5', 1, { isNeedGameJson: false, version: '1.0.36', ...footer(1, ONE, TWO, THREE) }),
  [SDK_ENUM.Ostrel_QZ_WEB]: row('Ostrel-手Q', 2, { version: '2.0.0', isShowLogo: false, loginRes: 'ui/loginbg/login_bg_003', ...footer(1, ONE, TWO) }),
  [SDK_ENUM.Sylvek_android]: row('Sylvek测试服', 0, { version: '1.0.3', isShowLogo: false, loginRes: 'ui/loginbg/startup_202' }),
  [SDK_ENUM.Sylvek_tap_android]: row('Sylvektap正式服', 2, { version: '1.0.3', isShowLogo: false, loginRes: 'ui/loginbg/startup_202' }),
  [SDK_ENUM.Sylvek_tap_android_ml]: row('Sylvek买量正式服', 2, { version: '1.0.2', isShowLogo: false, loginRes: 'ui/loginbg/startup_202' }),
  [SDK_ENUM.Sylvek_tap_android_yh]: row('Sylvek硬核正式服', 2, {
    version: '2.0.3',
    isShowLogo: false,
    loginRes: 'ui/loginbg/startup_202',
    isShowBeiAn: true,
    beiAnStr: '备案号',
    beiAnUrl: 'https://beian.miit.gov.cn/',
    ...footer(1, ONE, TWO),
  }),
  [SDK_ENUM.Sylvek_H5]: row('Sylvek-H5', 1, { isNeedGameJson: false, version: '1.0.0', isShowLogo: false, ...footer(1, ONE, TWO) }),
};

/** Hosts of the deployment, beside the page's own, that a remote file or a stored address may name. They are only reached through https. */
export const TRUSTED_HOSTS: readonly string[] = [];

const TEXTS: Readonly<Record<number, string>> = {
  203669: '点击屏幕继续',
  100042:
    '<color=#4C3A17>1、本游戏适合年满12岁以上的用户使用，未成年人请在监护人的指导下进行游戏。<br/>2、本游戏以虚构的武侠世界为背景，人物与情节均与现实无关。<br/>3、本游戏需实名注册，并按国家规定限制未成年人的游戏时间与充值金额。</color>',
  100006: '其他帐号',
  100030: '请阅读后同意用户协议和隐私政策，即可进入游戏。',
  102110: '提示',
  102111:
    '<color=#4C3A17>为了保护您的个人隐私和隐私安全，请详细阅读并同意</color><color=#FF0000>《<u>用户协议</u>》 </color><color=#4C3A17>和</color><color=#FF0000 >《<u>隐私保护指引</u>》</color>',
  102112: '拒绝',
  102113: '同意',
  102114: '公告',
  100031: '当前服务器正在维护中，请选择其他服务器进行游戏！',
};

let builtIn: number = SDK_ENUM.NONE;
let channel = 0;

/** The channel of this run and its record. */
export const configEnum = {
  /** The channel's id: in the preview the stored one; else the native app's, else the one set at the start. Fixed once asked for. */
  getChannel(): number {
    if (configEnum.isAllowChangeUrl()) {
      const stored = Number(platform.storage.get('qarn_channel'));
      return CONFIG[stored] ? stored : builtIn;
    }
    if (!channel) {
      const native = channelOfApp();
      channel = CONFIG[native] ? native : builtIn;
    }
    return channel;
  },

  /** Replaces the built-in channel; an id without a record is refused. */
  setChannel(id: number): void {
    if (CONFIG[id]) builtIn = id;
  },

  /** The record of the current channel; not a copy. */
  getGameConfig(): GameConfig | undefined {
    const config = CONFIG[configEnum.getChannel()];
    if (config && configEnum.isAllowChangeUrl()) config.login_type = 0;
    return config;
  },

  getGameConfigList: (): Readonly<Record<number, GameConfig | undefined>> => CONFIG,

  setGameConfig(config: GameConfig): void {
    CONFIG[configEnum.getChannel()] = config;
  },

  getGameVer: (): string => configEnum.getGameConfig()?.version ?? '1.0.0',
  getDevMode: (): number => DEV_MODE_ENUM.DEBUG,

  /** The developer's preview in a desktop browser: channels can be switched there. */
  isAllowChangeUrl: (): boolean => platform.isPreview,

  getTextByID: (id: number): string | undefined => TEXTS[id],
};
