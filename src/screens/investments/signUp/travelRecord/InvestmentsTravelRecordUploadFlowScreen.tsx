import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PickedFile } from '#/core/files/PickedFile';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { setShouldShowTravelRecordUploadFlow, setTravelRecordUploadId } from '#/domain/investments/signupState';
import { TravelRecordStatus } from '#/domain/onboarding/travelRecord/TravelRecordStatus';
import { TravelRecordUpload } from '#/domain/onboarding/travelRecord/TravelRecordUpload';
import {
  useTravelRecordUploadContent,
  useTravelRecordUploadStatusContent,
} from '#/domain/onboarding/travelRecord/travelRecordContent';
import { travelRecordUploadErrorCodes, uploadTravelRecord } from '#/domain/onboarding/travelRecord/uploadTravelRecord';
import { useStandardMenuItems } from '#/domain/service/useStandardMenuItems';
import { useMenu } from '../../common/menus/investmentsMenus';
import { exitSignupFlow } from '../flow/signupActions';
import { linkTravelRecord } from './getShouldShowTravelRecordUploadFlow';
import '../texts';

const REQUEST_CONTEXT = { boundedContext: 'investments', userJourney: 'mcv-investment-onboarding' };

function useMoreMenu(onPress: () => void) {
  const t = useTranslation();
  const [, changeLanguage] = useStandardMenuItems();
  const menu = useMenu([changeLanguage, { name: t('investments.onboarding.menu.quit'), onPress }]);
  return { ...menu, moreMenu: menu.moreMenuModalComponent };
}

function UploadStep({ onUploaded }: { onUploaded: (documentUploadId: string) => void }) {
  const [isUploading, setIsUploading] = useState(false);

  async function upload(file: PickedFile) {
    setIsUploading(true);
    let documentUploadId = '';
    try {
      await uploadTravelRecord({
        file,
        requestContext: REQUEST_CONTEXT,
        errorCodes: travelRecordUploadErrorCodes,
        async onDocumentUploadInitialized(id) {
          documentUploadId = id;
          await linkTravelRecord(id);
        },
      });
      onUploaded(documentUploadId);
    } finally {
      setIsUploading(false);
    }
  }
  return <TravelRecordUpload content={useTravelRecordUploadContent()} isUploading={isUploading} onPick={upload} />;
}

function StatusStep({ documentUploadId, onRetry }: { documentUploadId: string; onRetry: () => void }) {
  const dispatch = useTypedDispatch();
  const [isLinking, setIsLinking] = useState(false);
  const content = useTravelRecordUploadStatusContent();
  // The menu of this page offers no help.
  const hint = useTranslation()('investments.onboarding.travelRecord.wait');

  async function finish(customerDocumentId: string) {
    setIsLinking(true);
    try {
      await linkTravelRecord(documentUploadId, customerDocumentId);
      dispatch(setShouldShowTravelRecordUploadFlow(false));
    } finally {
      setIsLinking(false);
    }
  }
  return (
    <TravelRecordStatus
      documentUploadId={documentUploadId}
      content={{ ...content, pending: { ...content.pending, contactCustomerService: hint } }}
      isCTALoading={isLinking}
      onSuccess={finish}
      onRetry={onRetry}
    />
  );
}

/** Stands in for the page that the customer was on, and gives way to it once the record is accepted. */
export function InvestmentsTravelRecordUploadFlowScreen() {
  const dispatch = useTypedDispatch();
  const documentUploadId = useTypedSelector((state) => state.investments.signup.travelRecordUploadId);
  const follow = (id: string | null) => void dispatch(setTravelRecordUploadId(id));
  const leave = () => void dispatch(exitSignupFlow());
  const { moreMenu, showMoreMenu } = useMoreMenu(leave);

  return (
    <View style={styles.screen}>
      <TopNavBar
        leftComponent={{ ...BackButtonProps, onPress: leave }}
        rightComponent={{ icon: 'moreHz', onPress: showMoreMenu }}
      />
      {documentUploadId ? (
        <StatusStep documentUploadId={documentUploadId} onRetry={() => follow(null)} />
      ) : (
        <UploadStep onUploaded={follow} />
      )}
      {moreMenu}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
