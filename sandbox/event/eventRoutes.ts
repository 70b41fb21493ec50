import { signedIn } from '../http/routes';
import { organiserOf } from '../tournaments/organiser';
import { weekendCup } from '../tournaments/timetable';
import { dateOf, hoursOn, weekdays } from '../world/days';
import { keep } from '../world/world';
import { describeEvent } from './calendar';
import { featuresFor } from './features';
import { hallOfFame } from './hallOfFame';

const cupHours = { on: [weekdays.sunday], from: 20, lasts: 0, claim: 0 };

/** The cup is played every Sunday evening once it has been announced. */
const announceCup = keep((world) => {
  const { opensAt } = hoursOn(dateOf(world.clock.now(), cupHours), cupHours);
  return organiserOf(world).announce(weekendCup, opensAt);
});

export const eventRoutes = signedIn({
  'GET /wow/v2/config': ({ world }) => {
    announceCup(world);
    return { wowState: describeEvent(world) };
  },
  'GET /wow/userData': ({ world, player }) => ({ wowData: featuresFor(world, player) }),
  'GET /wow/hofData': ({ world, player }) => hallOfFame(world, player),
});
