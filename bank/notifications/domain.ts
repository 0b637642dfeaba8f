import type { Domain } from '../frame/domain.ts';

export const notifications: Domain = {
  name: 'notifications',
  seed({ state }) {
    state.notifications = [];
  },
};
