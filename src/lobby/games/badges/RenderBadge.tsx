/*
 * Draws the small tag on a stake by looking a badge id up in a table of text, picture and aspect
 * ratio. An id that the table knows gives an app badge, whose text stands still or, with a timer,
 * takes turns with the extra free text. If neither id is known, the label that came with the stake
 * is drawn on a coloured picture, and without a label nothing shows. A second component draws the
 * practice picture with whatever text it is given.
 */
import type { Stake } from '@gameplay-sdk';
import type { ImageSourcePropType } from 'react-native';
import {
  BADGE_ASPECT_RATIO_DEFAULT,
  BONUS_GAME_BADGE_ASPECT_RATIO,
  EXTRA_FREE_CASH_GAMES_SPECT_RATIO,
  PRACTICE_BADGE_ASPECT_RATIO_DEFAULT,
  UNLIMITED_BADGE_ASPECT_RATIO,
} from '@/constants/visual';
import { lookUp } from '@/foundation/lookUp';
import { badgeText } from '@/foundation/ui/games/badgeText';
import { Tag } from '@/foundation/ui/games/Tag';
import { useResourceController } from '@/locale';
import { useIsTestUser } from '@/store/useIsTestUser';
import { BadgeImages } from '@/ui/images/gameImages';
import { Text } from '@/ui/Text';
import { AlternatingText } from './AlternatingText';

/**
 * The badges name their texts by these short keys, and the type of Badge.text follows from them,
 * so a badge with a misspelt key does not compile.
 */
const textKeys = {
  newVariant: 'GameList.RenderBadge.NewVariant.Text',
  practice: 'GameList.RenderBadge.Practice.Text',
  pan: 'GameList.RenderBadge.Pan.Text',
  unlimited: 'GameList.RenderBadge.Unlimited.Text',
  bonusHour: 'GameList.RenderBadge.BonusHour.Text',
  ruvaRozoHour: 'GameList.RenderBadge.RuvaRozoHour.Text',
  extraFree: 'GameList.RenderBadge.ExtraRaraZaraGame',
  endsIn: 'GameList.RenderBadge.EndsIn',
  startsIn: 'GameList.RenderBadge.StartsIn',
} as const;

interface Badge {
  text: keyof typeof textKeys;
  image: ImageSourcePropType;
  /**
   * Width divided by height, as the label's ratio below is worked out.
   */
  ratio: number;
}

const { NewVariant, PANOnly, Practice, Unlimited, BonusHour, ExtraFreeVariant } = BadgeImages;

/**
 * Two ids in the table share this badge, so a change here shows under both.
 */
const panOnly: Badge = { text: 'pan', image: PANOnly, ratio: BADGE_ASPECT_RATIO_DEFAULT };
/**
 * The running and the coming offer look the same and differ in their text alone, which each entry
 * adds for itself.
 */
const extraFree = { image: ExtraFreeVariant, ratio: EXTRA_FREE_CASH_GAMES_SPECT_RATIO };

/**
 * The keys are the ids that callers pass in, file names among them, so renaming a key makes its
 * badge disappear. The record is typed by plain strings, and the compiler will not notice.
 */
const badges: Readonly<Record<string, Badge>> = {
  newVariant: { text: 'newVariant', image: NewVariant, ratio: BADGE_ASPECT_RATIO_DEFAULT },
  practice: { text: 'practice', image: Practice, ratio: PRACTICE_BADGE_ASPECT_RATIO_DEFAULT },
  'pan-only.png': panOnly,
  'pan-only-tri-shift.png': panOnly,
  unlimited: { text: 'unlimited', image: Unlimited, ratio: UNLIMITED_BADGE_ASPECT_RATIO },
  bonusHour: { text: 'bonusHour', image: BonusHour, ratio: BONUS_GAME_BADGE_ASPECT_RATIO },
  isInExtraFreeVariant: { text: 'endsIn', ...extraFree },
  beforeExtraFreeVariant: { text: 'startsIn', ...extraFree },
};

/**
 * Label colours borrow the pictures of the badges. A colour outside these three falls back to blue
 * below.
 */
export const VARIANT_LABEL_COLOR_MAP = { blue: Practice, red: PANOnly, green: NewVariant } as const;

/** The height that a label's width is measured against. */
const LABEL_HEIGHT = 42;

interface RenderBadgeProps {
  badgeId?: string;
  /** Wins over the badge, where the app knows it. */
  priorityBadgeId?: string;
  /** Shows where there is no badge. */
  label?: Stake['label'];
  /** The end, or the beginning, that the badge counts down to. */
  timer?: number;
}

/** What is special about a stake, on a small tag. */
export function RenderBadge({ badgeId, priorityBadgeId, label, timer }: RenderBadgeProps) {
  const texts = useResourceController(textKeys);
  const isTestUser = useIsTestUser();
  // A priority id that is not in the table does not hide the ordinary badge, because the search
  // then goes on with badgeId.
  const badge = lookUp(badges, priorityBadgeId) ?? lookUp(badges, badgeId);
  if (badge) {
    // Test users read another text on the bonus hour badge, while its picture and ratio stay the
    // same.
    const key = badge.text === 'bonusHour' && isTestUser ? 'ruvaRozoHour' : badge.text;
    return (
      <Tag image={badge.image} ratio={badge.ratio}>
        {timer ? (
          <AlternatingText first={texts.extraFree} second={texts[key]} until={timer} />
        ) : (
          <Text weight="bold" numberOfLines={1} style={badgeText.capitals}>
            {texts[key]}
          </Text>
        )}
      </Tag>
    );
  }
  // Reached when neither id has an entry, so an unknown badge still gives way to the label.
  if (!label) return null;
  // The label's width is turned into a ratio: 84 over the height of 42 gives 2. A width of 0 or
  // none at all takes the default ratio, so the tag cannot collapse to nothing.
  return (
    <Tag
      image={lookUp(VARIANT_LABEL_COLOR_MAP, label.color) ?? VARIANT_LABEL_COLOR_MAP.blue}
      ratio={label.width ? label.width / LABEL_HEIGHT : BADGE_ASPECT_RATIO_DEFAULT}
    >
      <Text weight="bold" numberOfLines={1} style={badgeText.plain}>
        {label.text}
      </Text>
    </Tag>
  );
}

/** The tag of a practice game, or of one that is recommended. */
export const RenderBadgePractice = ({ badge }: { badge: string }) => (
  <Tag image={Practice} ratio={PRACTICE_BADGE_ASPECT_RATIO_DEFAULT}>
    <Text weight="bold" numberOfLines={1} style={badgeText.capitals}>
      {badge}
    </Text>
  </Tag>
);
