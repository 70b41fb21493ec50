/*
 * Draws the profile tab: a card with the player's picture and facts, the account menu below it,
 * and an update prompt outside the scrolling part. The card reads from the store, while the tab
 * itself requests user details and KYC, so the card follows as replies arrive. Two conditions
 * steer the side effects, the focus of the screen and the tab that is open in the lobby. A modal
 * named in the route parameters is passed on to the edit screen.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { useScreenParameters } from '@/components/useScreenParameters';
import { UNICODE_SYMBOLS } from '@/constants/layout';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { ROUTES } from '@/constants/routes';
import { EMAIL_STATUS, KYC_STATUS } from '@/constants/serverCodes';
import { PROFILE_MODALS } from '@/constants/tooltips';
import { TOUCHABLE_HIT_SLOP } from '@/constants/visual';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { getUserDetails } from '@/core/api/userApi';
import { getUserKYC } from '@/kyc/kycApi';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { appImages } from '@/ui/images/appImages';
import { PlayerAvatar } from '@/ui/PlayerAvatar';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { codeToLanguage } from '@/ui/theme/languages';
import { noop } from '@/utils/callbacks';
import { useNowAndOnReturn } from '@/utils/useNowAndOnReturn';
import { MyProfileContent } from './menu/MyProfileContent';
import { UpdatePrompt } from './UpdatePrompt';

const { MixPanel } = ANALYTIC_EVENTS;

/** Who the player is, and the menu of their account. */
export function MyProfile() {
  // Focus belongs to the navigation screen, whereas the open tab is kept in the lobby's state.
  // Only both together tell that the player has this tab in front of them.
  const isFocused = useIsFocused();
  const isTabOpen = useAppSelector(
    (state) => state.lobbyReducer.currentLobbyTab === LOBBY_TAB_INDEXES.support,
  );
  const dispatch = useAppDispatch();
  // biome-ignore lint/correctness/useExhaustiveDependencies: whoever opens the tab may have verified their e-mail address since.
  const refresh = useCallback(() => {
    // Only the focus is tested here. The open tab matters just as a dependency: a change of tab
    // makes a new refresh function.
    if (!isFocused) return;
    // The tab goes on showing what it knew when one of these does not come.
    dispatch(getUserDetails()).catch(noop);
    // Each request has its own catch, so a failure of one neither stops the other nor ends as an
    // unhandled rejection.
    dispatch(getUserKYC()).catch(noop);
  }, [isFocused, isTabOpen, dispatch]);
  useNowAndOnReturn(refresh);
  useEffect(() => {
    // The event is sent when the two conditions become true together, so once for each opening and
    // not for each render.
    if (isFocused && isTabOpen) {
      tellMixPanel(MixPanel.SupportScreenLoaded);
    }
  }, [isFocused, isTabOpen]);
  useRequestedModal(isTabOpen);
  return (
    <FullScreenGradient>
      <ScrollView>
        <PlayerCard />
        <MyProfileContent />
      </ScrollView>
      <UpdatePrompt />
    </FullScreenGradient>
  );
}

/** A link to this tab may ask for the choice of a language. */
function useRequestedModal(isTabOpen: boolean): void {
  const navigation = useNavigation();
  const openScreen = useOpenScreen();
  const parameters = useScreenParameters<typeof ROUTES.Lobby>();
  useEffect(() => {
    const { modal } = parameters;
    // A request that comes while another tab is open is kept: the parameter stays, and the effect
    // runs again when this tab opens.
    if (!modal || !isTabOpen) return;
    // The parameter is overwritten before anything opens, else the effect would act on it again
    // the next time the tab is opened.
    navigation.setParams({ modal: '' } as never);
    // A modal of any other name is used up by the line above and opens nothing.
    if (modal === PROFILE_MODALS.language) openScreen(ROUTES.EditProfile, { modal });
  }, [parameters, isTabOpen, navigation, openScreen]);
}

/**
 * The bullets travel with the optional facts: the phone number brings one after it and the home
 * state one before it. With both, the row reads phone, bullet, language, bullet, state; with
 * neither, the language stands alone without a stray bullet.
 */
