// Helpers for what the player reads and writes: number and time formats, text checks, and a few for screens.
import { Button, clock, type Node, platform, scene, screen, stopTweens, tween } from '../engine';
import { TANBAO_ISSUE_TYPE } from '../rules/constants';
import { calendarAt, DAY, HOUR, midnight, secondsSinceMidnight } from '../rules/time';
import { clientdb, rowsOf, text } from './clientdb';
import { commondefine as D } from './commondefine';
import { activitySeconds, activityTime, changeFormatType, clone, format, twoDigits } from './formats';
import { copyInApp } from './nativeapp';
import { inEnglishUnits, inFull, isEnglish } from './numbers';
import { server } from './ports';
import { AssetType, resmanager } from './resmanager';
import { tipsmanager } from './tipsmanager';
import { uihelper } from './uihelper';

/** A function bound to its receiver. */
export const handler =
  <A extends unknown[], R>(target: object, fn: (...args: A) => R) =>
  (...args: A): R =>
    fn.apply(target, args);

interface Point {
  x: number;
  y: number;
}

export class commontool {
  static readonly instance = new commontool();
  /** Folders of icons; an icon's code holds the name of its folder. */
  readonly CodeFolderTab = ['pet', 'item', 'equip', 'holy', 'seer', 'animal', 'mecha', 'emoji', 'obtainWay', 'lingqi', 'fabao', 'treasure', 'dantian'];

  // ---- texts ----

  readonly format = format;
  readonly changeFormatType = changeFormatType;

  trim(value: string): string {
    return value.trim();
  }

  /** Replaces the comments in a source text with line breaks; the // of a URL is not a comment. */
  clearNote(source: string): string {
    return source.replace(/\/\*[\s\S]*?\*\/|(^|[^:])\/\/.*/gm, '\n');
  }

  /** A text's length, and its characters from the second on with their widthOf(); the list stops at the first of width 0. */
  stringToChar(value: string): { list: { char: string; len: number }[]; len: number } {
    const list = [];
    for (let i = 1; i < value.length; i++) {
      const len = widthOf(value.charCodeAt(i));
      if (!len) break;
      list.push({ char: value.charAt(i), len });
    }
    return { list, len: value.length };
  }

  // ---- numbers ----

  /** Counts from the threshold on are shown in units: ten thousands in Chinese; K, M and B in English. */
  intToString(value: number | string, threshold = 1000000): string {
    const n = Math.floor(Number(value));
    if (!Number(value)) return String(value);
    if (n < threshold) return inFull(n);
    return isEnglish() ? inEnglishUnits(n) : text('tenThousands', Math.floor(n / 10000));
  }

  /** A number with all its digits, never shortened: for attributes and experience. */
  intInFull(value: number | string): string {
    return this.intToString(value, Number.POSITIVE_INFINITY);
  }

  /** A count for the corner of a tile, which has no room for six digits and a comma. */
  intOnTile(value: number | string): string {
    return this.intToString(value, isEnglish() ? 10000 : undefined);
  }

  /** A price that is cut to a percentage: Chinese names the tenths that are paid, English the percent that are saved. */
  discountTo(percent: number): string {
    return text('percentOff', isEnglish() ? 100 - percent : percent / 10);
  }

  PrefixInteger(value: number, width: number): string {
    return String(value).padStart(width, '0');
  }

  /** The running number of a stage. Stage ids are 100 × map + stage, and a map has 40 stages. */
  getBattleLevelByID(id: number): number {
    return id ? 40 * Math.floor((id - 100) / 100) + (id % 100) : 0;
  }

  getRandomNum(low: number, high: number): number {
    return low + Math.round(platform.random() * (high - low));
  }

  /** Rolls a chance, given as a whole percentage. */
  isChanceHitRand(percent: number): boolean {
    return this.getRandomNum(1, 10000) <= 100 * Math.min(100, Math.abs(Math.floor(percent)));
  }

  getAngle(a: Point, b: Point): number {
    const dx = b.x - a.x;
    return ((Math.atan((b.y - a.y) / dx) + (dx < 0 ? Math.PI : 0)) * 180) / Math.PI;
  }

