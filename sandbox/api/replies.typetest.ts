// biome-ignore-all lint/style/noRestrictedImports: a test of types may see both sides.
import type * as sdk from '../../gameplay-sdk/foundation/constants/actionTypes';
import type { ApiData } from '../../gameplay-sdk/store/payloads';
import type { AddressOf, Replies, RequestName } from '../../src/core/api/replies';
import type { Endpoints } from '.';

// Never run: the type checker reads it, and complains where an endpoint's reply is not what the app
// has written down in its `Replies`, or the gameplay SDK in its `ApiData`.

interface SdkReplies {
  'GET /v2/game/real': ApiData[typeof sdk.GET_REAL_GAMES];
  'GET /v2/game/practice': ApiData[typeof sdk.GET_PRACTICE_GAMES];
  'GET /game/joined': ApiData[typeof sdk.GET_JOINED_GAMES];
  'GET /game/private/real': ApiData[typeof sdk.GET_PRIVATE_REAL_GAMES];
  'GET /game/private/practice': ApiData[typeof sdk.GET_PRIVATE_PRACTICE_GAMES];
  'GET /tournament': ApiData[typeof sdk.GET_TOURNAMENTS];
  'POST /tournament/join': ApiData[typeof sdk.JOIN_TOURNAMENT];
  'POST /tournament/withdraw': ApiData[typeof sdk.WITHDRAW_TOURNAMENT];
  'GET /tournament/details': ApiData[typeof sdk.GET_TOURNAMENT_DETAILS];
  'POST /privateTable/create': ApiData[typeof sdk.CREATE_TABLE];
  'GET /privateTable/info': ApiData[typeof sdk.GET_PRIVATE_TABLE_DETAILS];
  'GET /table/info/:tableId': ApiData[typeof sdk.GAME_PLAY.gameTableInfo];
  'POST /partner/user/auth': ApiData[typeof sdk.AUTHORIZE_PARTNER];
  'GET /gamePlay/config': ApiData[typeof sdk.GET_GAMEPLAY_CONFIG];
  'GET /vexaSdk/getAccessToken': ApiData[typeof sdk.GET_VEXA_SDK_ACCESS_TOKEN];
}

type Address =
  { [Name in RequestName]: Exclude<AddressOf<Name>, 'file'> }[RequestName] | keyof SdkReplies;

/** What is expected of an address; some answer several questions. */
type Expected<At> =
  | { [Name in RequestName]: At extends AddressOf<Name> ? Replies[Name][At] : never }[RequestName]
  | (At extends keyof SdkReplies ? SdkReplies[At] : never);

/** The envelope of an empty answer holds null. */
type Sent<At> = At extends keyof Endpoints ? OrNull<Awaited<ReturnType<Endpoints[At]>>> : never;
type OrNull<Data> = Data extends void ? null : Data;

declare const address: Address;
address satisfies keyof Endpoints;

/** Tells a text from a number, but not one text from another. */
type Kinds<Type> = unknown extends Type
  ? unknown
  : Type extends string
    ? string
    : Type extends number
      ? number
      : Type extends boolean
        ? boolean
        : { -readonly [Field in keyof Type]: Kinds<Type[Field]> };

declare const sent: { [At in Address]: Kinds<Sent<At>> };
sent satisfies { [At in Address]: Kinds<Expected<At>> };

// A misspelt field that may be absent passes the test above: it is one that nobody ever sends.

type FieldsOf<Records> = Records extends unknown
  ? keyof { [Field in keyof Records as string extends Field ? never : Field]: true }
  : never;
type ValuesOf<Records, Field> = Records extends { [Name in Field & PropertyKey]?: infer Value }
  ? Value
  : never;
/** Of a record whose names are data, such as players' ids. */
type EntriesOf<Records> = Records extends unknown
  ? string extends keyof Records
    ? Records[keyof Records]
    : never
  : never;
type EachOf<Type> = Type extends object ? Type[keyof Type] : never;
type ItemsOf<Type> = Type extends readonly (infer Item)[] ? Item : never;

/** The ways to all fields that the app reads and an endpoint never sends. */
type Unsent<Told, Read, Way extends string, Records = Extract<Read, object>> = [Records] extends [
  never,
]
  ? never
  : [Records] extends [readonly unknown[]]
    ? Unsent<ItemsOf<Told>, ItemsOf<Records>, `${Way}[]`>
    :
        | Unsent<EachOf<Told>, EntriesOf<Records>, `${Way}{}`>
        | {
            [Field in FieldsOf<Records> & string]: Field extends FieldsOf<Extract<Told, object>>
              ? Unsent<ValuesOf<Told, Field>, ValuesOf<Records, Field>, `${Way}.${Field}`>
              : `${Way}.${Field}`;
          }[FieldsOf<Records> & string];

/** What the app can read and nothing in the sandbox brings about. */
type NotPlayed =
  | `GET /app/config.${
      | 'KycFeatureMetaInfo.meta.rewardImgUrl'
      | 'aadharGetTaskStatusTimeout'
      | 'callbackSubstring'
      | 'enableTovrinBanners'
      | 'ulmarcExperiments{}.isRunning'
      | 'voterIdOcrErrorCountForManualEntry'}`
  | `GET /chips/statement/mini[].${
      | 'isFraud'
      | 'modalHeader'
      | 'penaltyAmount'
      | 'showAutoLeaveFlag'
      | 'showAutoMoveFlag'
      | 'tdsAmount'
      | `ruvaRozoAmount${'In' | 'Out' | 'ReBuy' | 'ReJoin'}`}`
  | 'GET /game/history.myGamesListLimit'
  | `GET /game/private/${'practice' | 'real'}.games{}.variants[].badge`
  | `GET /gamePlay/config.${
      | 'gamePlayFeaturesEnablementConfig'
      | `hidingInfoBeforeTossConfig.${'applicableVariants' | 'defaultGameStartsImageUri'}`}`
  | 'GET /leaderboard/getGameplayLeaderboards[].prizeStructure[].reward.bonusList[].bonusAmountLimit'
  | `GET /payment/preferred[].data[].${'payerAppName' | 'vpa' | 'vpaAppName'}`
  | `GET /user/${'myReferralProgress.referralJourney' | 'referral.referrals[]'}.action[].text`
  | 'POST /partner/user/auth.userConfig.practice_cash_games_switch_threshold'
  | `GET /v2/game/${'practice' | 'real'}.games{}.options.${'entryFee' | 'pointValue'}.wsUrls`
  | `GET /v2/quests.paymentModeData{}[].reward.${'instantCashList' | 'ticketList'}[].${string}`
  | 'GET /v3/promotion/addChips.packs[].selected'
  | `GET /v${6 | 7}/marketing/promotions.data.${
      | `lobby[].${'lobbyBannerType' | 'mobileTarget' | 'targetUrl'}`
      | `lobby[].customizationInfo.${'bottomTitle' | 'subTitleText2' | 'questExpiry.value' | `data.progress.${'total' | 'value'}`}`
      | 'widgets[].sharing'}`;

declare const unsent: { [At in Address]: Unsent<Sent<At>, Expected<At>, At> }[Address];
unsent satisfies NotPlayed;
