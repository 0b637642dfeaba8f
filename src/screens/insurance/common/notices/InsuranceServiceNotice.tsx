import { StyleSheet, View } from 'react-native';
import { dynamicContainer } from '#/components/gradientShapes/CircleView';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useTyphoonAlertNotice } from './useTyphoonAlertNotice';

export function InsuranceServiceNotice({ title, description }: { title: string; description: string }) {
  return (
    <InsightsBox isVisible hasPointer={false} type="yellow" borderRadius={Spacings.L} containerStyle={styles.box}>
      <View style={styles.row}>
        <View style={dynamicContainer(Spacings.L)}>
          <Icon name="errorCircle" size={Spacings.L} />
        </View>
        <View style={styles.title}>
          <Text type="Label1BoldBlack">{title}</Text>
        </View>
      </View>
      <Text type="Label2LightBlack" ml={Spacings.L + Spacings.S}>
        {description}
      </Text>
    </InsightsBox>
  );
}

export function TyphoonAlertNotice() {
  const { data } = useTyphoonAlertNotice();
  return data ? <InsuranceServiceNotice title={data.title ?? ''} description={data.content ?? ''} /> : null;
}

const styles = StyleSheet.create({
  box: {
    marginVertical: Spacings.M,
    borderRadius: Spacings.L,
    borderWidth: 1,
    borderColor: Colors.SpendingCategories.CashAdvance,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  title: { flex: 1 },
});
