/*
 * Shows questions as an accordion in a scrolling list, with one answer open at most. A tap goes
 * from Accordion to the open function, which stores the new state and, for the help center alone,
 * reports the opening. The state comes back to Accordion as activeSections, and the icon and lines
 * of each header follow from it. The list stands on two gradients unless the caller wants it bare.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { FAQ_EXPAND_DURATION } from '@/constants/timing';
import { FAQ_GRADIENT, FAQ_GRADIENT_FOR_SDK } from '@/constants/visual';
import { tellMixPanel } from '@/core/analytics';
import { Gradient } from '@/platform/gradient';
import { Accordion } from './Accordion';
import { Divider } from './Divider';
import { appImages } from './images/appImages';
import { Text } from './Text';
import { COLORS, SIZES } from './theme';
import { VQLinearGradient } from './VQLinearGradient';

export interface FAQ {
  question: string;
  answer: string;
}

interface FAQsComponentProps {
  FAQsData?: readonly FAQ[];
  /**
   * Used only when no source is given; any source brings the SDK gradient instead.
   */
  bgColor?: readonly string[];
  /** Who shows the questions. */
  source?: string;
  useGradient?: boolean;
}

export function FAQsComponent({
  FAQsData,
  bgColor = [],
  source = '',
  useGradient = true,
}: FAQsComponentProps) {
  const [openSections, setOpenSections] = useState<number[]>([]);
  // The hook above must stay before this return, because hooks have to run in the same order on
  // each render.
  if (!FAQsData) return null;

  const open = (sections: number[]) => {
    setOpenSections(sections);
    // Accordion hands over [2] when the third question opens and [] when it closes, so after a
    // closing this is undefined. The check below compares with undefined because 0 is a real
    // place, that of the first question.
    const [faqIndex] = sections;
    if (source === HELP_CENTER_SOURCE && faqIndex !== undefined) {
      tellMixPanel('FAQClicked', { faqIndex, source });
    }
  };
  // Compares by the text of the question, so one that repeats the last question's words would also
  // go without a line.
  const isLast = ({ question }: FAQ) => question === FAQsData.at(-1)?.question;

  const list = (
    <ScrollView contentContainerStyle={styles.list}>
      <Accordion
        sections={FAQsData}
        activeSections={openSections}
        onChange={open}
        duration={FAQ_EXPAND_DURATION}
        renderHeader={(faq, _index, isOpen) => (
          <>
            <View style={styles.header}>
              <Text style={styles.question}>{faq.question}</Text>
              <Image
                source={isOpen ? appImages.shrinkIcon : appImages.expandIcon}
                style={isOpen ? styles.shrinkIcon : styles.expandIcon}
              />
            </View>
            {isLast(faq) ? null : <Line isHidden={isOpen} />}
          </>
        )}
        renderContent={(faq) => (
          <>
            <Text style={styles.answer}>{faq.answer}</Text>
            {isLast(faq) ? null : <Line />}
          </>
        )}
      />
    </ScrollView>
  );
  if (!useGradient) return list;
  return (
    <VQLinearGradient bgColor={source ? FAQ_GRADIENT_FOR_SDK : bgColor}>
      <Gradient colors={FAQ_GRADIENT} style={styles.panel}>
        {list}
      </Gradient>
    </VQLinearGradient>
  );
}

/**
 * A question and its answer both end in a line, and while the answer is open the upper one is
 * hidden. It is made transparent rather than left out, so the header keeps its height.
 */
const Line = ({ isHidden = false }: { isHidden?: boolean }) => (
  <Divider color={COLORS.white} style={[styles.line, isHidden && styles.hidden]} />
);

const styles = StyleSheet.create({
  list: { padding: SIZES.s_16, paddingTop: SIZES.s_4 },
  panel: { flexShrink: 1, borderRadius: SIZES.s_16 },
  header: { flexDirection: 'row', alignItems: 'center', paddingVertical: SIZES.s_10 },
  question: { flex: 1, color: COLORS.white, fontSize: SIZES.s_14, paddingRight: SIZES.s_4 },
  expandIcon: { width: SIZES.s_12, height: SIZES.s_12 },
  shrinkIcon: { width: SIZES.s_12, height: SIZES.s_12 / 6 },
  answer: {
    color: COLORS.white,
    opacity: 0.7,
    fontSize: SIZES.s_14,
    lineHeight: SIZES.s_20,
    marginBottom: SIZES.s_12,
  },
  line: { width: '100%', marginVertical: 0, opacity: 0.1 },
  hidden: { opacity: 0 },
});
