/*
 * Loads one remittance and lays out its details as two groups of labelled rows, the money first
 * and the recipient second. The text modules are imported for their effect, since the labels used
 * here are defined in them.
 */
import './texts';
import '../texts';
import '#/domain/activities/detail/texts';
import type { InfoRowProps } from '#/components/infoRow/InfoRow';
import { amountWithCurrency } from '#/components/numbers/money';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import { describeRate } from '../quote/Flow';
import { processRemitTransferData } from '../requirements/requirementRows';
import { useRequirementLanguage } from '../requirements/useRequirements';
import { type GetRemittanceQuery, useGetRemittanceQuery } from './progress.generated';

export type Remittance = NonNullable<GetRemittanceQuery['remittance']>;

/** By its transaction's id or its activity's. */
export function useRemittance(id: string | undefined) {
  const language = useRequirementLanguage();
  // Without an id the query is skipped, so the empty string is there only to satisfy the
  // variables' type. The network is asked on each load because the status moves on while the money
  // is under way.
  const query = useGetRemittanceQuery({
    variables: { id: id ?? '', language },
    skip: !id,
    fetchPolicy: 'network-only',
  });
  return useQueryState(query, (data) => data.remittance);
}

export function useRemittanceRows(remittance: Remittance | null | undefined): InfoRowProps[][] {
  const t = useTranslation();
  const dt = useDynamicTranslation();
  // This has to stay below the hooks, because React needs the same hook calls in each render, with
  // or without a remittance.
  if (!remittance) return [];
  const { sourceCurrency, targetCurrency, status } = remittance;
  // In these three states the recipient doesn't have the money, so the label must not say that
  // they get it.
  const isReturned = status === 'REFUNDED' || status === 'CANCELLED' || status === 'FAILED';
  // The fee is shown in the source currency, as the customer pays it. The rows that the
  // destination requires follow the fixed ones in the second group, so their number can vary.
  return [
    [
      { label: t('remit.field.youSend'), value: amountWithCurrency(remittance.sourceAmount, sourceCurrency) },
      { label: t('remit.field.fees'), value: amountWithCurrency(remittance.feeAmount, sourceCurrency) },
      { label: t('payment.fx.info.rate'), value: describeRate(remittance) },
      {
        label: t(isReturned ? 'remit.progress.wasToGet' : 'remit.field.theyGet'),
        value: amountWithCurrency(remittance.targetAmount, targetCurrency),
      },
    ],
    [
      { label: t('remit.field.recipient'), value: remittance.recipientName },
      { label: t('remit.progress.recipientAccount'), value: remittance.accountSummary },
      ...processRemitTransferData(dt, remittance.fields, remittance.values),
    ],
  ];
}
