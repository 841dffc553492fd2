import { platform } from '../engine';
import { LanCfg, LanCode, type LanRecord } from './landef';
import { configEnum } from './urlconfig';

/** The language of this run of the game, chosen once at its start. */
export class lanmanager {
  static readonly instance = new lanmanager();
  private _lanCode: LanCode | '' = '';

  get lanCode(): LanCode | '' {
    return this._lanCode;
  }

  get curLanCfg(): LanRecord | undefined {
    return this._lanCode ? LanCfg[this._lanCode] : undefined;
  }

  /** The language chosen earlier, where the channel still offers it, or the default. */
  init(): void {
    const stored = platform.storage.get('lanCode');
    this._lanCode = this.offered().find(code => code === stored) ?? this.getDefaultLan();
    platform.storage.set('lanCode', this._lanCode);
  }

  /** The first of the player's languages that the channel offers, or the first that it offers. */
  getDefaultLan(): LanCode {
    const offered = this.offered();
    const isSpoken = (system: string) => offered.some(code => code.startsWith(system.slice(0, 2)));
    const system = platform.languages.map(code => code.toLowerCase()).find(isSpoken) ?? '';
    const wanted = system === 'zh-cn' ? LanCode.zhcn : system === 'zh-tw' ? LanCode.zhtw : system.slice(0, 2);
    return offered.find(code => code === wanted) ?? offered[0] ?? LanCode.zhcn;
  }

  /** Stores the player's choice of language and restarts the game in it. */
  changeLan(code: LanCode): void {
    if (code === this._lanCode) return;
    platform.storage.set('lanCode', code);
    platform.restart();
  }

  private offered(): readonly LanCode[] {
    return configEnum.getGameConfig()?.lan ?? [];
  }
}
