/*
 * Lists stops for choosing, viewing, editing and adding payees. Contact ids are not written into
 * the table: params can be a function, which looks the payee up by name in the bank's data once
 * the stop's setting is known. Steps then bring a screen to the state its name describes.
 */
import { payeesOf } from '../../../bank/payments/payees/payees.ts';
import type { Setting } from '../Stop.ts';
import type { Tour } from '../Tour.ts';

/**
 * Works in two stages: the name is given here in the table, and the returned function does the
 * lookup later, when it receives the bank and customer. If two payees share a name, the first one
 * found is used; if none matches, contactId becomes an empty string instead of an error being
 * thrown. Renaming a payee in the bank's data therefore means renaming it here too.
 */
const payee =
  (name: string) =>
  ({ bank, customerId }: Setting) => ({
    contactId: payeesOf(bank, customerId).find((entry) => entry.name === name)?.id ?? '',
    entryPoint: 'TransferActionScreen' as const,
  });

/**
 * The 'deleted' contact passes a literal id rather than using the lookup, because it has to show a
 * payee that is gone.
 */
export const tour: Tour = [
  {
    route: 'TransferActionScreen',
    name: 'credit',
    steps: [{ see: 'payment.actionHub.credit.title' }],
    isFlagged: true,
  },
  {
    route: 'TransferActionScreen',
    isAlone: true,
    steps: [{ press: 'common.cta.gotIt' }, { see: { testID: 'HubPayees' } }],
  },
  { route: 'TransferActionScreen', name: 'empty', customer: 'ben', steps: [{ see: 'payment.payee.list.empty' }] },
  { route: 'ContactDetail', name: 'at Kiv', params: payee('Daniel') },
  { route: 'ContactDetail', name: 'US dollars', params: payee('Uncle Peter') },
  { route: 'ContactDetail', name: 'mainland', params: payee('Cousin Li Na') },
  {
    route: 'ContactDetail',
    name: 'deleted',
    params: { contactId: 'deleted', entryPoint: 'TransferActionScreen' },
    steps: [{ see: 'payment.payee.editContact.delete.success.title' }],
  },
  { route: 'EditContactScreen', params: payee('Tea supplier') },
  {
    route: 'EditContactScreen',
    name: 'confirm',
    params: payee('Landlord'),
    steps: [{ press: 'payment.payee.editContact.save' }, { see: 'common.cta.confirm' }],
  },
  { route: 'AddContact', name: 'phone', params: { identifierType: 'PHONE' } },
  {
    route: 'AddContact',
    name: 'banks',
    params: { identifierType: 'BANK' },
    steps: [{ press: /^(Bank|銀行)/ }, { see: /Kiv Bank/ }],
  },
  { route: 'PaymentFlow', name: 'by phone', params: { syncStep: 'CHOOSE_PAYEE_PHONE_EMAIL' } },
  {
    route: 'PaymentFlow',
    name: 'new number',
    params: { syncStep: 'CHOOSE_PAYEE_PHONE_EMAIL' },
    steps: [{ fill: 'payment.adhoc.input', with: '5550 0102' }, { see: 'common.cta.continue' }],
  },
  { route: 'PaymentFlow', name: 'by account', params: { syncStep: 'CHOOSE_PAYEE_BANK' }, isFlagged: true },
  { route: 'PaymentFlow', name: 'by FPS id', params: { syncStep: 'CHOOSE_PAYEE_FPS' } },
];
