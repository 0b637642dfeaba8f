import { Decimal } from 'decimal.js';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import type { LimitRecord } from '#/domain/payments/limits/useTransactionLimits';

type Limits = LimitRecord & { overseasTransferLimits: LimitRecord };

export type LimitStop = 'noOverseaLimit' | 'noLocalLimit' | 'maxLimit' | 'dailyLimit' | 'overseaLimit';

/** A limit that is spent to the last dollar stops too. Where the bank allows no more, raising the other is no help. */
export function findLimitStop(
  { overseasTransferLimits: oversea, ...local }: Limits,
  hasSetLocalLimit: boolean,
): LimitStop | undefined {
  if (!hasSetLocalLimit) return 'noLocalLimit';
  if (oversea.dailyLimit === 0) return 'noOverseaLimit';
  if (local.spent >= local.maxLimit || oversea.spent >= oversea.maxLimit) return 'maxLimit';
  if (local.spent >= local.dailyLimit) return 'dailyLimit';
  return oversea.spent >= oversea.dailyLimit ? 'overseaLimit' : undefined;
}

/** What is spent today says nothing about the days of an instruction. */
export const limitsOfLaterDays = <Some extends Limits>(limits: Some): Some => ({
  ...limits,
  spent: 0,
  overseasTransferLimits: { ...limits.overseasTransferLimits, spent: 0 },
});

type Need = {
  /** In Hong Kong dollars. Without it, a limit is in the way once it is used up. */
  amountToTransfer?: number;
  isLater?: boolean;
  /** Once the last of them has been raised. */
  onRaised?: () => void;
};

function openLimit(
  screen: 'SetLocalTransferLimit' | 'SetOverseasTransferLimit',
  { amountToTransfer, isLater }: Need,
  onSuccessClose?: () => void,
): void {
  NavigationService.navigateWithParams(Routes.SetTransactionLimitModal, {
    screen,
    params: { amountToTransfer, paymentFlow: isLater ? 'FUTURE_PAYMENT' : 'PAYMENT', onSuccessClose },
  });
}

export const openOverseaLimit = (need: Need = {}) => openLimit('SetOverseasTransferLimit', need, need.onRaised);

/** Money for abroad counts against both limits, so this opens each that is in the way, one after the other. */
export function openExceededLimits({ overseasTransferLimits: oversea, ...local }: Limits, need: Need = {}): void {
  const isInTheWay = ({ dailyLimit, spent }: LimitRecord) => {
    const left = Decimal.sub(dailyLimit, spent);
    return left.lte(0) || left.lt(need.amountToTransfer ?? 0);
  };
  const openOversea = () => openOverseaLimit(need);
  if (isInTheWay(local)) openLimit('SetLocalTransferLimit', need, isInTheWay(oversea) ? openOversea : need.onRaised);
  else openOversea();
}
