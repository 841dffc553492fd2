// Turns the game's data into what a screen shows: pictures, names, colours, badges and small effects.
import { clock, instantiate, type Label, type Node, platform, stopTweens, tween } from '../engine';
import { AttrIDEnum as A } from '../rules/attributes';
import { clamp } from '../rules/maths';
import { intInFull, intToString } from './amounts';
import { audiomanager } from './audiomanager';
import type { iconrecord } from './basedata';
import { clientdb, type RowOf, text } from './clientdb';
import { commondefine as D } from './commondefine';
import { format } from './formats';
import { HvLabel, HvSprite } from './hvuitool';
import { btnClickDelayTime } from './nodes';
import { kindOf, ofKind } from './objectrecords';
import { heroes, player } from './ports';
import { qualityColour } from './qualitycolour';
import { AssetType, resmanager } from './resmanager';
import { spinemanager } from './spinemanager';

const within = (value: number, low: number, high: number): number => clamp(value || low, low, high);

/** Folders of icons; an icon's code holds the name of its folder. */
export const CodeFolderTab = ['pet', 'item', 'equip', 'holy', 'seer', 'animal', 'mecha', 'emoji', 'obtainWay', 'lingqi', 'fabao', 'treasure', 'dantian'];
/** The folder of an icon, with a slash behind it. */
export const getCodeFolder = (code: string): string => `${CodeFolderTab.find(folder => code.includes(folder)) ?? 'pet'}/`;

/** Scales a rim of light, which is drawn for a button of 232 by 64, to this button. */
export const fitGlow = (glow: Node, button: Node): void => void glow.setScale(button.width / 232, button.height / 64);

/** Pictures of attributes. */
const ATTRIBUTES: Record<number, string> = {};
for (const [picture, ids] of Object.entries({
  'ui/team/team_008': [A.HP, A.HPPER, A.FINALHPPER],
  'ui/team/team_011': [A.ATK, A.ATKPER, A.FINALATKPER],
  'ui/team/team_009': [A.DEF1, A.DEF, A.DEF1PER, A.DEFPER, A.FINALDEFPER],
  'ui/team/team_010': [A.DEF2, A.DEF2PER],
  'ui/team/team_023': [A.SPEED, A.SPEEDPER],
  'ui/team/team_028': [A.EXACT],
  'ui/team/team_029': [A.DODGE],
  'ui/team/team_026': [A.CRIT],
  'ui/team/team_030': [A.UNCRIT],
  'ui/team/team_024': [A.SUBHURT, A.SUBFINALHURT],
  'ui/team/team_025': [A.ADDHURT, A.ADDFINALHURT],
  'ui/team/team_027': [A.CRITHURT],
  'ui/team/team_064': [A.CRITHURTSUB],
})) {
  for (const id of ids) ATTRIBUTES[id] = picture;
}

export class uihelper {
  private static _instance?: uihelper;
  /** The tables must be loaded before its first use. */
  static get instance(): uihelper {
    uihelper._instance ??= new uihelper();
    return uihelper._instance;
  }

  readonly OBJECT_ID_MASK = 10000;
  readonly OBJECT_TYPE_PET = D.T_PET;
  readonly OBJECT_TYPE_STONE = D.T_SPIRITE;
  readonly OBJECT_TYPE_EQUIP = D.T_EQUIP;
  readonly OBJECT_TYPE_FRAGMENT = D.T_EQUIP_FRAGMENT;
  /** Role levels that open the places of the team. */
  private readonly _teamPosOpenList = this.cutText(clientdb.instance.getCtrlCfgBtName('formation_enable')?.value ?? '', ',');

  // ---- object ids ----

  getClientTypeByTypeID = kindOf;
  convertStoneIDToPetID = (id: number): number => ofKind(id, D.T_PET);
  convertFragmentIDToEquipID = (id: number): number => ofKind(id, D.T_EQUIP);
  convertPetIDToStoneID = (id: number): number => ofKind(id, D.T_SPIRITE);
  convertEquipIDToFragmentID = (id: number): number => ofKind(id, D.T_EQUIP_FRAGMENT);

  // ---- pictures ----

  /** Kinds: 3 the full figure, 4 the bust, else the icon. */
  getIconResByCode(code: string, kind?: number): string {
    if (kind === 4) return `icon/banshenxiang/${code}`;
    if (kind === 3) return `icon/lihui/${code}`;
    return `icon/${getCodeFolder(code)}${code}`;
  }

  getIconResByID(objectID: number): string {
    const row = clientdb.instance.getBaseDataByID(objectID).baseData;
    return this.getIconResByCode(row?.code1 || row?.code || row?.icon || '');
  }

  getFaceResByID(faceID: number): string {
    return `icon/pet/${this.getFaceCodeByID(faceID)}`;
  }

