// Checks that features fill every port: an unfilled port would keep its default answer, and no screen would show the fault.
import { expect, test } from 'vitest';
import { type Device, startHeadless } from './engine';
import { installFeatures } from './features';
import { installLogin } from './start';

const files = import.meta.glob<Record<string, unknown>>(['./**/ports.ts', './battle/core/tables.ts'], { eager: true });
const isPort = (value: unknown): value is Record<string, unknown> => Object.hasOwn(Object(value), 'fill');

/** Every method of every port, with a label such as 'main/ports: yard.nodeOf'. */
const answers = () =>
  Object.entries(files).flatMap(([file, exports]) =>
    Object.entries(exports).flatMap(([name, port]) =>
      Object.entries(isPort(port) ? port : {})
        .filter(([question]) => question !== 'fill')
        .map(([question, answer]) => ({ question: `${file.slice(2, -3)}: ${name}.${question}`, answer })),
    ),
  );

test('the features fill every port', () => {
  const defaults = new Set(answers().map(({ answer }) => answer));
  startHeadless({ read: () => null, measurer: {} as Device['measurer'], addFont() {} });
  installLogin();
  installFeatures();
  const unfilled = answers().filter(({ answer }) => defaults.has(answer));
  expect(unfilled.map(({ question }) => question)).toEqual([
    'foundation/ports: features.bring', // filled by the players' page, whose first script is the login's alone
    'foundation/ports: offers.mayOpen', // filled by scripts that play the game
    'main/ports: yard.nodeOf', // filled while the idle screen stands
    'main/ports: popups.isOpen', // filled while the main scene stands
    'main/ports: activities.getGroupId', // no channel has a players' group
  ]);
});
