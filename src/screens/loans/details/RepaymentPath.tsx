import './texts';
import '../breakdown/texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatStatementDate } from '#/components/dates/screenFormatters';
import { CircleView } from '#/components/gradientShapes/CircleView';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { showInstalments } from './LoanDetails';
import type { Loan } from './WithLoan';

type Step = { icon: KivIconName; label: TextKey; date: string | undefined; isReached: boolean | undefined };

/** From the bill that was paid, over the holiday, to the last instalment. */
export function RepaymentPath({ loan: { id, paidOutAt, instalments } }: { loan: Loan }) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const [first] = instalments;
  const last = instalments.at(-1);
  const all: Step[] = [
    { icon: 'tick', label: 'loanOnCard.paymentHolidaysDetails.paid', date: paidOutAt ?? undefined, isReached: true },
    {
      icon: 'date',
      label: 'loanOnCard.paymentHolidaysDetails.first',
      date: first?.paymentDate,
      isReached: first?.isCharged,
    },
    {
      icon: 'goals',
      label: 'loanOnCard.paymentHolidaysDetails.last',
      date: last?.paymentDate,
      isReached: last?.isCharged,
    },
  ];
  const steps = first === last ? all.filter(({ icon }) => icon !== 'date') : all;

  return (
    <View style={styles.path}>
      <View style={styles.row}>
        {steps.map(({ icon, label, date, isReached }, place) => (
          <View key={label} style={styles.step}>
            <View style={styles.mark}>
              <View style={[styles.line, place === 0 && styles.hidden]} />
              <CircleView size={40} backgroundColor={isReached ? Colors.Primary.black : Colors.Supporting.grey100}>
                <Icon name={icon} size={20} color={isReached ? Colors.Primary.white : Colors.Primary.black} />
              </CircleView>
              <View style={[styles.line, place === steps.length - 1 && styles.hidden]} />
            </View>
            <Text type="Label2MediumBlack" textAlign="center" mt="XS">
              {t(label)}
            </Text>
            <Text type="Label2LightGrey700" textAlign="center">
              {date && formatStatementDate(date, dates)}
            </Text>
          </View>
        ))}
      </View>
      <PressableOpacity onPress={() => showInstalments(id)} viewStyle={styles.link}>
        <Text type="Label1MediumBrand">{t('lending.instalmentBreakdown.title')}</Text>
        <Icon name="arrow" size={16} color={Colors.Primary.brand} />
      </PressableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  path: { marginHorizontal: Spacings.L, marginTop: Spacings.L },
  row: { flexDirection: 'row' },
  step: { flex: 1 },
  mark: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  line: { flex: 1, height: 2, backgroundColor: Colors.Supporting.grey200 },
  hidden: { opacity: 0 },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacings.XS,
    paddingTop: Spacings.SM,
  },
});