  getFaceCodeByID(faceID: number): string {
    const db = clientdb.instance;
    return (db.getBaseVoById_not_Clone('face', faceID) ?? db.getBaseVoById_not_Clone('face', 1))?.face ?? '';
  }

  getFaceFrameResByID(frameID: number): string {
    const db = clientdb.instance;
    return `ui/photo/${(db.getBaseVoById_not_Clone('faceframe', frameID) ?? db.getBaseVoById_not_Clone('faceframe', 1))?.faceFrame ?? ''}`;
  }

  // frames and badges by quality; awakening moves them up a step every six levels
  getIconBottomRes = (quality: number, awake = 0): string => common3(1000 + quality + steps(awake));
  getPetBottomRes = this.getIconBottomRes;
  getPetBgByQuality = (quality: number): string => common3(1000 + quality);
  getPetIconFgRes = (quality = 1): string => common3(1100 + (quality || 1));
  getGodBgResByQuality = (quality: number): string => common3(1200 + Math.max(1, quality));
  getEquipIconFgRes = (quality: number): string => common3(1300 + within(quality, 1, 8));
  getPetIconStarRes = (quality: number, awake = 0): string => common3(1400 + quality + steps(awake));
  getPetIconAwakeRes = (quality: number, awake = 0): string => common3(1500 + quality + steps(awake));
  getEquipUpQualityByQuality = (quality: number, style = 1): string => common3((style === 1 ? 1900 : 2000) + Math.min(8, quality));
  getPetIconByQuality = (quality: number): string => common3(2300 + quality);
  getPetQualityResPath = this.getPetIconByQuality;

  getCircularBgAndFrameByQuality(quality: number): { bg: string; fg: string } {
    const q = within(quality, 1, 8);
    return { bg: `ui2/common3/common3_${1600 + q}`, fg: `ui2/common3/common3_${1700 + q}` };
  }

  getPetDeviationRes = (deviation?: number): string => `ui/common3/common3_10${deviation ? deviation - 1 : 0}`;
  getArtifactTypeRes = (type: number): string => `ui/common3/common3_210${2 + type}`;
  getCampIconFgRes = (camp?: number): string => `ui/common4/common4_160${camp || 1}`;
  getCampHaloRes = (camp?: number): string => `ui/team/team_05${(camp || 1) + 1}`;
  getGiftQualityResByQuality = (quality: number): string => `ui/common/common_0${within(quality, 1, 7) + 25}`;
  getBigFragmentResByQuality = (quality: number): string => `ui/common6/common6_${2100 + Math.max(1, quality)}`;
  getShenBingQuenchResByLv = (level: number): string => `ui/shenbing/shenbing_${2008 + within(level, 0, 5)}`;
  getShenBingTypeResByType = (type: number): string => `ui/shenbing/shenbing_${1004 + within(type, 1, 4)}`;
  getPetAttrImg = (attribute: number): string => ATTRIBUTES[attribute] ?? ATTRIBUTES[A.HP]!;

  // ---- names and colours ----

  getWordByQuality = (quality: number): string => text(`qualityColour${quality}`);
  getDescByQuality = (quality: number): string => text(`quality${quality}`);
  getLevelWordByQuality = (quality: number): string => text(`qualityGroup${quality}`);
  getPetQualityName = (quality: number): string => text(`heroQuality${quality}`);
  getPetStageName = (stage: number, floor: number): string => clientdb.instance.getPetStageName(stage, floor);
  getLabelColorByQuality = (quality: number): string => qualityColour(quality);
  /** A quality's colour without the #, for rich texts. */
  getLabelColorHexByQuality = (quality: number): string => qualityColour(quality).slice(1);

  // ---- team places ----

  getTeamPosOpenList(): string[] | null {
    return this._teamPosOpenList;
  }

  getMaxTeamPosCount(): number {
    return (this._teamPosOpenList ?? []).filter(level => Number(level) <= player.getLevel()).length;
  }

  /** Splits a text at a separator, ignoring one at its end. null for an empty text. */
  cutText(words: string, separator: string): string[] | null {
    if (!words) return null;
    const pieces = words.split(separator);
    if (pieces.length > 1 && !pieces.at(-1)) pieces.pop();
    return pieces;
  }

  // ---- badges ----

  /** Gives a node its red point, hidden at first; callback may show it. The red point's layout must be loaded. */
  addRedPoint(node: Node, position: { x: number; y: number }, scale = 1, callback?: (redPoint: Node) => void): void {
    const prefab = node.data.redPoint ? null : resmanager.instance.getResources(AssetType.Prefab, 'prefab/common/c_redpoint');
    if (prefab) {
      const point = instantiate(prefab);
      point.name = 'redPoint';
      point.setScale(scale);
      point.setPosition(position.x, position.y);
      point.active = false;
      node.addChild(point);
      node.data.redPoint = point;
    }
    if (node.data.redPoint) callback?.(node.data.redPoint);
  }

