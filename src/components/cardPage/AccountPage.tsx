/*
 * Lays out a page with a transparent bar above a padded column of cards. With at least one button,
 * the column goes into `UserInputTemplate` together with the buttons and the keyboard settings;
 * without one, it goes into a plain `ScrollView`. The column is built once for both branches, so
 * the spacing of the cards is the same in either.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ButtonRecord } from '#/designKit/button/types';
import { Colors } from '#/designKit/colors/Colors';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import type { TopNavBarProps } from '#/designKit/topNavBar/types';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';

type Props = Pick<TopNavBarProps, 'leftComponent' | 'rightComponent'> & {
  title?: string;
  primaryBtn?: ButtonRecord;
  secondaryBtn?: ButtonRecord;
  tertiaryBtn?: ButtonRecord;
  children: ReactNode;
};

/** A bar, a column of cards that scrolls, and the page's buttons under it. */
export function AccountPage({ title, leftComponent = BackButtonProps, rightComponent, children, ...buttons }: Props) {
  // The destructuring leaves just the three button records in `buttons`, so it can be spread whole
  // into the template. When the first button appears or the last one goes, the parent of this
  // column changes its type, so React mounts the cards anew and state held inside them is lost.
  const column = <View style={styles.column}>{children}</View>;
  return (
    <View style={styles.page}>
      <TopNavBar isTransparent leftComponent={leftComponent} centerComponent={title} rightComponent={rightComponent} />
      {buttons.primaryBtn || buttons.secondaryBtn || buttons.tertiaryBtn ? (
        <UserInputTemplate
          {...buttons}
          keyboardAwareScrollViewEnabled
          keyboardShouldPersistTaps="handled"
          keyboardAvoidingViewStyle={styles.page}
          isFooterBlurred={false}
          footerFallbackBackgroundColor={Colors.Supporting.background}
        >
          {column}
        </UserInputTemplate>
      ) : (
        <ScrollView tabIndex={0} contentContainerStyle={styles.end}>
          {column}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Supporting.background },
  column: { gap: Spacings.L, padding: Spacings.L, paddingTop: Spacings.M },
  end: { paddingBottom: Theme.bottomSpace },
});