function PlayerCard() {
  const openScreen = useOpenScreen();
  const { displayName, mobile } = useAppSelector((state) => state.userDetailsReducer.userDetails);
  const language = useAppSelector((state) => state.langReducer.appLanguage);
  const address = useAppSelector((state) => state.userKYCReducer.getUserKYCResult?.addressData);
  // The state is taken only from an address whose status is verified. Before the KYC reply is
  // there, or with another status, it is undefined and drops out of the row.
  const homeState = address?.status === KYC_STATUS.verified ? address.geoState : undefined;
  const edit = () => {
    openScreen(ROUTES.EditProfile);
    tellMixPanel(MixPanel.SupportEditProfileClick);
  };
  return (
    <View style={styles.card}>
      <Image source={appImages.backgroundPattern} style={styles.pattern} resizeMode="cover" />
      <View>
        <PlayerAvatar size={SIZES.s_100} />
        <TouchableView
          accessibilityLabel="Edit profile"
          accessibilityRole="button"
          hitSlop={TOUCHABLE_HIT_SLOP}
          onPress={edit}
          style={styles.edit}
        >
          <Image source={appImages.editIcon} style={styles.editIcon} />
        </TouchableView>
      </View>
      <Text weight="bold" style={styles.name} testID="player-name">
        {displayName}
      </Text>
      <View style={styles.facts}>
        {mobile ? (
          <>
            <Text style={styles.fact}>{mobile}</Text>
            <Text style={styles.fact}>{UNICODE_SYMBOLS.bullet}</Text>
          </>
        ) : null}
        <Text style={styles.fact}>{codeToLanguage[language]?.display}</Text>
        {homeState ? (
          <Text style={styles.fact}>{`${UNICODE_SYMBOLS.bullet}  ${homeState}`}</Text>
        ) : null}
      </View>
      <EmailLine />
    </View>
  );
}

const emailTextKeys = { notAdded: 'MyProfile.Text.EmailNotAdded' } as const;

/**
 * Ends in one of four ways: nothing, the warning that no address was added, the address in the
 * warning colour, or the address with a tick.
 */
function EmailLine() {
  const texts = useResourceController(emailTextKeys);
  const { userId, email, emailStatus } = useAppSelector(
    (state) => state.userDetailsReducer.userDetails,
  );
  // Without a user id nothing is drawn, so details that have not loaded are not mistaken for an
  // account without an e-mail address.
  if (!userId) return null;
  // An address without a status counts as not added, just like no address at all.
  if (!email || !emailStatus) return <Text style={styles.warning}>{texts.notAdded}</Text>;
  const isVerified = emailStatus === EMAIL_STATUS.verified;
  return (
    <View style={styles.facts}>
      {isVerified ? <Image source={appImages.emailTick} style={styles.tick} /> : null}
      <Text numberOfLines={1} style={[isVerified ? styles.fact : styles.warning, styles.email]}>
        {email}
      </Text>
    </View>
  );
}

/**
 * The pattern is positioned absolutely and drawn first, so it lies behind the card's content and
 * takes no room in the column. The edit button is placed against the view around the avatar and
 * sticks out a little to the right; its radius of 17 is half of 34, which makes it a circle. A
 * long e-mail address shrinks to one line and leaves room for the tick.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: SIZES.s_8, paddingTop: SIZES.s_24 },
  pattern: { position: 'absolute', top: 0, width: '100%', height: SIZES.s_120 },
  edit: {
    position: 'absolute',
    right: -SIZES.s_4,
    bottom: 0,
    width: SIZES.s_34,
    height: SIZES.s_34,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: SIZES.s_1,
    borderColor: COLORS.secondary2,
    borderRadius: SIZES.s_17,
    backgroundColor: COLORS.primary3,
  },
  editIcon: { width: SIZES.s_18, height: SIZES.s_18 },
  name: { color: COLORS.white, fontSize: SIZES.s_20 },
  facts: {
    maxWidth: '100%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_8,
    paddingHorizontal: SIZES.s_16,
  },
  fact: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_13 },
  email: { flexShrink: 1 },
  tick: { width: SIZES.s_14, height: SIZES.s_14 },
  warning: { color: COLORS.warning2, fontSize: SIZES.s_13 },
});
