import '../account/texts';
import './texts';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { IconCircle } from '#/designKit/iconButton/IconCircle';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useCreditAccountOnCustomerQuery } from '#/domain/credit/credit.generated';
import { getCreditLimitAfterCardActivation } from './getCreditLimitAfterCardActivation';
import { LimitApplicationNote } from './LimitApplicationNote';

export function IncreaseCreditLimit({ limit, format }: { limit: number; format: (amount: number) => string }) {
  const t = useTranslation();
  const fullLimit = getCreditLimitAfterCardActivation(useCreditAccountOnCustomerQuery().data);
  return (
    <Card disableShadow>
      <View style={styles.row}>
        <IconCircle
          icon="creditLimitIncrease"
          color={Colors.Primary.brand}
          backgroundColor={Colors.Supporting.selection}
        />
        <View style={styles.texts}>
          <Text type="Label2LightGrey700">{t('lending.creditAccount.limit')}</Text>
          <Text type="Label1BoldBlack" hasTabularFigures>
            {format(limit)}
          </Text>
          {fullLimit !== null && fullLimit > limit && (
            <Text type="Label2LightGrey700">
              {t('lending.creditAccountDetailsV2.afterActivation', { limit: format(fullLimit) })}
            </Text>
          )}
        </View>
        <Button
          size="SM"
          label={t('lending.creditAccountDetailsV2.manageLimit')}
          onPress={() => NavigationService.navigateWithParams(Routes.CreditLimitManage)}
        />
      </View>
      <LimitApplicationNote />
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, padding: Spacings.M },
  texts: { flex: 1 },
});
