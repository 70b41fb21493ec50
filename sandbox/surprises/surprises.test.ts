/*
 * Plays surprises through the sandbox's HTTP interface as a phone would, and moves the sandbox
 * clock to reach expiry and the next day. Each test starts its own sandbox with one player logged
 * in and their position told, so balances and cards do not carry over. The helpers wrap claiming,
 * deciding and listing. The last group skips claiming and pays each prize of both pools directly.
 */
import { createPhone, startTestSandbox, type TestSandbox } from '../testing';
import { day, minute } from '../world/clock';
import { eventPrizes, payPrize, prizes } from './prizes';

const asha = '9000000001';
/**
 * Places in the scratch card pool counted from 1: the first is ₹50 in cash, which needs an answer,
 * the second a ₹25 bonus, which does not.
 */
const [heldCash, bonus] = [1, 2];

let sandbox: TestSandbox;
let phone: ReturnType<typeof createPhone>;
beforeEach(async () => {
  sandbox = await startTestSandbox();
  phone = createPhone(sandbox);
  await phone.logIn(asha);
  // Claiming requires a position told for this action, and telling it needs the cookies from
  // logging in.
  await phone.tellPosition('surprises');
});
afterEach(() => sandbox.stop());

/**
 * Uses the sandbox's own switch instead of the app's interface, to fix the prize and keep the card
 * open for 60 minutes. The id is renamed so that the result can serve as a request body.
 */
async function give(prize: number): Promise<{ allocationId: number }> {
  const reply = await fetch(`${sandbox.urls.page}/switches/surprise`, {
    method: 'POST',
    body: JSON.stringify({ mobile: asha, kind: 'scratchCard', prize, minutes: 60 }),
  });
  return { allocationId: ((await reply.json()) as { id: number }).id };
}

const claim = async (card: object) =>
  (await phone.ask('POST /variableReward/claim', card)).data.variableReward as {
    claimId: string;
    rewardState: number;
  };
/**
 * An undefined claimId drops out of the JSON, so the server receives a decision without one.
 */
const decide = async (card: object, claimId: string | undefined, disburse: boolean) => {
  const { data } = await phone.ask('POST /variableReward/disburse', { ...card, claimId, disburse });
  return (data.variableReward as { rewardState: number }).rewardState;
};
const cards = async (list: string) =>
  (await phone.ask(`GET /variableRewards?interactionType=1&size=20&${list}=true`)).data
    .variableRewards as { allocationId: number; state: number }[];
/**
 * Undefined when the card is not in that list.
 */
const stateOf = async (list: string, { allocationId }: { allocationId: number }) =>
  (await cards(list)).find((card) => card.allocationId === allocationId)?.state;
const cash = async () =>
  ((await phone.ask('GET /user/summary')).data.realChips as { added: number }).added;

test('a prize without a question is paid once, however often it is claimed', async () => {
  const card = await give(bonus);
  const first = await claim(card);
  expect(first.rewardState).toBe(3);
  expect(await claim(card)).toEqual(first);
  const { data } = await phone.ask('GET /user/bonus');
  // The 25 is this card's prize and appears once despite two claims.
  expect(data.bonuses).toMatchObject([{ totalAmount: 25 }, { totalAmount: 100 }]);
  expect(await stateOf('claimed', card)).toBe(0);
});

test('a held prize waits for its answer, and the first decision stands', async () => {
  const card = await give(heldCash);
  const { claimId, rewardState } = await claim(card);
  expect(rewardState).toBe(1);
  // Without the claimId the decision is ignored and the prize stays held, state 1.
  expect(await decide(card, undefined, false)).toBe(1);
  // The app may have died: the card lies there as before and gives the same claim.
  expect(await stateOf('active', card)).toBe(1);
  expect(await claim(card)).toMatchObject({ claimId });
  // Still the starting balance: claiming held cash credits nothing.
  expect(await cash()).toBe(500);

  expect(await decide(card, claimId, true)).toBe(3);
  // The surprise is no longer active, so this refusal is ignored and the reply repeats 3, paid.
  expect(await decide(card, claimId, false)).toBe(3);
  expect(await cash()).toBe(550);
});

