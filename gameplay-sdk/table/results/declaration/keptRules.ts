import type { Meld } from '../../../engine/connection/messages';
import { MELD_TYPE } from '../../../engine/protocol/enums';
import { GamePlayMessages } from '../../../foundation/locale/GamePlayMessages';

/** The rules of a declaration that has failed, with whether it has kept each of them. */
export function keptRules(melds: readonly Pick<Meld, 'meld_type'>[]) {
  const pure = melds.filter((meld) => meld.meld_type === MELD_TYPE.pureSequence).length;
  const impure = melds.filter((meld) => meld.meld_type === MELD_TYPE.sequence).length;
  // The last one is the outcome of the others: whoever reads this has points.
  const areKept = [pure > 0, pure > 1 || impure > 0, false];
  return GamePlayMessages.InvalidDeclaration.InvalidDeclarationRules.map((rule, i) => ({
    rule,
    isKept: !!areKept[i],
  }));
}
