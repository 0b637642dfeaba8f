import '#/domain/remit/texts';
import '#/domain/remit/progress/texts';
import '#/domain/activities/detail/texts';
import './texts';
import type { ComponentRef } from 'react';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { InfoRowList } from '#/components/infoRow/InfoRowList';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useActivityShare } from '#/domain/activities/detail/useActivityShare';
import { getProgressSteps, StepStatus } from '#/domain/remit/progress/progressSteps';
import { useRemittance, useRemittanceRows } from '#/domain/remit/progress/useRemittance';

export function RemitReceiptScreen({ route }: ScreenProps<'RemitReceipt'>) {
  return <RemitReceipt id={route.params.id} />;
}

/** Made to be passed on to the recipient, so it shows nothing of the sender's account. */
function RemitReceipt({ id }: { id: string }) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const paper = useRef<ComponentRef<typeof View>>(null);
  const { handleShare } = useActivityShare(paper);
  const { data: remittance, isLoading, refetch } = useRemittance(id);
  const rows = useRemittanceRows(remittance);
  if (!remittance)
    return isLoading ? <FullscreenLoadingWheel withNavbar /> : <FullscreenError withNavbar refetch={refetch} />;

  const stages = getProgressSteps(remittance.history, remittance.estimatedDelivery).filter(
    ({ status }) => status !== StepStatus.Inactive,
  );
  const record = [
    { label: t('transactions.activityDetail.customField.referenceNumber.label'), value: remittance.reference },
    ...stages.map(({ stage, date }) => ({
      label: t(`remit.progress.${stage}`),
      value: dates.getLocalisedFormat('timeDayMonthYear', date),
    })),
  ];
  return (
    <GroundPage title={t('remit.receipt.title')}>
      <StepTemplate primaryBtn={{ label: t('common.share'), onPress: handleShare }}>
        <View ref={paper} collapsable={false}>
          <Card disableShadow px="ML" py="M">
            <View style={styles.head}>
              <Text type="Label1MediumBrand">{t('remit.receipt.heading')}</Text>
              <Amount fontSize="l" amount={remittance.targetAmount} currencyLabel={remittance.targetCurrency} />
            </View>
            <InfoRowList rows={[...rows, record]} />
          </Card>
        </View>
      </StepTemplate>
    </GroundPage>
  );
}

const styles = StyleSheet.create({ head: { alignItems: 'center', gap: Spacings.XS, padding: Spacings.M } });
