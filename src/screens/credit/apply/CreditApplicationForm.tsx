/*
 * Collects what a credit application needs: a monthly income and two consents. The form keeps
 * these three values in its own state and hands them to onSubmit as one order, leaving the sending
 * and any failure to its parent. The income terms are fetched only to word one of the feature
 * lines, so the form works without them. While they are awaited, the lines and consents are hidden
 * together and the income field can already be used.
 */
import './texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeadlineAmountInput } from '#/components/amount/HeadlineAmountInput';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { useBriefWait } from '#/components/hooks/useBriefWait';
import { translateWithJsx } from '#/components/inlineText/translateWithJsx';
import { inHkd } from '#/components/numbers/inHkd';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';
import { Spacings } from '#/designKit/theme/Spacings';
import { FeatureLines } from '#/domain/credit/account/FeatureLines';
import { LendingStep } from '#/domain/credit/LendingPage';
import { useCreditIncomeTermsQuery } from './apply.generated';
import type { CreditOrder } from './applyForCredit';

/**
 * Returns a press handler rather than navigating at once, so it can be called while rendering. The
 * documents slide in from below, over the form, whose typed values stay in state.
 */
const opening = (route: 'CreditKeyFactStatements' | 'CreditTermsAndConditions') => () =>
  NavigationService.navigateWithParams(route, { navAnimation: NavigationAnimation.FromBottom });

/**
 * The parent owns the submission, so isSubmitting comes in from outside and turns the button into
 * its loading state.
 */
type Props = { isSubmitting: boolean; onSubmit: (order: CreditOrder) => void };

/**
 * Stays mounted while an application is being sent, so after a refusal the income and the ticked
 * boxes are still there to be corrected.
 */
export function CreditApplicationForm({ isSubmitting, onSubmit }: Props) {
  const t = useTranslation();
  // An error here is not shown. Without data, terms is undefined and the line on who can apply is
  // left out, while the other two lines and the consents appear as usual.
  const { data, loading } = useCreditIncomeTermsQuery();
  const terms = data?.creditIncomeTerms;
  // Who can apply stands above the consents, which are read while the income is typed.
  const isWaiting = useBriefWait(loading);
  // Undefined means no amount has been entered, which is different from zero: an income of 0
  // counts as entered and passes the checks on the button.
  const [monthlyIncome, setMonthlyIncome] = useState<number>();
  // Both consents start unticked, so the customer has to give each of them before the button is
  // enabled.
  const [hasAcceptedTerms, setHasAcceptedTerms] = useState(false);
  const [hasAllowedCreditCheck, setHasAllowedCreditCheck] = useState(false);

  // The two links are set inside the translated consent sentence by translateWithJsx, which lets
  // each language put them where its grammar needs them. Renaming a key here has to go along with
  // the text that refers to it.
  const links = {
    keyFacts: (
      <TextLink
        text={t('lending.creditAccount.applyForCredit.keyFactsLink')}
        onPress={opening(Routes.CreditKeyFactStatements)}
      />
    ),
    terms: (
      <TextLink
        text={t('lending.creditAccount.applyForCredit.termsLink')}
        onPress={opening(Routes.CreditTermsAndConditions)}
      />
    ),
  };

  // The button needs an income and both consents. With 20000 typed and only the terms ticked it
  // stays disabled; ticking the credit check enables it. As the consents are hidden during the
  // wait, the form can't be sent before they have been on screen.
  return (
    <LendingStep
      subtitle={t('lending.creditAccount.applyForCredit.heading')}
      primaryBtn={{
        label: t('lending.creditAccount.applyForCredit.submit'),
        isLoading: isSubmitting,
        isDisabled: monthlyIncome === undefined || !hasAcceptedTerms || !hasAllowedCreditCheck,
        // The income is checked again because the type still allows undefined at this point, and
        // isDisabled tells the compiler nothing. The comparison is with undefined, not truthiness,
        // so that 0 is handled the same way as in isDisabled.
        onPress: () =>
          monthlyIncome !== undefined && onSubmit({ monthlyIncome, hasAcceptedTerms, hasAllowedCreditCheck }),
      }}
    >
      <Card disableShadow mx="L" mt="M">
        <View style={styles.income}>
          <HeadlineAmountInput
            label={t('lending.creditAccount.applyForCredit.income')}
            helperText={t('lending.creditAccount.applyForCredit.incomeHint')}
            currency={CurrencyCode.HKD}
            value={monthlyIncome}
            onChange={setMonthlyIncome}
          />
        </View>
      </Card>
      <View style={isWaiting && styles.waiting}>
        <FeatureLines
          lines={[
            ...(terms
              ? [
                  {
                    icon: 'file' as const,
                    title: t('lending.creditAccount.applyForCredit.who.title', { least: inHkd(terms.least) }),
                    text: t('lending.creditAccount.applyForCredit.who.text', { most: inHkd(terms.mostWithoutProof) }),
                  },
                ]
              : []),
            {
              icon: 'timer',
              title: t('lending.creditAccount.applyForCredit.fast.title'),
              text: t('lending.creditAccount.applyForCredit.fast.text'),
            },
            {
              icon: 'creditCard',
              title: t('lending.creditAccount.applyForCredit.card.title'),
              text: t('lending.creditAccount.applyForCredit.card.text'),
            },
          ]}
        />
        <View style={styles.consents}>
          <Text type="Label1LightGrey700" mb="XS">
            {translateWithJsx(t('lending.creditAccount.applyForCredit.terms'), links)}
          </Text>
          <Checkbox
            checked={hasAcceptedTerms}
            onChange={setHasAcceptedTerms}
            text={t('lending.creditAccount.applyForCredit.termsLabel')}
          />
          <Checkbox
            checked={hasAllowedCreditCheck}
            onChange={setHasAllowedCreditCheck}
            text={t('lending.creditAccount.applyForCredit.creditCheck')}
          />
        </View>
      </View>
    </LendingStep>
  );
}

/**
 * display none takes the waiting block out of the layout but keeps it mounted, so it appears whole
 * once the wait ends and leaves no gap before that.
 */
const styles = StyleSheet.create({
  waiting: { display: 'none' },
  income: { padding: Spacings.M },
  consents: { gap: Spacings.S, paddingHorizontal: Spacings.L, paddingVertical: Spacings.S },
});
