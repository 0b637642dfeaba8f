import { View } from 'react-native';
import { FOR_TWO_ANSWERS, useBriefWait } from '#/components/hooks/useBriefWait';
import { useLateModule } from '#/components/hooks/useLateModule';
import { afterPaint } from '#/platform/frame/afterPaint';
import { WALLET_REST_HEIGHT, walletPlace } from './cardGeometry';
import { FeatureCardWalletLoading } from './FeatureCardWalletLoading';

const load = () => afterPaint().then(() => import('./DashboardWallet'));

/**
 * The cards and their queries come after the accounts. Their place is kept meanwhile. Accounts that the bank can't read
 * keep nobody from their card.
 */
export function LateWallet({ isWanted }: { isWanted: boolean }) {
  const isWaiting = useBriefWait(!isWanted, FOR_TWO_ANSWERS);
  const late = useLateModule(load, !isWaiting);
  if (late) return <late.DashboardWallet />;
  return (
    <View style={walletPlace}>
      <FeatureCardWalletLoading dragging={false} height={WALLET_REST_HEIGHT} />
    </View>
  );
}
