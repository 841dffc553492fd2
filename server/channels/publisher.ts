// A stand-in for the servers of all publishers, behind the stand-in hosts of tools/hosts. It takes no money and speaks to nobody outside.
import { equal, publisherSign } from '../core/accounts';
import type { Game } from '../core/game';
import { noticeOf, takeNotice } from './notices';
import { issueTicket, playerOf } from './tickets';

/** How many of the latest role reports, of all users together, are kept in memory. */
const REPORTS_KEPT = 500;
const LONGEST_REPORT = 2000;

interface Visit {
  channel: number;
  user: string;
  query: URLSearchParams;
}
type Reply = { code: string; data?: unknown };
const success = (data?: unknown): Reply => ({ code: 'success', data });

/** Serves the stand-in's services: login tickets, payments and role reports. */
export class Publisher {
  private reports: { channel: number; user: string; record: string }[] = [];

  constructor(private readonly game: Game) {}

  /** Runs a service. The user's name is derived from his secret phrase, so nobody can ask for another's ticket. */
  answer(service: Service, query: URLSearchParams): Reply {
    const channel = Number(query.get('channel'));
    const phrase = query.get('phrase');
    if (!phrase || !Number.isSafeInteger(channel) || channel <= 0) return { code: 'common_game_praram' };
    return this[service]({ channel, user: publisherSign(this.game, 'user', phrase).slice(0, 16), query });
  }

  ticket({ channel, user }: Visit): Reply {
    return success({ user, time: this.game.now, ticket: issueTicket(this.game, channel, user) });
  }

  /** Some platforms hand on the game's signature of the order; one names no price, and charges the order's. */
  pay({ channel, user, query }: Visit): Reply {
    const orderID = query.get('orderID') ?? '';
    const order = playerOf(this.game, channel, user)?.my.Topup.orders.find(order => order.orderID === orderID);
    const fen = Number(query.get('fen') ?? order?.fen);
    const sign = query.get('sign');
    if (sign !== null && !equal(sign, publisherSign(this.game, 'order', orderID, fen))) return { code: 'platform_auth_invalid_code' };
    return { code: takeNotice(this.game, noticeOf(this.game, { channel, user, orderID, fen })) };
  }

  report({ channel, user, query }: Visit): Reply {
    const record = query.get('record');
    if (!record || record.length > LONGEST_REPORT) return { code: 'common_game_praram' };
    this.reports = [...this.reports, { channel, user, record }].slice(-REPORTS_KEPT);
    return success();
  }

  /** The user's own reports, the oldest first. */
  reported({ channel, user }: Visit): Reply {
    return success(this.reports.filter(report => report.channel === channel && report.user === user).map(({ record }) => record));
  }
}

export const SERVICES = ['ticket', 'pay', 'report', 'reported'] as const;
export type Service = (typeof SERVICES)[number];

/** The game.json of every channel: this server logs in, and videos are on. */
export const SWITCH_FILE = { svrUrl: '/', isOpenAD: true };
