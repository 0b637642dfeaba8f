import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { getInvestmentAccount, getInvestmentPermissions } from '#/store/investments/accountState';

/** A link or an activity opens a product without the hub, which otherwise reads what the customer may trade. */
export function useKnownInvestmentAccount() {
  const dispatch = useTypedDispatch();
  const { accountId, permissionBlocks } = useTypedSelector((state) => state.investments);
  useEffectOnce(() => {
    if (!accountId) void dispatch(getInvestmentAccount());
    if (!permissionBlocks) void dispatch(getInvestmentPermissions());
  });
}
