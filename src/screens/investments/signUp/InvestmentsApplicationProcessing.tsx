import {
  InvestmentAdditionalDocumentStatus as DocumentStatus,
  InvestmentAccountStatus,
} from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { useGetInvestmentAccountAdditionalDocumentsQuery } from '../documents/documents.generated';
import { exitSignupFlow, finishSignupFlow } from './flow/signupActions';
import './texts';

/** What became of the application. There is no way back to the signature. */
export function InvestmentsApplicationProcessing({
  route: { params },
}: ScreenProps<'InvestmentsApplicationProcessing'>) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { accountId, accountStatus } = useTypedSelector((state) => state.investments);
  const isActive = [params.status, accountStatus].includes(InvestmentAccountStatus.Active);
  // An upload from here changes what is still asked for.
  const { data } = useGetInvestmentAccountAdditionalDocumentsQuery({
    variables: { input: { accountId: accountId ?? '' } },
    skip: isActive || !accountId,
  });
  const documents = data?.investmentAccountAdditionalDocuments;
  const needsUpload = !documents || documents.some(({ status }) => status === DocumentStatus.Requested);
  const leave = () => dispatch(isActive ? finishSignupFlow() : exitSignupFlow());
  useBackHandler({ backHandler: leave });

  if (isActive)
    return (
      <ConfirmationTemplate
        headerDisplay={{
          iconName: 'tick',
          title: t('investments.onboarding.processing.active.title'),
          description: t('investments.onboarding.processing.active.description'),
        }}
        primaryBtn={{ label: t('investments.onboarding.processing.active.cta'), onPress: leave }}
      />
    );

  if (!needsUpload)
    return (
      <ConfirmationTemplate
        headerDisplay={{
          iconName: 'timer',
          title: t('investments.onboarding.processing.pending.title'),
          description: t('investments.onboarding.processing.review.description'),
        }}
        primaryBtn={{ label: t('common.cta.done'), onPress: leave }}
      />
    );

  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'timer',
        title: t('investments.onboarding.processing.pending.title'),
        description: t('investments.onboarding.processing.pending.description'),
      }}
      primaryBtn={{
        label: t('investments.onboarding.processing.pending.cta'),
        onPress: () => NavigationService.navigateWithParams(Routes.InvestmentsDocumentsUploadStack),
      }}
      secondaryBtn={{ label: t('common.notNow'), onPress: leave }}
    />
  );
}
