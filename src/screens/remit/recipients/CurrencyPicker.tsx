import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Flag } from '#/components/cornerIcon/Flag';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Divider } from '#/designKit/divider/Divider';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useGetCurrencyLabel } from '#/domain/accounts/data/currencyTexts';

const FLAG_SIZE = 40;

function CurrencyListItem({ currencyCode, onPress }: { currencyCode: CurrencyCode; onPress: () => void }) {
  const getCurrencyLabel = useGetCurrencyLabel();
  return (
    <PressableOpacity viewStyle={styles.row} onPress={onPress}>
      <Flag currency={currencyCode} size={FLAG_SIZE} />
      <View style={styles.name}>
        <Text type="Label1LightBlack">{getCurrencyLabel(currencyCode)}</Text>
      </View>
      <Text type="Label1MediumGrey700">{currencyCode}</Text>
    </PressableOpacity>
  );
}

type Props = {
  title: string;
  isVisible: boolean;
  hide: () => void;
  onPress: (currencyCode: CurrencyCode) => void;
  currencies: readonly CurrencyCode[];
};

export function CurrencyPicker({ title, isVisible, hide, onPress, currencies }: Props) {
  return (
    <ScrollViewDrawer title={title} isVisible={isVisible} onDismiss={hide} onBackButtonPress={hide}>
      {currencies.map((code, position) => (
        <Fragment key={code}>
          {position > 0 && <Divider mx="L" />}
          <CurrencyListItem
            currencyCode={code}
            onPress={() => {
              onPress(code);
              hide();
            }}
          />
        </Fragment>
      ))}
    </ScrollViewDrawer>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.M,
    marginHorizontal: Spacings.L,
    paddingVertical: Spacings.SM,
  },
  name: { flex: 1 },
});
