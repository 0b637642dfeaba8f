import { callBarReducer } from './callBar/callBarSlice';
import type { Feature } from './features/feature';
import { referenceDataReducer } from './referenceData/referenceDataSlice';
import { appReducer } from './state/appSlice';
import { authReducer } from './state/authSlice';
import { flowOwnersReducer } from './state/flow/flowOwners';

export const coreFeature: Feature = {
  name: 'core',
  reducers: {
    app: appReducer,
    auth: authReducer,
    callBar: callBarReducer,
    referenceData: referenceDataReducer,
    flowOwners: flowOwnersReducer,
  },
  keepsStateAtLogout: ['app', 'auth', 'callBar', 'referenceData'],
  onLogout: async () => (await import('./device/cachedPdfFiles')).cleanupAllCachedPdfs,
};
