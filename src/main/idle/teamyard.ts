// The six heroes of the team in the yard of the idle screen. A tap on a place lets the player put another hero there.
import { type Button, Label, type Node, type Part, tween } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { text } from '../../foundation/clientdb';
import { spinemanager } from '../../foundation/spinemanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { uihelper } from '../../foundation/uihelper';
import { showFigure } from '../../heroes/figure';
import type { petdata } from '../../heroes/petdata';
import { petmanager } from '../../heroes/petmanager';
import { clamp } from '../../rules/maths';
import { yard } from '../ports';

/** How far the hint to swap goes to and fro, and how long one way takes. */
const WOBBLE = { x: 5, seconds: 0.6 };

export class teamyard extends basecomponent {
  node_pet1!: Part<Button>;
  node_pet2!: Part<Button>;
  node_pet3!: Part<Button>;
  node_pet4!: Part<Button>;
  node_pet5!: Part<Button>;
  node_pet6!: Part<Button>;
  /** Holds the name plates, as pet1 to pet6. */
  node_words!: Part<Node>;

  private places: Button[] = [];

  override onLoad(): void {
    super.onLoad();
    this.places = [this.node_pet1, this.node_pet2, this.node_pet3, this.node_pet4, this.node_pet5, this.node_pet6];
    for (const [i, place] of this.places.entries()) place.onClick(() => this.swap(i + 1));
    yard.fill({ nodeOf: place => (this.isValid ? this.nodeOf(place) : null) });
  }
  override start(): void {
    super.start();
    this.keepDrawn(this.updateTeam);
    for (const words of this.node_words.children) {
      tween(words.child('img_3')!).by(WOBBLE.seconds, { x: -WOBBLE.x }).by(WOBBLE.seconds, { x: WOBBLE.x }).repeatForever().start();
    }
  }

  updateTeam(): void {
    for (let place = 1; place <= this.places.length; place++) this.updateTeamPet(place);
    this.updateChangeState();
  }

  /** The node of a place in the team, from 1 on. */
  nodeOf = (place: number): Node => this.places[place - 1]!.node;
  private wordsOf = (place: number): Node => this.node_words.child(`pet${place}`)!;
  /** The figure on a place in the team. */
  figureOf = (place: number): Node | undefined => this.nodeOf(place).child('node_pet')?.children[0];

  updateTeamPet(place: number, hero: petdata | null | undefined = petmanager.instance.getPetBySlotID(place)): void {
    const node = this.nodeOf(place);
    const words = this.wordsOf(place);
    node.active = words.active = !!hero;
    if (!hero) return;
    const { name, quality } = hero.getBase();
    const label = (path: string): Label => words.child(path)!.get(Label)!;
    label('label_name').text = name;
    label('label_stage').text = uihelper.instance.getPetStageName(hero.getGrade(), hero.getFloor());
    this.fitWords(words, label('label_name').node, label('label_stage').node);
    label('label_name').color = uihelper.instance.getLabelColorByQuality(hero.getQuality() || quality);
    const before = node.data.petSvrID;
    if (before === hero.getID()) return;
    node.data.petSvrID = hero.getID();
    showFigure(node.child('node_pet')!, hero);
    if (before) this.shine(node);
  }

  /** Fits the plate to the name, and keeps its texts on the screen. */
  private fitWords(words: Node, name: Node, realm: Node): void {
    const plate = words.child('img_2')!;
    plate.width = Math.max(96, name.width + 34);
    const reach = (this.node.width - Math.max(plate.width, realm.width)) / 2;
    plate.x = name.x = realm.x = clamp(words.x, -reach, reach) - words.x;
  }

  /** Plays the effect for a place that has a new hero. */
  private shine(place: Node): void {
    spinemanager.instance.createSpine(
      'eft_ui_11',
      light => {
        if (!light) return;
        if (!place.isValid) {
          light.destroy();
          return;
        }
        place.addChild(light);
        light.setAnimation(0, 'wait', false);
      },
      true,
    );
  }

  /** Shows the hint to swap on each hero for whom a much stronger one is available. */
  updateChangeState(): void {
    for (const hero of petmanager.instance.getTeamPetList()) {
      const place = hero.getTeamPos(); // 0 as soon as he has left it; the list follows with the server's answer
      if (place) this.wordsOf(place).child('img_3')!.active = petmanager.instance.getMoreStrongPet(hero);
    }
  }

  private swap(place: number): void {
    const hero = petmanager.instance.getPetBySlotID(place);
    const list = petmanager.instance.getUnTeamPetList(hero);
    if (list.length) tipsmanager.instance.showTip('prefab/team/selectpettip', { idx: place, oldpet: hero, list, isMain: true });
    else tipsmanager.instance.flyMsg(text('noHeroToSpare'));
  }
}
