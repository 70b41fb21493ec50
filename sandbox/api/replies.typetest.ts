// biome-ignore lint/style/noRestrictedImports: a test of types may see both sides.
import type { AddressOf, Replies, RequestName } from '../../src/core/api/replies';
import type { Endpoints } from '.';

// Never run: the type checker reads it, and complains where an endpoint's reply is not what the app
// has written down in its `Replies`.

type Address = { [Name in RequestName]: Exclude<AddressOf<Name>, 'file'> }[RequestName];

/** What the app expects of an address; some answer several questions. */
type Expected<At> = {
  [Name in RequestName]: At extends AddressOf<Name> ? Replies[Name][At] : never;
}[RequestName];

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
type ItemsOf<Type> = Type extends readonly (infer Item)[] ? Item : never;

/** The ways to all fields that the app reads and an endpoint never sends. */
type Unsent<Told, Read, Way extends string, Records = Extract<Read, object>> = [Records] extends [
  never,
]
  ? never
  : [Records] extends [readonly unknown[]]
    ? Unsent<ItemsOf<Told>, ItemsOf<Records>, `${Way}[]`>
    : {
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
  | 'GET /leaderboard/getGameplayLeaderboards[].prizeStructure[].reward.bonusList[].bonusAmountLimit'
  | `GET /payment/preferred[].data[].${'payerAppName' | 'vpa' | 'vpaAppName'}`
  | `GET /user/${'myReferralProgress.referralJourney' | 'referral.referrals[]'}.action[].text`
  | 'GET /v3/promotion/addChips.packs[].selected'
  | `GET /v${6 | 7}/marketing/promotions.data.${
      | `lobby[].${'lobbyBannerType' | 'mobileTarget' | 'targetUrl'}`
      | `lobby[].customizationInfo.${'bottomTitle' | 'subTitleText2' | 'questExpiry.value' | `data.progress.${'total' | 'value'}`}`
      | 'widgets[].sharing'}`;

declare const unsent: { [At in Address]: Unsent<Sent<At>, Expected<At>, At> }[Address];
unsent satisfies NotPlayed;
