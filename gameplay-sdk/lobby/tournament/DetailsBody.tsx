import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { getMaskedTournamentId } from '@/foundation/gameNames';
import { TouchableView } from '@/foundation/ui/TouchableView';
import { GameRoomLobbyIcons } from '../../foundation/assets';
import { Text } from '../../foundation/components/Text';
import { COLORS, SIZES } from '../../foundation/constants/style';
import { TOURNAMENT_STATUS_MAP } from '../../foundation/constants/tournaments';
import { UNICODE_SYMBOLS } from '../../foundation/locale/symbols';
import type { TournamentDetailsRecord, TournamentRecord } from '../../store/records/tournaments';
import { PrizeHeader } from './PrizeHeader';
import { PrizeTables, WinnersTable } from './prizeTables';
import { TournamentInfo } from './TournamentInfo';
import { TournamentPicture } from './TournamentPicture';
import { useTournamentTexts } from './useTournamentTexts';

const { CLOSED, REGISTRATION_STARTED } = TOURNAMENT_STATUS_MAP;

interface DetailsBodyProps {
  id: number;
  tournament: TournamentRecord;
  details?: TournamentDetailsRecord;
  /** Where the law asks for it, players are told more. */
  isCompliant: boolean;
  /** Explains that the prizes are no longer those that were announced. */
  prizeNotice?: ReactNode;
  /** Leads to what players ask about a tournament, where that can be shown. */
  onOpenQuestions?: () => void;
}

/** A tournament at full length, down to what each place pays. */
export const DetailsBody = ({
  id,
  tournament,
  details,
  isCompliant,
  prizeNotice,
  onOpenQuestions,
}: DetailsBodyProps) => (
  <>
    <PrizeHeader tournament={tournament} besidePrize={isCompliant && prizeNotice}>
      <Ids id={id} groupId={isCompliant ? tournament.groupId : undefined} />
    </PrizeHeader>
    <TournamentInfo tournament={tournament} />
    <TournamentPicture metadata={tournament.metadata} />
    {details && (
      <Prizes
        tournament={tournament}
        details={details}
        openQuestions={isCompliant ? onOpenQuestions : undefined}
      />
    )}
  </>
);

/** Players never see a tournament's real id. */
function Ids({ id, groupId = 0 }: { id: number; groupId?: number }) {
  const textOf = useTournamentTexts();
  return (
    <Text weight="regular" numberOfLines={1} style={styles.ids}>
      <Text weight="bold" style={styles.ids}>
        {textOf('TID')}
      </Text>{' '}
      {getMaskedTournamentId(id)}
      {groupId > 0 && (
        <>
          {` ${UNICODE_SYMBOLS.interpunct} `}
          <Text weight="bold" style={styles.ids}>
            {textOf('GID')}
          </Text>{' '}
          {groupId}
        </>
      )}
    </Text>
  );
}

interface PrizesProps {
  tournament: TournamentRecord;
  details: TournamentDetailsRecord;
  openQuestions?: () => void;
}

/** What each place of each round pays; once a tournament is over, who has won it. */
function Prizes({ tournament, details, openQuestions }: PrizesProps) {
  const textOf = useTournamentTexts();
  const { status, isPrizePoolGuaranteed } = tournament;
  const isOver = status === CLOSED;
  const rows = isOver ? details.winners : details.prizes;
  if (Object.keys(rows ?? {}).length === 0) return null;
  return (
    <View style={styles.block}>
      {!!details.metadata?.addWinningsToDeposit && !isOver && (
        <View style={styles.line}>
          <Image source={GameRoomLobbyIcons.InformationButton} style={styles.icon} />
          <Text style={styles.note}>{textOf('WinningsToDepositBalance')}</Text>
        </View>
      )}
      <View style={[styles.line, styles.heading]}>
        <Text weight="bold" accessibilityRole="header" style={styles.title}>
          {textOf(isOver ? 'FinalRoundWinners' : 'prizeStructure')}
        </Text>
        {openQuestions && (
          <TouchableView
            accessibilityRole="link"
            hitSlop={SIZES.s_10}
            onPress={openQuestions}
            style={styles.line}
          >
            <Image source={GameRoomLobbyIcons.questionMarkBlue} style={styles.icon} />
            <Text style={styles.link}>{textOf('FAQs')}</Text>
          </TouchableView>
        )}
      </View>
      {isOver ? <WinnersTable details={details} /> : <PrizeTables details={details} />}
      {status <= REGISTRATION_STARTED && (
        <Text weight="regular" style={styles.note}>
          {textOf(isPrizePoolGuaranteed ? 'PrizePoolGuaranteed' : 'PrizeStructureInfo')}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ids: { color: '#646B7D', fontSize: SIZES.s_12, lineHeight: SIZES.s_16 },
  block: { gap: SIZES.s_8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_6 },
  heading: { justifyContent: 'space-between' },
  icon: { width: SIZES.s_14, height: SIZES.s_14 },
  title: { color: COLORS.support3, fontSize: SIZES.s_14, lineHeight: SIZES.s_20 },
  note: { flexShrink: 1, color: '#646B7D', fontSize: SIZES.s_11, lineHeight: SIZES.s_14 },
  link: {
    color: '#0065FB',
    fontSize: SIZES.s_12,
    lineHeight: SIZES.s_16,
    textDecorationLine: 'underline',
  },
});
