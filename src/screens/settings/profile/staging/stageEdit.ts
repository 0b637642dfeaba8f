import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { AppError } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { AppThunk } from '#/core/state/types';
import type { StagingProfile } from '#/domain/customer/customerSlice';
import {
  setCurrentStagingProfile,
  setIsConfirmModalVisible,
  setIsLoadingApi,
  setTaxForceUpdateCountryId,
} from '#/domain/customer/customerSlice';
import { CustomerAppErrorCodes } from '#/domain/customer/profile/CustomerErrors';

/** Has the bank stage a change, and asks the customer to confirm it. */
export const stageEdit =
  <Data, Variables extends OperationVariables>(
    request: { mutation: TypedDocumentNode<Data, Variables>; variables: NoInfer<Variables> },
    pick: (data: Data) => StagingProfile | null | undefined,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(setIsLoadingApi(true));
    try {
      const { data } = await apolloClient.mutate<Data>({ ...request, fetchPolicy: 'no-cache' });
      const profile = data && pick(data);
      if (!profile) throw new AppError(CustomerAppErrorCodes.noStagingProfileFromMutation);
      dispatch(setCurrentStagingProfile(profile));
      dispatch(setTaxForceUpdateCountryId(null));
      dispatch(setIsConfirmModalVisible(true));
    } finally {
      dispatch(setIsLoadingApi(false));
    }
  };
