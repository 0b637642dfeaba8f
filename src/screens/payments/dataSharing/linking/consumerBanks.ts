/*
 * Turns the banks of the GraphQL answer into the slice's ConsumerBank shape, dropping null
 * entries. The answer's one bankName, asked for in a given locale, fills all three name fields.
 */
import type { GetConsumerBanksQuery } from '../consentReturn.generated';
import type { ConsumerBank } from '../iadsSlice';

export type NamedBank = Pick<ConsumerBank, 'code' | 'bankCode' | 'bankId' | 'bankName'>;

export const toConsumerBanks = (listed: GetConsumerBanksQuery['getConsumerBanks']): ConsumerBank[] =>
  listed
    .filter((bank) => bank !== null)
    .map(({ code, bankCode, bankId, bankName }) => ({
      code,
      bankCode,
      bankId,
      bankName,
      bankNameTC: bankName,
      bankNameSC: bankName,
      hotTerms: [bankCode],
      supportedCurrencies: [],
    }));
