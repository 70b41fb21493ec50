import { StackActions, useNavigation } from '@react-navigation/native';
import type { HeaderProps } from '@/components/header/Header';
import { ROUTES } from '@/constants/routes';
import { useResourceController } from '@/locale';

const textKeys = {
  modalHeading: 'AddressVerification.VoterId.ExitModal.Header',
  modalDescription: 'AddressVerification.VoterId.ExitModal.Dec',
} as const;

/** Asks before a player leaves a verification that has begun, and leads back to its start. */
export function useExitQuestion(): NonNullable<HeaderProps['promptOnBackDetails']> {
  const texts = useResourceController(textKeys);
  const navigation = useNavigation();
  return {
    ...texts,
    handleHardwareBackPress: true,
    // After a visit to a table the start is gone, and takes the place of this screen.
    onCloseAction: () => navigation.dispatch(StackActions.popTo(ROUTES.GeoStateSelection)),
  };
}
