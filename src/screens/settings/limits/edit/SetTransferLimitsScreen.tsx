/*
 * Lets the customer edit the two limits of a local transfer in turn, under a toggle that swaps the
 * category handed to the shared edit screen. The loaded limits and the payment in the props choose
 * the first tab, which then lives in state. When an edit is done, the other limit is opened if it
 * still holds the payment back, and otherwise the screen closes.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { commonTabOptionConfig, TapToggle } from '#/components/toggle/TapToggle';
import { TransactionLimitCategory } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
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

  // Worked out on each render, so it follows the limits as they are now and not as they were when
  // the screen opened.
  const tooLow = data && findLimitInTheWay(data.limits, props);
  // State may be set while rendering only because the check on category stops it after the first
  // time. Waiting for isLoading to end keeps the choice from resting on limits that are still
  // being fetched, and later data no longer moves the tab.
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
          optionContentStyle={styles.option}
        />
      }
      onDone={() => (tooLow && tooLow !== shown ? setCategory(tooLow) : close())}
    />
  );
}

// Both names fit on a narrow phone, also in larger letters.
const styles = StyleSheet.create({ option: { paddingHorizontal: Spacings.M } });
