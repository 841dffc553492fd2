// Finds what a feature's code keeps for as long as the page lives, and so beyond the player. His data belongs into a manager, which single() makes anew.

const TYPE = String.raw`[!?]?(?:: (?:=>|[^=\n])+?)?`;
const VALUE = '(?: = (?<value>.*)|;.*)$';
const OF_A_MODULE = new RegExp(`^(?<shared>export )?(?<kind>let|const) (?<name>\\w+)${TYPE}${VALUE}`, 'gm');
const OF_A_CLASS = new RegExp(`^ {2}(?:(?:private|protected|public) )?static (?<kind>readonly )?(?<name>\\w+)${TYPE}${VALUE}`, 'gm');

const FUNCTION = /^(async )?(\(|function\b|\w+ =>)/;
/** An object of one of the game's own classes, which may keep something. */
const KEEPER = /^new [a-z]\w*\(/;
/** An exported container that others fill. */
const EMPTY = /(?<!readonly .*) = (\[\]|new (Map|Set)\b.*\(\))/;
/** What follows a name, or one of its members, where it is changed. */
const CHANGE = String.raw`\b(?:[\w!?.]|\[[^\]\n]*\])*(?: (?:[-+*/]|\?\?|\|\||&&)?= |\+\+|--|(?<=\.(?:push|pop|shift|unshift|splice|sort|set|add|delete|clear))\()`;
/** Ends the line of what may stay, with the reason: features register in it, or it is cleared for the next player. */
const MAY_LAST = /\/\/ lasts: \w/;

/** The names that outlive a player, and where they are declared. */
export function outliving(code: string): { index: number; name: string }[] {
  return [OF_A_MODULE, OF_A_CLASS].flatMap(pattern =>
    [...code.matchAll(pattern)].flatMap(({ 0: line, index, groups = {} }) => {
      const { shared, kind, name, value = '' } = groups;
      if (MAY_LAST.test(line) || FUNCTION.test(value)) return [];
      const isVariable = pattern === OF_A_CLASS ? !kind : kind === 'let';
      const isChanged = () => {
        const path = pattern === OF_A_CLASS ? String.raw`\w+\.${name}` : name;
        return new RegExp(`(?<![.\\w']|type |\\w: )${path}${CHANGE}|Object\\.assign\\(${path}\\b`).test(code.replace(line, ''));
      };
      return isVariable || KEEPER.test(value) || (shared && EMPTY.test(line)) || isChanged() ? [{ index, name }] : [];
    }),
  );
}
