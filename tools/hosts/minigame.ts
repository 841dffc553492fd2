// A stand-in for the mini-game platforms, with the publishers' scripts that a build there carries beside the game's.
import type { MiniGameApi, Scopes } from '../../src/net/sdk/minigames/minigameapi';
import type { DravinScript } from '../../src/net/sdk/minigames/ostrel_sq';
import type { VantorScript } from '../../src/net/sdk/minigames/vantorsdk';
import type { VantorKit } from '../../src/net/sdk/minigames/vantorsdkNew';
import { dravinLogin, fenOf, type Ground, Host, isAllowed } from './host';

/** How long the user is away from the game when he shares it, in milliseconds. */
const SHARING_MS = 3000;
const VIDEO = 'Watch the video to its end?';

/** Wraps a script as a class: the adapters call `new` on it, and get the script itself. */
const classOf = (script: object) => new Proxy(Object, { construct: () => script });

/** Defines the platform's API and the publisher's script for one mini-game channel. */
export class MiniGameHost extends Host {
  /** The query with which a friend who was invited last would open the game. */
  invitation = '';
  /**
   * Listeners by event, in the order in which they were registered; a list comes into being with
   * its first listener.
   */
  private readonly listeners: Record<string, ((answer: { success: boolean }) => void)[]> = {};
  /**
   * Kept in memory only, so the user is asked again after a reload.
   */
  private readonly allowed: Scopes = {};

  /**
   * The API is wrapped once, so wx and qq are the same object. DravinScript isn't wrapped here,
   * because dravinScript has to do that itself.
   */
  constructor(ground: Ground) {
    super(ground);
    const api = this.noted(this.api());
    Object.assign(ground.globals, {
      wx: api,
      qq: api,
      VantorScript: classOf(this.noted(this.vantorScript())),
      vantorKit: this.noted(this.vantorKit()),
      DravinScript: classOf(this.dravinScript()),
      ...this.noted({ LXAnalytics: (kind: string, _id: unknown, view: unknown) => kind === 'moduleView' && this.report(view) }),
    });
    Object.assign(this.actions, {
      leave: () => this.tell('hide'),
      'come back': () => this.tell('show'),
      'run short of memory': () => this.tell('memory'),
      'bring a new version': () => this.tell('update'),
      'touch the club button': () => this.tell('club'),
      'pick a friend': () => {
        // Encoded so that the whole query fits into one parameter of the address: a=1&b=2 is shown
        // as launch=a%3D1%26b%3D2, and openDesk gets the original back when it reads launch.
        ground.note(`a friend is invited with launch=${encodeURIComponent(this.invitation)}`);
        this.tell('friend');
      },
    });
  }

  private on(event: string) {
    return (listener: (answer: { success: boolean }) => void) => void (this.listeners[event] ??= []).push(listener);
  }

  /**
   * Listeners are looked up when the timer fires, not when tell is called, so one dropped in
   * between isn't called. An event without listeners does nothing.
   */
  private tell(event: string, ms = 0): void {
    this.ground.later(() => {
      for (const listener of this.listeners[event] ?? []) listener({ success: true });
    }, ms);
  }

