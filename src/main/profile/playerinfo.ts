// The player's own profile and the settings of the game.
import { type Button, Label, type Node, type Part, platform, Sprite } from '../../engine';
import { intInFull, intToString } from '../../foundation/amounts';
import { audiomanager } from '../../foundation/audiomanager';
import { basetip } from '../../foundation/basetip';
import { clientdb, text, textOf } from '../../foundation/clientdb';
import { lanmanager } from '../../foundation/lanmanager';
import { localstoragemanager } from '../../foundation/localstoragemanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { uihelper } from '../../foundation/uihelper';
import { configEnum, SDK_ENUM } from '../../foundation/urlconfig';
import { petmanager } from '../../heroes/petmanager';
import { sdkmanager } from '../../net/sdkmanager';
import { constants } from '../../rules/constants';
import type { c_faceicon } from '../../widgets/icons/c_faceicon';
import { playerdata } from '../player/playerdata';
import { activities } from '../ports';

const { ITEM_DIAMOND, ITEM_GOLD, ITEM_HONOR, ITEM_SPIRIT, ITEM_OB } = constants;
/** The item id of Contribution, the guilds' currency. */
const CONTRIBUTION = 43553;
const PRIVACY = 3;
/** Channels that have a customer service of their own. */
const WITH_SUPPORT = [SDK_ENUM.Vantor, SDK_ENUM.Vantor_Android, SDK_ENUM.Vantor_Android_DC];
/** Whether a setting is on; one that was never stored is. */
const isOn = (key: string): boolean => platform.storage.get(key) !== 'false';

/**
 * Shows the role and its currencies and lets the player change the settings. Settings and buttons
 * are set up once in onLoad, and a switch updates its own mark when pressed. Role and currencies
 * are drawn by the callback given to keepDrawn, so whatever has to follow a change of the player's
 * data belongs in there.
 */
