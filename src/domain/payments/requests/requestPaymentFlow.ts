import { PaymentCurrency } from '#/core/graphql/schema.generated';
import type { StepTable } from '#/core/state/flow/flowState';
import type { Requestee } from '../payees/model/Payee';

export const RequestPaymentSteps = {
  CHOOSE_REQUESTEE: 'CHOOSE_REQUESTEE',
  INPUT_DETAILS: 'INPUT_DETAILS',
  SUCCESS: 'SUCCESS',
} as const;
export type RequestPaymentSteps = keyof typeof RequestPaymentSteps;

export const TransitionTypes = { OK: 'OK', SUCCESS: 'SUCCESS' } as const;
export type TransitionTypes = keyof typeof TransitionTypes;

export const approximateRequestPaymentStepOrder: readonly RequestPaymentSteps[] = Object.values(RequestPaymentSteps);

export const transitionOrder: readonly RequestPaymentSteps[] = [
  RequestPaymentSteps.CHOOSE_REQUESTEE,
  RequestPaymentSteps.INPUT_DETAILS,
];

export const requestPaymentNavigationFlow: StepTable<RequestPaymentSteps, TransitionTypes> = {
  CHOOSE_REQUESTEE: { on: { OK: RequestPaymentSteps.INPUT_DETAILS } },
  INPUT_DETAILS: { on: { SUCCESS: RequestPaymentSteps.SUCCESS } },
  SUCCESS: { on: {} },
};

export type RequestPaymentData = {
  requestees: Requestee[];
  totalAmount: number;
  paymentRequestItemDbIds: string[];
  currency: PaymentCurrency;
  description: string;
  includeMyShare: boolean;
  splitOptionKey: string;
  searchInput?: string;
};

export const initialRequestPaymentData: RequestPaymentData = {
  requestees: [],
  totalAmount: 0,
  paymentRequestItemDbIds: [],
  currency: PaymentCurrency.Hkd,
  description: '',
  includeMyShare: true,
  splitOptionKey: 'EQUAL',
};
