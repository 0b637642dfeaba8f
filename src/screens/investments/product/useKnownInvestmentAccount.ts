import { useEffect, useState } from 'react';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useGetCustomerInvestmentAccountQuery } from '#/domain/investments/investmentAccount.generated';
import { isActiveInvestmentAccountStatus } from '#/domain/investments/isActiveInvestmentAccountStatus';
import { adoptInvestmentAccountOfHome, getInvestmentAccount, getInvestmentPermissions } from '../state/accountState';

/**
 * A link or an activity opens a product without the hub, which otherwise reads what the customer may trade.
 * Says whether the account is known by now, or has been asked for in vain.
 */
export function useKnownInvestmentAccount(): boolean {
  const dispatch = useTypedDispatch();
  const { accountId, permissionBlocks } = useTypedSelector((state) => state.investments);
  const [hasAsked, setHasAsked] = useState(false);
  useEffectOnce(() => {
    if (!accountId) void dispatch(getInvestmentAccount()).then(() => setHasAsked(true));
    if (!permissionBlocks) void dispatch(getInvestmentPermissions());
  });

  // An account that could not be read counts as none, until the home screen's reading or a later one tells of it.
  const { data } = useGetCustomerInvestmentAccountQuery({ skip: !hasAsked || accountId !== null });
  useEffect(() => {
    if (data) dispatch(adoptInvestmentAccountOfHome());
  }, [data, dispatch]);

  return hasAsked || accountId !== null;
}

/** An activity leads to its product also after the account has been closed. `isKnown` is the answer from above. */
export const useHasNoInvestmentAccount = (isKnown: boolean): boolean =>
  useTypedSelector(
    ({ investments }) =>
      isKnown && !investments.errorMessage && !isActiveInvestmentAccountStatus(investments.accountStatus),
  );
