import { useNow } from '#/components/dates/useNow';
import '#/domain/activities/detail/texts';
import '#/domain/investments/texts';
import '#/domain/investments/orders/orderTexts';
import '#/domain/funds/scheduleTexts';
import { useState, useTransition } from 'react';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { isFuture } from '#/components/dates/comparisons';
import type { InfoRowProps } from '#/components/infoRow/InfoRow';
import { config } from '#/core/config/config';
import {
  ActivityStatus,
  MutualFundCorePortfolioInstructionType as CoreInstruction,
  MutualFundOrderSide,
  MutualFundOrderTriggeredType,
} from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { formatOrderTradingDate } from '#/domain/funds/fundFigures';
import { MutualFundOrderInstruction } from '#/domain/funds/MutualFundOrderInstruction';
import { isFullOrderSchedule } from '#/domain/funds/orderSchedule';

type Trigger = MutualFundOrderTriggeredType | null | undefined;

export function getFundActivityInstruction(
  side: MutualFundOrderSide | null | undefined,
  triggeredType?: Trigger,
): MutualFundOrderInstruction | null {
  if (side === MutualFundOrderSide.Buy) {
    return triggeredType === MutualFundOrderTriggeredType.RecurringRule
      ? MutualFundOrderInstruction.RecurringBuy
      : MutualFundOrderInstruction.Buy;
  }
  return side === MutualFundOrderSide.Sell ? MutualFundOrderInstruction.Sell : null;
}

export function getCorePortfolioActivityInstruction(
  instruction: CoreInstruction | null | undefined,
  triggeredType?: Trigger,
): MutualFundOrderInstruction | null {
  if (instruction === CoreInstruction.Rebalance) return MutualFundOrderInstruction.Rebalance;
  const sides = { [CoreInstruction.Buy]: MutualFundOrderSide.Buy, [CoreInstruction.Sell]: MutualFundOrderSide.Sell };
  return getFundActivityInstruction(instruction && sides[instruction], triggeredType);
}

const INSTRUCTION_TEXTS = {
  [MutualFundOrderInstruction.Buy]: 'investments.order.instruction.buy',
  [MutualFundOrderInstruction.RecurringBuy]: 'investments.order.instruction.recurringBuy',
  [MutualFundOrderInstruction.Sell]: 'investments.order.instruction.sell',
  [MutualFundOrderInstruction.Rebalance]: 'transactions.activityDetail.corePortfolio.instruction.rebalance',
} as const;

export const getFundInstructionText = (instruction: MutualFundOrderInstruction | null): TextKey =>
  instruction ? INSTRUCTION_TEXTS[instruction] : 'investments.unknown';

type Schedule = { placementDate?: string | null; executionDate?: string | null; settlementDate?: string | null };

export function useOrderScheduleInfoRows(
  { placementDate, executionDate, settlementDate }: Schedule,
  onShowMoreInfo: (titleKey: TextKey, descriptionKey: TextKey) => void,
): InfoRowProps[] {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const schedule = { placementTime: placementDate, executionDate, settlementDate };
  if (!isFullOrderSchedule(schedule)) return [];

  const rows = [
    ['orderPlacement', schedule.placementTime, 'mutualFunds.trade.rule.order.placement.description'],
    ['orderExecution', schedule.executionDate, 'mutualFunds.trade.rule.order.execution.description'],
    ['orderSettlement', schedule.settlementDate, 'mutualFunds.trade.rule.order.settlement.description'],
  ] as const;
  return rows.map(([name, date, descriptionKey]) => {
    const labelKey = `transactions.activityDetail.mutualFundTradeOrder.fields.${name}` as const;
    return {
      label: t(labelKey),
      value: formatOrderTradingDate(date, dates),
      onInfoPress: () => onShowMoreInfo(labelKey, descriptionKey),
    };
  });
}

type MoreInfo = { titleKey: TextKey; descriptionKey: TextKey };

/** The explanation behind a row. */
export function useRowMoreInfo() {
  const [moreInfoText, setMoreInfoText] = useState<MoreInfo>({
    titleKey: 'investments.unknown',
    descriptionKey: 'investments.unknown',
  });
  const moreInfoModal = useIsVisible();
  const [, startTransition] = useTransition();

  function onShowMoreInfo(titleKey: TextKey, descriptionKey: TextKey) {
    setMoreInfoText({ titleKey, descriptionKey });
    startTransition(() => moreInfoModal.show());
  }
  return { moreInfoText, moreInfoModal, onShowMoreInfo };
}

/** Until the fund house gets it. The button goes as the moment passes. */
export function useIsFundOrderCancellable(status: ActivityStatus, cutOffTime: string | null | undefined): boolean {
  const now = useNow(cutOffTime);
  const isBeforeCutOff = !cutOffTime || isFuture(cutOffTime, now);
  return config.mutualFunds.enableCancelOrder && status === ActivityStatus.OpenOrder && isBeforeCutOff;
}
