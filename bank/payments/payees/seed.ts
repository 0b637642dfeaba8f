import { mainAccountOf } from '../../accounts/accounts.ts';
import { CAST } from '../../customer/cast.ts';
import type { Bank } from '../../frame/bank.ts';
import { daysAgo } from '../../frame/seeding.ts';
import { OWN_BANK_CODE, OWN_BRANCH_CODE, type PaymentCurrency } from './banks.ts';
import { lookUp } from './directory.ts';
import { rememberHolder } from './holders.ts';
import type { Identifier } from './identifiers.ts';
import { hongKongPhone } from './outsiders.ts';
import { addPayee, type PayeeType, recordFrequentPayee } from './payees.ts';

interface Seed {
  name: string;
  identifier: Identifier;
  currency?: PaymentCurrency;
  payeeType?: PayeeType;
  standing: 'registered' | 'saved' | 'unsaved';
  timesPaid?: number;
}

const account = (bankCode: string, accountNumber: string, accountHolderName: string): Identifier => ({
  account: { bankCode, accountNumber, accountHolderName },
});

function seedList(bank: Bank, customerId: string, seeds: Seed[]): void {
  seeds.forEach(({ standing, timesPaid = 0, currency = 'HKD', payeeType = 'DOMESTIC_PAYMENT', ...rest }, position) => {
    const details = { ...rest, currency, payeeType };
    const recipient = rest.identifier.account ? null : lookUp(bank, rest.identifier);
    if (recipient) rememberHolder(bank, customerId, rest.identifier, recipient);
    daysAgo(bank, 300 - position * 25, () => {
      if (standing !== 'unsaved') addPayee(bank, customerId, details, standing === 'registered');
      for (let paid = 0; paid < timesPaid; paid += 1)
        recordFrequentPayee(bank, customerId, details.identifier, currency);
    });
  });
}

export function seedPayees(bank: Bank): void {
  Object.assign(bank.state, { payees: [], frequentPayees: [], rememberedNames: [], payeeLocks: [], knownHolders: {} });
  const daniels = mainAccountOf(bank, CAST.daniel.id);
  const danielsNumber = daniels.kind === 'main' ? OWN_BRANCH_CODE + daniels.accountNumber : '';

  seedList(bank, CAST.ada.id, [
    { name: 'Mum', identifier: hongKongPhone('55500201'), standing: 'registered', timesPaid: 6 },
    { name: 'Carmen', identifier: hongKongPhone('55500103'), standing: 'registered', timesPaid: 5 },
    { name: 'Landlord', identifier: account('803', '335204871', 'Kwok Siu Fai'), standing: 'registered', timesPaid: 4 },
    { name: 'Hoi Yan', identifier: { email: 'hoiyan@example.com' }, standing: 'saved', timesPaid: 2 },
    { name: 'Piano teacher', identifier: { fpsId: '163820457' }, standing: 'saved' },
    { name: 'Daniel', identifier: account(OWN_BANK_CODE, danielsNumber, 'Daniel Ho'), standing: 'saved' },
    {
      name: 'Uncle Peter',
      identifier: account('801', '418662310', 'Chan Kwok Wai'),
      currency: 'USD',
      standing: 'registered',
      timesPaid: 1,
    },
    {
      name: 'Tea supplier',
      identifier: account('806', '279043185', 'Cloud Ridge Tea Company'),
      currency: 'CNY',
      standing: 'saved',
      timesPaid: 1,
    },
    {
      name: 'Cousin Li Na',
      identifier: account('CN01', '6210045518207733', 'Wang Li Na'),
      currency: 'CNY',
      payeeType: 'CROSS_BORDER_PAYMENT',
      standing: 'saved',
    },
    { name: 'LAU K* H*', identifier: hongKongPhone('55500202'), standing: 'unsaved', timesPaid: 1 },
  ]);
  seedList(bank, CAST.carmen.id, [
    { name: 'Ada', identifier: hongKongPhone('55500101'), standing: 'registered', timesPaid: 3 },
  ]);
}
