import type { ApolloClient } from '@apollo/client';
import { setGlobalFeatureFlags } from '#/core/state/appSlice';
import type { AppThunk } from '#/core/state/types';
import { GetGlobalFeatureFlagsDocument } from './flags.generated';
import { readFeatureFlags } from './readFeatureFlags';

/** Never fails: without an answer the flags stay as they were. */
export const updateGlobalFeatureFlags =
  (client: ApolloClient): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const answer = await client
      .query({
        query: GetGlobalFeatureFlagsDocument,
        fetchPolicy: 'no-cache',
        context: { allowRequestWithoutAuth: true },
      })
      .catch(() => null);
    if (answer) dispatch(setGlobalFeatureFlags(readFeatureFlags(answer.data?.appConfig?.globalFeatureFlags)));
  };
