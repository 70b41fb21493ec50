/*
 * Fetches an explanatory text for one of two subjects and shows it in a sheet behind an info
 * button. A table pairs each subject with its request and with a reader that brings its store
 * slice into a common shape, so the component itself is the same for both. The request goes out on
 * mounting, before the sheet is opened, and again on a retry.
 */
import { useCallback, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useResourceController } from '@/locale';
import { type RootState, useAppDispatch, useAppSelector } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { ServerHtml } from '@/ui/ServerHtml';
import { Spinner } from '@/ui/Spinner';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { getScratchCardsInfoContent, getSpinTheWheelInfoContent } from '../variableRewardsApi';
import { InfoSheetButton, InfoTitle } from './InfoSheetButton';

const textKeys = {
  failure: 'ScratchCards.Text.ScratchCardsInfoError',
  retry: 'Global.Text.Retry',
} as const;

/**
 * Both readers must return the same fields, since the component takes them apart without knowing
 * which one it has.
 */
const sources = {
  scratchCards: {
    ask: getScratchCardsInfoContent,
    // The flags come after the spread, so a field of the same name in the data could not override
    // them.
    read: ({ scratchCardsInfoContentReducer: slice }: RootState) => ({
      ...slice.scratchCardsInfoContentData,
      isLoading: slice.scratchCardsInfoContentLoading,
      hasFailed: !!slice.scratchCardsInfoContentErrors,
    }),
  },
  wheels: {
    ask: getSpinTheWheelInfoContent,
    read: ({ spinTheWheelModalInfoReducer: slice }: RootState) => ({
      ...slice.spinTheWheelModalInfoData,
      isLoading: slice.spinTheWheelModalInfoLoading,
      hasFailed: !!slice.spinTheWheelModalInfoErrors,
    }),
  },
};

/** Explains scratch cards or the wheel, in the words of the server. */
export function InfoButton({ about }: { about: keyof typeof sources }) {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const { ask, read } = sources[about];
  // The reader builds a new object on each call. Compared by reference it would differ each time,
  // and unrelated store changes would draw this again; `isSame` compares the values instead.
  const { title, content, isLoading, hasFailed } = useAppSelector(read, isSame);
  // The failure is shown from the slice, so the rejection is dropped here. `ask` changes only with
  // `about`, and the effect below then loads the other text.
  const load = useCallback(() => void dispatch(ask()).catch(noop), [dispatch, ask]);
  useEffect(load, [load]);
  return (
    <InfoSheetButton>
      {isLoading ? <Spinner /> : null}
      {hasFailed ? (
        <>
          <Text style={styles.failure}>{texts.failure}</Text>
          <ButtonPrimary size="lg" title={texts.retry} onPress={load} />
        </>
      ) : null}
      {!hasFailed && !isLoading ? (
        <>
          <InfoTitle text={title} />
          <ServerHtml html={content} color={COLORS.whiteAccentWithOpacity64} />
        </>
      ) : null}
    </InfoSheetButton>
  );
}

/**
 * Taken from one of the two readers to stand for both.
 */
type Info = ReturnType<(typeof sources)['wheels']['read']>;

const isSame = (a: Info, b: Info) =>
  a.content === b.content && a.isLoading === b.isLoading && a.hasFailed === b.hasFailed;

const styles = StyleSheet.create({
  failure: { marginVertical: SIZES.s_16, color: COLORS.white, textAlign: 'center' },
});
