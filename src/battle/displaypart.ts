// All that is seen of one fighter: his figure, name, life and energy above him, the states that he is in, and the numbers that leave him.
import { Label, Node, type Part, type ProgressBar, type Skeleton, Sprite, stopTweens, stopTweensByTag, tween } from '../engine';
import { audiomanager } from '../foundation/audiomanager';
import { basecomponent } from '../foundation/basecomponent';
import { clientdb, type RowOf, rowsOf, type TextName, text } from '../foundation/clientdb';
import { withCommas } from '../foundation/numbers';
import { createDrawShenbing } from '../foundation/spinemanager';
import { uihelper } from '../foundation/uihelper';
import { G_BATTLE_TYPE_TAB, SOLDIER_SIDE } from '../rules/battle';
import { constants } from '../rules/constants';
import { clamp } from '../rules/maths';
import { animationOf, playEffect } from '../widgets/effects';
import { BRUSH } from '../widgets/kit';
import { bufficons } from './bufficons';
import type { buffentity } from './core/buffentity';
import type { soldiercfg } from './core/soldiercfg';

/** Words that float up, by the name that tables give them. */
const WORDS: Readonly<Record<string, TextName>> = { crit: 'crit', crit2: 'crit', dodge: 'dodge', immune: 'battleImmune' };
/** How the numbers look that float up: damage, healing, critical damage. */
const NUMBERS = {
  zd_hong: { size: 36, color: '#fff4d2', outline: { color: '#2a0f0c', width: 8 } },
  zd_lv: { size: 36, color: '#b9f59a', outline: { color: '#12351f', width: 8 } },
  zd_huang: { size: 48, color: '#ffc53d', outline: { color: '#7a1d12', width: 10 } },
};
type Hand = keyof typeof NUMBERS;
/** Kinds of what floats up: numbers and words of buffs, the word of a critical hit, that of a dodge. */
const FLOAT = { NUMBER: 0, CRIT: 1, DODGE: 2 };
const FIGURE_SCALE = 0.75;
/** The scale of a great foe, who fills his half of the field. */
const GREAT_SCALE = 1.5;
/** The green and blue that are left in the red flash of a hit; also the tag of the tween that ends the flash. */
const HURT = 0x66;
const FLUSH = 100;
const HOLD = 0.07;
const MIX = 0.2;
const SUIT_ICON = 'spineArtifactIcon';
const CLIPS = ['wait', 'run', 'atk', 'cast', 'hurt'];

export class displaypart extends basecomponent {
  shadow!: Part<Sprite>;
  figure!: Part<Skeleton>;
  node_btmEft!: Part<Node>;
  node_topEft!: Part<Node>;
  node_holy!: Part<Node>;
  /** Everything above his head; mirrored for the enemy, but for the name. */
  node_msg!: Part<Node>;
  node_hp!: Part<Node>;
  bar_hp!: Part<ProgressBar>;
  bar_shield!: Part<ProgressBar>;
  img_camp!: Part<Sprite>;
  sp_power_1!: Part<Sprite>;
  sp_power_2!: Part<Sprite>;
  sp_power_3!: Part<Sprite>;
  sp_power_4!: Part<Sprite>;
  sp_maxPower!: Part<Sprite>;
  img_name!: Part<Sprite>;
  label_name!: Part<Label>;

  protected cfg!: soldiercfg;
  /** The layer in which numbers and words rise: in front of all fighters and blows, wherever the fighter goes. */
  private readonly words = new Node('words');
  private speed = 1;
  private icons?: bufficons;
  private energyMax = 4;

  get side() {
    return this.cfg.side;
  }
  private get isIdleBattle() {
    return this.cfg.battleType === G_BATTLE_TYPE_TAB.BattleAuto;
  }

  initPart(cfg: soldiercfg, words: Node) {
    this.cfg = cfg;
    words.addChild(this.words);
    const row = clientdb.instance.getBaseVoById_not_Clone('pet', cfg.petID);
    const isEnemy = cfg.side === SOLDIER_SIDE.ENEMY;
    this.energyMax = row?.energyMax ?? 4;
    const scale = cfg.isBoss ? GREAT_SCALE : FIGURE_SCALE;
    this.figure.node.setScale(cfg.side * scale, scale);
    this.figure.node.x = this.shadow.node.x = cfg.centerPosOffset.x;
    this.shadow.node.setScale(scale / FIGURE_SCALE);
    for (const from of CLIPS) for (const to of CLIPS) if (from !== to) this.figure.setMix(from, to, MIX);
    if (row?.spineCode) this.figure.path = animationOf(row.spineCode);
    this.figure.play('wait', true);

    this.node_msg.active = cfg.isShowHP && !this.isIdleBattle;
    this.node_hp.setScale(cfg.side, 1);
    this.img_camp.node.setScale(cfg.side, 1);
    this.img_camp.path = uihelper.instance.getCampIconFgRes(row?.camp);
    if (isEnemy) this.bar_hp.fill!.get(Sprite)!.path = 'ui/kit/bar_foe';
    this.label_name.text = row?.name ?? '';
    this.label_name.color = uihelper.instance.getLabelColorByQuality(cfg.quality);
    this.label_name.node.x = 8 * cfg.side;
    // the stroke runs dry at its right end
    this.img_name.node.x = this.label_name.node.x + 8;
    this.img_name.node.width = this.label_name.textWidth + 60;
    this.setPower(0);
    this.showGear();
  }

