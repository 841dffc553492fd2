// The travel pop-up: the road ahead, the current map with the reward of its last stage, and the button that walks on.
import { battlemanager } from '../../battle/battlemanager';
import { getMonsterTeam } from '../../battle/fightlists';
import { fightStage, isReadyFor } from '../../battle/stagebattle';
import { type Button, type Label, type Node, type Part, type ProgressBar, Sprite } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { clientdb, text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { tipsmanager } from '../../foundation/tipsmanager';
import { uihelper } from '../../foundation/uihelper';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { askServer, waitsForServer } from '../../net/waiting';
import { FORMATION_TYP } from '../../rules/battle';
import { STAGE } from '../../rules/pacing';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { c_icon } from '../../widgets/icons/c_icon';
import { showDrop } from '../../widgets/icons/rewardcell';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { mysterymanager } from '../mystery/mysterymanager';
import { playerdata } from '../player/playerdata';
import { levelmanager, type StageRow } from './levelmanager';
import type { tourstrip } from './tourstrip';

/**
 * Counts the current stage as well, so a full strip holds the current stage, the next one and two
 * more.
 */
const IN_SIGHT = 4;

/**
 * refresh reads the managers and rebuilds `stages` and `encounters`; the click handlers then act
 * on those drawn values. A click on the travel button goes through travel, the walk of node_tour
 * and then arrive, which opens the chest, asks for a line-up or starts the battle.
 */
export class traveltip extends basetip {
  btn_close!: Part<Button>;
  node_tour!: Part<tourstrip>;
  text_chapter!: Part<Label>;
  text_name!: Part<Label>;
  text_desc!: Part<Label>;
  img_face!: Part<Sprite>;
  node_progress!: Part<Node>;
  bar_progress!: Part<ProgressBar>;
  text_progress!: Part<Label>;
  text_allclear!: Part<Label>;
  lv_reward!: Part<hvlistview>;
  btn_travel!: Part<Button>;
  btn_formation!: Part<Button>;
  btn_mystery!: Part<Button>;
  text_mysterynum!: Part<Label>;

  /** The current stage, the next one, and those that come into sight during the walk. */
  private stages: (StageRow | null)[] = [];
  /**
   * The number of encounters as last drawn, which the timer in onLoad compares with the live one.
   */
  private encounters = 0;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_travel.onClick(this.travel, this);
    // The next stage is looked up at the click, not when the pop-up loads. The `!` relies on
    // refresh, which hides this button when there is no next stage.
    this.btn_formation.onClick(() => this.lineUp(levelmanager.instance.getNextMapDataCfg()!));
    this.btn_mystery.onClick(this.meet, this);
    this.addEvt(NET_EVT.MYSTERY_QUERY, () => tipsmanager.instance.showTip('prefab/onhook/mysterytip'));
    // Compares the counts once a second and redraws only on a difference, so the button appears,
    // changes its number or goes without any click.
    this.schedule(() => {
      if (mysterymanager.instance.getCalMysteryNum() !== this.encounters) this.redraw();
    }, 1);
  }
  override start(): void {
    super.start();
    this.keepDrawn(this.refresh);
  }
  /** The hero walks on, and stands there until the server has said what he finds, or the battle has begun. */
  override keepsStill(): boolean {
    return this.node_tour.isWalking || waitsForServer(this.btn_travel) || battlemanager.instance.isEngaged() || super.keepsStill();
  }

  // ---- drawing ----

  private refresh(): void {
    const road = levelmanager.instance;
    const here = road.getCurMapDataCfg() ?? null;
    const ahead = here && road.getNextMapDataCfgByID(here.ID);
    this.stages = [here, ahead];
    // The null that ends the road is pushed too, and then stops the loop. With one stage left, the
    // list is current, next, null; with none left, the loop doesn't run and the list is current,
    // null.
    for (let last = ahead; last && this.stages.length < IN_SIGHT; ) this.stages.push((last = road.getNextMapDataCfgByID(last.ID)));
    this.node_tour.show(this.stages);
    // With no stage ahead, the details stay on the map of the current stage.
    const shown = ahead ?? here;
    if (shown) this.showMap(shown);
    // Grey marks the end of the road, but travel still answers a click there with a message.
    this.btn_travel.get(Sprite)!.gray = !ahead;
    this.node_progress.active = !!ahead;
    this.text_allclear.node.active = !ahead;
    this.btn_formation.node.active = (road.getNextMapDataCfg()?.monstercount ?? 0) > 1;
    this.encounters = mysterymanager.instance.getCalMysteryNum();
    this.btn_mystery.node.active = this.encounters > 0;
    this.text_mysterynum.text = String(this.encounters);
  }

  private showMap({ mapNum, sceneNum }: StageRow): void {
    const db = clientdb.instance;
    const map = db.getBaseVoById_not_Clone('map', mapNum);
    const last = levelmanager.instance.getMaxSceneNumByID(mapNum);
    this.text_chapter.text = text('chapterNumber', mapNum);
    this.text_name.text = map?.name ?? '';
    this.text_desc.text = map?.instruction ?? '';
    this.img_face.path = uihelper.instance.getIconResByCode(db.getBaseVoById_not_Clone('pet', map?.petId ?? 0)?.drawCode ?? '');
    // The stages before the shown one count as done: stage 3 of 10 gives 0.2 and "2/10".
    this.bar_progress.progress = (sceneNum - 1) / last;
    this.text_progress.text = `${sceneNum - 1}/${last}`;
    // Stage rows are numbered 100 * map + stage, so the last of 10 stages on map 3 is row 310.
    // This holds only while a map has fewer than 100 stages.
    const goal = db.getBaseVoById_not_Clone('mapdata', 100 * mapNum + last);
    // Icons and counts are parallel lists. An icon without a count gets 0 and is filtered out
    // below; without a goal row the list is empty, so `goal!` is never reached.
    const drops = (goal?.firstRewardShowIcon ?? []).map((objectID, i) => ({ objectID, objectCount: goal!.firstRewardShowCount[i] ?? 0 }));
    this.lv_reward.show(
      drops.filter(({ objectID, objectCount }) => objectID > 0 && objectCount > 0),
      c_icon,
      (icon, drop) => {
        showDrop(icon, drop);
        icon.enableIconClick();
      },
    );
  }

  // ---- actions ----

  private travel(): void {
    // Taken at the click and handed to arrive, so a redraw during the walk can't change which
    // stage the hero arrives at.
    const ahead = this.stages[1];
    if (!ahead) tipsmanager.instance.flyMsg(text('cleared'));
    else if (playerdata.instance.getLevel() < ahead.openLv)
      tipsmanager.instance.flyMsg(text('nextStageOpensAt', clientdb.instance.playerLvToLvStr(ahead.openLv)));
    else this.node_tour.walk(() => this.arrive(ahead));
  }

  private arrive(stage: StageRow): void {
    if (stage.mapType === STAGE.CHEST)
      askForGoods(
        this.btn_travel,
        () => Server.NorCopy.takeTreasueBox(stage.mapNum, stage.sceneNum),
        isAnswered => isAnswered || this.redraw(),
      );
    else if (!isReadyFor(stage)) {
      // The walk is over but the stage isn't won, so the strip is drawn again from the current
      // stage before the line-up opens.
      this.redraw();
      this.lineUp(stage);
    } else {
      levelmanager.instance.isShowTravelTip = fightStage(stage);
      this.redraw(); // unless the battle begins
    }
  }

  /** Opens the line-up pop-up, in which the player sets a team against each of the stage's teams. */
  private lineUp(stage: StageRow): void {
    tipsmanager.instance.showSetFormationTip({ typ: FORMATION_TYP.BATTLELEVEL, enemyList: getMonsterTeam(stage), sysID: SYS_VIEW_ENUM.ONHOOK });
  }

  private meet(): void {
    // Tests the drawn count, which may lag the live one until the next tick. The encounter pop-up
    // itself is opened by the MYSTERY_QUERY listener set in onLoad.
    if (this.encounters > 0) askServer(this.btn_mystery, Server.Mystery.query);
    else tipsmanager.instance.refuse(text('noEncounterNow'));
  }
}
