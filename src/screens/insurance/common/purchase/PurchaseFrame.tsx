import './applicationTexts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import type { PolicyPurchase } from './usePolicyPurchase';

type Props = {
  purchase: PolicyPurchase;
  /** The premium is one of many. */
  isMonthly?: boolean;
  onLeave: () => void;
  children: ReactNode;
};

/** Stands around the whole screen of an application. While its outcome is open, the premium stays in view. */
export function PurchaseFrame({ purchase: { submission, premium }, isMonthly = false, ...frame }: Props) {
  const t = useTranslation();
  // An earlier application may have been made at another price.
  const isThisOne = submission.page === 'processing' || submission.page === 'unanswered';
  const headline = isThisOne && premium !== undefined && (
    <View style={styles.premium}>
      <Amount fontSize="l" amount={premium} currencyLabel={CurrencyCode.HKD} />
      {isMonthly && <Text type="Label1LightGrey700">{t('insurance.quote.perMonth')}</Text>}
    </View>
  );
  return <SubmissionFrame {...frame} submission={submission} headline={headline} />;
}

const styles = StyleSheet.create({ premium: { alignItems: 'center' } });
