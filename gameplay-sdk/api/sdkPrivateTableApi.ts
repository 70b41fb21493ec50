import { CREATE_TABLE, GET_PRIVATE_TABLE_DETAILS } from '../foundation/constants/actionTypes';
import { sdkApiCreator } from '../store/apiCreator';

/** Each call rejects on failure. */
export const sdkPrivateTableApi = {
  createTable: (variantId: number, options: object) =>
    sdkApiCreator({
      action: CREATE_TABLE,
      url: '/privateTable/create',
      method: 'post',
      body: { options, variantId },
      isQuiet: true,
      extraParams: { withCatch: true },
    }),

  /** The joining code is the table's pin or its token. */
  getPrivateTableDetails: (joiningCode: string) =>
    sdkApiCreator({
      action: GET_PRIVATE_TABLE_DETAILS,
      url: '/privateTable/info',
      params: { joiningCode },
      extraParams: { withCatch: true },
    }),
};