  rectContainsPoint(rect: Point & { width: number; height: number }, { x, y }: Point): boolean {
    return x >= rect.x && x <= rect.x + rect.width && y >= rect.y && y <= rect.y + rect.height;
  }

  isOffScreen(x: number, y: number): boolean {
    return x < 0 || x > D.CONFIG_SCREEN_WIDTH || y < 0 || y > D.CONFIG_SCREEN_HEIGHT;
  }

  // ---- times; all in seconds, calendars in the server's time zone, but for when something happened ----

  /** Formats a duration. Modes: 1 seconds with decimals, 2 mm:ss, 3 hh:mm:ss, 4 dd:hh:mm:ss, 5 hh:mm:ss of the day. Style 1 writes it in words. */
  formatclock(seconds: number, mode?: 1 | 2 | 3 | 4 | 5, style?: 0 | 1): string;
  formatclock(seconds: number, mode: number, style?: number): string | undefined;
  formatclock(seconds: number, mode = 3, style = 0): string | undefined {
    const total = { hours: Math.floor(seconds / HOUR), minutes: Math.floor(seconds / 60) };
    const days = Math.floor(seconds / DAY);
    const [d, h, m, s] = [days, total.hours % 24, total.minutes % 60, seconds % 60].map(twoDigits);
    const inWords = style === 1;
    if (style !== 0 && !inWords) return undefined;
    if (mode === 1) return seconds.toFixed(2);
    if (mode === 2) return inWords ? text('minutesSeconds', twoDigits(total.minutes), s) : `${twoDigits(total.minutes)}:${s}`;
    if (mode === 3) return inWords ? text('hoursMinutesSeconds', twoDigits(total.hours), m, s) : `${twoDigits(total.hours)}:${m}:${s}`;
    if (mode === 4 && inWords) return days ? text('daysHoursMinutesSeconds', d, h, m, s) : text('hoursMinutesSeconds', h, m, s);
    if (mode === 4) return `${d}:${h}:${m}:${s}`;
    if (mode === 5 && inWords) return days ? text('daysHoursMinutes', d, h, m) : text('hoursMinutes', h, m);
    return mode === 5 ? `${h}:${m}:${s}` : undefined;
  }

  /** How long a player has been offline, in words; undefined under a minute. */
  getOfflineFormatString(seconds: number): string | undefined {
    if (seconds >= 365 * DAY) return text('offlineYears', 1);
    if (seconds >= 30 * DAY) return text('offlineMonths', Math.floor(seconds / (30 * DAY)));
    if (seconds >= 7 * DAY) return text('offlineWeeks', Math.floor(seconds / (7 * DAY)));
    if (seconds >= DAY) return text('offlineDays', Math.floor(seconds / DAY));
    if (seconds >= HOUR) return text('offlineHours', Math.floor(seconds / HOUR));
    return seconds >= 60 ? text('offlineMinutes', Math.floor(seconds / 60)) : undefined;
  }

  isPlayerOffline(seconds: number): boolean {
    return seconds >= 300;
  }

  /** The age of a mail. */
  awardCenterFormatTime(from: number, to: number): string {
    const days = this.getIntervalDay(from, to);
    if (days > 0) return text('daysAgo', days);
    const minutes = Math.floor((to - from) / 60);
    if (minutes >= 60) return text('hoursAgo', Math.floor(minutes / 60));
    return minutes > 0 ? text('minutesAgo', minutes) : text('justNow');
  }

  getActivityOverTimeStr(seconds: number): string {
    return text('timeLeftInFull', Math.floor(seconds / DAY), Math.floor(seconds / HOUR) % 24, Math.floor(seconds / 60) % 60, seconds % 60);
  }

  /** The time left until midnight, as hh:mm:ss or one part of it. */
  getTimeTo24(): string;
  getTimeTo24(part: 'hour' | 'min' | 'sec'): number;
  getTimeTo24(part?: 'hour' | 'min' | 'sec'): string | number {
    const now = server.getNowServerTime();
    const left = midnight(now, 1) - now;
    const parts = { hour: Math.floor(left / HOUR), min: Math.floor(left / 60) % 60, sec: left % 60 };
    return part ? parts[part] : `${twoDigits(parts.hour)}:${twoDigits(parts.min)}:${twoDigits(parts.sec)}`;
  }

