import type { TranslationFunction } from '#/core/texts/useTranslation';
import { areIdentifiersEqual } from '../model/identifiers';
import type { PayeeIdentifier } from '../model/Payee';
import './texts';

/** A scheduled transfer keeps the address with which it was set up. */
export const getAddressChangeNote = (t: TranslationFunction, before: PayeeIdentifier, after: PayeeIdentifier) =>
  areIdentifiersEqual(before, after) ? undefined : t('payment.payee.editContact.confirmUpdate.scheduled');
