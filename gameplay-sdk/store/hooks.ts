import { useSelector } from 'react-redux';
import type { SdkState } from './gameReducers';

/** Reads the SDK's part of the store that the host provides, and draws again when it changes. */
export const useSdkSelector = useSelector.withTypes<SdkState>();
