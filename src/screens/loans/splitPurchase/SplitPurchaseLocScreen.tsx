/*
 * Loads the eligible purchases and starts the split purchase flow once a first reading has
 * arrived. That reading is kept as a fallback and also decides the initial selection. Starting
 * over changes the key of the gate, so React mounts a new one with empty state and a new query.
 */
import { useState } from 'react';
import type { ParamsOf, ScreenProps } from '#/core/navigation/routes';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { useFreshLoanFlow } from '../common/application/useFreshLoanFlow';
import { SplitPurchaseLoc } from './SplitPurchaseLoc';
import { fitsInto } from './selection';
import { useEligiblePurchases } from './useEligiblePurchases';

type Props = { params: ParamsOf<'SplitPurchaseLoc'>; isRepeat: boolean; onStartOver: () => void };

function SplitPurchaseGate({ params, isRepeat, onStartOver }: Props) {
  useFreshLoanFlow();
  const reference = params?.transactionReferenceNumber;
  const purchases = useEligiblePurchases(reference);
  // A later reading that fails must not end the flow.
  const [first, setFirst] = useState(purchases.data);
  // Setting state while rendering makes React render again at once; the check on `first` prevents
  // a loop.
  if (purchases.data && !first) setFirst(purchases.data);

  if (!first) {
    return purchases.hasError ? (
      <FullscreenError withNavbar leftButtonType="close" refetch={purchases.refetch} />
    ) : (
      <FullscreenLoadingWheel withNavbar useCloseButton />
    );
  }
  // The purchase from the route is preselected if it fits the limits on its own. Otherwise
  // `opened` is empty and the promotion is dropped too.
  const opened = first.items.filter(
    (purchase) => purchase.referenceNumber === reference && fitsInto(first, [purchase]),
  );
  return (
    <SplitPurchaseLoc
      purchases={{ ...purchases, data: purchases.data ?? first }}
      initialSelection={opened}
      hasPromotion={Boolean(params?.promotionId) && opened.length > 0}
      skipsIntro={isRepeat}
      onStartOver={onStartOver}
    />
  );
}

export function SplitPurchaseLocScreen({ route }: ScreenProps<'SplitPurchaseLoc'>) {
  const [round, setRound] = useState(0);
  return (
    <SplitPurchaseGate key={round} params={route.params} isRepeat={round > 0} onStartOver={() => setRound(round + 1)} />
  );
}
