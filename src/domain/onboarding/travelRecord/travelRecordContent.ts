import { useTranslation } from '#/core/texts/useTranslation';
import './texts';

export function useTravelRecordUploadContent() {
  const t = useTranslation();
  return {
    title: t('onboarding.travelRecord.title'),
    uploadButtonLabel: t('onboarding.travelRecord.cta.upload'),
    reminder: t('onboarding.travelRecord.reminder'),
    stepsTitle: t('onboarding.travelRecord.steps.title'),
    steps: [
      t('onboarding.travelRecord.steps.step.openWechat'),
      t('onboarding.travelRecord.steps.step.registerOrLoginMiniApp'),
      t('onboarding.travelRecord.steps.step.clickTravelDocument'),
      t('onboarding.travelRecord.steps.step.downloadPdf'),
    ],
    previewButtonLabel: t('onboarding.travelRecord.cta.closePreview'),
  };
}

export function useTravelRecordUploadStatusContent() {
  const t = useTranslation();
  return {
    pending: {
      title: t('onboarding.travelRecordStatus.pending.title'),
      description: t('onboarding.travelRecordStatus.pending.description'),
      contactCustomerService: t('onboarding.travelRecordStatus.pending.contactCS'),
    },
    success: {
      title: t('onboarding.travelRecordStatus.success.title'),
      description: t('onboarding.travelRecordStatus.success.description'),
      buttonLabel: t('common.cta.next'),
    },
    failed: {
      title: t('onboarding.travelRecordStatus.failed.title'),
      description: t('onboarding.travelRecordStatus.failed.description'),
      buttonLabel: t('onboarding.travelRecordStatus.cta.uploadAgain'),
    },
  };
}

export type UploadContent = ReturnType<typeof useTravelRecordUploadContent>;
export type StatusContent = ReturnType<typeof useTravelRecordUploadStatusContent>;
