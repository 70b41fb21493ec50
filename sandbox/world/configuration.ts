import { paymentIcons } from './paymentIcons';

/** The records by which the servers steer the app. A tester can change any field while it runs. */
export function configurationAtFirst() {
  return {
    app: {
      practiceAppVersionCodeInReview: 0,
      practiceAppDisableOutboundLinks: false,
      practiceAppDisableOutboundLinksMaxVersion: 0,
      practiceAppDisableOutboundLinksMinVersion: 0,
      practiceAppHideCashBrandNudge: false,
      initialGamesSortByValueOrder: 1,
      isGamesSortByValueEnabled: true,
      practiceAppDisableWallet: false,
      practiceAppDisableReferral: false,
      isUpdatedGameitemsPlayButtonEnabled: false,
      addCashFailureVariant: 0,
      isUserHvp: false,
      mandatoryCodepushVersion: {},
      appUpdateConfigForUser: { canSyncCodepush: false, canShowAppUpdateModal: false },
      referralRewardOnReferralIcon: {
        showReferralReward: false,
        referralRewardValue: 'Earn ₹6,000',
      },
      enableBonusHour: true,
      experimentData: { experimentName: '', isTestUser: false, isGloballyEnabled: false },
      addCashDropOfferVisible: false,
      minAddCashCountForDropOffer: 0,
      enableKYCNewUI: true,
      locationPermissionNewUIEnabled: true,
      enablePlayerProfile: true,
      addCashUserDropOffervisible: false,
      nonAddCashUserDropOffervisible: true,
      ulmarcExperiments: {
        hideUPIKycBankVerification: { value: 'CONTROL' },
        helpCenterExperiment: { value: 'TEST_A' },
      },
      isUpiCollectDisabled: false,
      bonusHourLoadTestConfig: { isLoadTestInProgress: false, isLoadTestUser: false },
      isPhonePeQcLiteEnabled: false,
      /** The server could not read the card. */
      voterIdOcrErrorCodesForManualEntry: [2086],
      addressVerificationTimeOut: 60_000,
      addressDocExtractionTimeout: 60_000,
      addressDocUploadTimeout: 60_000,
      disableHyperserviceFallbackInit: true,
      addCashUrgencyConfig: { addCashCount: 0, offerDurationInHours: 2 },
      isHelpCenterLanguageEnabled: true,
      KycFeatureMetaInfo: { enableKYCMandatory: false, meta: { rewardValue: 50 } },
      isLeaderboardTabEnabled: true,
      tournamentComplianceDetailsEnabled: true,
    },

    highlightFlags: {
      highlightEarnMoney: false,
      highlightReferralLeaderboard: false,
      highlightEarnMoneyOnActiveSurprises: false,
    },

    location: {
      forceLocationManager: false,
      maximumAge: null,
      useRecursionFlow: true,
      delayInRecursionFlow: 100,
      enableHighAccuracy: true,
      timeout: 25_000,
      recursionFlowConfig: {
        forceLocationManager: false,
        maximumAge: null,
        enableHighAccuracy: true,
        timeout: 25_000,
      },
    },

    kyc: {
      enhancedAddressVerificationFlowEnabled: true,
      addressVerificationMethodsAvailable: ['AADHAAR', 'VOTER_ID'],
    },

    gamePlay: {
      gamesPollInterval: 5000,
      joinedGamesPollInterval: 2000,
      tournamentsPollInterval: 10_000,
      gamePlayJoinedGamesPollInterval: 15_000,
      enableChaosMonkey: false,
      enableMarkAsLastGame: true,
      lottieConfig: { isEnabled: true, disableFor: { devices: [], osVersions: [] } },
      /** Until shortly before its toss a table shows nobody who they will play. */
      hidingInfoBeforeTossConfig: {
        isEnabled: true,
        showInfoInLastXSeconds: 3,
        progressBarData: { preFillRandomAmount: [10, 20, 30] },
        messagesData: {
          messages: {
            // In any order.
            progressBarVisible: ['Your game starts soon', 'Get ready to play', 'Good luck!'],
          },
          duration: 3000,
          intervals: [500, 1000],
        },
        gameStartsLottieUri: '/app/lotties/game-starts.json',
      },
    },

    event: {
      /** Goes by the calendar unless a tester names a state: "noWow", "preLive", "live" or "postLive". */
      wowState: '',
      meta: {
        cloudAnimationEnabled: true,
        diwaliPatternAnimationEnabled: true,
        themes: [{ key: 'wow-theme-default', isEnabled: true, priority: 1 }],
      },
    },

    /** The newest package of the app, once a tester names one: its `versionName`, `versionCode` … */
    appUpdate: {} as Record<string, unknown>,

    /** What the remote-configuration service says differently from the app's built-in values. */
    remote: {
      enable_private_tables_threshold_bundle_version: 454,
      enable_audio_video_threshold_bundle_version: 454,
      is_lottie_animation_enabled: true,
      // The field for an amount names the least deposit that the app accepts.
      add_cash_min_amount_ph: 20,
      is_calendar_in_tournaments_enabled: true,
      enable_vibration: true,
      enable_quests: true,
      is_gameplay_leaderboard_widget_enabled: true,
      enable_dlc: true,
      show_dlc_in_gameplay: true,
      ...paymentIcons,
    } as Record<string, unknown>,
  };
}
