import { View } from 'react-native';
import { useLateModule } from '#/components/hooks/useLateModule';
import { afterPaint } from '#/platform/frame/afterPaint';
import { WALLET_REST_HEIGHT, walletPlace } from './cardGeometry';
import { FeatureCardWalletLoading } from './FeatureCardWalletLoading';

const load = () => afterPaint().then(() => import('./DashboardWallet'));

/** The cards and their queries come after the accounts. Their place is kept meanwhile. */
export function LateWallet({ isWanted }: { isWanted: boolean }) {
  const late = useLateModule(load, isWanted);
  if (late) return <late.DashboardWallet />;
  return (
    <View style={walletPlace}>
      <FeatureCardWalletLoading dragging={false} height={WALLET_REST_HEIGHT} />
    </View>
  );
}
