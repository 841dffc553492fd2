// A decoration of the idle screen: now and then a foe walks into the yard, a hero strikes him, and coins fly into the top bar.
import { type Node, platform, screen, stopTweens, tween } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { clientdb } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { HvSprite } from '../../foundation/hvuitool';
import { type spinebase, spinemanager } from '../../foundation/spinemanager';
import { uihelper } from '../../foundation/uihelper';
import { pick } from '../../rules/chance';
import { levelmanager } from '../stages/levelmanager';
import type { teamyard } from './teamyard';

/** Seconds between two foes. */
const PAUSE = 7;
/** The group of monster tables that holds the foes of the stages. */
const FOES = 1;
const PLACES = [1, 2, 3, 4, 5, 6] as const;
/** A foe's walk: from the middle of the lower yard to either side. */
const LANE = { y: -272, from: 60, to: 150, scale: 0.42, seconds: 1.1 };
/** The team's places that strike a foe on each side, the nearest first. */
const HOSTS = { left: [5, 1, 3], right: [6, 2, 4] } as const;
const REACH = 74;
const COINS = 5;
/** Where the Coins are shown in the top bar. */
const purse = () => ({ x: 178, y: 603 + screen.above });

export class yardfight extends basecomponent {
  private team!: teamyard;
  /** The figures (spineCode) that may come: the foes of the next stage with a fight. */
  private foes: string[] = [];
  private map = 0;

  /** Restarts the visits whenever the yard is shown again: the player may have reached another map. */
  begin(team: teamyard): void {
    this.team = team;
    this.unschedule(this.invite);
    this.schedule(this.invite, PAUSE);
    let stage = levelmanager.instance.getNextMapDataCfg();
    if (!stage || stage.mapNum === this.map) return;
    this.map = stage.mapNum;
    while (stage && !stage.monster2) stage = levelmanager.instance.getNextMapDataCfgByID(stage.ID) ?? undefined;
    const held = stage;
    const db = clientdb.instance;
    db.addMonsterConfig([FOES], () => {
      const foes = PLACES.map(place => db.getMonsterDataById(held?.[`monster${place}`] ?? 0)?.petID ?? 0);
      this.foes = foes.flatMap(id => db.getBaseVoById_not_Clone('pet', id)?.spineCode ?? []);
    });
  }

  private readonly invite = (): void => {
    const side = platform.random() < 0.5 ? 'left' : 'right';
    const place = HOSTS[side].find(place => this.team.figureOf(place));
    const code = pick(this.foes, platform.random);
    if (!place || !code) return;
    spinemanager.instance.createSpine(code, foe => {
      if (!foe) return;
      if (this.isValid) this.meet(foe, place, side === 'left' ? -1 : 1);
      else foe.destroy();
    });
  };

  /** Lets a foe walk in. towards: -1 to the left, 1 to the right. */
  private meet(foe: spinebase, place: number, towards: -1 | 1): void {
    this.node.addChild(foe);
    foe.setPosition(towards * LANE.from, LANE.y);
    foe.setScale(towards * LANE.scale, LANE.scale);
    foe.opacity = 0;
    foe.setAnimation(0, 'run', true);
    tween(foe as Node)
      .parallel(tween(foe as Node).to(0.3, { opacity: 255 }), tween(foe as Node).to(LANE.seconds, { x: towards * LANE.to }))
      .call(() => {
        foe.setAnimation(0, 'wait', true);
        this.welcome(foe, place, towards);
      })
      .start();
  }

  /** The hero of this place runs up to the foe, strikes once, and runs back. */
  private welcome(foe: spinebase, place: number, towards: -1 | 1): void {
    const host = this.team.figureOf(place) as spinebase | undefined;
    if (!host) {
      foe.destroy();
      return;
    }
    const spot = host.parent!.toLocal(foe.toWorld().x + towards * REACH, foe.toWorld().y);
    const move = (x: number, y: number) => tween(host as Node).to(0.45, { x, y }, { easing: 'quadInOut' });
    host.setAnimation(0, 'run', true);
    move(spot.x, spot.y)
      .call(() => host.setAnimation(0, 'atk', false))
      .delay(0.4)
      .call(() => this.leave(foe))
      .delay(0.5)
      .call(() => host.setAnimation(0, 'run', true))
      .start();
    const home = tween(host as Node)
      .delay(1.4)
      .to(0.45, { x: 0, y: 0 }, { easing: 'quadInOut' })
      .call(() => host.setAnimation(0, 'wait', true));
    home.start();
  }

  private leave(foe: spinebase): void {
    if (!foe.isValid) return;
    foe.setAnimation(0, 'die', false);
    tween(foe as Node)
      .delay(0.7)
      .to(0.6, { opacity: 0 })
      .call(() => foe.destroy())
      .start();
    for (let i = 0; i < COINS; i++) this.dropCoin(foe.x, foe.y + 30, i);
  }

  /** A coin jumps out, rests for a moment and flies into the purse. */
  private dropCoin(x: number, y: number, index: number): void {
    const coin = new HvSprite(uihelper.instance.getIconResByID(D.ITEM_GOLD));
    coin.getSpriteComponent().sizeMode = 'custom';
    coin.setSize(30, 30);
    coin.setPosition(x, y);
    this.node.addChild(coin);
    const aside = (platform.random() - 0.5) * 120;
    tween(coin as Node)
      .to(0.18, { x: x + aside / 2, y: y + 50 }, { easing: 'quadOut' })
      .to(0.22, { x: x + aside, y: y - 40 }, { easing: 'quadIn' })
      .delay(0.3 + 0.06 * index)
      .to(0.6, { ...purse(), scale: 0.7 }, { easing: 'quadIn' })
      .call(() => coin.destroy())
      .start();
  }

  override onDisable(): void {
    super.onDisable();
    for (const child of this.node.children) stopTweens(child);
    this.node.destroyAllChildren();
  }
}