  isSameDay(a: number, b: number): boolean {
    const [from, to] = [calendarAt(a), calendarAt(b)];
    return from.year === to.year && from.month === to.month && from.day === to.day;
  }

  getIntervalDay(a?: number, b?: number): number {
    return a != null && b != null ? Math.floor((Math.abs(a - b) + 59) / DAY) : 0;
  }

  isInTodayTimeSlot(time: number, fromHour: number, toHour: number): boolean {
    if (!this.isSameDay(time, server.getNowServerTime())) return true;
    const hour = Math.floor(secondsSinceMidnight(time) / HOUR);
    return hour >= fromHour && hour <= toHour;
  }

  /** These three read a time written as yyyyMMddHHmmss: as milliseconds, as its parts, as seconds. */
  getStampTime = (value: number | string): number => activitySeconds(value) * 1000;
  getActivityTurnTime = activityTime;
  getActivityTime = activitySeconds;

  timestampToDate(seconds: number): string {
    const t = new Date(seconds * 1000);
    return `${t.getFullYear()}/${twoDigits(t.getMonth() + 1)}/${twoDigits(t.getDate())}/${[t.getHours(), t.getMinutes(), t.getSeconds()].map(twoDigits).join(':')}`;
  }

  /** Calls back after a delay, unless the scene has changed meanwhile. */
  delayTime(seconds: number, callback: () => void, receiver?: object): void {
    const { current } = scene;
    clock.scheduleOnce(() => current.isValid && callback.call(receiver), seconds);
  }

  // ---- what players write ----

  /** Does the text hold only Chinese characters, or with flag 1 also letters and digits? */
  checkWords(value: string, flag: number): boolean {
    return [...words(value)].every(code => isAllowed(code, flag));
  }

  /** The text without the characters that checkWords refuses; '' when one of those has a code of 192 or more. */
  filterWords(value: string, flag: number): string {
    const codes = [...words(value)];
    if (codes.some(code => code >= 192 && !isAllowed(code, flag))) return '';
    return String.fromCharCode(...codes.filter(code => isAllowed(code, flag)));
  }

  /** Filters a text and checks it for forbidden words. Callers go on with checkString, not with the original text. */
  checkSensitiveWords(value: string, callback: (answer: { isOk: boolean; checkString: string }) => void): void {
    const filtered = this.filterWords(value.replace(/[& ]/g, ''), 1);
    if (!filtered) {
      callback({ isOk: false, checkString: '' });
      return;
    }
    resmanager.instance.loadResource(AssetType.TextAsset, 'config/sensitivewords', (_error, list) => {
      const listed = list ? this.clearNote(list.text).replaceAll('\r', '').split('|') : [];
      const isOk = !listed.some(word => word.trim() && filtered.toLowerCase().includes(word.trim().toLowerCase()));
      callback({ isOk, checkString: isOk ? filtered : '' });
    });
  }

  // ---- values ----

  readonly clone = clone;

  /** A deep copy in which every object, arrays too, becomes a plain record. */
  copyValue(value: unknown): unknown {
    if (typeof value !== 'object') return value;
    return Object.fromEntries(Object.entries(value ?? {}).map(([name, field]) => [name, this.copyValue(field)]));
  }

  isExistValue(object: object | null | undefined, value: unknown): boolean {
    // biome-ignore lint/suspicious/noDoubleEquals: a number and its text count as the same
    return Object.values(object ?? {}).some(field => field == value);
  }

  isHasValue(object: object | null | undefined): boolean {
    return Object.keys(object ?? {}).length > 0;
  }

  // ---- for the screens ----

  btnClickDelayTime(node: Node, seconds = 0.2): void {
    const button = node.get(Button);
    if (!button) return;
    button.interactable = false;
    button.scheduleOnce(() => (button.interactable = true), seconds || 0.2);
  }

  /** Shakes a node from side to side and returns it to its place. */
  shakeMoveNode(node: Node): void {
    const rest: number = (node.data.restX ??= node.x);
    stopTweens(node);
    node.x = rest;
    tween(node)
      .to(0.05, { x: rest - 3 })
      .to(0.1, { x: rest + 3 })
      .to(0.05, { x: rest })
      .repeat(3)
      .start();
  }

