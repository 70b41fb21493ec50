import { useCallback, useEffect, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { useResourceController } from '@/locale';
import { type RootState, useAppDispatch, useAppSelector } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { rewardImages } from '@/ui/images/rewardImages';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { ServerHtml } from '@/ui/ServerHtml';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { getScratchCardsInfoContent, getSpinTheWheelInfoContent } from '../variableRewardsApi';

const textKeys = {
  failure: 'ScratchCards.Text.ScratchCardsInfoError',
  retry: 'Global.Text.Retry',
} as const;

const sources = {
  scratchCards: {
    ask: getScratchCardsInfoContent,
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
  const { title, content, isLoading, hasFailed } = useAppSelector(read, isSame);
  const [isOpen, setIsOpen] = useState(false);
  const load = useCallback(() => void dispatch(ask()).catch(noop), [dispatch, ask]);
  useEffect(load, [load]);
  return (
    <>
      <TouchableView
        accessibilityLabel="How it works"
        accessibilityRole="button"
        hitSlop={SIZES.s_10}
        onPress={() => setIsOpen(true)}
      >
        <Image source={rewardImages.info} style={styles.icon} />
      </TouchableView>
      <BottomSheet isVisible={isOpen} handleClose={() => setIsOpen(false)}>
        {hasFailed ? (
          <>
            <Text style={styles.failure}>{texts.failure}</Text>
            <ButtonPrimary size="lg" title={texts.retry} onPress={load} />
          </>
        ) : null}
        {!hasFailed && !isLoading ? (
          <>
            <Text weight="bold" accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
            <ServerHtml html={content} color={COLORS.whiteAccentWithOpacity64} />
          </>
        ) : null}
      </BottomSheet>
    </>
  );
}

type Info = ReturnType<(typeof sources)['wheels']['read']>;

const isSame = (a: Info, b: Info) =>
  a.content === b.content && a.isLoading === b.isLoading && a.hasFailed === b.hasFailed;

const styles = StyleSheet.create({
  icon: { width: SIZES.s_28, height: SIZES.s_28 },
  title: { color: COLORS.white, fontSize: SIZES.s_16 },
  failure: { marginVertical: SIZES.s_16, color: COLORS.white, textAlign: 'center' },
});
