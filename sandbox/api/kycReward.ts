import { toPaise } from '@money';
import type { Account } from '../world/accounts';
import { isKycComplete } from '../world/kyc';
import type { World } from '../world/world';
import { payReward } from './rewards';

/** While KYC is a must, whoever completes it gets what the app promises, once. */
export function payKycReward(world: World, player: Account) {
  const { enableKYCMandatory, meta } = world.configuration.app.KycFeatureMetaInfo;
  if (!enableKYCMandatory || !isKycComplete(player.kyc)) return;
  const cash = toPaise(meta.rewardValue);
  payReward(world, player, `KYC of ${player.userId}`, { title: 'KYC completed', cash });
}
