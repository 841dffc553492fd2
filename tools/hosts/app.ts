// A stand-in for a publisher's native app. Like a real one it answers later, never inside the call; only its channel and review status come back at once.
import type { NativeApp } from '../../src/engine/platform';
import { fenOf, type Ground, Host, type Ticket } from './host';
import { appFiles } from './phone';

/** What differs between the apps. */
export interface AppKind {
  os: NativeApp['os'];
  /** The name of the game's global object that the app calls back. */
  adapter: string;
  /** The text of its login answer. */
  answer(ticket: Ticket): string;
}

const DEVICE = 'stand-in-device';
export const androidApp = (adapter: string): AppKind => ({ os: 'android', adapter, answer: ({ user, ticket }) => [user, ticket, DEVICE].join('**') });
export const earlyAndroidApp = (adapter: string): AppKind => ({
  ...androidApp(adapter),
  answer: ({ user, ticket, time }) => [user, ticket, time, DEVICE].join('**'),
});
export const iosApp: AppKind = {
  os: 'ios',
  adapter: 'IOSSDK',
  answer: ({ user, ticket, time }) => JSON.stringify({ memberId: user, token: ticket, loginTime: String(time), UUID: DEVICE }),
};

/** Plays the native app of one channel: answers the game's calls and holds its files. */
export class AppHost extends Host {
  isUnderReview = false;

  /** The methods that the game can call, by name; on iOS without the colon. */
  private readonly methods = this.noted<Record<string, (text: string) => unknown>>({
    getChannel: () => String(this.ground.channel),
    SDK_GETIOSCHECK: () => this.isUnderReview,
    SDK_getChannel: () => this.answer('SDK_getChannelBack', 'stand-in'),
    SDK_login: () => this.logIn(ticket => this.answer('sdkLoginBack', this.kind.answer(ticket))),
    SDK_logout: () => this.answer('sdkLoginoutBack'),
    SDK_Pay: text => {
      const { orderID, cost } = JSON.parse(text);
      this.pay(orderID, fenOf(cost));
    },
    SDK_setRoleData: text => this.report(JSON.parse(text)),
    SDK_watchAD: () => this.ground.ask('Watch the video to its end?', () => this.answer('watchADBack')),
    ...Object.fromEntries(ONLY_NOTED.map(name => [name, () => {}])),
  });

  constructor(
    ground: Ground,
    private readonly kind: AppKind,
  ) {
    super(ground);
    const files = appFiles(ground.phone, ground.storage);
    ground.globals.nativeApp = { os: kind.os, files, call: (_owner, method, text) => this.call(method, text) } satisfies NativeApp;
    this.actions['log out'] = () => this.answer('sdkLoginoutBack');
  }

  call(method: string, text?: string): unknown {
    const colon = this.kind.os === 'ios' && text !== undefined ? ':' : '';
    const name = method.replace(/:$/, '');
    if (method !== name + colon || !Object.hasOwn(this.methods, name)) throw new Error(`The app has no method ${method}`);
    return this.methods[name](text ?? '');
  }

  private answer(method: string, ...values: string[]): void {
    this.callGame(this.kind.adapter, method, ...values);
  }
}

const ONLY_NOTED = ['SDK_init', 'SDK_exit', 'SDK_requestPermissions', 'SDK_OpenUrl', 'SDK_openPrivacyPolicy', 'SDK_openUserAgreement', 'hvStringCopy'];
