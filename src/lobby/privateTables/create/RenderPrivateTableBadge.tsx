/*
 * Draws the badge of a private table as text over a picture, both chosen by the type of the badge.
 */
import {
  BADGE_ASPECT_RATIO_DEFAULT,
  PRACTICE_BADGE_ASPECT_RATIO_DEFAULT,
} from '@/constants/visual';
import { lookUp } from '@/foundation/lookUp';
import { badgeText } from '@/foundation/ui/games/badgeText';
import { Tag } from '@/foundation/ui/games/Tag';
import { BadgeImages } from '@/ui/images/gameImages';
import { Text } from '@/ui/Text';

/**
 * The keys are the badge types that can be drawn; a new type needs an entry here before it shows.
 */
const looks = {
  Warning: { image: BadgeImages.NewVariant, ratio: BADGE_ASPECT_RATIO_DEFAULT, color: '#47143D' },
  Success: {
    image: BadgeImages.Practice,
    ratio: PRACTICE_BADGE_ASPECT_RATIO_DEFAULT,
    color: '#ffffff',
  },
  Danger: { image: BadgeImages.PANOnly, ratio: BADGE_ASPECT_RATIO_DEFAULT, color: '#ffffff' },
};

interface RenderPrivateTableBadgeProps {
  badgeDetails: { badgeType: string; badgeText: string };
}

/** What is special about a private table. */
export function RenderPrivateTableBadge({ badgeDetails }: RenderPrivateTableBadgeProps) {
  const look = lookUp(looks, badgeDetails.badgeType);
  // An unknown type or an empty text gives no badge at all, rather than a picture without words.
  if (!look || !badgeDetails.badgeText) return null;
  return (
    <Tag image={look.image} ratio={look.ratio}>
      <Text weight="bold" numberOfLines={1} style={[badgeText.capitals, { color: look.color }]}>
        {badgeDetails.badgeText}
      </Text>
    </Tag>
  );
}
