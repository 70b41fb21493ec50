import { offerReward } from '../../../sandbox/api/rewards';
import { claimedAt } from '../../../sandbox/quests/quest';
import { prizes } from '../../../sandbox/surprises/prizes';
import { giveSurprise } from '../../../sandbox/surprises/surprises';
import { minute } from '../../../sandbox/world/clock';
import { VARIABLE_REWARD_STATUS } from '../../../src/constants/rewards';
import { between, oneOf } from '../../random';
import type { Claim } from '../books';
import { type Errand, enter, rest, tap } from './errand';

/** As the app numbers the states of missions. */
const [toActivate, toClaim] = [2, 4];

/** By its title a reward is known. */
let lastReward = 0;

export async function claimReward({ app, books, world, player }: Errand) {
  const title = `Reward ${++lastReward}`;
  offerReward(world, player, title, { title, cash: between(1, 100_00) });
  const claim: Claim = { title, paid: () => books.countRewards(title), told: undefined };
  books.note.claim(claim);
  const reward = await enter(
    app.openDailyReward(() => {
      claim.told = 'done';
    }),
  );
  for (let tries = 0; tries < 3 && !claim.told; tries++) {
    await tap(() => reward.now.claim({ day: 0, rewardId: title }));
    await rest(between(500, minute));
  }
  reward.close();
}

export async function doMission({ app, books, world, player }: Errand) {
  const mission = (await app.readMissions()).find(
    ({ status }) => status === toActivate || status === toClaim,
  );
  if (!mission) return;
  const { questId, title } = mission;
  const claim: Claim = {
    title: `${title} ${questId}`,
    paid: () => Number(claimedAt(world, player, `${questId}`) !== undefined),
    told: undefined,
  };
  const screen = await enter(
    app.openMission(mission, () => {
      claim.told = 'done';
    }),
  );
  await tap(mission.status === toClaim ? screen.now.claim : screen.now.activate);
  if (claim.told) books.note.claim(claim);
  screen.close();
}

export async function scratchCard({ app, books, world, player }: Errand) {
  const [cash, bonus] = prizes.scratchCard;
  const { id } = giveSurprise(world, player, 'scratchCard', { prize: oneOf([cash, bonus]) });
  const card = (await app.readScratchCards()).find(({ allocationId }) => allocationId === id);
  if (!card) return;
  const claim: Claim = {
    title: `scratch card ${id}`,
    paid: () => Number(world.ledger.find(`surprise ${id}`) !== undefined),
    told: undefined,
  };
  books.note.claim(claim);
  const prize = await enter(app.openScratchCard(card));
  const isWon = () => prize.now.state.rewardState === VARIABLE_REWARD_STATUS.RELEASED;
  await tap(() => prize.now.claim());
  for (let tries = 0; tries < 5 && !isWon(); tries++) {
    await rest(between(500, minute));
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
