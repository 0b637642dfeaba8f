/*
 * Reshapes the server's answers about offers and debts for the loan screens. Null becomes
 * undefined in the optional fields, status strings become enum values, and each debt line gets its
 * lender's name from the lists of banks and merchants. The exported types are derived from the
 * mappers, so a changed mapping reaches the screens as a type change.
 */
import { mapStringToEnum } from '#/components/strings/mapStringToEnum';
import type { GetBillPaymentMerchantsQuery } from '#/domain/bills/merchants/merchants.generated';
import type { PersonalLoanOfferTermsFragment } from '../application/application.generated';
import type { GetBanksQuery } from '../common/banks.generated';
import {
  PersonalLoanOfferClosureReason,
  PersonalLoanOfferOrigin,
  PersonalLoanOfferStatus,
} from '../common/personalLoanEnums';
import { mapPersonalLoanTypeFromGQL } from '../common/personalLoanTypeMappers';
import type { PersonalLoanLinesToConsolidateQuery, PersonalLoanOfferQuery } from './offer.generated';

export function mapPersonalLoanOffer(offer: PersonalLoanOfferTermsFragment | null | undefined) {
  if (!offer) return undefined;
  return {
    offerId: offer.offerId ?? undefined,
    loanType: mapPersonalLoanTypeFromGQL(offer.loanType),
    origin: mapStringToEnum(offer.origin, PersonalLoanOfferOrigin),
    tenor: offer.tenor,
    principalAmount: offer.principalAmount,
    status: mapStringToEnum(offer.status, PersonalLoanOfferStatus),
    activeAt: offer.activeAt ?? undefined,
    closureReason: mapStringToEnum(offer.closureReason, PersonalLoanOfferClosureReason),
    previousOfferId: offer.previousOfferId ?? undefined,
    createdAt: offer.createdAt,
    updatedAt: offer.updatedAt ?? undefined,
  };
}

/**
 * Without a response or its terms there is no offer at all, so whoever receives one can rely on
 * its terms. The review screen shows its error page for undefined once loading is over.
 */
export function mapPersonalLoanOfferResponse({ personalLoanOffer: response }: PersonalLoanOfferQuery) {
  const terms = mapPersonalLoanOffer(response?.terms);
  if (!response || !terms) return undefined;
  return { terms, pricing: response.pricing, balanceConsolidation: response.balanceConsolidation ?? undefined };
}

export type PersonalLoanOffer = NonNullable<ReturnType<typeof mapPersonalLoanOfferResponse>>;

export const mapPersonalLoanLinesToConsolidate = (
  lines: PersonalLoanLinesToConsolidateQuery['personalLoanLinesToConsolidate']['items'],
  banks: GetBanksQuery['getBanks'],
  merchants: GetBillPaymentMerchantsQuery['billPaymentMerchants'],
) =>
  lines.map(({ id, accountNumber, amount, ...lender }) => {
    // The first bank with the line's code wins.
    const bank = banks.find(({ bankCode }) => bankCode === lender.bankCode);
    const merchant = merchants.find(({ merchantNo }) => merchantNo === lender.merchantNo)?.merchantName;
    // A bank's name is preferred to a merchant's. If neither is found the name stays undefined,
    // and the list shows its general label.
    const name = bank?.bankName ?? merchant?.en;
    // A bank with an English name only, and no matching merchant, gives that English name as
    // nameTC too.
    return { id, accountNumber, amount, name, nameTC: bank?.bankNameTC ?? merchant?.zh ?? name };
  });

export type LineToConsolidate = ReturnType<typeof mapPersonalLoanLinesToConsolidate>[number];
