// A stand-in for the pages that publishers put around the game: global functions, which answer on the adapter's global.
import { dravinLogin, fenOf, type Ground, Host, type Ticket } from './host';

type Fields = Record<string, unknown>;
export type PageKind = 'vantor' | 'partner' | 'dravin' | 'hall' | 'sylvek';

/** Defines the global functions of one kind of publisher's page. */
export class PageHost extends Host {
  /**
   * The kind is also the name of the method that builds the functions, so a new kind needs a
   * method of the same name. Only that one runs, and it fills in the panel's actions on the way.
   */
  constructor(ground: Ground, kind: PageKind) {
    super(ground);
    Object.assign(ground.globals, this.noted(this[kind]()));
  }

  /**
   * This page names its price in yuan: money 6 becomes 600 fen, and the user is asked about ¥6.
   */
  private vantor() {
    this.actions.share = () => this.callGame('sdk_ts', 'onShareCallback');
    this.actions['add to favourites'] = () => this.callGame('sdk_ts', 'onAddToFavoriteCallback');
    return this.webSdk(
      ({ user, ticket }) => ({ uid: user, token: ticket }),
      ({ ext, money }) => [ext, fenOf(money)],
    );
  }

  private partner() {
    const logOut = () => this.callGame('sdk_ts', 'logoutCallback');
    this.actions['log out'] = logOut;
    const common = this.webSdk(
      ({ user, ticket }) => ({ uid: user, username: user, token: ticket, channelId: 'stand-in' }),
      ({ cpOrderNo, amount }) => [cpOrderNo, fenOf(amount)],
    );
    // The spread comes first so that this logout replaces the empty one from webSdk. In the other
    // order the game would never hear that its user has logged out.
    return { ...common, WEB_SDK_Logout: logOut, WEB_SDK_Exit: () => {} };
  }

  private dravin() {
    this.actions.leave = () => this.callGame('sdk_ts', 'switchFrontBack', 1);
    this.actions['come back'] = () => this.callGame('sdk_ts', 'switchFrontBack', 0);
    // Unlike the other pages, this one passes money on unconverted, so it counts as fen: 600 is
    // shown as ¥6. The sign goes to the publisher with it.
    const common = this.webSdk(
      ticket => ({ ...dravinLogin(ticket), dravinIsShowShare: 1, dravinIsShowSubscribe: 1, dravinIsSubscribe: 1 }),
      ({ gameOrder, money, sign }) => [gameOrder, money, sign],
    );
    return {
      ...common,
      // The game hears back only if the user agrees; after a no, nothing is called.
      WEB_SDK_Share: () => this.ground.ask('Share the game?', () => this.callGame('sdk_ts', 'sdkBack', 'sharefriend')),
      WEB_SDK_SubCode: () => this.ground.ask('Follow the game?', () => this.callGame('sdk_ts', 'sdkBack', 'subscribe')),
    };
  }

  /** Three pages have functions of the same names; their logins and payments differ. */
  private webSdk(loginOf: (ticket: Ticket) => Fields, read: (payment: Fields) => [orderID: unknown, fen: unknown, sign?: unknown]) {
    // The two readers hide what differs: loginOf shapes the ticket for the adapter, and read picks
    // order, price and sign out of the payment's fields. A payment is answered only after the
    // publisher reports success; a refusal just leaves a note.
    return {
      WEB_SDK_Init: () => {},
      WEB_SDK_Login: () => this.logIn(ticket => this.callGame('sdk_ts', 'loginCallback', loginOf(ticket))),
      WEB_SDK_Logout: () => {},
      WEB_SDK_Pay: (payment: Fields) => {
        const [orderID, fen, sign] = read(payment);
        this.pay(orderID, fen, sign, () => this.callGame('sdk_ts', 'payCallback', {}));
      },
      WEB_SDK_Uprole: (record: Fields) => this.report(record),
    };
  }

  private hall() {
    return {
      QQ_GAME_getLoginData: () =>
        this.logIn(({ user, ticket }) => this.callGame('vantorQQGame', 'loginCallback', { pf: 'hall', openid: user, openkey: ticket, pfkey: 'stand-in' })),
      // No callback is passed, so the game gets no call from this page when the payment is done.
      QQ_GAME_pay: ({ orderID, cost }: Fields) => this.pay(orderID, fenOf(cost)),
    };
  }

  private sylvek() {
    const answer = (method: string, ...values: unknown[]) => this.callGame('sylvekPagesdk', method, ...values);
    return {
      sylvekPage_Login: () =>
        this.logIn(({ user, ticket }) => {
          // The callback carries an empty object, so the user and the ticket have to be in the
          // storage before it is called.
          this.ground.storage.set('mem_id', user);
          this.ground.storage.set('user_token', ticket);
          answer('loginCallback', {});
        }),
      // Only the ticket is removed; the user's id stays stored.
      sylvekPage_Logout: () => this.ground.storage.remove('user_token'),
      // The sign is undefined and thus left out of the request to the publisher.
      sylvekPage_Pay: (payment: Fields) =>
        this.pay(payment['order-cp_order_id'], fenOf(payment['order-product_price']), undefined, () => answer('payCallback', {})),
      sylvekPage_Uprole: (record: Fields) => this.report(record),
      sylvekPage_SubscribeWechat: () => answer('sdkBack', 'subscribe'),
      sylvekPage_Share: () => answer('sdkBack', 'share'),
    };
  }
}
