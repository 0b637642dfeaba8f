import { callBarReducer } from './callBar/callBarSlice';
import type { Feature } from './features/feature';
import { appReducer } from './state/appSlice';
import { authReducer } from './state/authSlice';

export const coreFeature: Feature = {
  name: 'core',
  reducers: { app: appReducer, auth: authReducer, callBar: callBarReducer },
  keepsStateAtLogout: ['app', 'auth', 'callBar'],
};
