/*
 * Draws the inputs for a new card and keeps none of the typed text itself. Typed text is shaped by
 * a rule for its field, goes up through enter, and comes back in card on the next render. Errors
 * are worked out afresh from card and typing, while the brand read from the number picks both the
 * icon and the length of the code. The keyboard's next key leads from number to name, expiry and
 * code.
 */
import { useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { ACCEPTED_CARDS, AMEX_CARD_TYPE } from '@/constants/paymentModes';
import { lookUp } from '@/foundation/lookUp';
import { useResourceController } from '@/locale';
import { SIZES } from '@/ui/theme';
import { codeLengthOf, formatCardNumber, removeLeadingSpaces } from '../cardRules';
import { FormField, Labelled } from '../FormField';
import { CvvField } from '../modes/CvvField';
import { PaymentModeImage } from '../PaymentModeImage';
import { enterExpiry, enterNumber, problemsOf, type TypedCard } from './typedCard';

/**
 * The number has two error texts, since a refused brand and a faulty number are told apart; the
 * other fields have one each.
 */
const textKeys = {
  number: 'AddCash.CreditCard.CardNumber.Label',
  numberHint: 'AddCash.CreditCard.CardNumber.Ph',
  wrongNumber: 'AddCash.CreditCard.CardNumber.Error',
  wrongBrand: 'AddCash.CreditCard.BannedCard.Error',
  name: 'AddCash.CreditCard.Name.Label',
  nameHint: 'AddCash.CreditCard.Name.Ph',
  wrongName: 'AddCash.CreditCard.Name.Error',
  expiry: 'AddCash.CreditCard.Expiry.Label',
  expiryHint: 'AddCash.CreditCard.Expiry.ph',
  wrongExpiry: 'AddCash.CreditCard.Expiry.Error',
  code: 'AddCash.CreditCard.Cvv.Label',
  wrongCode: 'AddCash.CreditCard.Cvv.Error',
} as const;

/** What saved cards and icons call the brands that a card's number names otherwise. */
const brandNames = {
  [AMEX_CARD_TYPE]: ACCEPTED_CARDS.AMEX,
  'diners-club': ACCEPTED_CARDS.DINERS_CLUB,
};

interface CardFieldsProps {
  card: TypedCard;
  /** The field in which the player is typing. */
  typing?: keyof TypedCard;
  /**
   * The text arrives already shaped: typing 12 in an expiry that held 1 is passed on as 12/, and
   * leading spaces of a name are gone.
   */
  enter: (field: keyof TypedCard, text: string) => void;
  /**
   * Called on blur by whichever field loses focus, without naming it.
   */
  leave: () => void;
}

/** The details of a card, as they stand on it. */
export function CardFields({ card, typing, enter, leave }: CardFieldsProps) {
  const texts = useResourceController(textKeys);
  // The number has no ref, because no other field hands the focus to it.
  const nameField = useRef<TextInput>(null);
  const expiryField = useRef<TextInput>(null);
  const codeField = useRef<TextInput>(null);
  const { type } = formatCardNumber(card.number);
  // A type that the table doesn't list goes by its own name. The translated name also feeds
  // codeLengthOf below, so a wrong entry would change how many digits the code field takes, not
  // just the icon.
  const brand = lookUp(brandNames, type) ?? type;
  // The field in typing is mostly spared: 4111 11 is no problem while the number is being typed,
  // but becomes one when typing is undefined. A number starting 37 that has been left has both a
  // brand and a number problem, and the brand's text wins.
  const problems = problemsOf(card, typing);
  return (
    <>
      <FormField
        label={texts.number}
        placeholder={texts.numberHint}
        error={(problems.brand && texts.wrongBrand) || (problems.number && texts.wrongNumber)}
        keyboardType="number-pad"
        autoComplete="cc-number"
        returnKeyType="next"
        value={card.number}
        onChangeText={(text) => enter('number', enterNumber(card.number, text))}
        onBlur={leave}
        onSubmitEditing={() => nameField.current?.focus()}
      >
        <PaymentModeImage paymentInstrumentName={brand} />
      </FormField>
      <FormField
        ref={nameField}
        label={texts.name}
        placeholder={texts.nameHint}
        error={problems.name && texts.wrongName}
        autoComplete="off"
        spellCheck={false}
        returnKeyType="next"
        value={card.name}
        onChangeText={(text) => enter('name', removeLeadingSpaces(text))}
        onBlur={leave}
        onSubmitEditing={() => expiryField.current?.focus()}
      />
      <View style={styles.line}>
        <View style={styles.expiry}>
          <FormField
            ref={expiryField}
            label={texts.expiry}
            placeholder={texts.expiryHint}
            error={problems.expiry && texts.wrongExpiry}
            keyboardType="number-pad"
            autoComplete="cc-exp"
            returnKeyType="next"
            value={card.expiry}
            onChangeText={(text) => enter('expiry', enterExpiry(card.expiry, text))}
            onBlur={leave}
            onSubmitEditing={() => codeField.current?.focus()}
          />
        </View>
        <Labelled label={texts.code} error={problems.code && texts.wrongCode}>
          <CvvField
            ref={codeField}
            code={card.code}
            maxLength={codeLengthOf(brand)}
            onChange={(digits) => enter('code', digits)}
            onBlur={leave}
            style={styles.code}
          />
        </Labelled>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: SIZES.s_16 },
  expiry: { flex: 1 },
  code: { height: SIZES.s_44 },
});
