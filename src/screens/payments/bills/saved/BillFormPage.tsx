import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { ActivityIcon } from '#/screens/activity/rows/ActivityIcon';
import { StepTemplate } from '#/screens/payments/transfer/flow/StepTemplate';
import { MerchantIcon } from '../merchants/MerchantIcon';
import type { BillMerchant } from '../merchants/merchantTerms';

type Props = Pick<ComponentProps<typeof StepTemplate>, 'primaryBtn'> & {
  title: string;
  merchant: BillMerchant | undefined;
  children: ReactNode;
};

export function BillFormPage({ title, merchant, primaryBtn, children }: Props) {
  return (
    <View style={styles.page}>
      <TopNavBar isTransparent leftComponent={BackButtonProps} centerComponent={title} />
      <StepTemplate primaryBtn={primaryBtn}>
        <View style={styles.icon}>
          {merchant ? (
            <MerchantIcon merchant={merchant} size="LG" />
          ) : (
            <ActivityIcon categoryId="BillsUtilities" size="LG" />
          )}
        </View>
        {children}
      </StepTemplate>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Supporting.background },
  icon: { alignSelf: 'center' },
});
