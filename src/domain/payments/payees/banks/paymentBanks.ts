import type { CurrencyCode } from '#/core/graphql/schema.generated';

interface BankBic {
  readonly institutionCode: string;
  readonly countryCode: string;
  readonly locationCode: string;
}

/** What Hong Kong and mainland banks have in common. */
export interface NamedBank {
  readonly bankCode: string;
  readonly bankName: string;
  readonly bankNameTC?: string | null;
  readonly hotTerms?: readonly string[];
}

export interface PaymentBank extends NamedBank {
  readonly supportedCurrencies: readonly CurrencyCode[];
  /** Absent for a bank that takes no part in RTGS. */
  readonly bankBic?: BankBic;
}

type RtgsBank = Pick<PaymentBank, 'bankCode' | 'bankBic' | 'supportedCurrencies'>;

const byCode = <Bank extends { bankCode: string }>(banks: readonly Bank[]) =>
  new Map(banks.map((bank) => [bank.bankCode, bank]));

/** The FPS list decides which banks exist; the RTGS list only adds to them. */
export function mergeBanks(fpsBanks: readonly PaymentBank[] = [], rtgsBanks: readonly RtgsBank[] = []): PaymentBank[] {
  const rtgsByCode = byCode(rtgsBanks);
  return [...byCode(fpsBanks).values()]
    .map((bank) => {
      const rtgs = rtgsByCode.get(bank.bankCode);
      if (!rtgs) return bank;
      return {
        ...bank,
        bankBic: rtgs.bankBic,
        supportedCurrencies: [...bank.supportedCurrencies, ...rtgs.supportedCurrencies],
      };
    })
    .sort((a, b) => (a.bankCode < b.bankCode ? -1 : 1));
}

export const formatBic = ({ institutionCode, countryCode, locationCode }: BankBic) =>
  institutionCode + countryCode + locationCode;

/** A branch code after the first eight characters is ignored. */
export function getBankFromBic(bic: string | null | undefined, banks: readonly PaymentBank[] | undefined) {
  if (!bic || bic.length <= 6) return undefined;
  return banks?.find(({ bankBic }) => bankBic && formatBic(bankBic) === bic.slice(0, 8));
}
