import { rebindingReducer } from '#/auth/rebinding/rebindingSlice';
import type { Feature } from '#/core/features/feature';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    DeviceRebindingFlow: undefined;
  }
}

const loadScreens = async () => (await import('./screens')).screens;

export const rebindingFeature: Feature = {
  name: 'rebinding',
  reducers: { rebinding: rebindingReducer },
  errors: async () => (await import('./RebindingAppErrors')).RebindingAppErrors,
  stacks: { DeviceRebindingStack: async () => (await loadScreens()).DeviceRebindingStack },
  routes: {
    DeviceRebindingFlow: {
      load: async () => (await loadScreens()).DeviceRebindingFlow,
      stacks: ['DeviceRebindingStack'],
      options: { gestureEnabled: false },
    },
  },
  selfieJourneys: {
    REBINDING_FIRST_FACTOR: async () => (await import('./actions/firstFactor')).chooseDeviceRebindingWithSelfie,
    REBINDING_SECOND_FACTOR: async () => {
      const { deviceRebindingSelfie } = await import('./actions/secondFactor');
      return (translate) => deviceRebindingSelfie(translate, false);
    },
  },
};
