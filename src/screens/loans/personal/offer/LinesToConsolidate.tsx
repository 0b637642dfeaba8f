/*
 * Shows how a consolidation loan is divided: first a row for each debt to be paid off, then the
 * amounts that go to the lenders and to the customer. The rows come from the lines and the totals
 * from the split, and nothing here adds up one to check it against the other.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { inHkd } from '#/components/numbers/inHkd';
import { SupportedLanguages } from '#/core/texts/languages';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { Divider } from '#/designKit/divider/Divider';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { FigureRow } from '../common/FigureRow';
import { PersonalLoanCard } from '../common/PersonalLoanCard';
import type { LineToConsolidate, PersonalLoanOffer } from './offerMappers';

/**
 * The split can't be missing here, so the caller must check that the offer has one before
 * rendering this section.
 */
type Props = { lines: readonly LineToConsolidate[]; split: NonNullable<PersonalLoanOffer['balanceConsolidation']> };

/**
 * With no lines, the divider goes too, but the heading, both totals and the mailing note stay. A
 * remainingDebt of 0 hides its row, while 1,200 shows it with an explanation.
 */
export function LinesToConsolidate({ lines, split }: Props) {
  const t = useTranslation();
  // Picks between the two lender names on each line. If the chosen one is missing, the row shows a
  // general label for another lender, so it never lacks a heading.
  const isChinese = useLocale() === SupportedLanguages.ZhHant;
  return (
    <View style={styles.section}>
      <Text type="H3MediumBlack" role="heading">
        {t('personalLoan.offer.lines.title')}
      </Text>
      <PersonalLoanCard containerStyle={styles.card}>
        {lines.map(({ id, name, nameTC, accountNumber, amount }) => (
          <View key={id} style={styles.line}>
            <View style={styles.lender}>
              <Text type="Label1MediumBlack">
                {(isChinese ? nameTC : name) ?? t('personalLoan.offer.lines.otherLender')}
              </Text>
              <Text type="Label2LightGrey700">{t('personalLoan.offer.lines.ending', { accountNumber })}</Text>
            </View>
            <Text type="Label1MediumBlack" hasTabularFigures>
              {inHkd(amount)}
            </Text>
          </View>
        ))}
        {lines.length > 0 && <Divider />}
        <FigureRow label={t('personalLoan.offer.lines.toLenders')} value={inHkd(split.amountToLenders)} />
        <FigureRow label={t('personalLoan.offer.lines.toCustomer')} value={inHkd(split.amountToCustomer)} />
        {split.remainingDebt > 0 && (
          <FigureRow
            label={t('personalLoan.offer.lines.remaining')}
            value={inHkd(split.remainingDebt)}
            explanation={t('personalLoan.offer.lines.remaining.info')}
          />
        )}
      </PersonalLoanCard>
      <Text type="Label2LightGrey700">{t('personalLoan.offer.lines.mailingNote')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: Spacings.SM },
  card: { gap: Spacings.SM },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  lender: { flex: 1 },
});
