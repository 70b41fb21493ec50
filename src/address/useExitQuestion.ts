import { CommonActions, StackActions, useNavigation } from '@react-navigation/native';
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
    // A visit to a table has closed the start: it takes the place of what is left of the verification,
    // but not that of the lobby.
    onCloseAction: () =>
      navigation.dispatch(({ index }) =>
        index > 0
          ? StackActions.popTo(ROUTES.GeoStateSelection)
          : CommonActions.navigate(ROUTES.GeoStateSelection),
      ),
  };
}
