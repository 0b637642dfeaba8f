/*
 * Holds the draft of a transfer of stocks to another broker: the chosen exchange, the stocks with
 * their quantities, the broker's details with an error for each typed field, and the accepted
 * terms. Whole fields are replaced through generated setters in the default case, while errors are
 * set field by field. A reset puts the entire draft back to its start.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { withPayload } from '#/core/state/actionHelpers';
import { defineSetters } from '#/core/state/defineSetters';
import type { TextKey } from '#/core/texts/defineTexts';

export type StockToTransferOut = {
  ric: string;
  title: string;
  exchangeCountryCode: InvestmentExchangeCountryCode;
  sharesQuantity: number;
  lotSize: number;
  supportFractionalTrading: boolean;
  /** 0 leaves the stock where it is. */
  totalTransferSharesQuantity: number;
};

export type BrokerDetails = {
  brokerId: string;
  brokerName: string;
  contactPersonName: string;
  contactPersonPhone: string;
  contactPersonEmail: string;
  accountName: string;
  accountNumber: string;
};

/** The broker is chosen from a list, and so cannot be wrong. */
export type BrokerInputField = Exclude<keyof BrokerDetails, 'brokerId' | 'brokerName'>;

/** The draft of a move of stocks to another broker. */
export type TransferOutState = {
  selectedExchangeCountryCode?: InvestmentExchangeCountryCode;
  /**
   * Replaced as a whole by its setter, so a change to one stock means dispatching the full list.
   */
  stocksToTransferOut: StockToTransferOut[];
  brokerDetails: BrokerDetails;
  /**
   * Holds text keys, not finished texts, so the message is translated where it is shown.
   */
  brokerDetailsInputErrorMap: Partial<Record<BrokerInputField, TextKey>>;
  isTncChecked: boolean;
};

export const defaultTransferOutBrokerDetailsState: BrokerDetails = {
  brokerId: '',
  brokerName: '',
  contactPersonName: '',
  contactPersonPhone: '',
  contactPersonEmail: '',
  accountName: '',
  accountNumber: '',
};

export const defaultTransferOutBrokerDetailsInputErrorMap: TransferOutState['brokerDetailsInputErrorMap'] = {};

/**
 * selectedExchangeCountryCode is left out on purpose of the type: undefined means that no exchange
 * has been chosen yet, and a reset returns to that.
 */
export const initialTransferOutState: TransferOutState = {
  stocksToTransferOut: [],
  brokerDetails: defaultTransferOutBrokerDetailsState,
  brokerDetailsInputErrorMap: defaultTransferOutBrokerDetailsInputErrorMap,
  isTncChecked: false,
};

/**
 * The prefix is the same as in offboardingState, so only the setter's own name tells the two
 * drafts' actions apart.
 */
const { setter, applySetter } = defineSetters<TransferOutState>('INVESTMENTS');

export const setTransferOutExchangeCountryCode = setter(
  'SET_TRANSFER_OUT_EXCHANGE_COUNTRY_CODE',
  'selectedExchangeCountryCode',
);
export const setStocksToTransferOut = setter('SET_STOCKS_TO_TRANSFER_OUT', 'stocksToTransferOut');
export const setTransferOutBrokerDetails = setter('SET_TRANSFER_OUT_BROKER_DETAILS', 'brokerDetails');
export const setTransferOutIsTncChecked = setter('SET_TRANSFER_OUT_IS_TNC_CHECKED', 'isTncChecked');

/**
 * Calling it without an error clears the field's error. The key then stays in the map with
 * undefined as its value, so look at the values, not at the number of keys, to tell whether errors
 * remain.
 */
export const setTransferOutBrokerInputDetailsErrorMap = createAction(
  'INVESTMENTS/SET_TRANSFER_OUT_BROKER_INPUT_DETAILS_ERROR_MAP',
  (field: BrokerInputField, error?: TextKey) => withPayload({ field, error }),
);
export const resetTransferOut = createAction('INVESTMENTS/RESET_TRANSFER_OUT');

export const transferOutReducer = createReducer(initialTransferOutState, (builder) =>
  builder
    .addCase(setTransferOutBrokerInputDetailsErrorMap, (state, { payload: { field, error } }) => {
      state.brokerDetailsInputErrorMap[field] = error;
    })
    .addCase(resetTransferOut, () => initialTransferOutState)
    .addDefaultCase(applySetter),
);