  /** Shows the fighter's Chi behind him, and his Fabled Weapon beside his head. */
  private showGear() {
    const { holyID, shenbingcfg } = this.cfg;
    const manual: string | undefined = holyID ? clientdb.instance.getBaseDataByID(holyID).baseData?.spine : undefined;
    const weapon = shenbingcfg && clientdb.instance.getBaseVoById_not_Clone('shenbingstarlevel', shenbingcfg.shenbingId, shenbingcfg.starLv)?.painting;
    if (manual) playEffect({ path: animationOf(manual), clip: 'wait', loop: true, scale: 0.8, in: this.node_holy });
    if (!weapon) return;
    const picture = createDrawShenbing(weapon, 0.3);
    picture.setPosition(-50 * this.side, 130);
    picture.setScale(this.side, 1);
    this.node_holy.addChild(picture);
  }

  override update() {
    this.words.setPosition(this.node.x, this.node.y);
  }
  override onDestroy() {
    super.onDestroy();
    this.words.destroy();
  }
  /** Removes the numbers and words that float above the fighter. */
  clearWords() {
    this.words.destroyAllChildren();
  }

  setSpeed(speed: number) {
    this.speed = speed;
    this.figure.timeScale = speed;
  }

  /** A point of the box around him, 0 to 1 from its lower left corner, seen from his feet. */
  getEftShowPosByAnchor(ax: number, ay: number) {
    const { petSize, centerPosOffset } = this.cfg;
    return { x: petSize.width * (ax - 0.5) + centerPosOffset.x, y: petSize.height * ay + centerPosOffset.y };
  }

  // ---- bars ----

  setPower(energy: number) {
    [this.sp_power_1, this.sp_power_2, this.sp_power_3, this.sp_power_4].forEach((pip, i) => {
      pip.node.active = i < this.energyMax && i < energy;
    });
    this.sp_maxPower.node.active = energy >= this.energyMax;
  }

  setHpBar(cur: number, max: number, shields: number) {
    const life = clamp(cur, 0, max);
    const total = max + shields || 1;
    this.bar_hp.progress = life / total;
    this.bar_shield.progress = shields ? (life + shields) / total : 0;
  }

  // ---- what floats up ----

  dropBlood(value: number, special?: number) {
    const isCrit = special === constants.T_CRIT;
    const hand: Hand = value < 0 ? 'zd_lv' : isCrit ? 'zd_huang' : 'zd_hong';
    if (isCrit) this.showEftType(FLOAT.CRIT, value > 0 ? 'crit' : 'crit2');
    this.showEftType(FLOAT.NUMBER, undefined, value, hand);
  }

  showDodge() {
    this.showEftType(FLOAT.DODGE, 'dodge');
    const { x } = this.cfg.centerPosOffset;
    const { node } = this.figure;
    stopTweens(node);
    tween(node)
      .to(0.1, { x: x - 100 * this.side })
      .to(0.05, { x })
      .start();
  }

  /** Floats a word, by its name, or a number. A word that has no text is a picture. */
  showEftType(kind: number, word?: string, value = 0, hand: Hand = value < 0 ? 'zd_lv' : 'zd_hong') {
    if (this.isIdleBattle) return;
    const from = this.getEftShowPosByAnchor(0.5, 0);
    const node = new Node(kind === FLOAT.NUMBER ? 'bloodObj' : 'word');
    if (kind === FLOAT.NUMBER) this.makeRoom();
    if (word && !WORDS[word]) Object.assign(node.add(Sprite), { sizeMode: 'raw', path: `pic/battle/buffer/${word}` });
    else {
      const label = node.add(Label);
      Object.assign(label, word ? { ...NUMBERS[word === 'crit2' ? 'zd_lv' : 'zd_hong'], font: BRUSH, size: 34 } : { ...NUMBERS[hand], bold: true });
      label.text = word ? text(WORDS[word]) : written(value);
    }
    node.setPosition(from.x - 10 * Math.abs(Math.sin(this.words.children.length)), from.y + OFFSET[kind] * (this.cfg.isBoss ? GREAT_SCALE / FIGURE_SCALE : 1));
    node.opacity = 0;
    this.words.addChild(node);
    MOTION[kind](node);
  }

