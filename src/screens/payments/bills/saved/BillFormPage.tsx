/*
 * Lays out the page shared by adding and editing a saved bill: a title bar, a large icon, the
 * caller's fields and one main button. It holds no state, so the caller decides when the button is
 * enabled and what it does.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { Colors } from '#/designKit/colors/Colors';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { ActivityIcon } from '#/domain/activities/rows/ActivityIcon';
import { MerchantIcon } from '#/domain/bills/merchants/MerchantIcon';
import type { BillMerchant } from '#/domain/bills/merchants/merchantTerms';

/**
 * The button's type is picked from StepTemplate, so a change to its props reaches the callers as a
 * type error.
 */
type Props = Pick<ComponentProps<typeof StepTemplate>, 'primaryBtn'> & {
  title: string;
  /**
   * Undefined until a merchant is chosen. The general bills icon stands in at the same size, so
   * the fields below don't jump when the merchant's own icon replaces it.
   */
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
