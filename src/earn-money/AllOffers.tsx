/*
 * Draws a scrollable page of offers from the route parameters, with no request or store read of
 * its own, so it doesn't follow later changes to the banners. Without offersData the content is
 * undefined and the list comes out empty.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useScreenParameters } from '@/components/useScreenParameters';
import type { ROUTES } from '@/constants/routes';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { SIZES } from '@/ui/theme';
import { OfferContentNew } from './list/OfferContentNew';

/** Every offer, as the screen that opened this one had them. */
export function AllOffers() {
  const { offersData } = useScreenParameters<typeof ROUTES.AllOffers>();
  return (
    <FullScreenGradient>
      <ScrollView contentContainerStyle={styles.page}>
        <OfferContentNew content={offersData?.promotionsData} />
      </ScrollView>
    </FullScreenGradient>
  );
}

const styles = StyleSheet.create({ page: { padding: SIZES.s_16 } });