  /** The "in team" badge for a hero, or a hero's fragment, when that hero is in the team; else null. */
  getInTeamNode(objectID: number): Node | null {
    const kind = kindOf(objectID);
    if (kind !== D.T_PET && kind !== D.T_SPIRITE) return null;
    const heroID = ofKind(objectID, D.T_PET);
    return heroes.getTeamPetList().some(hero => hero.getBase().ID === heroID) ? badge(text('heroInTeam')) : null;
  }

  /** A corner badge with any word. */
  getBadgeNode = (word: string): Node => badge(word);

  getFullLevelNode(objectID: number): Node | null {
    return kindOf(objectID) === D.T_TREASURE ? badge(text('maxLevel')) : null;
  }

  // ---- small effects ----

  /** Counts a label from one number to another in steps of a tenth of a second. isCount: large numbers in short form, else filled into the template. */
  createLabelChangeAct(label: Label, from: number, to: number, duration = 1, template = '{0}', done?: (() => void) | null, isCount?: boolean | number): void {
    const show = (value: number) => {
      label.text = isCount ? intToString(value) : format(template, [intInFull(value)]);
    };
    stopTweens(label.node);
    const count = Math.max(1, Math.floor(duration / 0.1));
    const counting = tween(label.node);
    show(from);
    for (let step = 1; step <= count; step++) {
      counting.delay(0.1).call(() => show(step === count ? to : Math.floor(from + ((to - from) * step) / count)));
    }
    counting.call(() => done?.()).start();
  }

  /** Adds the effect that draws attention to a button. */
  eftBtn(node: Node): void {
    spinemanager.instance.createSpine('ui_button', effect => {
      if (!effect) return;
      if (!node.isValid) {
        effect.destroy();
        return;
      }
      effect.name = 'eft';
      fitGlow(effect, node);
      node.addChild(effect);
      node.data.eft = effect;
      effect.setAnimation(0, 'wait', true);
    });
  }

  btnClickDelayTime(node: Node, seconds = 2): void {
    btnClickDelayTime(node, seconds || 2);
  }

  /** Makes a node hop, by default twice, the second time lower. */
  showShake(node: Node, times = 2): void {
    stopTweens(node);
    const hops = tween(node);
    for (const scale of [1.05, 1.03]) {
      hops.parallel(tween(node).by(0.025, { y: 5 }), tween(node).to(0.05, { scale }));
      hops.parallel(tween(node).by(0.025, { y: -5 }), tween(node).to(0.05, { scale: 1 }));
    }
    hops.repeat(times).tag(1001).start();
  }

  // ---- heroes speak ----

  /** One of a hero's lines, and how long it lasts in seconds. */
  getPetAudioRes(lines: readonly string[] = [], lengths: readonly number[] = []): { res: string; time: number } {
    const i = Math.min(lines.length - 1, Math.round(platform.random()));
    return i < 0 ? { res: '', time: 0 } : { res: `audio/pet/${lines[i]}`, time: (lengths[i] ?? 0) / 1000 };
  }

  /** Plays one of a hero's voice lines, and turns the music down meanwhile. */
  playPetSay(node: Node, hero: iconrecord | RowOf<'pet'>): void {
    this.stopPetSay(node);
    const row: RowOf<'pet'> = 'getBase' in hero ? hero.getBase() : hero;
    const { res, time } = this.getPetAudioRes(row.dubbing, row.dubbingtime);
    audiomanager.instance.playPetSay(res);
    if (time <= 0) return;
    audiomanager.instance.setMusicVolume(1 / 3);
    clock.scheduleOnce(this.raiseMusic, time, this);
  }
  private readonly raiseMusic = () => audiomanager.instance.setMusicVolume(1);

  stopPetSay(node: Node): void {
    stopTweens(node);
    audiomanager.instance.stopPetSay();
    clock.unschedule(this.raiseMusic, this);
    this.raiseMusic();
  }
}

const common3 = (n: number): string => `ui/common3/common3_${n}`;
const steps = (awake: number): number => Math.floor(awake / D.PET_UP_QUALITY_AWAKE);

/** A slanted word over the upper left corner of an icon. */
function badge(word: string): Node {
  const corner = new HvSprite('ui/common/common_034');
  corner.setPosition(-18, 18);
  const label = new HvLabel(word, 18, '#ffffff');
  label.setOutLine('#000000', 1);
  label.angle = 46;
  label.setPosition(-8, 8);
  corner.addChild(label);
  return corner;
}