  /** Copies a text to the clipboard. A native app shows its own confirmation. */
  webCopyString(value: string, callback?: (ok: boolean) => void): void {
    const tell = (ok: boolean) => console.log(text(ok ? 'copied' : 'copyingFailed'));
    if (platform.isNative) {
      copyInApp(value);
      tipsmanager.instance.flyMsg(text('copied'));
    } else {
      platform.clipboard.write(value, callback ?? tell);
    }
  }

  /** Where a node lies on the page, from its upper left corner; for mini-game hosts, which draw there themselves. */
  getOpenDataContextRect(node: Node): { x: number; y: number; width: number; height: number } {
    if (!platform.globals.wx) return { x: 0, y: 0, width: 0, height: 0 };
    const { scale } = screen;
    const { x, y, w, h } = node.worldBox();
    return { x: (x + screen.width / 2) * scale, y: (screen.height / 2 - y - h) * scale, width: w * scale, height: h * scale };
  }

  /** The folder of an icon, with a slash behind it. */
  getCodeFolder(code: string): string {
    return `${this.CodeFolderTab.find(folder => code.includes(folder)) ?? 'pet'}/`;
  }

  // ---- missions ----

  transitionStrByID(kind: number): string | undefined {
    return rowsOf('missiondesc').find(row => row.missionID === kind)?.missionDesc;
  }

  /** The words of a mission, and how far it is: prgNum of totalNum. */
  getMissionData(template: string, kind: number, progress: number, values: readonly number[]): { str: string; prgNum: number; totalNum: number } {
    const [first = 0, second = 0, third] = values;
    const db = clientdb.instance;
    const told = (...words: (number | string)[]) => ({ str: format(template, words), prgNum: progress, totalNum: first });
    const quality = (n: number) => uihelper.instance.getWordByQuality(n);
    switch (kind) {
      case D.T_BATTLE_LEVEL: {
        const stage = this.getBattleLevelByID(first);
        return { ...told(stage), prgNum: this.getBattleLevelByID(progress), totalNum: stage };
      }
      case D.T_BOUNTY_CNT_QUALITY:
      case D.T_HOLY_WEAR_QUALITY:
      case D.T_EQUIP_WEAR_QUALITY:
      case D.T_TEAM_QUALITY_CNT:
        return told(first, quality(second));
      case D.T_PET_STRONGMASTER_LEVEL:
      case D.T_TEAM_LEVEL_CNT:
      case D.T_EQUIP_STAR_CNT:
      case D.T_TEAM_ADVANCE_CNT:
      case D.T_LOGIN_DAY_LEVEL:
        return told(first, second);
      case D.T_ITEM_BUY_CNT:
        return { ...told(db.getDataByID(first)?.getBase().name, second), totalNum: second };
      case D.T_PET_CALL_QUALITY:
        return told(quality(first));
      case D.T_ALL_TASK_FINISH:
      case D.T_JIANXIA_LEVEL:
        return told(first);
      case D.T_OWER_LEVEL:
        return told(db.playerLvToLvStr(first));
      case D.T_3302:
        return told(first, second, text(third === TANBAO_ISSUE_TYPE.TANBAO ? 'treasureClues' : 'commonClues'));
      default:
        return told(this.intToString(first, 10000));
    }
  }
}

/** The length of a UTF-8 sequence that begins with this byte; 0 when none can. */
function widthOf(code: number): number {
  if (code >= 1 && code <= 127) return 1;
  if (code >= 192 && code <= 223) return 2;
  if (code >= 224 && code <= 239) return 3;
  return code >= 240 && code <= 247 ? 4 : 0;
}

/** Codes of the characters up to a NUL. */
function* words(value: string): Generator<number> {
  for (let i = 0; i < value.length && value.charCodeAt(i); i++) yield value.charCodeAt(i);
}
const isAllowed = (code: number, flag: number): boolean =>
  code < 192 ? flag === 1 && /[0-9A-Za-z]/.test(String.fromCharCode(code)) : code > 0x4e00 && code < 0x9fa5;
