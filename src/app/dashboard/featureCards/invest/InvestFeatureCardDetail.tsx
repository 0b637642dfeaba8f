/*
 * Draws the body of the investments card. An error or a running request is dealt with first. After
 * that, a customer with an account sees the portfolio's value and gain, and anyone else sees a
 * title and description that depend on whether they have applied.
 */
import { StyleSheet, View } from 'react-native';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDisplayAmount } from '#/domain/accounts/data/useDisplayAmount';
import { useHideBalance } from '#/domain/accounts/data/useHideBalance';
import { getDeltaText } from '#/screens/investments/common/DeltaPrice';
import { CardDetail, CardDetailError, CardDetailLoading } from '../CardDetail';
import type { InvestCardData } from './useInvestCard';
import './texts';

export type InvestFeatureCardDetailProps = InvestCardData;

export function InvestFeatureCardDetail(props: InvestFeatureCardDetailProps) {
  const t = useTranslation();
  // Taking out the account and request fields leaves the value and the two profit fields, which
  // are what PortfolioValueDetail needs.
  const { hasAccount, hasApplied, isLoading, hasError, onRetry, ...figures } = props;
  // Becomes part of the text keys: an applicant gets investments.dashboard.invest.applied.title,
  // while false or undefined leads to investments.dashboard.invest.offer.title.
  const step = hasApplied ? 'applied' : 'offer';
  // The error goes before loading, so the retry button stays in view if both are set.
  if (hasError) return <CardDetailError title={t('investments.dashboard.invest.error')} onRetry={onRetry} />;
  if (isLoading) return <CardDetailLoading />;
  return (
    <CardDetail>
      {hasAccount ? (
        <PortfolioValueDetail {...figures} />
      ) : (
        <>
          <Text type="H4BoldWhite" numberOfLines={2}>
            {t(`investments.dashboard.invest.${step}.title`)}
          </Text>
          <Text type="Label2LightWhite" mt="XS" numberOfLines={2}>
            {t(`investments.dashboard.invest.${step}.description`)}
          </Text>
        </>
      )}
    </CardDetail>
  );
}

type Figures = Pick<InvestCardData, 'value' | 'profitLoss' | 'profitLossPercentage'>;

/** What the holdings are worth, and what they have made. */
export function PortfolioValueDetail({ value, profitLoss, profitLossPercentage }: Figures) {
  const t = useTranslation();
  // Hidden balances win over a missing gain: the stars appear even when there is no change to
  // hide.
  const { hasHiddenBalance } = useHideBalance();
  // An empty result falls back to the "not applicable" text below. That takes || there, since ??
  // would let an empty string through.
  const change = getDeltaText({ delta: profitLoss, deltaPercentage: profitLossPercentage });
  // useDisplayAmount is a hook called inside the markup, so no early return or condition may come
  // before it.
  return (
    <View>
      <Text type="H3BoldWhite" hasTabularFigures>
        {useDisplayAmount(value)}
        <Text type="Label2LightWhite"> HKD</Text>
      </Text>
      <View style={styles.row}>
        <Text type="Label1LightWhite" numberOfLines={1}>
          {t('investments.dashboard.invest.profitLoss')}
        </Text>
        <Text type="Label1BoldWhite" hasTabularFigures numberOfLines={1}>
          {hasHiddenBalance ? HIDDEN_AMOUNT : change || t('common.notApplicable')}
        </Text>
      </View>
    </View>
  );
}

/**
 * With flexWrap a long gain moves to its own line instead of being squeezed beside its label.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: Spacings.S,
    marginTop: Spacings.S,
  },
});
