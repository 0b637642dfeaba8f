import './texts';
import { StyleSheet } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { FigureRow } from '../common/FigureRow';
import { PersonalLoanCard } from '../common/PersonalLoanCard';
import { PersonalLoanAutopayMethodStatus, PersonalLoanAutopayMethodType } from '../common/personalLoanEnums';
import type { usePersonalLoanAutopayProfileByAccountUseCase } from './autopayUseCases';
import { getRepaymentRows, type RepaymentFacts } from './getRepaymentRows';

/** One that is still being set up is none of these. */
const STOPPED: (PersonalLoanAutopayMethodStatus | undefined)[] = [
  PersonalLoanAutopayMethodStatus.CANCELLED,
  PersonalLoanAutopayMethodStatus.REJECTED,
  PersonalLoanAutopayMethodStatus.SUSPENDED,
];

type Props = {
  loanId: string;
  accountDetails: RepaymentFacts;
  isClosed: boolean;
  profile: ReturnType<typeof usePersonalLoanAutopayProfileByAccountUseCase>;
};

export function PersonalLoanRepaymentSection({ loanId, accountDetails, isClosed, profile }: Props) {
  const t = useTranslation();
  const locale = useLocale();
  const method = profile.data?.repaymentMethod;
  const rows = getRepaymentRows({ accountDetails, isClosed, method, locale, t });
  if (rows.length === 0) return null;

  const isStopped = STOPPED.includes(method?.status);
  const mayChange = profile.data && (method?.type !== PersonalLoanAutopayMethodType.CASA || isStopped);
  return (
    <PersonalLoanCard containerStyle={styles.card}>
      <Text type="H4BoldBlack" role="heading">
        {t('personalLoan.autopay.section')}
      </Text>
      {rows.map((row) => (
        <FigureRow key={row.label} {...row} />
      ))}
      {isStopped && <Text type="Label2LightNegative">{t('personalLoan.autopay.stopped')}</Text>}
      {profile.hasError && <Button type="tertiary" size="SM" label={t('common.tryAgain')} onPress={profile.refetch} />}
      {mayChange && (
        <Button
          type="secondary"
          size="SM"
          mt="XS"
          label={t('personalLoan.autopay.change')}
          onPress={() => NavigationService.navigateWithParams(Routes.PersonalLoanEditAutopayMethodScreen, { loanId })}
        />
      )}
    </PersonalLoanCard>
  );
}

const styles = StyleSheet.create({ card: { gap: Spacings.S } });
