import type { Tour } from '../Stop.ts';

export const tour: Tour = [{ route: 'InvestmentsStack', customer: 'ben' }];