  private api(): MiniGameApi {
    const { ask, later, launch } = this.ground;
    const nothing = () => {};
    const friendList = this.noted({ postMessage: nothing });
    return {
      setKeepScreenOn: nothing,
      onShow: this.on('show'),
      onHide: this.on('hide'),
      onMemoryWarning: this.on('memory'),
      triggerGC: nothing,
      // A query of a=1&b=2 becomes { a: '1', b: '2' }; without a launch query the object is empty.
      getLaunchOptionsSync: () => ({ query: Object.fromEntries(new URLSearchParams(launch)) }),
      // Each call makes a new manager, but its listeners join the host's common list, so the
      // action that brings a new version reaches them all.
      getUpdateManager: () => this.noted({ onCheckForUpdate: nothing, onUpdateReady: this.on('update'), onUpdateFailed: nothing, applyUpdate: nothing }),
      // Only agreement is answered. After a no, success isn't called, not even with confirm:
      // false.
      showModal: ({ title, content, success }) => ask(`${title}: ${content}`, () => success({ confirm: true })),
      exitMiniProgram: nothing,

      login: ({ success }) => this.logIn(({ ticket }) => success({ code: ticket })),
      // Without both mgcId and accessToken nothing happens, and no question appears. No price is
      // passed, so the publisher takes the order's.
      requestMidasPayment: ({ bizOrderNo, mgcId, accessToken }) => mgcId && accessToken && this.pay(bizOrderNo),

      showShareMenu: nothing,
      // Sharing has no callback of its own: the game sees itself hidden at once and shown again
      // after 3000 ms, and can tell only from that how long the user was away.
      shareAppMessage: () => {
        this.tell('hide');
        this.tell('show', SHARING_MS);
      },
      onShareTimeline: nothing,
      offShareTimeline: nothing,
      onShareMessageToFriend: this.on('friend'),
      setMessageToFriendQuery: ({ query }) => {
        this.invitation = query;
      },
      // Destroying the button drops every club listener, so a button made later doesn't also call
      // the old ones.
      createGameClubButton: () => ({ onTap: this.on('club'), show: nothing, destroy: () => delete this.listeners.club }),

      getOpenDataContext: () => friendList,
      setUserCloudStorage: nothing,
      // Hands out a copy, so the game can't grant itself a scope by changing the answer.
      getSetting: ({ success }) => later(() => success({ authSetting: { ...this.allowed } })),
      authorize: ({ scope, success }) =>
        ask(`Allow ${scope}?`, () => {
          // Set before success is called, so that a getSetting started from there already finds
          // the scope allowed.
          this.allowed[scope] = true;
          success();
        }),
    };
  }

  private vantorScript(): VantorScript {
    const { later } = this.ground;
    return {
      // this login has no field for a ticket, so the user's id is one
      login: (_device, done) => this.logIn(({ user, ticket }) => done({ uname: user, uid: ticket })),
      transferCheck: (_device, done) => later(done),
      pay: ({ ext, money }) => this.pay(ext, fenOf(money)),
      // The login above gave the ticket out as uid, so the uid must not get into the record.
      // JSON.stringify leaves out fields that are undefined.
      roleinfo: report => this.report({ ...report, uid: undefined }),
      // The three scripts differ in how they say that a text is allowed: here code 0 inside a JSON
      // string, in vantorKit code 1 in an object, in DravinScript errCode 0.
      msgSecCheck: (text, done) => later(() => done(JSON.stringify({ code: isAllowed(text) ? 0 : 1 }))),
      rewardedAdsCheck: () => {},
      kefuService: () => {},
    };
  }

  private vantorKit(): VantorKit {
    const { ask, later } = this.ground;
    return {
      init: done => later(() => done({ code: 1 })),
      login: done =>
        this.logIn(({ user, ticket, time }) =>
          done({ code: 1, data: { gamePackageId: 'stand-in', openId: user, xyxOpenId: user, timestamp: String(time), sign: ticket } }),
        ),
      // A missing sign is still sent as a string, whereas undefined would be filtered out of the
      // request.
      pay: ({ gameOrderNo, amount, sign }, done) => this.pay(gameOrderNo, amount, sign ?? '', () => done({ code: 1 })),
      msgSecCheck: ({ content }, done) => later(() => done({ code: isAllowed(content) ? 1 : 0 })),
      extraAction: (_action, _video, done) => ask(VIDEO, () => done({ code: 1 })),
    };
  }

  private dravinScript(): DravinScript {
    const { ask, later } = this.ground;
    // The script has to be wrapped here and not by the constructor. noted returns a new object,
    // and login writes its fields to script, so a second wrapping would leave the adapter with a
    // copy that never receives them.
    const script: DravinScript = this.noted<DravinScript>({
      login: done =>
        this.logIn(ticket => {
          // The fields are written before done is called, since done itself tells only that the
          // login succeeded.
          Object.assign(script, dravinLogin(ticket));
          done({ errorCode: 0 });
        }),
      pay: ({ gameOrder, money, sign }, done) => this.pay(gameOrder, money, sign, () => done({ errorCode: 0 })),
      msgSecCheck: ({ content }, done) => later(() => done({ errCode: isAllowed(content) ? 0 : 1 })),
      aShare: (_message, done) => ask('Share the game?', () => done({ errCode: 0 })),
      createVideoAd: (_video, done) => ask(VIDEO, () => done({ errorCode: 0 })),
    });
    return script;
  }
}
