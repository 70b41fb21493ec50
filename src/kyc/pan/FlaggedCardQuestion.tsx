/*
 * Puts the doubted detail of a flagged card into a yes-or-no question and reports through onAsk
 * when it becomes visible. flagOf decides from the card which texts and which detail are used.
 */
import { useEffect, useEffectEvent } from 'react';
import { formatText, useResourceController } from '@/locale';
import { QuestionSheet } from '@/ui/modals/QuestionSheet';
import { flagOf } from './flaggedCards';
import type { ReadCard } from './panDetails';

/**
 * Hooks must run on each render, so useResourceController needs keys even when no flag is found.
 */
const unknownFlag = { title: '', question: '' };
const answerKeys = { yes: 'Global.Text.Yes', no: 'Global.Text.No' } as const;

interface FlaggedCardQuestionProps {
  isVisible: boolean;
  card?: ReadCard;
  onAsk: () => void;
  onYes: () => void;
  onNo: () => void;
  handleClose: () => void;
}

/** Asks whether a detail was read right that speaks against the card. */
export function FlaggedCardQuestion({
  isVisible,
  card,
  onAsk,
  onYes,
  onNo,
  handleClose,
}: FlaggedCardQuestionProps) {
  // An effect event calls the latest onAsk without making it a dependency, so a new callback does
  // not report the question twice.
  const reportQuestion = useEffectEvent(onAsk);
  useEffect(() => {
    if (isVisible) reportQuestion();
  }, [isVisible]);
  const flag = flagOf(card);
  const texts = useResourceController(flag?.textKeys ?? unknownFlag);
  const answers = useResourceController(answerKeys);
  return (
    <QuestionSheet
      isVisible={isVisible}
      heading={texts.title}
      question={formatText(texts.question, flag && card?.[flag.doubted])}
      likely={{ title: answers.yes, onPress: onYes }}
      other={{ title: answers.no, onPress: onNo }}
      handleClose={handleClose}
    />
  );
}
