/*
 * Lays out a trade screen: a transparent navigation bar with a back button, and below it a
 * scrolling input template that shows the centred fund name and subtitle above the caller's
 * children. The frame holds no state. The button and the optional footer wrapper pass straight
 * through to the template.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ButtonRecord } from '#/designKit/button/types';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { type FooterWrapperOptions, UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';

/**
 * A prop added here that the component does not destructure ends up on UserInputTemplate through
 * the rest spread.
 */
type Props = {
  title: string;
  fundName: string;
  /** Under the name: the share class and its price. */
  subtitle: string;
  primaryBtn: ButtonRecord;
  /** Returns what stands in the footer's place. */
  renderFooterWrapper?: (options: FooterWrapperOptions) => ReactNode;
  children: ReactNode;
};

/** The frame of the screens on which a fund is bought and sold. */
export function FundTradeScreenTemplate({ title, fundName, subtitle, children, ...template }: Props) {
  // With taps set to "handled", a press on a control inside the scroll view works while the
  // keyboard is open, instead of merely closing it.
  return (
    <View style={styles.page}>
      <TopNavBar isTransparent leftComponent={BackButtonProps} centerComponent={title} />
      <UserInputTemplate
        {...template}
        keyboardAwareScrollViewEnabled
        keyboardShouldPersistTaps="handled"
        keyboardAvoidingViewStyle={styles.page}
        isFooterBlurred={false}
        footerFallbackBackgroundColor={Colors.Supporting.background}
      >
        <View style={styles.content}>
          <View>
            <Text type="H4MediumBlack" textAlign="center">
              {fundName}
            </Text>
            <Text type="Label2LightGrey700" textAlign="center">
              {subtitle}
            </Text>
          </View>
          {children}
        </View>
      </UserInputTemplate>
    </View>
  );
}

/**
 * The page style serves both the outer view and the keyboard avoiding view, so both fill the
 * height on the same background.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Supporting.background },
  content: { gap: Spacings.L, paddingVertical: Spacings.M, paddingHorizontal: Spacings.L },
});
