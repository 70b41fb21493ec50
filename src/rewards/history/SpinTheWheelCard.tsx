/*
 * Draws the face of a single spin within the tile styles shared with the scratch cards. An active
 * spin is just a picture of the wheel, while a claimed one hands its allocated prize to PrizeFace
 * over a claimed background. Test users get their own pictures in both cases.
 */
import { Image, type ImageStyle, type StyleProp, View, type ViewStyle } from 'react-native';
import { VARIABLE_REWARD_STATE } from '@/constants/rewards';
import { useIsTestUser } from '@/store/useIsTestUser';
import { rewardImages } from '@/ui/images/rewardImages';
import { PrizeFace } from '../scratchCards/PrizeFace';
import { tileStyles } from '../scratchCards/tileStyles';
import type { VariableReward } from '../variableRewardsRecords';

interface SpinTheWheelCardProps {
  /**
   * Decides the face by itself; the state inside data is not looked at, so callers must pass the
   * two in agreement.
   */
  cardType: number;
  data: VariableReward;
  /**
   * Used on the claimed face only.
   */
  sourceText?: string;
  /**
   * Placed after the shared tile style, so its values win where both set the same property.
   */
  containerStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
}

/** A spin: to be taken, or with its prize. */
export function SpinTheWheelCard({
  cardType,
  data: { allocatedReward },
  sourceText,
  containerStyle,
  imageStyle,
}: SpinTheWheelCardProps) {
  const isTestUser = useIsTestUser();
  const { fortuneWheelActive, fortuneWheelActiveNew } = rewardImages;
  const { fortuneWheelClaimed, fortuneWheelClaimedNew } = rewardImages;
  switch (cardType) {
    case VARIABLE_REWARD_STATE.ACTIVE:
      return (
        <View style={[tileStyles.tile, containerStyle]}>
          <Image
            source={isTestUser ? fortuneWheelActiveNew : fortuneWheelActive}
            style={[tileStyles.picture, imageStyle]}
          />
        </View>
      );
    case VARIABLE_REWARD_STATE.CLAIMED:
      return (
        <View style={[tileStyles.tile, containerStyle]}>
          <PrizeFace
            prize={allocatedReward}
            sourceText={sourceText}
            background={isTestUser ? fortuneWheelClaimedNew : fortuneWheelClaimed}
            imageStyle={imageStyle}
          />
        </View>
      );
    // A spin in any other state draws nothing, not even an empty tile.
    default:
      return null;
  }
}
