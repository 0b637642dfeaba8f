import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import type { BillMerchant } from '#/domain/bills/merchants/merchantTerms';
import { useBillMerchants } from '#/domain/bills/merchants/useBillMerchants';
import { TransitionTypes } from '../flow/billPaymentFlow';
import { chooseMerchant, moveToNextStep, selectBillPayment, setData } from '../flow/billPaymentSlice';
import { MerchantList } from '../merchants/MerchantList';

export function ChooseMerchant() {
  const dispatch = useTypedDispatch();
  const { data } = useTypedSelector(selectBillPayment);
  const { merchants, hasError, refetch } = useBillMerchants();

  function choose(merchant: BillMerchant) {
    dispatch(chooseMerchant(merchant));
    dispatch(moveToNextStep(TransitionTypes.NEXT));
  }

  if (!merchants) return hasError ? <FullscreenError refetch={refetch} /> : <FullscreenLoadingWheel />;
  return (
    <MerchantList
      merchants={merchants}
      selectedMerchant={data.merchant}
      searchBar={{ value: data.searchInput, onSearchInputChange: (text) => dispatch(setData('searchInput', text)) }}
      onPressMerchant={choose}
    />
  );
}
