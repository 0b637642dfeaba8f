import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { AccountInformationItem } from './AccountInformationItem';
import { type ConsentEntry, navigateToDetailsScreen } from './consentEntries';

const SeparatorWithHorizontalMargin = () => <Divider mx="L" />;

export function ConsentList({ title, entries }: { title: string; entries: readonly ConsentEntry[] }) {
  if (entries.length === 0) return null;
  return (
    <View>
      <View style={styles.band}>
        <View style={styles.title}>
          <Text type="H4BoldBlack" role="heading">
            {title}
          </Text>
        </View>
        <Text type="Label1LightGrey700">{entries.length}</Text>
      </View>
      <View style={styles.card}>
        {entries.map((entry, position) => (
          <Fragment key={entry.consentId}>
            {position > 0 && <SeparatorWithHorizontalMargin />}
            <AccountInformationItem
              clientName={entry.name}
              bankCode={entry.bankCode}
              expiryDate={entry.expiryDate}
              isConsumer={entry.isConsumer}
              onPress={() => navigateToDetailsScreen(entry)}
            />
          </Fragment>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { flexDirection: 'row', alignItems: 'center', paddingBottom: Spacings.S },
  title: { flex: 2 },
  card: { overflow: 'hidden', borderRadius: Theme.borderRadius.xl, backgroundColor: Colors.Primary.white },
});
