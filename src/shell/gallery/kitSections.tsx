/*
 * Displays the basic interface pieces with sample content, one Section per component, in the order
 * of the array exported near the end. Most samples are static; the countdowns, the code input, the
 * sheets and the bubble keep local state so that they can run or be operated. That state stays
 * inside its own component, so no section affects another. The sample texts and the empty handler
 * at the top are shared module constants, while the styles stand last and are read only when a
 * component renders.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MILLISEC_IN_A_DAY } from '@/constants/timing';
import { MODAL_IMPORTANCE } from '@/constants/tooltips';
import {
  ButtonAccent,
  ButtonDefault,
  ButtonGeneric,
  ButtonPrimary,
  ButtonSuccess,
  ButtonTransparent,
  ButtonWarning,
} from '@/ui/Button';
import { CountdownDisplay } from '@/ui/CountdownDisplay';
import { CodeInput } from '@/ui/codeInput/CodeInput';
import { Divider } from '@/ui/Divider';
import { Ellipses } from '@/ui/Ellipses';
import { FAQsComponent } from '@/ui/FAQsComponent';
import { Icon } from '@/ui/icons/Icon';
import { type SvgIconName, SvgIcons } from '@/ui/icons/svgIcons';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { BottomSheetScrollable } from '@/ui/modals/BottomSheetScrollable';
import { ModalBody } from '@/ui/modals/ModalBody';
import { ModalContainer } from '@/ui/modals/ModalContainer';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { QuestionSheet } from '@/ui/modals/QuestionSheet';
import { PlayerAvatar } from '@/ui/PlayerAvatar';
import { Spinner } from '@/ui/Spinner';
import { Text } from '@/ui/Text';
import { TooltipBubble } from '@/ui/TooltipBubble';
import { COLORS, GAMES_HELP_GRADIENT, LANGUAGES, SIZES } from '@/ui/theme';

import { Section } from './Section';

/**
 * Stands in where a piece requires a handler but the sample has nothing to do. As a module
 * constant it keeps one identity across renders.
 */
const nothing = () => {};

/** They stand on light grounds only. */
const darkIcons = ['SettingsSwitchTick', 'DarkCross'];

/**
 * Kept outside the component so that FAQsComponent receives the same array on each render of
 * Questions.
 */
const FAQS = [
  {
    question: 'How soon does a withdrawal reach my bank?',
    answer: 'Most arrive within minutes. A bank that is under maintenance may take up to a day.',
  },
  {
    question: 'What happens when my network drops during a game?',
    answer: 'Your seat is kept. The table plays your turns until you are back.',
  },
  { question: 'Can I play on two tables at once?', answer: 'Yes, up to three.' },
];

/**
 * Each text doubles as the React key of its row in the details sheet, so no two may be equal. The
 * ten entries give the scrollable sheet a long body, in contrast to the short one of the choice
 * sheet.
 */
const RULES = [
  'Cards outside a valid sequence or set count against you.',
  'Aces and court cards count ten points each, all others their face value.',
  'Jokers count nothing.',
  'Without a pure sequence, every card in your hand counts, up to 80 points.',
  'A drop before your first turn costs 20 points, a later one 40.',
  'A wrong declaration costs 80 points.',
  'The winner takes the points of all others at the rate of the table.',
  'Three missed turns in a row count as a drop.',
  'When the closed deck runs out, the open deck is shuffled and dealt from again.',
  'A game that the server has to cancel returns every entry fee.',
];

/**
 * Puts the weights side by side: bold, regular, italic and the default that applies when no weight
 * is given. The last line joins the display name of every language with two spaces, so a language
 * added to LANGUAGES appears here without a change, and its script can be checked against the
 * font.
 */
function Texts() {
  return (
    <Section title="Texts">
      <Text weight="bold" style={styles.amount}>
        ₹1,25,000
      </Text>
      <Text style={styles.heading}>Points Rummy, 2 players</Text>
      <Text weight="regular" style={styles.body}>
        Arrange your thirteen cards into valid sequences and sets before the others do.
      </Text>
      <Text weight="italic" style={styles.quiet}>
        Entry fee deducted from your deposit balance
      </Text>
      <Text style={styles.body}>{LANGUAGES.map(({ display }) => display).join('  ')}</Text>
    </Section>
  );
}

