/*
 * Gives the steps of the application their common frame: a top bar with title, progress and menu
 * button above the step's content. The bar works out its progress from the current route, and
 * opens the menu through the step context that the stack provides. Steps with a standard page use
 * the template below, and others put their own content into the frame.
 */
import '../texts';
import { useRoute } from '@react-navigation/native';
import { type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { AnimatedTopNavBarComponent } from '#/designKit/topNavBar/AnimatedTopNavBarComponent';
import type { UserInputTemplateProps } from '#/designKit/userInputTemplate/UserInputTemplate';
import { LoanStepPage } from '#/domain/loans/application/LoanStepPage';
import { PersonalInstalmentLoanApplicationStepContext } from './contexts';
import { getCurrentProgress } from './getCurrentProgress';

function PersonalInstalmentLoanApplicationTopNavBar() {
  const t = useTranslation();
  const { moreMenuModalManager } = use(PersonalInstalmentLoanApplicationStepContext);
  // The first step has progress 0 and gets a close icon. Later steps, and routes without a
  // progress such as the confirmation, get the back chevron. Both icons go back.
  const progress = getCurrentProgress(useRoute().name);
  return (
    <AnimatedTopNavBarComponent
      leftComponent={{ icon: progress === 0 ? 'close' : 'chevronBack', onPress: NavigationService.goBack }}
      centerComponent={t('personalLoan.topup.application.title')}
      rightComponent={{ icon: 'moreHz', onPress: () => moreMenuModalManager?.show() }}
      headerBackgroundColor={Colors.Primary.transparent}
      progress={progress}
    />
  );
}

/** The application's bar, above a step. */
export const InstalmentStep = ({ children }: { children: ReactNode }) => (
  <View style={styles.page}>
    <PersonalInstalmentLoanApplicationTopNavBar />
    {children}
  </View>
);

/**
 * Props go straight to the step page, so a screen sets title, button and children as it would
 * there.
 */
export const PersonalInstalmentLoanUserInputTemplate = (props: UserInputTemplateProps) => (
  <InstalmentStep>
    <LoanStepPage {...props} />
  </InstalmentStep>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.Primary.white } });
