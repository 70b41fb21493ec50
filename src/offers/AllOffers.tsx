/*
 * Draws the offers that arrive in the route's parameters on a scrolling page, and asks neither the
 * store nor the server for them.
 */
import { useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';
import type { LobbyPromotions } from '@/lobby/promotionsRecords';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { SIZES } from '@/ui/theme';
import { OfferContentNew } from './list/OfferContentNew';

interface AllOffersParameters {
  offersData?: { promotionsData?: LobbyPromotions };
}

/** Every offer, as the screen that opened this one had them. */
export function AllOffers() {
  // A route opened without parameters has none at all; the empty object then lets `undefined`
  // through as the content.
  const { offersData } = (useRoute().params ?? {}) as AllOffersParameters;
  return (
    <FullScreenGradient>
      <ScrollView contentContainerStyle={styles.page}>
        <OfferContentNew content={offersData?.promotionsData} />
      </ScrollView>
    </FullScreenGradient>
  );
}

const styles = StyleSheet.create({ page: { padding: SIZES.s_16 } });
