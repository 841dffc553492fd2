// All texts of the game in its three languages. Traditional Chinese is derived from the simplified one.
import { Converter } from 'opencc-js/cn2t';
import type { Text } from '../../content/schema';
import { textId } from '../../content/schema';

export const LANGUAGES = ['zhcn', 'zhtw', 'en'] as const;
export type Language = (typeof LANGUAGES)[number];

const characters = Converter({ from: 'cn', to: 'tw' });
const pairs = (list: string) => list.split(/\s+/).map(pair => pair.split('>'));
/** Words that differ in Taiwan. The converter's own list is for office software: it would "reload" a shop and make a top level a "grade". */
const TAIWAN = pairs(`服務器>伺服器 用戶>使用者 登錄>登入 網絡>網路 信息>資訊 屏幕>螢幕 界面>介面 加載>載入 設備>裝置 設置>設定 數據>資料 程序>程式
  激活>啟用 聯繫>聯絡 連接>連線 搜索>搜尋 支持>支援 保存>儲存 概率>機率 幾率>機率 賬>帳 充值>儲值 “>「 ”>」`);
/** Where one simplified character stands for two, and the converter picks the wrong one. */
const MISTAKEN = pairs(`曆練>歷練 點贊>點讚 獲贊>獲讚 已贊>已讚 天后開>天後開 }周前>}週前 四周一期>四週一期 下游戲>下遊戲 6箇>6個 登陸>登入 準你>准你
  幹蓮>乾蓮 不幹的>不乾的 硯裡不幹>硯裡不乾 紙上就幹>紙上就乾 之前就幹>之前就乾 也不幹>也不乾 遊錯>游錯 水劃>水划 劃船>划船 船伕>船夫 腳伕>腳夫
  不松的>不鬆的 卷邊>捲邊 子鍾>子鐘 龐鍾>龐鐘 衝瀑>沖瀑 再衝一次>再沖一次 有姜和>有薑和 菸味>煙味 好開的壇>好開的罈 曬書檯>曬書臺 扎燈>紮燈
  喂一>餵一 闇火>暗火 聽絃>聽弦 捱打>挨打 犯困>犯睏 困了吧>睏了吧 粘了七回>黏了七回 扇子扇的>扇子搧的 扇三下>搧三下`);

export const traditional = (text: string) => [...TAIWAN, ...MISTAKEN].reduce((words, [from, to]) => words.replaceAll(from, to), characters(text));

/** The name of simplified Chinese, which the list of languages writes in its own script. */
const OWN_NAME = '简体中文';

export const inLanguage = ([zh, en]: Text, language: Language) => (language === 'en' ? en : language === 'zhtw' && zh !== OWN_NAME ? traditional(zh) : zh);

/** Texts by id, as the game's two text tables hold them. */
export class Words {
  private readonly rows = new Map<number, Text>();
  constructor(private readonly problems: string[]) {}

  /** Ids by the names that code and layouts use. */
  readonly named = new Map<string, number>();

  has = (id: number) => this.rows.has(id);

  add(id: number, text: Text, where: string, name?: string) {
    const known = this.rows.get(id);
    if (known && (known[0] !== text[0] || known[1] !== text[1])) {
      // ids of nine digits are worked out from the words, see textId()
      const remedy = id < 100_000_000 ? 'one of them needs another number' : 'change one of them by a word';
      this.problems.push(`${where}: text ${id} is both “${known[0]}” and “${text[0]}”; ${remedy}`);
    }
    this.rows.set(id, text);
    if (name) this.named.set(name, id);
  }
  /** Adds a table's text, and returns the id that stands in its place. */
  take(text: Text, where: string): string {
    if (text[0] === '' && text[1] === '') return '';
    const id = textId(text);
    this.add(id, text, where);
    return String(id);
  }
  /** The table asset for one language. Only interface texts have a third column, their names. */
  asset(language: Language) {
    const names = new Map([...this.named].map(([name, id]) => [id, name]));
    const rows = [...this.rows].sort(([a], [b]) => a - b).map(([id, text]) => [id, inLanguage(text, language), names.get(id) ?? []].flat());
    return [['int', 'string', 'string'], ['ID', 'value', 'name'], ...rows].map(row => (names.size ? row : row.slice(0, 2)));
  }
  all(language: Language): string[] {
    return [...this.rows.values()].map(text => inLanguage(text, language));
  }
}
