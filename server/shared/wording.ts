// The few texts that the server writes itself, in the reader's language. All others reach the client as ids.
import type { Text } from '../../content/schema';
import type { Player } from '../frame';

/** Traditional forms of the characters in the guild log and in robots' and realms' names. The build's converter is too slow to load here. */
const PAIRS = `柜櫃 厨廚 错錯 猫貓 赶趕 鹅鵝 盘盤 铁鐵 没沒 带帶 伞傘 师師 讲講 价價 渔漁 饱飽 问問 风風 筝箏 壶壺 灯燈 馒饅 头頭 归歸 萤螢 烛燭
  困睏 笼籠 闪閃 电電 华華 阳陽 长長 创創 联聯 将將 为為 罢罷 职職 务務 给給 弹彈 签簽 经經 验驗 邻鄰 们們 级級`;
const TRADITIONAL = new Map(PAIRS.split(/\s+/).map(pair => [pair[0], pair[1]]));

const LANGUAGES = [0, 1, 2] as const;
/** The text that reads like this in one of the languages. */
export const textLike = (name: string, texts: readonly Text[]): Text | undefined =>
  texts.find(text => LANGUAGES.some(language => wordedFor({ language }, text) === name));

/** The names that the game gives: to the ready-made accounts, which nobody else can take, and to the guild of `full`. */
export const GIVEN = { mid: ['灯下客', 'Lodger'], full: ['长明', 'Everlit'], guild: ['长明灯', 'Everlit Lamp'] } as const;
/** The name of a ready-made account or its guild in p's language; one that somebody chose stays. */
export function givenName(p: Pick<Player, 'language'>, name: string): string {
  const own = textLike(name, Object.values(GIVEN));
  return own ? wordedFor(p, own) : name;
}

/** A player's name as p reads it: that of a ready-made account comes in p's language. */
export const nameFor = (p: Player, { isReadyMade, my }: Player): string => (isReadyMade ? givenName(p, my.Player.roleName) : my.Player.roleName);

export function wordedFor({ language }: Pick<Player, 'language'>, [chinese, english]: Text): string {
  if (language === 2) return [...chinese].map(character => TRADITIONAL.get(character) ?? character).join('');
  return language === 1 ? english : chinese;
}
