/*
 * Hands a gain or loss and its percentage to the shared delta label, with font and triangle fixed.
 */
import { DeltaLabel } from '../../../common/DeltaLabel';

type Props = { profitLoss: number; percentage: number };

export function ProfitLossValueField({ profitLoss, percentage }: Props) {
  return <DeltaLabel delta={profitLoss} deltaPercentage={percentage} fontType="Label1BoldGrey700" showDeltaTriangle />;
}
