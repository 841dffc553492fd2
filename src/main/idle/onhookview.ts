// The idle screen: the team in its yard, what it earns meanwhile, and the way to the next stage.
import { type Button, instantiate, Label, Node, type Part, Sprite } from '../../engine';
import { baseview } from '../../foundation/baseview';
import { clientdb, text } from '../../foundation/clientdb';
import { UI_EVT } from '../../foundation/eventdef';
import { HvButton, HvLabel } from '../../foundation/hvuitool';
import { guide } from '../../foundation/ports';
import { scenemanager } from '../../foundation/scenemanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { configEnum } from '../../foundation/urlconfig';
import type { godtaskpanel } from '../../growth/cultivation/lamps/godtaskpanel';
import { G_BATTLE_TYPE_TAB } from '../../rules/battle';
import { STAGE } from '../../rules/pacing';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { home } from '../home';
import { mysterymanager } from '../mystery/mysterymanager';
import { playerdata } from '../player/playerdata';
import { levelmanager } from '../stages/levelmanager';
import { systemmanager } from '../system/systemmanager';
import { idleEntries, idleParts } from './entries';
import { handupmanager } from './handupmanager';
import { idlehouse } from './idlehouse';
import type { teamyard } from './teamyard';
import type { yardfight } from './yardfight';

/** The view is off the screen when it is this far to the side. */
const ASIDE = 720;
/** Seconds that the finger stays when the player comes back. */
const POINTING = 5;

interface OnHookParams {
  battleType?: number;
  showTravelTip?: boolean;
}

export class onhookview extends baseview {
  img_place!: Part<Sprite>;
  node_gate!: Part<Node>;
  node_team!: Part<teamyard>;
  node_fight!: Part<yardfight>;
  node_front!: Part<Node>;
  node_houses!: Part<Node>;
  panel_godtask!: Part<godtaskpanel>;
  btn_battle!: Part<Button>;
  img_red!: Part<Sprite>;
  img_battle!: Part<Sprite>;
  text_mysterynum!: Part<Label>;
  btn_idle!: Part<Button>;
  btn_stagebox!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    this.buildHouses();
    this.hang('gate', this.node_gate);
    this.hang('front', this.node_front);
    this.btn_battle.onClick(() => this.travel());
    this.btn_idle.onClick(() => tipsmanager.instance.showTip('prefab/onhook/speedrewardtip'));
    this.btn_stagebox.onClick(() => tipsmanager.instance.showTip('prefab/onhook/levelrewardtip'));
    this.addEvt(UI_EVT.ACTIVE_ONHOOK_VIEW, this.onActiveEvt);
    this.addEvt(UI_EVT.ACTIVE_ONHOOK_NODE, (isActive: boolean) => {
      this.node.active = isActive;
    });
    this.eachSecond(this.updateByTime);
    if (configEnum.isAllowChangeUrl()) this.node.addChild(testButton());
  }

  override receive({ battleType, showTravelTip }: OnHookParams): void {
    if (battleType === G_BATTLE_TYPE_TAB.BattleLevel || showTravelTip) this.travel();
  }

  override start(): void {
    super.start();
    this.keepDrawn(this.updateView);
    this.onActiveEvt(true);
  }

  /** While another view is shown this one is parked beside the screen, and the yard's figures are switched off. */
  override update(dt: number): void {
    super.update(dt);
    this.node_team.node.active = this.node_fight.node.active = Math.abs(this.node.x) < ASIDE;
  }

  private buildHouses(): void {
    this.loadLayout(this.node_houses, 'prefab/onhook/idlehouse', prefab => {
      for (const [name, entry] of idleEntries()) {
        const node = instantiate(prefab);
        node.name = name;
        this.node_houses.addChild(node);
        node.get(idlehouse)!.setData(entry);
      }
    });
  }

  /** Adds the layouts that features have registered for this layer of the screen. */
  private hang(layer: 'gate' | 'front', holder: Node): void {
    for (const path of idleParts(layer)) {
      const place = holder.addChild(new Node(path));
      this.loadLayout(place, path, prefab => void place.addChild(instantiate(prefab)));
    }
  }

  private readonly travel = (): void => scenemanager.instance.changeViewBySysID(S.TRAVEL_TIP);

  private updateView(): void {
    this.updateByTime();
    this.updateRedPoint();
  }
  /** Idle time goes on, and Encounters come. */
  private updateByTime(): void {
    this.updateIdleTime();
    this.updateMysteryEvt();
  }

  // ---- the next stage ----

  /** Updates the journey's button: how many Encounters wait, or whether the next stage is a fight. */
  private updateMysteryEvt(): void {
    const waiting = mysterymanager.instance.getCalMysteryNum();
    const road = levelmanager.instance;
    const current = road.getCurMapDataCfg();
    const next = current && road.getNextMapDataCfgByID(current.ID);
    const isOpen = !!next && playerdata.instance.getLevel() >= next.openLv;
    this.btn_battle.node.active = waiting > 0 || systemmanager.instance.isOpenSys(S.TRAVEL_TIP);
    this.btn_battle.get(Sprite)!.gray = !waiting && !isOpen;
    this.text_mysterynum.text = waiting ? String(waiting) : '';
    this.img_battle.node.active = !waiting && isOpen && next.mapType === STAGE.FIGHT;
    this.img_red.node.active = waiting > 0 || this.img_battle.node.active;
    // the picture in the gate is named after the stage's battle background
    const ground = clientdb.instance.getBaseVoById_not_Clone('background', (next ?? current)?.background[0] ?? 0);
    if (ground) this.img_place.path = `ui/scene/${ground.code}`;
  }

  private updateIdleTime(): void {
    this.btn_idle.node.child('Label')!.get(Label)!.text = `${text('idleButton')}\n${handupmanager.instance.getOnHookTimeDate()}`;
  }

  override updateRedPoint(): void {
    this.btn_stagebox.node.active = levelmanager.instance.getMapRewardTenData().length > 0;
    this.btn_stagebox.node.child('redPoint')!.active = levelmanager.instance.isRedPoint();
    this.btn_idle.node.child('redPoint')!.active = handupmanager.instance.getFreeTimes() > 0;
    for (const house of this.node_houses.children) house.get(idlehouse)!.refresh();
  }

  // ---- coming and going ----

  /** isActive: the screen is seen again; else it is left, or asked for while it is shown. What opens by itself takes its turn. */
  private onActiveEvt(isActive: boolean, params: OnHookParams = {}): void {
    if (params.showTravelTip && guide.isFinished()) this.travel();
    home.instance.invite(this.point);
    home.instance.uninvite(this.travel);
    if (!isActive) return;
    this.node_fight.begin(this.node_team);
    const road = levelmanager.instance;
    if (road.isShowTravelTip) home.instance.invite(this.travel);
    road.isShowTravelTip = false;
  }

  private readonly point = (): void => {
    if (this.isValid) this.panel_godtask.point(systemmanager.instance.isRedPoint(S.GODTASK), POINTING);
  };
}

/** The developers' button for a test battle. */
function testButton(): Node {
  const button = new HvButton('ui/common/common_013');
  button.setPosition(280, -100);
  const label = new HvLabel(text('testBattle'), 22, '#000000');
  label.setOutLine('#000000', 2);
  button.addChild(label);
  button.getButtonComponent().onClick(() => tipsmanager.instance.showTip('prefab/battle/battletestcfgtip'));
  return button;
}
