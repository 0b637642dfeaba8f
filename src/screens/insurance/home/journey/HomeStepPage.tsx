/*
 * Gives a step after the product page its common frame: title, progress, a scrolling body and the
 * journey's footer. The footer takes the same `step` as the progress, so both follow the screen
 * that passes it in.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { HomeInsuranceCtaFooter } from './HomeInsuranceCtaFooter';
import { type HomeStep, useHandleHomeRouteMapOrder } from './homeSteps';
import '../texts';

/** A step after the product page. */
export function HomeStepPage({ step, children }: { step: HomeStep; children: ReactNode }) {
  const t = useTranslation();
  // The route map's key order gives the position. With four steps, the policy period has index 1
  // and shows 1 / 4 = 0.25, and the last step shows 0.75.
  const steps = Object.keys(useHandleHomeRouteMapOrder());
  return (
    <GroundPage title={t('insurance.home.productDetail.name')} progress={steps.indexOf(step) / steps.length}>
      <UserInputTemplate
        keyboardAwareScrollViewEnabled
        keyboardShouldPersistTaps="handled"
        renderFooterWrapper={({ onLayout }) => <HomeInsuranceCtaFooter step={step} onLayout={onLayout} />}
      >
        <View style={styles.content}>{children}</View>
      </UserInputTemplate>
    </GroundPage>
  );
}

const styles = StyleSheet.create({ content: { gap: Spacings.M, padding: Spacings.L } });