export class playerinfo extends basetip {
  btn_close!: Part<Button>;
  node_face!: Part<c_faceicon>;
  btn_icon!: Part<Button>;
  btn_name!: Part<Button>;
  text_name!: Part<Label>;
  text_userid!: Part<Label>;
  text_level!: Part<Label>;
  text_fightnum!: Part<Label>;
  img_exp!: Part<Node>;
  text_loadbar!: Part<Label>;
  /** Six rows, each with a picture, a name and a number. */
  node_item!: Part<Node>;
  btn_music1!: Part<Button>;
  btn_music2!: Part<Button>;
  btn_speed!: Part<Button>;
  text_lan!: Part<Label>;
  btn_change!: Part<Button>;
  btn_notice!: Part<Button>;
  btn_xieyi!: Part<Button>;
  btn_joingroup!: Part<Button>;
  btn_exit!: Part<Button>;
  btn_gift!: Part<Button>;
  text_version!: Part<Label>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_name.onClick(() => tipsmanager.instance.showRename());
    this.btn_icon.onClick(() => tipsmanager.instance.showChangeHead());
    this.showSettings();
    this.showWaysOut();
    this.keepDrawn(() => {
      this.showRole();
      this.showCurrencies();
    });
  }

  // ---- profile ----

  private showRole(): void {
    const player = playerdata.instance;
    const level = player.getLevel();
    // Can be 0 or missing; the bar then counts as full.
    const needed = clientdb.instance.getExpForLvup(level);
    this.text_name.text = text('playerName') + player.getRoleName();
    this.node_face.setData(player.getFaceID(), false, player.getRoleID());
    this.node_face.enableIconClick(() => tipsmanager.instance.showChangeHead());
    this.text_userid.text = text('labelled', text('playerId'), player.getRoleID());
    this.text_level.text = clientdb.instance.getRealmAt(level);
    this.text_fightnum.text = intToString(petmanager.instance.getTeamFightPoint(true));
    // With 150 of 600 the bar is scaled to 0.25. More experience than needed stops at 1, so the
    // fill does not run out of its frame, and without a needed amount there is no division by
    // zero.
    this.img_exp.scaleX = needed ? Math.min(1, player.getExp() / needed) : 1;
    // Not capped as the bar is: 700 of 600 is written out as it stands.
    this.text_loadbar.text = `${intInFull(player.getExp())}/${intInFull(needed)}`;
  }

  private showCurrencies(): void {
    // These three amounts stand in the role record, the other three in item records. The defaults
    // cover the time before the role has arrived.
    const { diamond = 0, gold = 0, honor = 0 } = playerdata.instance.getRoleVo();
    // An item without a record still gets its row, with its picture, an empty name and the count
    // 0.
    const item = (id: number): [id: number, name: string, count: number] => {
      const record = clientdb.instance.getDataByID(id);
      return [id, record?.getBase()?.name ?? '', record?.getCount?.() ?? 0];
    };
    // The order is that of the places in the prefab, two to a line: index 0 and 1 fill the first
    // line, and the coins at index 2 begin the second.
    const rows = [
      [ITEM_DIAMOND, text('ingotsOwned'), diamond],
      item(ITEM_OB),
      [ITEM_GOLD, text('coinsOwned'), gold],
      item(CONTRIBUTION),
      [ITEM_HONOR, text('honourOwned'), honor],
      item(ITEM_SPIRIT),
    ] as const;
    rows.forEach(([id, name, count], i) => {
      // Relies on the prefab having a child for each row; a seventh entry above would need a
      // seventh place there.
      const row = this.node_item.children[i]!;
      row.child('img_icon')!.get(Sprite)!.path = uihelper.instance.getIconResByID(id);
      row.child('text_name')!.get(Label)!.text = name;
      row.child('text_number')!.get(Label)!.text = intToString(count);
    });
  }

  // ---- settings ----

  private showSettings(): void {
    const audio = audiomanager.instance;
    // The callback runs on a press and not when the pop-up opens, so opening the profile neither
    // stops nor restarts the music.
    this.bindSwitch(this.btn_music1, 'bgMusic', on => {
      audio.setBgAudioIsOpen(on);
      if (on) audio.resumeBgMusic();
      else audio.stopBgMusic();
    });
    this.bindSwitch(this.btn_music2, 'effect', on => audio.setEffectSoundIsOpen(on));
    // Stored per role, since the key ends with the role's id, whereas the two sound switches use
    // one key for all roles. It is also on only if 'true' was stored, so without an entry it is
    // off, the opposite of isOn.
    this.btn_speed.node.child('mark')!.active = localstoragemanager.instance.getItem(`gamespeed${playerdata.instance.getRoleID()}`) === 'true';
    // The setting is only shown here; a press tells the player that it is changed in a fight.
    this.btn_speed.onClick(() => tipsmanager.instance.flyMsg(text('speedChangesInFight')));
    this.text_lan.text = text('languageSetting') + textOf(lanmanager.instance.curLanCfg?.textID ?? 0);
    // Hidden when the game's configuration is missing, has no list of languages or has an empty
    // one.
    this.btn_change.node.active = !!configEnum.getGameConfig()?.lan?.length;
    this.btn_change.onClick(() => tipsmanager.instance.showTip('prefab/playerinfo/lantip'));
  }
  /**
   * Ties a tick button to a stored setting. Storage holds the strings 'true' and 'false', and a
   * press reads the value again instead of trusting the mark. A setting that was never stored
   * counts as on, so its first press stores 'false', clears the mark and calls apply with false.
   */
  private bindSwitch(button: Button, key: string, apply: (on: boolean) => void): void {
    const mark = button.node.child('mark')!;
    mark.active = isOn(key);
    button.onClick(() => {
      const on = !isOn(key);
      platform.storage.set(key, String(on));
      mark.active = on;
      apply(on);
    });
  }

  // ---- other buttons ----

  private showWaysOut(): void {
    const sdk = sdkmanager.instance;
    const tips = tipsmanager.instance;
    const channel = configEnum.getChannel();
    const hasSupport = WITH_SUPPORT.includes(channel);
    this.btn_notice.onClick(() => tips.showNoticeTips());
    this.btn_xieyi.onClick(() => tips.showAgeTips(PRIVACY));
    this.btn_gift.onClick(() => tips.showRedeemCodeTip());
    this.btn_exit.onClick(() => sdk.exitGame());
    this.btn_joingroup.onClick(() => {
      // One channel opens the customer service of its SDK; the others with support get the game's
      // own pop-up.
      if (channel === SDK_ENUM.Vantor) sdk.KeFu();
      else if (hasSupport) tips.showTip('prefab/tips/gamecustomerservicetip');
    });
    // While this is set, the news, gift code and join buttons are hidden; privacy and exit stay.
    const isChecked = sdk.getIsIosCheck();
    this.btn_notice.node.active = !isChecked;
    this.btn_gift.node.active = !isChecked;
    // One button serves two purposes: it appears for a channel with customer service or when there
    // is a group to join. If both hold, support wins and gives the button its text.
    this.btn_joingroup.node.active = !isChecked && (hasSupport || !!activities.getGroupId());
    if (hasSupport) this.btn_joingroup.text = text('profileSupport');
    // alone in its row, the exit button stands in the middle
    if (!this.btn_joingroup.node.active) this.btn_exit.node.x = 0;
    this.text_version.text = `${text('gameVersion')}${configEnum.getGameVer()}`;
  }
}