/**
 * Varies one thing at a time: first the kinds of button, then the disabled and loading states,
 * then the sizes, and last the two kinds that take their colors from props. The buttons in pairs
 * use fullWidth inside a row, which shows how two of them share its width. In the row of sizes
 * each title is the size's own name, so a title has to be changed together with its size.
 */
function Buttons() {
  return (
    <Section title="Buttons">
      <ButtonPrimary size="xxxlg" title="Play now" onPress={nothing} />
      <View style={styles.row}>
        <ButtonSuccess fullWidth size="xxlg" title="Add cash" onPress={nothing} />
        <ButtonWarning fullWidth size="xxlg" title="Claim" onPress={nothing} />
      </View>
      <View style={styles.row}>
        <ButtonAccent fullWidth size="xxlg" title="Join" onPress={nothing} />
        <ButtonDefault fullWidth size="xxlg" title="Later" onPress={nothing} />
      </View>
      <View style={styles.row}>
        <ButtonPrimary fullWidth size="xxlg" title="Withdraw" disabled onPress={nothing} />
        <ButtonPrimary fullWidth size="xxlg" title="Loading" isLoading onPress={nothing} />
      </View>
      <View style={styles.row}>
        <ButtonPrimary size="xlg" title="xlg" onPress={nothing} />
        <ButtonPrimary size="tab" title="tab" onPress={nothing} />
        <ButtonPrimary size="lg" title="lg" onPress={nothing} />
        <ButtonPrimary size="md" title="md" onPress={nothing} />
        <ButtonPrimary size="sm" title="sm" onPress={nothing} />
        <ButtonPrimary size="xs" title="xs" onPress={nothing} />
      </View>
      <View style={styles.row}>
        <ButtonGeneric
          bgGradientColors={GAMES_HELP_GRADIENT}
          size="xlg"
          title="Generic"
          onPress={nothing}
        />
        <ButtonTransparent color={COLORS.white} size="xlg" title="Transparent" onPress={nothing} />
      </View>
    </Section>
  );
}

/**
 * Runs the ellipses through three explicit sizes and then once without props, which shows the
 * component's own defaults. The spinner stands in a box of fixed height, so its place in the
 * scrolling page does not depend on the height it would take by itself.
 */
function Loading() {
  return (
    <Section title="Loading">
      <View style={styles.row}>
        <Ellipses size="xxs" />
        <Ellipses size="xs" color={COLORS.ellipses2} />
        <Ellipses size="sm" color={COLORS.ellipses3} />
        <Ellipses />
      </View>
      <View style={styles.spinner}>
        <Spinner message="Finding your table" />
      </View>
    </Section>
  );
}

/**
 * The const assertion keeps the four literal names in a readonly tuple. Without it the type would
 * widen to string[], which a prop that accepts only certain unit names would reject.
 */
const everyUnit = ['day', 'hour', 'minute', 'second'] as const;

/**
 * Shows one end time in two label styles, and a later one with all four units. The first two share
 * the same end, so they can be compared while they run down together.
 */
function Countdowns() {
  // Date.now is passed, not called: React runs it once for the first render and keeps the result.
  // Reading the clock in the body instead would move both ends forward on each render, and the
  // countdowns would start over. Mounting the section again gives a fresh start.
  const [opened] = useState(Date.now);
  // Ten seconds after mounting, short enough to watch the countdown reach its end.
  const soon = opened + 10_000;
  // The fraction keeps the smaller units from starting at zero: 2.1 days are 2 days and 2.4 hours,
  // that is 2 days, 2 hours and 24 minutes.
  const inTwoDays = opened + 2.1 * MILLISEC_IN_A_DAY;
  return (
    <Section title="Countdowns">
      <CountdownDisplay end={soon} style={styles.heading} />
      <CountdownDisplay end={soon} labels="letters" style={styles.heading} />
      <CountdownDisplay end={inTwoDays} units={everyUnit} labels="words" style={styles.body} />
    </Section>
  );
}

