// What stands in for a hero: cards of a camp and Wild Shards, each in the colour of its quality.
import { C, CAMP_NAMES, QUALITIES } from '../../../src/rules/colours';
import { at, mix } from '../draw/shape';
import { centred, pictures } from '../family';
import { emblem, inColour, pass, plainIcon } from '../things/icon';
import { TILE } from '../things/tile';

/** The camp number that means "any camp": its card shows a mask in place of a seal. */
const ANY_CAMP = 4;
const icon = (inner: string) => centred('things', TILE, TILE, inner);

function standIn(quality: number, camp: number) {
  const { main, hi } = QUALITIES[quality];
  const sign = camp === ANY_CAMP ? plainIcon('drama-masks', 44, C.paperHi, C.line) : emblem(CAMP_NAMES[camp - 1], 22);
  return icon(at(0, 4, pass(mix(main, hi, 0.35), at(0, 8, sign)), 0.88));
}
function wildShard(quality: number) {
  const { main, hi } = QUALITIES[quality];
  return icon(inColour('jigsaw-piece', mix(main, hi, 0.35), 84) + at(20, 20, plainIcon('ninja-head', 44, C.paperHi, C.line, 70)));
}

export default pictures({
  draws: [
    [/^icon\/item\/item_499(\d)(\d)$/, (quality, camp) => standIn(Number(quality), Number(camp))],
    [/^icon\/item\/item_4980(\d)$/, quality => wildShard(Number(quality))],
  ],
});
