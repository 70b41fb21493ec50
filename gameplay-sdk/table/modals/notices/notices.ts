import { createCovers } from '@/foundation/createCovers';
import {
  GAME_ROOM_LOBBY_ACTIONS,
  SET_PRACTICE_APP_RESTRICTION_MODAL_PROPERTIES,
  UPDATE_LOADER,
} from '../../../foundation/constants/actionTypes';
import type { BALANCE_TYPE } from '../../../foundation/constants/gameTypes';
import { dispatchToStore } from '../../../store/storeHolder';

type BalanceType = (typeof BALANCE_TYPE)[keyof typeof BALANCE_TYPE];

// Whoever hides a notice leaves its texts out, which empties them.

export const setInformationModal = (
  isInformationModalVisible: boolean,
  informationModalMessage = '',
  informationModalTitle = '',
) =>
  dispatchToStore(GAME_ROOM_LOBBY_ACTIONS.SET_INFORMATION_MODAL, {
    isInformationModalVisible,
    informationModalMessage,
    informationModalTitle,
  });

export const setInsufficientBalance = (
  isInsufficientBalanceVisible: boolean,
  insufficientBalanceMessage = '',
  balanceType: BalanceType | '' = '',
  minAmount = 0,
) =>
  dispatchToStore(GAME_ROOM_LOBBY_ACTIONS.SET_INSUFFICIENT_BALANCE, {
    isInsufficientBalanceVisible,
    insufficientBalanceMessage,
    balanceType,
    minAmount,
  });

export const setVerifyKYCModalVisibility = (isVisible: boolean, message = '') =>
  dispatchToStore(GAME_ROOM_LOBBY_ACTIONS.SET_VERIFY_KYC_MODAL_VISIBILITY, { isVisible, message });

export const setPracticeAppModalProperties = (
  isVisible: boolean,
  modalTitle = '',
  detailsText = '',
) =>
  dispatchToStore(SET_PRACTICE_APP_RESTRICTION_MODAL_PROPERTIES, {
    isVisible,
    modalTitle,
    detailsText,
  });

const covers = createCovers<{ message: string }>((latest) =>
  dispatchToStore(UPDATE_LOADER, { isLoading: !!latest, message: latest?.message ?? '' }),
);

/** Covers the table while the player has to wait, until the function that it gives is called. */
export const coverTable = (message = ''): (() => void) => covers.add({ message });

export const uncoverTable = covers.clear;