/**
 * The first input is controlled by local state and can be edited; the second has a constant code
 * and an empty handler, so its code prop stays at 4821 whatever is typed. Both turn off
 * autoFocusOnLoad, since two inputs on one page would otherwise compete for the focus while the
 * reader is looking at something else.
 */
function Inputs() {
  // Starts with two digits, so a partly filled input is visible before anything is typed.
  const [code, setCode] = useState('48');
  return (
    <Section title="One-time code">
      <CodeInput autoFocusOnLoad={false} code={code} onCodeChanged={setCode} />
      <CodeInput autoFocusOnLoad={false} code="4821" isInvalid onCodeChanged={nothing} />
    </Section>
  );
}

/**
 * One name for each sheet below. The names tie the buttons that open a sheet to the comparison in
 * its isVisible, and the union lets the compiler catch a misspelled one.
 */
type SheetName = 'choice' | 'details' | 'popup' | 'question';

/**
 * Opens four kinds of overlay from four buttons. All four stay mounted and differ only in
 * isVisible, so each is told when to show and when to hide instead of being removed at once. Any
 * button inside a sheet just closes it, whichever answer it stands for.
 */
function Sheets() {
  // A single value for all four sheets means that at most one can be visible. After
  // setOpen('popup') only the ModalContainer compares as true; the other three get false.
  // Undefined means that none is open.
  const [open, setOpen] = useState<SheetName>();
  // Needs no name, because only one sheet can be open. It therefore serves all of them, for their
  // buttons as well as for handleClose.
  const close = () => setOpen(undefined);
  return (
    <Section title="Sheets and popups">
      <View style={styles.row}>
        <ButtonPrimary size="xlg" title="Choice" onPress={() => setOpen('choice')} />
        <ButtonPrimary size="xlg" title="Details" onPress={() => setOpen('details')} />
        <ButtonPrimary size="xlg" title="Popup" onPress={() => setOpen('popup')} />
        <ButtonPrimary size="xlg" title="Question" onPress={() => setOpen('question')} />
      </View>

      <QuestionSheet
        isVisible={open === 'question'}
        heading="Leave this page?"
        question="What you have entered is lost then."
        likely={{ title: 'No', onPress: close }}
        other={{ title: 'Yes, exit', onPress: close }}
        handleClose={close}
      />

      <BottomSheet isVisible={open === 'choice'} handleClose={close}>
        <Text weight="bold" style={styles.sheetTitle}>
          Use a table that is free now?
        </Text>
        <Text weight="regular" style={styles.sheetText}>
          Three players are waiting at a table with the same entry fee. You can join them at once.
        </Text>
        <ButtonPrimary size="xxxlg" title="Join the table" onPress={close} />
      </BottomSheet>

      <BottomSheetScrollable
        isVisible={open === 'details'}
        handleClose={close}
        modalImportance={MODAL_IMPORTANCE.medium}
        headerContainer={() => <Text style={styles.sheetTitle}>How points are counted</Text>}
      >
        {RULES.map((rule) => (
          <Text key={rule} weight="regular" style={styles.rule}>
            {rule}
          </Text>
        ))}
      </BottomSheetScrollable>

      <ModalContainer
        isVisible={open === 'popup'}
        handleClose={close}
        modalImportance={MODAL_IMPORTANCE.low}
      >
        <ModalHeader title="Leave the table?" handleClose={close} />
        <ModalBody>
          <Text weight="regular" style={styles.sheetText}>
            You lose 20 points when you drop now.
          </Text>
          <View style={styles.row}>
            <ButtonTransparent
              color={COLORS.white}
              fullWidth
              size="xxlg"
              title="Stay"
              onPress={close}
            />
            <ButtonPrimary fullWidth size="xxlg" title="Leave" onPress={close} />
          </View>
        </ModalBody>
      </ModalContainer>
    </Section>
  );
}

/**
 * Sets the avatar, an upright divider and a button with a bubble in one row. The styles are merged
 * from left to right: row gives direction, alignment and gap, and apart adds the spacing between
 * the three.
 */
