import './texts';
import '../flow/texts';
import '../pickers/texts';
import { StyleSheet, View } from 'react-native';
import { Flag } from '#/components/cornerIcon/Flag';
import { amountWithCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { createTextRules } from '#/designKit/markdown/createTextRules';
import { Markdown } from '#/designKit/markdown/Markdown';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { ExchangeReminderCard } from '../exchange/reminderCards';
import { MarkupDiscountPill } from '../flow/MarkupDiscountPill';
import { QuoteCountdown } from '../flow/PillInfo';
import { getRateSymbol } from '../flow/RateRows';
import { HollowCircle, Skeleton } from '../flow/rows';
import type { Selection } from '../pickers/Selection';
import { useSideAccount } from '../pickers/useSideAccount';
import { writeRate } from '../rates/useRateInfo';
import type { OneTimeExchange } from './useOneTimeExchange';

const CONFIRMATION_FLAG_RADIUS = 20;
const LABEL_RULES = createTextRules('Label1LightBlack', 'Label1BoldBlack');

/** The order as the customer reviews it. A rate that runs out here is replaced only when they ask. */
export function Confirmation({ exchange }: { exchange: OneTimeExchange }) {
  const t = useTranslation();
  const { sides, live, inputs, review, submission, needsQuote } = exchange;
  const { quote } = live;
  const { sellAmount, buyAmount, feeAmount } = inputs.inputData;
  const fee = feeAmount ? amountWithCurrency(feeAmount, sides.sell.currency) : t('payment.fx.info.noFee');

  return (
    <CustomMenuModal
      cancelLabel={t('common.cta.cancel')}
      title={t('accounts.fx.exchange.review.title')}
      isVisible={review.isVisible && !submission.page}
      isLoading={submission.isSubmitting}
      onClose={review.hide}
      primaryBtn={exchange.confirmButton}
    >
      <View style={styles.body}>
        <ReviewedSide label={t('accounts.fx.exchange.sell')} selection={sides.sell} amount={sellAmount} />
        <View style={styles.steps}>
          <InfoRow asciiSymbol="−" label={t('payment.fx.info.fee')} content={quote && fee} />
          <InfoRow
            asciiSymbol={getRateSymbol(quote?.rate)}
            label={t('payment.fx.info.rate.short')}
            content={quote && writeRate(quote)}
          />
        </View>
        <ReviewedSide label={t('accounts.fx.exchange.buy')} selection={sides.buy} amount={buyAmount} />
        <View style={styles.pills}>
          {!needsQuote && !submission.isSubmitting && <QuoteCountdown endsAt={live.endsAt} />}
          <MarkupDiscountPill markupInfo={exchange.markupInfo} />
        </View>
        {needsQuote ? (
          <Text type="Label1MediumNegative" textAlign="center" role="alert">
            {t('accounts.fx.exchange.review.expired')}
          </Text>
        ) : (
          <Markdown rules={LABEL_RULES}>{t('accounts.fx.exchange.review.final')}</Markdown>
        )}
        <ExchangeReminderCard buyCurrency={sides.buy.currency} />
      </View>
    </CustomMenuModal>
  );
}

function ReviewedSide({
  label,
  selection,
  amount,
}: {
  label: string;
  selection: Selection;
  amount: number | undefined;
}) {
  const { name } = useSideAccount(selection);
  return (
    <View style={styles.row}>
      <Flag currency={selection.currency} size={2 * CONFIRMATION_FLAG_RADIUS} />
      <View style={styles.filling}>
        <Text type="Label2LightGrey700">{`${label} · ${name}`}</Text>
        {amount === undefined ? (
          <Skeleton />
        ) : (
          <Text type="H3BoldBlack" hasTabularFigures>
            {amountWithCurrency(amount, selection.currency)}
          </Text>
        )}
      </View>
    </View>
  );
}

function InfoRow({
  label,
  content,
  asciiSymbol,
}: {
  label: string;
  content: string | undefined;
  asciiSymbol?: string;
}) {
  return (
    <View style={styles.row}>
      {asciiSymbol && (
        <View style={styles.symbol}>
          <HollowCircle asciiSymbol={asciiSymbol} />
        </View>
      )}
      <View style={styles.filling}>
        <Text type="Label1LightGrey700">{label}</Text>
      </View>
      {content ? (
        <Text type="Label1BoldBlack" hasTabularFigures>
          {content}
        </Text>
      ) : (
        <Skeleton />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: Spacings.M, paddingHorizontal: Spacings.L, paddingVertical: Spacings.S },
  steps: { gap: Spacings.S },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
  symbol: { width: 2 * CONFIRMATION_FLAG_RADIUS, alignItems: 'center' },
  filling: { flex: 1 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacings.S },
});
