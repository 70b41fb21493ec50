/*
 * Claims what the player can win besides games: offered rewards, missions and scratch cards. Each
 * errand first makes sure that there is something to claim, registers a claim with a function that
 * looks up the real outcome, and then works the app's screen. What the screen or its toast says
 * goes into claim.told, where undefined means that the player was left in doubt.
 */
import { offerReward } from '../../../sandbox/api/rewards';
import { activatedAt, claimedAt } from '../../../sandbox/quests/quest';
import { prizes } from '../../../sandbox/surprises/prizes';
import { giveSurprise } from '../../../sandbox/surprises/surprises';
import { minute } from '../../../sandbox/world/clock';
import { notePlayedGame } from '../../../sandbox/world/playedGames';
import { variants } from '../../../sandbox/world/variants';
import { VARIABLE_REWARD_STATUS } from '../../../src/constants/rewards';
import { between, oneOf } from '../../random';
import type { Claim } from '../books';
import { type Errand, enter, listen, rest, tap } from './errand';

/** As the app numbers the states of missions. */
const [toActivate, toClaim] = [2, 4];

/** By its title a reward is known. */
let lastReward = 0;

/**
 * The fresh title serves as the reward's id, its label and the key by which the books count it, so
 * two errands never share a reward.
 */
export async function claimReward(errand: Errand) {
  const { books, world, player } = errand;
  const title = `Reward ${++lastReward}`;
  offerReward(world, player, title, { title, cash: between(1, 100_00) });
  await claimDaily(
    errand,
    title,
    books.claim(title, () => books.countRewards(title)),
  );
}

/** Claims a reward as the daily ones are, until the app says that it is there. */
export async function claimDaily({ app }: Errand, rewardId: string, claim: Claim) {
  // Set by the screen's callback, which may also fire during the rest after a tap; the loop then
  // ends without another claim.
  let isPaid = false;
  const reward = await enter(
    app.openDailyReward(() => {
      isPaid = true;
    }),
  );
  for (let tries = 0; tries < 3 && !isPaid; tries++) {
    // Listening starts before the tap, because listen throws away any toast still waiting from
    // earlier.
    const said = listen(app);
    await tap(() => reward.now.claim({ day: 0, rewardId }));
    // Each try overwrites the last answer, so a refusal followed by silence ends as undefined.
    claim.told = isPaid ? 'done' : said();
    await rest(between(500, minute));
  }
  reward.close();
}

const pointsGame = variants.find(({ game, currency }) => game === 'points' && currency === 'cash');

/** An hour at a table earns what some missions ask for. */
function playForAnHour({ world, player }: Errand) {
  // Without a cash points variant no game is noted, and the errand goes on with whatever missions
  // there are.
  if (!pointsGame) return;
  const endedAt = world.clock.now();
  notePlayedGame(world, {
    gameId: endedAt,
    tableId: 0,
    variant: pointsGame,
    startedAt: endedAt - 60 * minute,
    endedAt,
    results: new Map([[player.userId, 0]]),
    deals: [],
  });
}

export async function doMission(errand: Errand) {
  const { app, books, world, player } = errand;
  playForAnHour(errand);
  const mission = (await app.readMissions()).find(
    ({ status }) => status === toActivate || status === toClaim,
  );
  if (!mission) return;
  const { questId, title, status } = mission;
  const isReady = status === toClaim;
  // Status 4 taps claim and is checked by claimedAt; status 2 taps activate and is checked by
  // activatedAt.
  const isDone = isReady ? claimedAt : activatedAt;
  const claim = books.claim(`${isReady ? 'reward' : 'start'} of ${title} ${questId}`, () =>
    Number(isDone(world, player, `${questId}`) !== undefined),
  );
  claim.told = undefined;
  const screen = await enter(
    app.openMission(mission, () => {
      claim.told = 'done';
    }),
  );
  const said = listen(app, 'Quest.Text.QuestActivated');
  await tap(isReady ? screen.now.claim : screen.now.activate);
  // Keeps the 'done' that the callback may have set during the tap; the toast counts only when the
  // callback was silent.
  claim.told ??= said();
  screen.close();
}

const claimOfCard = (id: number, { books, world }: Errand): Claim =>
  books.claim(`scratch card ${id}`, () =>
    Number(world.ledger.find(`surprise ${id}`) !== undefined),
  );

export async function scratchCard(errand: Errand) {
  const { app, world, player } = errand;
  const [cash, bonus] = prizes.scratchCard;
  const { id } = giveSurprise(world, player, 'scratchCard', { prize: oneOf([cash, bonus]) });
  // The surprise was given on the server's side, so the app may fail to list it; then no claim is
  // made.
  const card = (await app.readScratchCards()).find(({ allocationId }) => allocationId === id);
  if (!card) return;
  const claim = claimOfCard(id, errand);
  const prize = await enter(app.openScratchCard(card));
  const isWon = () => prize.now.state.rewardState === VARIABLE_REWARD_STATUS.RELEASED;
  await tap(() => prize.now.claim());
  for (let tries = 0; tries < 5 && !isWon(); tries++) {
    await rest(between(500, minute));
    // Read again after each rest, as the state moves on meanwhile. A failure is retried, an open
    // question gets its right answer, and otherwise the loop just waits.
    const { failed, questions, current } = prize.now.state;
    const question = questions[current];
    if (failed) await tap(() => prize.now.retry());
    else if (question) {
      prize.now.choose(question.correctAnswer);
      await rest(200);
      prize.now.submit();
    }
  }
  if (isWon()) claim.told = 'done';
  prize.close();
}
