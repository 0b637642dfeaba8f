/*
 * Runs the unlocking of a limit from the question to the way back. `askToConfirm` shows the amount
 * and holds the `send` that does the work; `change` is tied to the query of limits and gets both
 * the mutation and a way to read its result from that query. A missing `option` stands for the
 * basic limit throughout, and a given one for the additional limit.
 */
import '#/domain/payments/sameNameLimit/texts';
import { useConfirmedChange } from '#/components/keyValueMenu/useConfirmedChange';
import { amountWithCurrency } from '#/components/numbers/money';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { SameNameLimitOption } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { useListChange } from '#/domain/payments/rules/useListChange';
import {
  SameNameTransferLimitsDocument,
  UnlockSameNameLimitDocument,
} from '#/domain/payments/sameNameLimit/sameNameLimit.generated';
import './texts';

/** Asks, unlocks and goes back to the list of limits. The screen renders `changeModals`. */
export function useUnlockSameNameLimit() {
  const t = useTranslation();
  const { change } = useListChange(SameNameTransferLimitsDocument);
  const { askToConfirm, changeModals } = useConfirmedChange();

  // `amount` is for display and is not sent: the mutation gets `option` alone. For the basic limit
  // that is undefined, which JSON leaves out of the request.
  const unlock = (amount: number, option?: SameNameLimitOption) =>
    askToConfirm({
      title: t('payment.sameNameTransfer.confirm'),
      cancelLabel: t('common.cta.cancel'),
      keyValues: [
        {
          keyTitle: t(`payment.sameNameTransfer.${option ? 'additional' : 'basic'}.title`),
          value: amountWithCurrency(amount, 'HKD'),
        },
      ],
      send: () =>
        change({
          failure: 'No answer to the unlocking',
          send: async () =>
            (await apolloClient.mutate({ mutation: UnlockSameNameLimitDocument, variables: { option } })).data
              ?.unlockSameNameLimit,
          // Looks at the same limit that was asked for. `|| undefined` turns a limit that is still
          // locked into the same answer as a missing one, so `true` is the one value that reports
          // success.
          readBack: ({ sameNameTransferLimits }) =>
            sameNameTransferLimits?.[option ? 'additional' : 'basic'].isUnlocked || undefined,
        }),
      success: { title: t('payment.sameNameTransfer.success'), onClose: NavigationService.goBack },
    });

  return { unlock, changeModals };
}
