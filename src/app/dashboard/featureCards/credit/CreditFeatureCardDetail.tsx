/*
 * Shows the body of the credit card on the dashboard. It picks one of four views from the query's
 * state: failure, loading, the balances of a credit line, or an invitation for a customer without
 * one. The data comes from `useCreditSpendCard`, and `stepOf` from the same module chooses the
 * words of the invitation, so that they agree with the tagline.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDisplayAmount } from '#/domain/accounts/data/useDisplayAmount';
import { useHideBalance } from '#/domain/accounts/data/useHideBalance';
import { CardDetail, CardDetailError, CardDetailLoading } from '../CardDetail';
import { type CreditSpendCardData, stepOf } from './useCreditSpendCard';
import './texts';

/**
 * Leaves out the statement's state and date, which the tagline shows.
 */
export type CreditFeatureCardDetailProps = Omit<CreditSpendCardData, 'due' | 'dueDate'>;

export function CreditFeatureCardDetail({ isKivPlus, ...data }: CreditFeatureCardDetailProps & { isKivPlus: boolean }) {
  const t = useTranslation();
  // Must come before the loading check: after a failure without an account `hasCredit` is
  // undefined too, and the skeleton would stay with no way to retry.
  if (data.hasError) return <CardDetailError title={t('dashboard.creditCard.error')} onRetry={data.onRetry} />;
  // Compares with undefined, because `false` is an answer: the customer has no credit line.
  if (data.hasCredit === undefined) return <CardDetailLoading />;
  return <CardDetail>{data.hasCredit ? <Balances {...data} /> : <Offer {...data} isKivPlus={isKivPlus} />}</CardDetail>;
}

function Balances({ available = 0, used = 0, limit = 0 }: CreditFeatureCardDetailProps) {
  const t = useTranslation();
  // The share of the limit in use, kept between 0 and 1. With 2,500 used of 10,000 it is 0.25 and
  // the bar is 25% wide; 12,000 used still gives 1. A limit of 0 gives 0 instead of dividing by
  // zero.
  const taken = limit > 0 ? Math.min(1, Math.max(0, used / limit)) : 0;
  // The bar's fill is left out when balances are hidden, since its width would give away the share
  // that the masked amounts conceal.
  const { hasHiddenBalance } = useHideBalance();
  return (
    <View>
      <Text type="H3BoldWhite" hasTabularFigures>
        {useDisplayAmount(available)}
        <Text type="Label2LightWhite"> {t('dashboard.creditCard.available')}</Text>
      </Text>
      <View aria-hidden style={styles.limit}>
        {!hasHiddenBalance && <View style={[styles.taken, { width: `${taken * 100}%` }]} />}
      </View>
      <Text type="Label2LightWhite" hasTabularFigures numberOfLines={1}>
        {t('dashboard.creditCard.limit', { limit: useDisplayAmount(limit) })}
      </Text>
    </View>
  );
}

/** For a customer without a credit line. */
function Offer({ isKivPlus, ...application }: CreditFeatureCardDetailProps & { isKivPlus: boolean }) {
  const t = useTranslation();
  // One of 'documents', 'applied' or 'apply'. It becomes part of the text keys below, so each step
  // needs a title and a description in the texts.
  const step = stepOf(application);
  return (
    <View style={styles.offer}>
      <View style={isKivPlus ? styles.kivPlusWords : styles.words}>
        <Text type="H4BoldWhite" numberOfLines={2}>
          {t(`dashboard.creditCard.${step}.title`)}
        </Text>
        <Text type="Label2LightWhite" mt="XS" numberOfLines={1}>
          {t(`dashboard.creditCard.${step}.description`)}
        </Text>
      </View>
      <View style={styles.arrow}>
        <Icon name="chevronForward" size={20} color={Colors.Primary.white} />
      </View>
    </View>
  );
}

/**
 * Half of this is the corner radius, 2 for a height of 4, which makes the ends round.
 */
const BAR_HEIGHT = 4;

const styles = StyleSheet.create({
  limit: {
    height: BAR_HEIGHT,
    marginVertical: Spacings.S,
    overflow: 'hidden',
    borderRadius: BAR_HEIGHT / 2,
    backgroundColor: colorOfOpacity(Colors.Primary.white, 0.25),
  },
  taken: { height: '100%', backgroundColor: Colors.Primary.white },
  offer: { flexDirection: 'row', justifyContent: 'space-between' },
  words: { flex: 1 },
  kivPlusWords: { width: '80%' },
  arrow: { marginTop: Spacings.XXL },
});