test('a prize that is given up or forgotten is missed', async () => {
  const [givenUp, forgotten] = [await give(heldCash), await give(heldCash)];
  const { claimId } = await claim(givenUp);
  expect(await decide(givenUp, claimId, false)).toBe(4);
  expect(await decide(givenUp, claimId, true)).toBe(4);
  // One minute past the 60 for which both cards were open.
  sandbox.world.clock.move(61 * minute);
  // The position is checked before the card's state, so a stale one would give 2050 here instead
  // of 7011.
  await phone.tellPosition('surprises');
  expect(await phone.refusal('POST /variableReward/claim', forgotten)).toBe('7011');
  const moment = expect.any(String);
  // The forgotten card ended at 60 minutes, the other when it was given up, so the forgotten one
  // comes first. Never claimed, it has expiresAt in place of claimedAt.
  expect(await cards('claimed')).toMatchObject([
    { allocationId: forgotten.allocationId, state: 2, expiresAt: moment },
    { allocationId: givenUp.allocationId, state: 2, claimedAt: moment },
  ]);
  expect(await cash()).toBe(500);
});

test('only its owner opens a card, where that is allowed', async () => {
  const card = await give(bonus);
  const ravi = createPhone(sandbox);
  await ravi.logIn('9000000002');
  await ravi.tellPosition('surprises');
  expect(await ravi.refusal('POST /variableReward/claim', card)).toBe('7010');
  // Long enough for the position to lapse, while the card itself is open for 60 minutes, so the
  // refusal concerns the position.
  sandbox.world.clock.move(20 * minute);
  expect(await phone.refusal('POST /variableReward/claim', card)).toBe('2050');
});

test('every day brings a card and a spin', async () => {
  const open = async (type: number) =>
    (await phone.ask(`GET /variableRewards?interactionType=${type}&active=true&rewardPool=true`))
      .data;
  // Tomorrow's card is given in advance and stays locked, state 3.
  expect(await cards('upcoming')).toMatchObject([{ state: 3 }]);
  const [today] = await cards('active');
  const { variableRewards, rewardPool } = await open(2);
  expect(variableRewards).toHaveLength(1);
  // Key 2 is the ordinary wheel's config id; the event wheel is under 12.
  expect((rewardPool as Record<string, unknown[]>)['2']).toHaveLength(6);
  sandbox.world.clock.move(day);
  const tomorrows = await cards('active');
  // Yesterday's card has expired and the one that was locked has opened, which leaves one.
  expect(tomorrows).toHaveLength(1);
  expect(tomorrows[0]?.allocationId).not.toBe(today?.allocationId);
});

test('a deposit brings the card that its pack shows', async () => {
  await phone.tellPosition('addCash');
  const { data } = await phone.ask('GET /v3/promotion/addChips?selectedAmount=500');
  const [pack] = data.packs as { promoCode: string; scratchCard: string }[];
  expect(pack?.scratchCard).toBe('Up to ₹50');
  const order = await phone.ask('POST /payment/initiate', {
    amount: 500,
    mode: 9,
    promotionCode: pack?.promoCode,
  });
  const { orderId, juspay } = order.data.params as {
    orderId: string;
    juspay: { client_auth_token: string };
  };
  // Marks the payment as charged, using the token that came with the order.
  await fetch(`${sandbox.urls.services}/payments/${juspay.client_auth_token}`, {
    method: 'POST',
    body: JSON.stringify({ state: 'CHARGED' }),
  });
  const [player] = sandbox.world.accounts.all();
  // The route compares the reference exactly, so it is rebuilt here from the user id and the order
  // id.
  const address = `GET /variableRewards/allocated?interactionType=1&referenceId=vq_add_cash_${player?.userId}_${orderId}`;
  expect((await phone.ask(address)).data.variableRewards).toMatchObject([{ state: 1 }]);
});

/**
 * Two pools of two kinds with six prizes make 24 cases. The kind stays beside its prize because
 * payPrize needs it to choose the ledger source.
 */
const allPrizes = [prizes, eventPrizes].flatMap((pool) =>
  (['scratchCard', 'wheel'] as const).flatMap((kind) =>
    pool[kind].map((prize) => ({ kind, prize, id: prize.rewardId })),
  ),
);

test.each(allPrizes)('prize $id reaches the player', async ({ kind, prize }) => {
  const [player] = sandbox.world.accounts.all();
  if (!player) throw new Error('nobody is there');
  // Rupees and ticket counts are added together on purpose: a prize raises one of them by its
  // reward, so ₹50 in cash adds 50, a ticket 1 and an empty prize 0.
  const wealth = async () => {
    const { realChips, bonus, tickets } = (await phone.ask('GET /user/summary')).data;
    const { added } = realChips as { added: number };
    return (
      added +
      (bonus as { totalAmount: number }).totalAmount +
      (tickets as { active: number }).active
    );
  };
  const before = await wealth();
  payPrize(sandbox.world, player, 'a surprise', kind, prize);
  expect(await wealth()).toBe(before + prize.reward);
});
