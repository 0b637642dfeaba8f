import { useState } from 'react';
import { commonTabOptionConfig, TapToggle } from '#/components/toggle/TapToggle';
import { TransactionLimitCategory } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { useCategoryLimits } from '../useCategoryLimits';
import { findLimitInTheWay } from './limitMessages';
import type { LimitScreenProps } from './SetTransactionLimitScreen';
import { SetTransactionLimitScreen } from './SetTransactionLimitScreen';
import '../texts';

const CATEGORIES = [TransactionLimitCategory.LocalTransfer, TransactionLimitCategory.NonRegisteredPayee] as const;
type Category = (typeof CATEGORIES)[number];

/** Both limits of a local transfer, beginning with the one that holds the waiting payment back. */
export function SetTransferLimitsScreen(props: LimitScreenProps) {
  const t = useTranslation();
  const { data, isLoading } = useCategoryLimits();
  const [category, setCategory] = useState<Category>();
  const close = props.onCancelClose ?? NavigationService.goBack;

  const tooLow = data && findLimitInTheWay(data.limits, props);
  if (!category && data && !isLoading) setCategory(tooLow ?? TransactionLimitCategory.LocalTransfer);
  const shown = category ?? TransactionLimitCategory.LocalTransfer;

  return (
    <SetTransactionLimitScreen
      {...props}
      category={shown}
      amountToTransfer={
        shown === TransactionLimitCategory.NonRegisteredPayee && props.isRegisteredPayee
          ? undefined
          : props.amountToTransfer
      }
      header={
        <TapToggle
          options={CATEGORIES.map((key) => ({ ...commonTabOptionConfig, key, label: t(`settings.limits.tab.${key}`) }))}
          selectedKey={shown}
          onPressTap={setCategory}
        />
      }
      onDone={() => (tooLow && tooLow !== shown ? setCategory(tooLow) : close())}
    />
  );
}
