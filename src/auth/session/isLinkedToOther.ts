import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem } from '#/core/storage/storage';

/** Another tab can have linked the browser to somebody else since this one opened. Their keys are not its to replace. */
export const isLinkedToOther: AppThunk<Promise<boolean>> = async (_, getState) => {
  const linkedId = await getItem<string>(AsyncStorageKeys.CUSTOMER_ID);
  return Boolean(linkedId) && linkedId !== getState().auth.customerId;
};
