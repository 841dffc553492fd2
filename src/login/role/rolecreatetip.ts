// A new player's first step: the guide says a few words, and the role gets its name.
import { type Button, type EditBox, type Label, type Node, type Part, platform, type RichText, type Skeleton, tween } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { localstoragemanager } from '../../foundation/localstoragemanager';
import { scenemanager } from '../../foundation/scenemanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { checkWords } from '../../foundation/wordfilter';
import { Server } from '../../net/csdefmanager';
import { httpproxy } from '../../net/httpproxy';
import { sdkmanager } from '../../net/sdkmanager';
import { askServer } from '../../net/waiting';
import { GAME_EVT_DEF } from '../../rules/constants';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { speak } from '../../widgets/speech';
import { newcomer } from '../ports';
import { checkWording, randomName } from './rolename';

const LONGEST_NAME = 18;
const LETTERS_AND_DIGITS = 1;

export class rolecreatetip extends basetip {
  node_guide!: Part<Button>;
  spine_role!: Part<Skeleton>;
  text_name!: Part<Label>;
  rich_content!: Part<RichText>;
  img_arror!: Part<Node>;
  node_content!: Part<Node>;
  edit_input!: Part<EditBox>;
  btn_random!: Part<Button>;
  btn_confirm!: Part<Button>;

  protected override _isAnim = false;
  protected override _isCanTouchMask = false;

  override onLoad(): void {
    super.onLoad();
    httpproxy.instance.evtRequest(GAME_EVT_DEF.CREATR_ROLE_VIEW);
    this.preloadResource('TextAsset', 'config/sensitivewords');
    this.addEvt(NET_EVT.PLAYER_CREATE_ROLE, this.created);
    this.edit_input.editable = sdkmanager.instance.checkSensitiveWordsInClient();
    this.btn_random.onClick(() => this.rollName());
    this.btn_confirm.onClick(() => this.confirm());
    this.node_guide.onClick(() => this.rich_content.showAll());
    tween(this.img_arror).by(1, { y: 5 }).by(1, { y: -5 }).repeatForever().start();
    this.img_arror.active = false;
  }

  override start(): void {
    super.start();
    this.speak();
    this.rollName();
    this.node_content.setScale(0.1);
    tween(this.node_content).to(0.5, { scale: 1 }, { easing: 'backOut' }).start();
  }

  private speak(): void {
    this.text_name.text = text('roleGuideName');
    this.spine_role.play('talk', true);
    this.rich_content.text = text('youLitTheLamp') || text('theDoorIsOpen');
    speak(this.rich_content, () => this.spine_role.play('wait', true));
  }

  // ---- the name ----

  private rollName(): void {
    this.edit_input.text = randomName();
  }

  private confirm(): void {
    const name = this.edit_input.text.replace(/[\s&]/g, '');
    const refusal = !name
      ? 'enterRoleName'
      : name.length > LONGEST_NAME
        ? 'roleNameTooLong'
        : checkWords(name, LETTERS_AND_DIGITS)
          ? undefined
          : 'roleNameLetters';
    if (refusal) tipsmanager.instance.flyMsg(text(refusal));
    else checkWording(name, (isOk, checked) => (isOk ? this.submit(checked) : tipsmanager.instance.flyMsg(text('someWordsWontDo'))));
  }

  private submit(name: string): void {
    // there is no choice of camp
    askServer(this.btn_confirm, () => Server.Player.roleCreate(name, undefined as never, deviceMark()));
    httpproxy.instance.evtRequest(GAME_EVT_DEF.SERVER_CREATR_ROLE);
  }

  // ---- the role exists ----

  /** Finishes the naming once the role has a name. Also called after a reconnection, when the name may or may not have arrived. */
  private created(): void {
    if (!newcomer.isNewPlayer() || !newcomer.hasName()) return;
    localstoragemanager.instance.setItem('isAutoJoin', 'true');
    reportInvitation();
    newcomer.created();
    // a view that is already loaded closes this pop-up at once, so nothing may wait for its closing
    scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.ONHOOK);
    this.close();
    newcomer.startGuide();
  }
}

/** 32 letters that tell this device from others; made once. */
function deviceMark(): string {
  const letter = () => String.fromCharCode(65 + Math.round(25 * platform.random()));
  const mark = platform.storage.get('MEI') || Array.from({ length: 32 }, letter).join('');
  platform.storage.set('MEI', mark);
  return mark;
}

/** Tells the server who invited this player. */
function reportInvitation(): void {
  const { isInviteUrl, actId, roleId } = sdkmanager.instance.getLauncherData()?.query ?? {};
  if (Number(isInviteUrl) === 1 && actId && roleId) Server.ActivityDaily.h5ShareFriends(Number(actId), String(roleId));
}
