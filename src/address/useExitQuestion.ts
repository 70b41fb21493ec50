import type { HeaderProps } from '@/components/header/Header';
import { useOpenScreen } from '@/components/useOpenScreen';
import { ROUTES } from '@/constants/routes';
import { useResourceController } from '@/locale';

const textKeys = {
  modalHeading: 'AddressVerification.VoterId.ExitModal.Header',
  modalDescription: 'AddressVerification.VoterId.ExitModal.Dec',
} as const;

/** Asks before a player leaves a verification that has begun, and leads back to its start. */
export function useExitQuestion(): NonNullable<HeaderProps['promptOnBackDetails']> {
  const texts = useResourceController(textKeys);
  const openScreen = useOpenScreen();
  return {
    ...texts,
    handleHardwareBackPress: true,
    onCloseAction: () => openScreen(ROUTES.GeoStateSelection),
  };
}
