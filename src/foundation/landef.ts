// The languages of the game. These texts are compiled in: they are shown before any text table is loaded.

export const LanCode = { zhcn: 'zhcn', zhtw: 'zhtw', en: 'en' } as const;
export type LanCode = keyof typeof LanCode;

export interface LanRecord {
  /** The language's name, in Chinese. */
  name: string;
  /** The game's name, which the browser's tab shows. */
  title: string;
  loadText: string;
  /** Stands in its place while the line is lost. */
  lostText: string;
  /** Lines of the update panel: up to date, checking, updating, done and restarting, starting. */
  updateText_1: string;
  updateText_2: string;
  updateText_3: string;
  updateText_4: string;
  updateText_5: string;
  /** The text that names the language to the player. */
  textID: number;
  /** The bundle with the language's texts and pictures. */
  bundleType: LanCode;
}

export const LanCfg: Readonly<Record<LanCode, LanRecord>> = {
  zhcn: {
    name: '简体中文',
    title: '掌灯江湖',
    loadText: '资源加载中请稍后...',
    lostText: '网络断开了，正在重新连接...',
    updateText_1: '已是最新版本',
    updateText_2: '正在检查更新...',
    updateText_3: '正在更新最新资源',
    updateText_4: '更新完成，准备重启',
    updateText_5: '开始更新',
    textID: 500390,
    bundleType: 'zhcn',
  },
  zhtw: {
    name: '繁体中文',
    title: '掌燈江湖',
    loadText: '資源加載中請稍後...',
    lostText: '網路斷開了，正在重新連線...',
    updateText_1: '已是最新版本',
    updateText_2: '正在檢查更新...',
    updateText_3: '正在更新最新資源',
    updateText_4: '更新完成，準備重啟',
    updateText_5: '開始更新',
    textID: 500391,
    bundleType: 'zhtw',
  },
  en: {
    name: '英文',
    title: 'Lamplit Road',
    loadText: 'Resource loading please wait ...',
    lostText: 'No connection. Trying again ...',
    updateText_1: 'It is the latest version',
    updateText_2: 'updating...',
    updateText_3: 'Updating the latest resources',
    updateText_4: 'Update completed, ready to restart',
    updateText_5: 'Start updating',
    textID: 500392,
    bundleType: 'en',
  },
};
