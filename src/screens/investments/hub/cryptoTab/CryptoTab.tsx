import { StyleSheet, View } from 'react-native';
import { Spacings } from '#/designKit/theme/Spacings';
import { TabContainer } from '../frame/TabContainer';
import { CryptoEFTList } from './CryptoEFTList';
import { CryptoLimit } from './CryptoLimit';
import { SpotSection } from './SpotSection';

export function CryptoTab() {
  return (
    <TabContainer tab="Crypto">
      <View style={styles.column}>
        <SpotSection />
        <CryptoEFTList />
        <CryptoLimit />
      </View>
    </TabContainer>
  );
}

const styles = StyleSheet.create({ column: { gap: Spacings.L } });
