// All constants of the client in one class. Those that the server shares are in src/rules/.
import { constants } from '../rules/constants';

type ByNumber = Readonly<Record<string, string>>;
const colours = (...list: string[]): ByNumber => Object.fromEntries(list.map((colour, i) => [`COLOR_${i + 1}`, colour]));

export class commondefine extends constants {
  /** Store-review mode: purchases are refused, offers and diamonds hidden. Set by the main scene. */
  static IS_IOS_CHECK = false;
  /** Alternate pictures are shown. Set by the main scene. */
  static IS_CHANGE_IMG = false;
  /** A sharing page has been seen: its red point stays off. */
  static IS_SHARE_VIEW = false;

  static readonly CONFIG_SCREEN_WIDTH = 720;
  static readonly CONFIG_SCREEN_HEIGHT = 1280;
  static readonly CONFIG_SCREEN_CX = 360;
  static readonly CONFIG_SCREEN_CY = 640;

  /** Key of the settings of automatic mining, kept for each role. */
  static readonly AUTO_MINING_CFG = 'auto_mining_cfg';

  /** Colours of texts. */
  static readonly COLOR = colours(
    '#6a3906',
    '#0a8101',
    '#ff3333',
    '#6fef6d',
    '#996c33',
    '#f6e3c2',
    '#ffffff',
    '#834e00',
    '#362e2b',
    '#bc3131',
    '#4c3a17',
    '#d15d00',
    '#ffeab2',
    '#00520c',
  );
  /** Colours of qualities on light ground: COLOR_1 to COLOR_13. */
  static readonly QUALITY_COLOR_1 = colours(
    '#766244',
    '#00520C',
    '#00468D',
    '#671180',
    '#6C2B00',
    '#7C0000',
    '#7A6700',
    '#5D7576',
    '#697D32',
    '#488898',
    '#6D4C93',
    '#9E6521',
    '#AC3B4B',
  );
  static readonly QUALITY_COLOR_HAX_1 = commondefine.QUALITY_COLOR_1;
  /** Colours of qualities on dark ground, and on plates over pictures. */
  static readonly QUALITY_COLOR_2 = colours(
    '#FFFFFF',
    '#75C080',
    '#5B9EC8',
    '#B492E5',
    '#D5874F',
    '#FE6D6D',
    '#FFED8C',
    '#E0FAFE',
    '#C3FF83',
    '#6FFFFD',
    '#E793FF',
    '#FF9B78',
    '#FE6D96',
  );
}