  /** Moves the last number up to make room for the next; the one before it would cover the face, so it goes. */
  private makeRoom() {
    const numbers = this.words.children.filter(({ name, isValid }) => isValid && name === 'bloodObj');
    const last = numbers.pop();
    if (last) tween(last).by(0.1, { y: 38 }).start();
    for (const older of numbers) older.destroy();
  }

  // ---- states ----

  addBuffIcon(buff: buffentity, round: number) {
    // rows of three, the later ones above
    this.icons ??= new bufficons(this.node_msg, 32, i => [(i % 3) * 42 - 38, 246 + 32 * Math.floor(i / 3)]);
    this.icons.add(buff, round);
  }
  updateBuffIconRound(buff: buffentity, round: number) {
    this.icons?.update(buff, round);
  }
  removeBuffIcon(buff: buffentity) {
    this.icons?.remove(buff);
  }

  /** Shows the icon of a Secret Arts suit that has just taken effect; one at a time. */
  showSuit(suit: number) {
    const rows = rowsOf('artifactsuit');
    const code = rows.find(row => row.suitId === suit)?.suitIcon;
    const path = code && uihelper.instance.getIconResByCode(String(code));
    if (!path || this.node.child(SUIT_ICON)) return;
    const icon = new Node('icon');
    icon.add(Sprite).path = path;
    icon.setScale(0.01);
    const holder = playEffect({
      path: 'spine/ui_soul_icon/ui_soul_icon',
      clip: 'wait',
      in: this.node,
      y: 280,
      onEvent(name) {
        if (name === 'scale') tween(icon).to(0.3, { scale: 1.2 }).to(0.1, { scale: 0.8 }).to(0.1, { scale: 1 }).start();
      },
    });
    holder.name = SUIT_ICON;
    holder.addChild(icon);
  }

  // ---- blows ----

  /** Shows a skill's hit or heal on the fighter: its sound, its effects and, for damage, a red flash. */
  showHit(skill: RowOf<'skillnew'>, value: number) {
    const hurts = value > 0;
    if (skill.endMusic) audiomanager.instance.playSkillEndSound(`audio/skill/${skill.endMusic}`);
    const at = { ...this.getEftShowPosByAnchor(0.5, 0.5), scale: [this.side, 1] as const, speed: this.speed };
    const over = hurts ? [skill.topHurtEftRes, skill.topHurtEftKey] : [skill.allyTopHurtEftRes, skill.allyTopHurtEftKey];
    const under = hurts ? [skill.btmHurtEftRes, skill.btmHurtEftKey] : [skill.allyBtmHurtEftRes, skill.allyBtmHurtEftKey];
    if (over[0]) playEffect({ ...at, path: animationOf(over[0]), clip: over[1], in: this.node_topEft });
    if (under[0]) playEffect({ ...at, path: animationOf(under[0]), clip: under[1], in: this.node_btmEft });
    if (!hurts) return;
    this.flushRed();
    this.hold();
  }
  /** Freezes the figure for a blink, which gives a landed blow weight. */
  hold() {
    this.figure.timeScale = 0;
    this.unschedule(this.goOn);
    this.scheduleOnce(this.goOn, HOLD / this.speed);
  }
  private readonly goOn = () => {
    this.figure.timeScale = this.speed;
  };
  private flushRed() {
    stopTweensByTag(FLUSH, this.figure);
    const flush = (figure: Skeleton, ratio: number) => {
      const pale = Math.round(HURT + (0xff - HURT) * ratio ** 2).toString(16);
      figure.color = `#ff${pale}${pale}`;
    };
    flush(this.figure, 0);
    tween(this.figure)
      .to(0.3 / this.speed, {}, { onUpdate: flush })
      .tag(FLUSH)
      .start();
  }
}

/** A damage number, as 12,345; healing has a plus sign. */
const written = (value: number) => (value < 0 ? '+' : '') + withCommas(Math.floor(Math.abs(value)));

/** Heights above the feet for each kind of FLOAT: numbers rise to the chest, "Crit" stands on the hat, and the face stays free. */
const OFFSET = [22, 172, 60];
const MOTION: readonly ((node: Node) => void)[] = [
  node => {
    node.setScale(0.1);
    tween(node)
      .to(0.01, { opacity: 255 })
      .to(0.15, { scale: 1.6 })
      .parallel(tween(node).to(0.15, { scale: 1 }, { easing: 'backIn' }), tween(node).by(0.15, { y: 28 }))
      .delay(1)
      .to(0.1, { scale: 0.1 })
      .call(() => node.destroy())
      .start();
  },
  node =>
    tween(node)
      .to(0.15, { opacity: 255 })
      .delay(1.15)
      .to(0.1, { opacity: 0 })
      .call(() => node.destroy())
      .start(),
  node =>
    tween(node)
      .to(0.15, { opacity: 255 })
      .delay(0.8)
      .parallel(tween(node).to(0.2, { opacity: 0 }), tween(node).by(0.15, { y: 60 }))
      .call(() => node.destroy())
      .start(),
];
