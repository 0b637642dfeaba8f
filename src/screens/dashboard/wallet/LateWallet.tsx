import { View } from 'react-native';
import { useLateModule } from '#/components/hooks/useLateModule';
import { useDashboard } from '#/screens/dashboard/home/useDashboard';
import { WALLET_REST_HEIGHT, walletPlace } from './cardGeometry';
import { FeatureCardWalletLoading } from './FeatureCardWalletLoading';

const load = () => import('./DashboardWallet');

/** The cards and their queries come after the balance. Their place is kept meanwhile. */
export function LateWallet() {
  const { isLoading } = useDashboard();
  const late = useLateModule(load, !isLoading);
  if (late) return <late.DashboardWallet />;
  return (
    <View style={walletPlace}>
      <FeatureCardWalletLoading dragging={false} height={WALLET_REST_HEIGHT} />
    </View>
  );
}
