/*
 * Lists the kinds of order, each with its label and form. The toggle and the choice of form both
 * read this list, so a new entry shows up in both. The first entry is the leftmost option only if
 * the toggle lays them out in order.
 */
import '#/domain/fx/pickers/texts';
import type { ComponentType } from 'react';
import type { TextKey } from '#/core/texts/defineTexts';
import { ForeignExchangeInputExchangeType } from '#/domain/fx/exchange/ForeignExchangeInputExchangeType';
import { ForeignExchangeTargetPriceInputScreen } from '../limitOrders/ForeignExchangeTargetPriceInputScreen';
import { ForeignExchangeRecurringInputComponent } from '../recurringOrders/ForeignExchangeRecurringInputComponent';
import type { ExchangeFormProps } from './ExchangePage';
import { OneTimeForm } from './OneTimeForm';

/**
 * Each form takes the same props, which lets the screen swap one for another without knowing which
 * it is.
 */
type ExchangeForm = { type: ForeignExchangeInputExchangeType; label: TextKey; Form: ComponentType<ExchangeFormProps> };

/** In the order of the toggle. */
export const exchangeForms: readonly ExchangeForm[] = [
  {
    type: ForeignExchangeInputExchangeType.ONE_TIME,
    label: 'accounts.fx.exchange.input.type.oneTime',
    Form: OneTimeForm,
  },
  {
    type: ForeignExchangeInputExchangeType.RECURRING,
    label: 'accounts.fx.exchange.input.type.recurring',
    Form: ForeignExchangeRecurringInputComponent,
  },
  {
    type: ForeignExchangeInputExchangeType.TARGET_PRICE,
    label: 'accounts.fx.exchange.input.type.targetPrice',
    Form: ForeignExchangeTargetPriceInputScreen,
  },
];
