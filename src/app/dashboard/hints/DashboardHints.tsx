import { use } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Spacings } from '#/designKit/theme/Spacings';
import { DashboardContext } from '#/domain/notifications/notices/DashboardContext';
import { useSideMargin } from '../home/useSideMargin';
import { CreditBlocked } from './CreditBlocked';
import { CreditClosedTooltip } from './CreditClosedTooltip';
import { CreditInsightsBox } from './CreditInsightsBox';
import { HintsContext } from './HintsContext';
import { InsuranceInsightsBox } from './InsuranceInsightsBox';
import { MCVSameNameTransferInsightBox } from './MCVSameNameTransferInsightBox';
import { OverdueLoanReminder } from './OverdueLoanReminder';
import { PaymentReminder } from './PaymentReminder';
import { useHints } from './useHints';
import type { HintsPlace } from './useHintsPlace';
import { ZephyrInsightsBox } from './ZephyrInsightsBox';

/** Named here, so that their code is ready while the home screen still waits for its answers. */
const HINTS = {
  CreditBlocked,
  PaymentReminder,
  OverdueLoanReminder,
  InsuranceInsightsBox,
  MCVSameNameTransferInsightBox,
  CreditInsightsBox,
  CreditClosedTooltip,
  ZephyrInsightsBox,
};

type Props = { place: HintsPlace | undefined };

export const DashboardHints = ({ place }: Props) =>
  place === 'belowAccounts' ? null : <HintsAboveAccounts isShown={place !== undefined} />;

function HintsAboveAccounts({ isShown }: { isShown: boolean }) {
  // What the phone has stored about them is read before they are drawn, or they would come and go.
  const hints = useHints();
  const marginHorizontal = useSideMargin();
  return isShown ? <DashboardHintsComponent hints={hints} style={{ marginHorizontal }} /> : null;
}

/** Below the accounts, for hints that came after them. */
export const LateDashboardHints = ({ place }: Props) => (place === 'belowAccounts' ? <HintsBelowAccounts /> : null);

const HintsBelowAccounts = () => <DashboardHintsComponent hints={useHints()} style={styles.late} />;

/** Nothing shows while the tutorial speaks. The room is kept, or the home screen would jump behind it. */
function DashboardHintsComponent({ hints, style }: { hints: ReturnType<typeof useHints>; style: ViewStyle }) {
  const { showTooltip } = use(DashboardContext);
  return (
    <HintsContext value={hints}>
      <View aria-hidden={showTooltip} style={[style, showTooltip && styles.silent]}>
        {Object.entries(HINTS).map(([name, Hint]) => (
          <Hint key={name} />
        ))}
      </View>
    </HintsContext>
  );
}

const styles = StyleSheet.create({
  // Each hint brings the distance above it.
  late: { marginTop: -Spacings.SM },
  silent: { opacity: 0, pointerEvents: 'none' },
});