function Bubbles() {
  // The bubble does not own its visibility. A press sets it to true, and onClose has to set it
  // back to false; otherwise the next press would set true again, which React treats as no change,
  // and the bubble could not reopen.
  const [isVisible, setIsVisible] = useState(false);
  return (
    <Section title="Bubble and avatar">
      <View style={[styles.row, styles.apart]}>
        <PlayerAvatar />
        <Divider isVertical />
        <TooltipBubble
          isVisible={isVisible}
          content={<Text style={styles.bubbleText}>Your tickets are kept here</Text>}
          displayDuration={5000}
          onClose={() => setIsVisible(false)}
        >
          <ButtonPrimary size="xlg" title="Tickets" onPress={() => setIsVisible(true)} />
        </TooltipBubble>
      </View>
    </Section>
  );
}

/**
 * The questions sit in a box of fixed height, so opening an answer does not move the sections that
 * follow.
 */
function Questions() {
  return (
    <Section title="Questions">
      <View style={styles.questions}>
        <FAQsComponent FAQsData={FAQS} />
      </View>
    </Section>
  );
}

/**
 * Lists the drawings by walking the keys of SvgIcons, so a new icon appears here without being
 * added by hand. Four cells fit in a row, as each takes 25% of the width. The row below holds a
 * few icons drawn through Icon by name, some of them with pngIcon set.
 */
function Icons() {
  return (
    <Section title="Icons">
      <View style={styles.icons}>
        {Object.keys(SvgIcons).map((name) => {
          // Object.keys returns plain strings, hence the cast back to the icon's name type. The
          // variable must begin with a capital letter, since JSX takes a lowercase tag for a
          // built-in element and not for a component.
          const Drawing = SvgIcons[name as SvgIconName];
          return (
            <View key={name} style={styles.icon}>
              <View style={darkIcons.includes(name) && styles.lightPlate}>
                <Drawing />
              </View>
              <Text numberOfLines={1} style={styles.iconName}>
                {name}
              </Text>
            </View>
          );
        })}
      </View>
      <View style={styles.row}>
        <Icon name="close-grey-icon" />
        <Icon name="coins-icon" iconStyle={styles.largeIcon} />
        <Icon name="PhonePeRound" pngIcon iconStyle={styles.largeIcon} />
        <Icon name="PhonePeRoundGrey" pngIcon iconStyle={styles.largeIcon} />
        <Icon name="PaytmWalletGrey" pngIcon iconStyle={styles.largeIcon} />
      </View>
    </Section>
  );
}

/** The pieces that every screen is made of. */
export const kitSections = [
  Texts,
  Buttons,
  Loading,
  Countdowns,
  Inputs,
  Sheets,
  Bubbles,
  Questions,
  Icons,
];

/**
 * Declared after the components that use it. This works because they read it when they render, by
 * which time the whole module has run; an element built at module level above this point would
 * fail on it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_12 },
  apart: { justifyContent: 'space-between' },
  amount: { color: COLORS.white, fontSize: SIZES.s_32 },
  heading: { color: COLORS.white, fontSize: SIZES.s_18 },
  body: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_14, lineHeight: SIZES.s_20 },
  quiet: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_12 },
  spinner: { height: SIZES.s_80 },
  questions: { height: SIZES.s_312 },
  sheetTitle: {
    color: COLORS.white,
    fontSize: SIZES.s_18,
    marginBottom: SIZES.s_8,
    textAlign: 'center',
  },
  sheetText: {
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_14,
    lineHeight: SIZES.s_20,
    marginBottom: SIZES.s_16,
    textAlign: 'center',
  },
  rule: {
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_14,
    lineHeight: SIZES.s_20,
    marginBottom: SIZES.s_12,
  },
  bubbleText: { color: COLORS.support3, fontSize: SIZES.s_12 },
  icons: { flexDirection: 'row', flexWrap: 'wrap', rowGap: SIZES.s_16 },
  icon: { width: '25%', alignItems: 'center', gap: SIZES.s_4 },
  lightPlate: { borderRadius: SIZES.s_4, backgroundColor: COLORS.white },
  iconName: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_9 },
  largeIcon: { width: SIZES.s_28, height: SIZES.s_28 },
});
