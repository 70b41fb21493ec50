/*
 * Tells the app in which state a position lies and whether play is allowed there. Reporting a
 * position also sets the player's state, and a banned state is answered with isAllowed false
 * instead of an error.
 */
import { signedIn } from '../http/routes';
import { requirePermission } from '../world/permissions';
import { stateAt, states } from '../world/places';
import { notePosition, placedActions } from '../world/positions';
import { Refusal } from '../world/refusal';

export const placeRoutes = signedIn({
  'POST /user/location': ({ world, player, input }) => {
    const [latitude, longitude] = [input.number('lat'), input.number('lng')];
    // The limits themselves are valid: 90 and 180 pass.
    if (Math.abs(latitude) > 90 || Math.abs(longitude) > 180) {
      throw new Refusal('400', 'There is no such position');
    }
    const state = stateAt(latitude, longitude);
    // Stored before the ban is looked at, so the player's state may be a banned one.
    player.state = state;
    // An action outside placedActions is ignored; the state is still stored and answered.
    const action = placedActions.find((each) => each === input.values.action);
    if (action) notePosition(world, player, action, state);
    return { isAllowed: !world.bannedStates.has(state), state };
  },

  'GET /user/checkPermission': ({ world, player, input }) => {
    // The reply below is always a yes, so a no has to come out of this call as an error.
    requirePermission(world, player, input.text('action'));
    return {
      isAllowed: true,
      isAllowedAnyBankWithdrawal: player.isAllowedAnyBankWithdrawal,
    };
  },

  'GET /app/geoStatesData': ({ world }) => ({
    allowedStates: states.filter((state) => !world.bannedStates.has(state)),
    bannedStates: [...world.bannedStates],
  }),
});
