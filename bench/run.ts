import { measureBundles } from './bundles';
import { measureChangeOfTables } from './changeTables';
import { measureDrag } from './drag';
import { measureMemory, measurePushes } from './engine';
import type { Figure } from './figure';
import { measureIdleLobby } from './idleLobby';
import { measureTabs } from './openTabs';
import { measurePhoneStart } from './phoneStart';
import { measureRules } from './rules';
import { measureSlowLine } from './slowLine';
import { measureStart } from './start';
import { measureSwipe } from './swipe';
import { measureTables } from './tables';
import { measureTouch } from './touch';

const benches: Record<string, () => Promise<Figure[]>> = {
  bundles: measureBundles,
  start: measureStart,
  phone: measurePhoneStart,
  slowLine: measureSlowLine,
  touch: measureTouch,
  tabs: measureTabs,
  drag: measureDrag,
  swipe: measureSwipe,
  changeTables: measureChangeOfTables,
  idleLobby: measureIdleLobby,
  pushes: measurePushes,
  memory: measureMemory,
  rules: measureRules,
  tables: measureTables,
};

async function main() {
  const chosen = process.argv.slice(2);
  const unknown = chosen.find((name) => !(name in benches));
  if (unknown) throw new Error(`Unknown "${unknown}". Known: ${Object.keys(benches).join(', ')}.`);
  for (const [name, measure] of Object.entries(benches)) {
    if (chosen.length > 0 && !chosen.includes(name)) continue;
    console.log(`\n${name}`);
    for (const figure of await measure()) {
      const yardstick = figure.yardstick ? `  (${figure.yardstick})` : '';
      console.log(`  ${figure.name.padEnd(44)} ${figure.value}${yardstick}`);
    }
  }
  process.exit(0);
}

main().catch((error) => {
  console.error(error);
  process.exit(1);
});
