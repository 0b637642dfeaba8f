import type { Wording } from '../../content/DomainContent.ts';
import { currentCustomer } from '../../customer/customer.ts';
import { BankError } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Context } from '../../frame/domain.ts';
import type { UpdatePayeeInput } from '../../frame/schema.generated.ts';
import { requireStepUp, tellOfDeed } from '../../identity/stepUp.ts';
import { settleDependents } from '../../offboarding/endings.ts';
import { currenciesFor } from '../transfers/orders.ts';
import { CROSS_BORDER_BANKS, type PaymentCurrency } from './banks.ts';
import { lookUp } from './directory.ts';
import { rememberHolder } from './holders.ts';
import { addressOf, checkIdentifier, type Identifier, keyOf, PayeeErrorCode, wordPayee } from './identifiers.ts';
import { handOverName, namesSomebodyElse, shownAs } from './knownNames.ts';
import {
  addPayee,
  changePayee,
  checkPayeeLock,
  findPayee,
  lockedPayeeFactors,
  ownPayee,
  type Payee,
  type PayeeDetails,
  type PayeeType,
  payeesOf,
  removePayee,
} from './payees.ts';

interface PayeeInput {
  name: string;
  identifier: Identifier;
  currency: PaymentCurrency;
  register?: boolean | null;
}

const MAX_NAME_LENGTH = 35;

function checkReachable(bank: Bank, { identifier, currency, payeeType }: PayeeDetails): void {
  const { account } = identifier;
  const unknown = new BankError(PayeeErrorCode.InvalidIdentifier, 'Nobody can be paid at this address.');
  const wrongCurrency = new BankError(PayeeErrorCode.CurrencyNotSupported, 'This payee cannot receive the currency.');
  if (payeeType === 'CROSS_BORDER_PAYMENT') {
    if (currency !== 'CNY') throw wrongCurrency;
    if (account && !CROSS_BORDER_BANKS.some(({ bankCode }) => bankCode === account.bankCode)) throw unknown;
    return;
  }
  const recipient = lookUp(bank, identifier);
  if (!recipient) throw unknown;
  if (!currenciesFor(bank, recipient, identifier).includes(currency)) throw wrongCurrency;
}

function check(context: Context, input: PayeeInput, payeeType: PayeeType, edited?: Payee): PayeeDetails {
  const { bank } = context;
  const customerId = currentCustomer(context).id;
  const details = {
    name: input.name.trim(),
    identifier: checkIdentifier(input.identifier),
    currency: input.currency,
    payeeType,
  };
  const { name, identifier, currency } = details;

  const twin = findPayee(bank, customerId, identifier, currency);
  if (twin && twin !== edited) throw new BankError(PayeeErrorCode.AlreadySaved, 'This payee is already saved.');
  const isTaken =
    name !== '' && name !== edited?.name && payeesOf(bank, customerId).some((payee) => payee.name === name);
  if (isTaken || name.length > MAX_NAME_LENGTH || /[{}]/.test(name))
    throw new BankError(PayeeErrorCode.InvalidName, 'This name cannot be used.');
  // A payee whose proxy has lapsed can still be renamed.
  if (!twin || twin.currency !== currency) checkReachable(bank, details);
  return details;
}

const checkUnlocked = (context: Context) => checkPayeeLock(context.bank, currentCustomer(context).id);

type Saving = { input: PayeeInput & { payeeId?: string }; payee: PayeeDetails; summary: (who: Wording) => Wording };

const describe = ({ name, identifier }: PayeeDetails) => wordPayee(name, addressOf(identifier));

function authorise(context: Context, { input, payee, summary }: Saving): void {
  const { bank } = context;
  const hasScamWarning = lookUp(bank, payee.identifier)?.isSuspicious;
  const allowedAuthFactors = lockedPayeeFactors(bank, currentCustomer(context).id);
  requireStepUp(
    context,
    { userAction: input.payeeId ? 'update_payee' : 'add_payee', input, summary: summary(describe(payee)) },
    { hasScamWarning, allowedAuthFactors },
  );
}

const toRegister = ({ en, zh }: Wording) => ({ en: `Register the payee ${en}`, zh: `登記收款人：${zh}` });
const toSave = ({ en, zh }: Wording) => ({ en: `Save the payee ${en}`, zh: `儲存收款人：${zh}` });
const toMove = ({ en, zh }: Wording) => ({ en: `New payment details for ${en}`, zh: `更改收款人資料：${zh}` });

function rememberPayee(context: Context, { identifier }: PayeeDetails): void {
  const recipient = lookUp(context.bank, identifier);
  if (recipient) rememberHolder(context.bank, currentCustomer(context).id, identifier, recipient);
}

export function createPayee(context: Context, input: PayeeInput & { payeeType?: PayeeType | null }): Payee {
  const details = check(context, input, input.payeeType ?? 'DOMESTIC_PAYMENT');
  if (details.payeeType === 'CROSS_BORDER_PAYMENT' || input.register) checkUnlocked(context);
  const replaces = namesSomebodyElse(context.bank, currentCustomer(context).id, details);
  if (input.register || replaces)
    authorise(context, { input, payee: details, summary: input.register ? toRegister : toSave });
  rememberPayee(context, details);
  const payee = addPayee(context.bank, currentCustomer(context).id, details, Boolean(input.register));
  if (replaces) handOverName(context.bank, payee.ownerId, shownAs(payee));
  return payee;
}

export function updatePayee(context: Context, { payeeId, ...change }: UpdatePayeeInput): Payee {
  const payee = ownPayee(context.bank, currentCustomer(context).id, payeeId);
  const input = {
    payeeId,
    name: change.name ?? payee.name,
    identifier: change.identifier ?? payee.identifier,
    currency: change.currency ?? payee.currency,
    register: change.register,
  };
  const details = check(context, input, payee.payeeType, payee);
  const moves = keyOf(payee.identifier) !== keyOf(details.identifier);
  const staysRegistered = payee.isRegistered && !moves;
  const registers = Boolean(input.register) && !staysRegistered;
  if (registers || (moves && payee.payeeType === 'CROSS_BORDER_PAYMENT')) checkUnlocked(context);
  const replaces = namesSomebodyElse(context.bank, payee.ownerId, details);
  if (registers || moves || replaces)
    authorise(context, { input, payee: details, summary: registers ? toRegister : toMove });
  if (!staysRegistered) settleDependents(context.bank, { kind: 'payee', id: payee.id, customerId: payee.ownerId });
  rememberPayee(context, details);
  changePayee(context.bank, payee, { ...details, isRegistered: staysRegistered || registers });
  if (replaces) handOverName(context.bank, payee.ownerId, shownAs(payee));
  return payee;
}

/** Whoever was registered is missed, so a customer who didn’t delete them hears of it. */
export function deletePayee(context: Context, payeeId: string): void {
  const { bank } = context;
  const customer = currentCustomer(context);
  const payee = ownPayee(bank, customer.id, payeeId);
  settleDependents(bank, { kind: 'payee', id: payeeId, customerId: customer.id });
  removePayee(bank, payee);
  const { en, zh } = describe(payee);
  if (payee.isRegistered) tellOfDeed(bank, customer, { en: `Delete the payee ${en}`, zh: `刪除收款人：${zh}` });
}
