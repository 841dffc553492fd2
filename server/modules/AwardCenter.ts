import type { AwardMail } from '../../content/protocol/AwardCenter';
import { constants } from '../../src/rules/constants';
import { DAY } from '../../src/rules/time';
import { type Goods, type Player, refuse, serverModule } from '../frame';
import { give, pairs } from '../shared/holdings';

const { UNREAD, READ } = { UNREAD: 1, READ: 2 };
/** A letter's source decides its title and text. News runs through in one line. */
const { WELCOME, NEWS } = { WELCOME: 29, NEWS: 74 };
export const APOLOGY = 6;
const CALLING_CARD = 45002;
/** How long a letter is kept once its gifts are taken. */
const KEPT = 30 * DAY;

/** Letters that bring rewards. */
serverModule('AwardCenter', {
  order: 10,
  fresh: p => ({ lastID: 1, mails: [letter(p, 1, WELCOME, { [CALLING_CARD]: 100, [constants.ITEM_SPEED]: 10, [constants.ITEM_GOLD]: 1000 })] }),
  /** The letter that welcomes a player used to be news. */
  renew(p) {
    for (const mail of p.my.AwardCenter.mails) if (mail.awardFrom === NEWS) mail.awardFrom = WELCOME;
  },
  login: send,
  changed: send,
  midnight(p) {
    const me = p.my.AwardCenter;
    me.mails = me.mails.filter(({ take, awardTime }) => take === UNREAD || Math.abs(p.now - awardTime) < KEPT);
  },
  ready: {
    mid(p) {
      sendMail(p, 1, { [constants.ITEM_HONOR]: 200 }, { rank: 190 });
      sendMail(p, 6, { [constants.ITEM_DIAMOND]: 100 });
    },
    full(p) {
      sendMail(p, 1, { [constants.ITEM_HONOR]: 2000 }, { rank: 1 });
      sendMail(p, 6, { [constants.ITEM_DIAMOND]: 1000 });
    },
  },
  requests: {
    takeAward(p, awardID) {
      const mail = p.my.AwardCenter.mails.find(mail => mail.awardID === awardID) ?? refuse('awardcenter_not_found');
      if (mail.take !== UNREAD) refuse('awardcenter_dup');
      p.push.AwardCenter.onTakeAward({ dropData: open(p, [mail]) });
    },
    oneTakeAward(p) {
      p.push.AwardCenter.onOneTakeAward({
        dropData: open(
          p,
          p.my.AwardCenter.mails.filter(({ take }) => take === UNREAD),
        ),
      });
    },
    cleanAll(p) {
      p.my.AwardCenter.mails = p.my.AwardCenter.mails.filter(({ take }) => take === UNREAD);
    },
  },
});

/** Sends a letter: `from` names its words (the client's mail titles and contents), `params` fill their places. */
export function sendMail(p: Player, from: number, objs: Record<number, number>, params: AwardMail['params'] = {}): void {
  const box = p.my.AwardCenter;
  box.mails.push(letter(p, ++box.lastID, from, objs, params));
}

/** Sends what so many days have brought, `goods` for each. It joins what still waits from the days before: whoever was away finds one letter. */
export function sendDaily(p: Player, days: number, from: number, goods: Goods, params: AwardMail['params'] = {}): void {
  if (!days || !pairs(goods).length) return;
  const waiting = p.my.AwardCenter.mails.find(({ awardFrom, take }) => awardFrom === from && take === UNREAD);
  const brought = pairs(goods).map(([id, count]) => [id, count * days] as const);
  const objs = Object.fromEntries(pairs([...pairs(waiting?.objs ?? {}), ...brought]));
  if (waiting) Object.assign(waiting, { awardTime: p.now, objs, params });
  else sendMail(p, from, objs, params);
}

function letter(p: Player, awardID: number, awardFrom: number, objs: Record<number, number>, params: AwardMail['params'] = {}): AwardMail {
  return { awardID, awardFrom, awardTime: p.now, take: UNREAD, objs, params };
}

function open(p: Player, mails: AwardMail[]) {
  const all = mails.flatMap(({ objs }) => Object.entries(objs).map(([id, count]) => [Number(id), count] as const));
  for (const mail of mails) mail.take = READ;
  return give(p, all);
}

function send(p: Player): void {
  p.push.AwardCenter.onGetData({ awardCenterDB: p.my.AwardCenter.mails });
}

declare module '../frame' {
  interface Save {
    AwardCenter: { lastID: number; mails: AwardMail[] };
  }
}
