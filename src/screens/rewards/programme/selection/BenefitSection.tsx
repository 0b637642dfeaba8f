import './texts';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { amountWithCurrency } from '#/components/numbers/money';
import { isNonEmptyString } from '#/components/strings/isNonEmptyString';
import { CvpProgramType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { IconCircle } from '#/designKit/iconButton/IconCircle';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useUnlimitedCashbackInfo } from '#/domain/rewards/programme/useUnlimitedCashbackInfo';
import { useProgrammeText } from './useProgrammeText';

type Benefit = { title: string; description?: string };

export function BenefitList({ icon: Picture, item }: { icon: ComponentType; item: Benefit }) {
  return (
    <View style={styles.row}>
      <Picture />
      <View style={styles.texts}>
        <Text type="Label1BoldBlack" mb="XS">
          {item.title}
        </Text>
        {isNonEmptyString(item.description) && <Text type="Label1LightBlack">{item.description}</Text>}
      </View>
    </View>
  );
}

const pictureOf = (icon: KivIconName) => () => (
  <IconCircle icon={icon} color={Colors.Primary.brand} backgroundColor={Colors.Supporting.selection} />
);
const Arrives = pictureOf('wallet');
const Unlimited = pictureOf('bank');
const Spend = pictureOf('creditCard');
const Membership = pictureOf('Zephyr');
const Change = pictureOf('refresh');

type Props = { programme: CvpProgramType; rate: number; freeUntil: string | null | undefined };

export function BenefitSection({ programme, rate, freeUntil }: Props) {
  const t = useTranslation();
  const textOf = useProgrammeText();
  const dates = useDayjsi18n();
  const { thresholdBalance, isLoading, hasError } = useUnlimitedCashbackInfo();
  const benefit = (name: string, params?: Record<string, string | number>) => ({
    title: textOf(programme, `benefit.${name}.title`),
    description: textOf(programme, `benefit.${name}.description`, params),
  });

  return (
    <View style={styles.list}>
      {programme === CvpProgramType.Cashback ? (
        <>
          <BenefitList icon={Arrives} item={benefit('arrives')} />
          {!isLoading && !hasError && (
            <BenefitList
              icon={Unlimited}
              item={benefit('unlimited', { amount: amountWithCurrency(thresholdBalance.toNumber(), 'HKD') })}
            />
          )}
        </>
      ) : (
        <>
          <BenefitList icon={Spend} item={benefit('spend', { rate })} />
          <BenefitList icon={Membership} item={benefit('membership')} />
        </>
      )}
      <BenefitList
        icon={Change}
        item={{
          title: t('cards.cvp3.selection.benefit.change.title'),
          description: freeUntil
            ? t('cards.cvp3.selection.benefit.change.freeUntil', {
                date: dates.getLocalisedFormat('dayMonthYear', freeUntil),
              })
            : undefined,
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { alignSelf: 'stretch', gap: Spacings.ML, marginTop: Spacings.L },
  row: { flexDirection: 'row', gap: Spacings.M },
  texts: { flex: 1 },
});
