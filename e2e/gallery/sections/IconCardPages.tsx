/*
 * Shows the same scrolling icon page in two set-ups, one with a gradient, bottom content and pull
 * to refresh, the other plain with its lower part hidden and an icon that can be pressed. Both
 * share one back button and one body, so what differs on screen comes from the page's own props.
 * All handlers do nothing.
 */
import { View } from 'react-native';
import { IconCardScrollPage } from '#/components/iconCardPage/IconCardScrollPage';
import { InfoRowList } from '#/components/infoRow/InfoRowList';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Specimen, useSample } from '../Specimen';

export function IconCardPages() {
  const sample = useSample();
  // The const assertion keeps icon as the literal 'chevronBack'; without it the type would widen
  // to string and no longer fit a prop that accepts only known icon names.
  const back = { icon: 'chevronBack', onPress: () => {} } as const;
  // A React element is only a description, so the same one can be placed in both pages and each
  // mounts its own copy. Note the nesting in rows: the outer array holds a single inner array, and
  // that one holds the five month rows.
  const body = (
    <View style={{ paddingHorizontal: Spacings.L }}>
      <Text type="Label1LightGrey700" textAlign="center">
        {sample('Balance', '結餘')}
      </Text>
      <Text type="H2BoldBlack" textAlign="center" mb="M">
        100,000.00 HKD
      </Text>
      <InfoRowList
        rows={[
          [1, 2, 3, 4, 5].map((month) => ({
            label: sample(`Month ${month}`, `第 ${month} 個月`),
            value: '300.00 HKD',
          })),
        ]}
      />
    </View>
  );

  return (
    <>
      <Specimen name="IconCardScrollPage, gradient" height={420}>
        <IconCardScrollPage
          gradient={Gradients.Main.BrandDebit}
          topNavBar={{ theme: 'light', leftComponent: back, centerComponent: sample('Time deposit', '定期存款') }}
          icon={{ iconComponent: 'timer', backgroundColor: Colors.Primary.black, borderColor: Colors.Primary.white }}
          bottomContent={
            <Text type="Label2LightGrey700" textAlign="center" m="L">
              {sample('Interest is paid at maturity.', '利息於到期日支付。')}
            </Text>
          }
          pullToRefreshProps={{ isRefetching: false, refetchQueries: async () => {} }}
        >
          {body}
        </IconCardScrollPage>
      </Specimen>
      <Specimen name="IconCardScrollPage, plain" height={420}>
        <IconCardScrollPage
          hideLowerPart
          topNavBar={{ leftComponent: back, centerComponent: sample('Main account', '主要戶口') }}
          icon={{
            iconComponent: 'edit',
            backgroundColor: Colors.Primary.brand,
            // Having a press handler makes the picture a control, and a picture has no text for a
            // screen reader to speak, so the label goes with it.
            onPress: () => {},
            accessibilityLabel: sample('Change the picture', '更改圖片'),
          }}
        >
          {body}
        </IconCardScrollPage>
      </Specimen>
    </>
  );
}
