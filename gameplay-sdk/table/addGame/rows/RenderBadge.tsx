import type { ImageSourcePropType } from 'react-native';
import { lookUp } from '@/foundation/lookUp';
import { badgeText } from '@/foundation/ui/games/badgeText';
import { Tag } from '@/foundation/ui/games/Tag';
import { BadgeImages } from '../../../foundation/assets';
import { Text } from '../../../foundation/components/Text';
import {
  BADGE_ASPECT_RATIO_DEFAULT,
  BONUS_GAME_BADGE_ASPECT_RATIO,
  PRACTICE_BADGE_ASPECT_RATIO_DEFAULT,
  UNLIMITED_BADGE_ASPECT_RATIO,
} from '../../../foundation/constants/display';
import { getSDKCallbacks } from '../../../foundation/hostCallbacks';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import type { Stake } from '../../../lobby/stakes';

interface Badge {
  /** The middle of its text's key. */
  text: string;
  image: keyof typeof BadgeImages;
  ratio: number;
}

const panOnly: Badge = { text: 'Pan', image: 'PANOnly', ratio: BADGE_ASPECT_RATIO_DEFAULT };

const BADGES: Readonly<Record<string, Badge>> = {
  newVariant: { text: 'NewVariant', image: 'NewVariant', ratio: BADGE_ASPECT_RATIO_DEFAULT },
  practice: { text: 'Practice', image: 'Practice', ratio: PRACTICE_BADGE_ASPECT_RATIO_DEFAULT },
  'pan-only.png': panOnly,
  'pan-only-tri-shift.png': panOnly,
  unlimited: { text: 'Unlimited', image: 'PANOnly', ratio: UNLIMITED_BADGE_ASPECT_RATIO },
  bonusHour: { text: 'BonusHour', image: 'BonusHour', ratio: BONUS_GAME_BADGE_ASPECT_RATIO },
};

const LABEL_COLORS: Readonly<Record<string, Badge['image']>> = {
  blue: 'Practice',
  red: 'PANOnly',
  green: 'NewVariant',
};

/** The height that a label's width is measured against. */
const LABEL_HEIGHT = 42;

/** Players of the trial know the bonus as game cash. */
const textOf = ({ text }: Badge) =>
  text === 'BonusHour' && getSDKCallbacks()?.getIsTestUserFlag?.() ? 'RuvaRozoHour' : text;

interface RenderBadgeProps {
  badgeId?: string;
  /** Wins over the badge, where the SDK knows it. */
  priorityBadgeId?: string;
  /** Shows where there is no badge. */
  label?: Stake['label'];
}

/** What is special about a stake, on a small tag. */
export function RenderBadge({ badgeId, priorityBadgeId, label }: RenderBadgeProps) {
  const badge = lookUp(BADGES, priorityBadgeId) ?? lookUp(BADGES, badgeId);
  if (badge) {
    return (
      <CapitalTag image={BadgeImages[badge.image]} ratio={badge.ratio}>
        {sdkLocale.get(`GameList.RenderBadge.${textOf(badge)}.Text`)}
      </CapitalTag>
    );
  }
  if (!label) return null;
  return (
    <Tag
      image={BadgeImages[lookUp(LABEL_COLORS, label.color) ?? 'Practice']}
      ratio={label.width ? label.width / LABEL_HEIGHT : BADGE_ASPECT_RATIO_DEFAULT}
    >
      <Text weight="bold" numberOfLines={1} style={badgeText.plain}>
        {label.text}
      </Text>
    </Tag>
  );
}

/** The tag of a practice game, with any text. */
export const RenderBadgePractice = ({ badge }: { badge: string }) => (
  <CapitalTag image={BadgeImages.Practice} ratio={PRACTICE_BADGE_ASPECT_RATIO_DEFAULT}>
    {badge}
  </CapitalTag>
);

interface CapitalTagProps {
  image: ImageSourcePropType;
  ratio: number;
  children: string;
}

const CapitalTag = ({ image, ratio, children }: CapitalTagProps) => (
  <Tag image={image} ratio={ratio}>
    <Text weight="bold" numberOfLines={1} style={badgeText.capitals}>
      {children}
    </Text>
  </Tag>
);
