import './texts';
import '../account/texts';
import '../apply/texts';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { ImageType } from '#/assets/images/imageTable';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatStatementDate } from '#/components/dates/screenFormatters';
import { spaceAfter } from '#/components/strings/spaceAfter';
import { CreditAccountApplicationHistoryType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import type { ButtonRecord } from '#/designKit/button/types';
import { Card } from '#/designKit/card/Card';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useIsApplyForCreditVisible } from '#/domain/credit/account/creditAccountHooks';
import { navigateToCreditApplication, navigateToCreditHomeV2 } from '#/domain/credit/navigation/accountNavigation';
import { navigateToCreditDocumentsUploadJourney } from '#/domain/credit/navigation/applicationNavigation';
import { navigateToCreditStatementsScreen } from '#/domain/statements/navigateToCasaStatementsScreen';
import { CreditPresentation } from '../apply/CreditPresentation';
import { useCreditApplicationHistory } from '../apply/useCreditApplicationHistory';
import type { CreditApplication } from '../apply/useCreditApplicationsQuery';
import { useDeclineReason } from '../apply/useDeclineReason';
import { WithdrawApplication } from './WithdrawApplication';

type Props = {
  image: ImageType;
  title: string;
  description: string;
  button?: ButtonRecord | false;
  children?: ReactNode;
  /** Below the button. */
  footer?: ReactNode;
};

function StateCard({ image, title, description, button, children, footer }: Props) {
  return (
    <Card disableShadow>
      <View style={styles.card}>
        <Image aria-hidden source={getImage(image)} resizeMode="contain" style={styles.image} />
        <Text type="H3MediumBlack" role="heading" textAlign="center">
          {title}
        </Text>
        <Text type="Label1LightGrey700" textAlign="center">
          {description}
        </Text>
        {children}
        {button && <Button mt="S" {...button} />}
        {footer}
      </View>
    </Card>
  );
}

/** Only once the bank has said so. */
function useMayApply() {
  const { isVisible, loading, error } = useIsApplyForCreditVisible();
  return isVisible && !loading && !error;
}

export function NoAccountComponent() {
  const t = useTranslation();
  const mayApply = useMayApply();
  return (
    <>
      <CreditPresentation />
      {mayApply && <Button mt="M" label={t('lending.credit.noAccount.apply')} onPress={navigateToCreditApplication} />}
    </>
  );
}

/** Once the wait is over, a refusal is history, also for whoever has since withdrawn a later application. */
export function CreditApplicationDeclinedComponent({ application }: { application: CreditApplication }) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const reason = useDeclineReason(application);
  if (useMayApply()) return <NoAccountComponent />;
  return (
    <StateCard
      image="sorry"
      title={t('lending.creditAccount.declined.title')}
      description={
        application.reapplyAt
          ? spaceAfter(reason) +
            t('lending.creditAccount.declined.wait', { date: formatStatementDate(application.reapplyAt, dates) })
          : reason
      }
    />
  );
}

export function CreditApplicationApproved() {
  const t = useTranslation();
  return (
    <StateCard
      image="cardSuccessfulPageCardActivated"
      title={t('lending.creditApproved.title')}
      description={t('lending.creditApproved.ready')}
      button={{ label: t('lending.credit.noAccount.open'), onPress: navigateToCreditHomeV2 }}
    />
  );
}

export function CreditApplicationClosed() {
  const t = useTranslation();
  return (
    <StateCard
      image="wantToSayGoodbye"
      title={t('lending.creditAccount.closed.title')}
      description={t('lending.creditAccount.closed.description')}
      button={{
        type: 'secondary',
        label: t('lending.creditAccount.statements'),
        onPress: () => navigateToCreditStatementsScreen(),
      }}
    >
      <Button mt="S" label={t('lending.creditAccount.declined.button')} onPress={navigateToCreditApplication} />
    </StateCard>
  );
}

export function CreditProgressComponent({ application }: { application: CreditApplication }) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const [latest] = useCreditApplicationHistory(application.history);
  const needsDocuments = latest !== undefined && latest.type !== CreditAccountApplicationHistoryType.Uploaded;

  return (
    <StateCard
      image={needsDocuments ? 'creditContinueToCreditClosure' : 'waiting2'}
      title={t(needsDocuments ? 'lending.creditAccount.documents.title' : 'lending.creditAccount.progress.title')}
      description={t(
        needsDocuments ? 'lending.creditAccount.documents.description' : 'lending.creditAccount.progress.description',
        { date: application.documentsDueAt && formatStatementDate(application.documentsDueAt, dates) },
      )}
      button={
        needsDocuments && {
          label: t('lending.creditAccount.documents.button'),
          onPress: () =>
            navigateToCreditDocumentsUploadJourney({ type: 'CREDIT_APPLICATION', applicationId: application.id }),
        }
      }
      footer={<WithdrawApplication applicationId={application.id} />}
    >
      {needsDocuments &&
        latest.reasons.map(({ documentType, reason }) => (
          <InsightsBox
            key={documentType}
            isVisible
            hasPointer={false}
            borderRadius={Theme.borderRadius.l}
            title={documentType}
            description={reason.filter(Boolean).join('\n')}
          />
        ))}
    </StateCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: Spacings.S, padding: Spacings.L },
  image: { width: 160, height: 160, alignSelf: 'center' },
});
