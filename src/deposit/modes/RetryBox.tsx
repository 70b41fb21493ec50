/*
 * Draws a framed invitation to retry: a heading, an optional list of what the pack brings, and a
 * button that gives control back through onRetry. The flag hasBenefits switches the wording, the
 * tinted panel and the list together, so the plain look is just a centred heading. The list turns
 * the pack into lines for extra cash, bonus and tournament tickets, and test users see other words
 * and pictures for the same amounts. Nothing here keeps state or starts a payment.
 */
import type { ReactNode } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { UNICODE_SYMBOLS } from '@/constants/layout';
import { TICKET_TYPE, TICKET_TYPE_MAP } from '@/constants/rewards';
import { formatText, useResourceController } from '@/locale';
import { Gradient } from '@/platform/gradient';
import { useIsTestUser } from '@/store/useIsTestUser';
import { ButtonPrimary } from '@/ui/Button';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { appImages, LobbyImages } from '@/ui/images/appImages';
import { Picture } from '@/ui/images/Picture';
import { Text } from '@/ui/Text';
import { ADD_CASH_FAILURE_MODAL, ADD_CASH_FAILURE_MODAL_BORDER, COLORS, SIZES } from '@/ui/theme';
import type { AddCashPack, PackTicket } from '../depositRecords';

const { rupee } = UNICODE_SYMBOLS;

const textKeys = {
  retryForWorth: 'AddCash.PaymentMode.Failure.Text.NewAddCashFailure.Heading',
  retry: 'AddCash.PaymentMode.Failure.Text.OldAddCashFailure.Heading',
  extraCash: 'AddCash.PaymentMode.Failure.Text.ExtraCash',
  raraZara: 'AddCash.PaymentMode.Failure.Text.RaraZara',
  bonus: 'AddCash.PaymentMode.Failure.Text.Bonus',
  ruvaRozo: 'AddCash.PaymentMode.Failure.Text.RuvaRozo',
} as const;

interface RetryBoxProps {
  pack: AddCashPack;
  /** Whether the player is reminded of what the pack brings. */
  hasBenefits: boolean;
  /**
   * The label of the button, not the heading; the heading is made from the pack.
   */
  title: string;
  onRetry: () => void;
}

/** The frame around the way to another try. */
export const RetryFrame = ({ children }: { children: ReactNode }) => (
  <Gradient colors={ADD_CASH_FAILURE_MODAL_BORDER} style={styles.rim}>
    <Gradient colors={ADD_CASH_FAILURE_MODAL} style={styles.box}>
      {children}
    </Gradient>
  </Gradient>
);

/** Invites to try a failed deposit again. */
export function RetryBox({ pack, hasBenefits, title, onRetry }: RetryBoxProps) {
  const texts = useResourceController(textKeys);
  // The arguments follow the order of the text's slots. A pack of 100 that is worth 120 passes the
  // sign, 100, the sign, 120, so a translation has to keep amount before worth.
  const heading = hasBenefits
    ? formatText(texts.retryForWorth, rupee, pack.amount, rupee, pack.worth)
    : formatText(texts.retry, rupee, pack.amount);
  return (
    <RetryFrame>
      <View style={hasBenefits && styles.panel}>
        <Text style={[styles.heading, !hasBenefits && styles.centred]}>{heading}</Text>
        {hasBenefits ? <Benefits pack={pack} texts={texts} /> : null}
      </View>
      <View style={styles.button}>
        <ButtonPrimary title={title} size="xxxlg" fullWidth onPress={onRetry} />
      </View>
    </RetryFrame>
  );
}

/**
 * A pack without a bonus counts as 0 and one without tickets as an empty list, so the lines below
 * need no further checks.
 */
function Benefits({
  pack: { instantCash, hideBonus, bonus = 0, ticketList = [] },
  texts,
}: {
  pack: AddCashPack;
  texts: Record<keyof typeof textKeys, string>;
}) {
  const isTestUser = useIsTestUser();
  // Tickets of other types and those worth exactly 0 get no line.
  const tickets = ticketList.filter(
    ({ ticketWorth, type }) => ticketWorth !== 0 && type === TICKET_TYPE.Tournament,
  );
  // The cash line needs an amount other than zero, while the bonus line depends on hideBonus
  // alone: a bonus of 0 still shows unless the pack hides it.
  return (
    <>
      {instantCash ? (
        <View style={styles.benefit}>
          <SvgIcons.Coins style={styles.icon} />
          <Text style={styles.text}>
            {formatText(isTestUser ? texts.raraZara : texts.extraCash, rupee, instantCash)}
          </Text>
        </View>
      ) : null}
      {hideBonus ? null : (
        <Benefit
          picture={isTestUser ? LobbyImages.ruvaRozo : LobbyImages.bonus}
          text={formatText(isTestUser ? texts.ruvaRozo : texts.bonus, rupee, bonus)}
        />
      )}
      {tickets.map((ticket) => (
        <Benefit
          key={ticket.code}
          picture={appImages.tournamentTicketIconWithShine}
          text={describeTicket(ticket)}
        />
      ))}
    </>
  );
}

/**
 * The text may shrink beside the picture of fixed size, so a long ticket line wraps within the
 * box.
 */
const Benefit = ({ picture, text }: { picture: ImageSourcePropType; text: string }) => (
  <View style={styles.benefit}>
    <Picture source={picture} width={SIZES.s_20} height={SIZES.s_20} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

/**
 * The count is written only above one. Three tickets worth 50 with code ABC begin with "3 ", then
 * the rupee sign, "50 ABC" and the kind; a single one begins at the rupee sign.
 */
const describeTicket = ({ numOfTickets, ticketWorth, code }: PackTicket): string => {
  const kind = TICKET_TYPE_MAP[TICKET_TYPE.Tournament];
  return `${numOfTickets > 1 ? `${numOfTickets} ` : ''}${rupee}${ticketWorth} ${code} ${kind}`;
};

/**
 * The rim's padding of 1 leaves a thin edge of the outer gradient visible around the inner one,
 * which is what draws the border.
 */
const styles = StyleSheet.create({
  rim: { alignSelf: 'stretch', padding: 1, borderRadius: SIZES.s_12 },
  box: { gap: SIZES.s_16, padding: SIZES.s_16, borderRadius: SIZES.s_12 },
  panel: {
    gap: SIZES.s_8,
    padding: SIZES.s_12,
    borderRadius: SIZES.s_8,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  heading: { color: COLORS.white, fontSize: SIZES.s_14, lineHeight: SIZES.s_20 },
  centred: { textAlign: 'center' },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8 },
  icon: { width: SIZES.s_20, height: SIZES.s_20 },
  text: { flexShrink: 1, color: COLORS.white, fontSize: SIZES.s_14 },
  button: { flexDirection: 'row' },
});
