// Base of the adapters for apps with the older bridge: they report the login time, number role events their own way, and handle agreement, permissions and
// videos themselves.
import { callApp } from '../../../foundation/nativeapp';
import type { LoginRecord } from '../basesdk';
import { EVENT_ROLE, type EventNumbers, teamPower } from '../role';
import { appsdk } from './appsdk';

export abstract class earlyappsdk extends appsdk {
  /** An event that has no number here counts as a login. */
  protected readonly tags: EventNumbers = {
    [EVENT_ROLE.CREATE]: 1,
    [EVENT_ROLE.LOGIN]: 2,
    [EVENT_ROLE.LEVELUP]: 3,
    [EVENT_ROLE.EXIT]: 4,
    [EVENT_ROLE.VIPLEVELUP]: 5,
    [EVENT_ROLE.ENTER_BATTLE_LEVEL]: 6,
  };
  protected _timestamp = '';

  /** answer: member, token, time and perhaps the device, joined by two stars. */
  override sdkLoginBack(answer: string): void {
    const [member, token, time, device] = answer.split('**');
    this._timestamp = time;
    this.admit(member, token, device);
  }

  protected override identity(): LoginRecord {
    return { ...super.identity(), aname: this._timestamp };
  }

  override getNeedXy(): boolean {
    return false;
  }

  override requestPermissions(): void {}

  override exitGame(flag: string): void {
    this.uprole(EVENT_ROLE.EXIT);
    super.exitGame(flag);
  }

  protected override report(event: number): Record<string, unknown> {
    return { ...super.report(event), tagType: this.tags[event] ?? this.tags[EVENT_ROLE.LOGIN] };
  }

  protected override paymentEnd(): object {
    return { power: teamPower() };
  }

  override watchAD(id: number, params?: unknown): void {
    callApp('SDK_watchAD', JSON.stringify({ AdID: id, params }));
  }
}
