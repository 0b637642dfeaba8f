import { Decimal } from 'decimal.js';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { openTransferLimits } from '#/domain/payments/limits/openTransferLimits';
import type { LimitRecord } from '#/domain/payments/limits/useTransactionLimits';

type Limits = LimitRecord & { overseasTransferLimits: LimitRecord };

export type LimitStop = 'noOverseaLimit' | 'maxLimit' | 'dailyLimit' | 'overseaLimit';

/** A limit that is spent to the last dollar stops too. */
export function findLimitStop(
  { overseasTransferLimits: oversea, ...local }: Limits,
  hasSetLocalLimit: boolean,
): LimitStop | undefined {
  if (!hasSetLocalLimit) return 'overseaLimit';
  if (oversea.dailyLimit === 0) return 'noOverseaLimit';
  if (local.spent >= local.maxLimit) return 'maxLimit';
  if (local.spent >= local.dailyLimit) return 'dailyLimit';
  if (oversea.spent < oversea.dailyLimit) return undefined;
  return oversea.spent >= oversea.maxLimit ? 'maxLimit' : 'overseaLimit';
}

/** What is spent today says nothing about the days of an instruction. */
export const limitsOfLaterDays = <Some extends Limits>(limits: Some): Some => ({
  ...limits,
  spent: 0,
  overseasTransferLimits: { ...limits.overseasTransferLimits, spent: 0 },
});

export const openOverseaLimit = (amountToTransfer?: number) =>
  NavigationService.navigateWithParams(Routes.SetTransactionLimitModal, {
    screen: 'SetOverseasTransferLimit',
    params: { amountToTransfer },
  });

/** Money for abroad counts against both limits, so this opens the one that leaves less. */
export function openExceededLimit(
  { overseasTransferLimits: oversea, ...local }: Limits,
  amountToTransfer?: number,
): void {
  const left = ({ dailyLimit, spent }: LimitRecord) => Decimal.sub(dailyLimit, spent);
  if (local.dailyLimit === 0 || left(local).lt(left(oversea)))
    openTransferLimits({ amountToTransfer, isRegisteredPayee: true });
  else openOverseaLimit(amountToTransfer);
}
