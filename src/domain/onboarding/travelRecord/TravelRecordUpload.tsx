import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FileSource, type PickedFile } from '#/core/files/PickedFile';
import { useFilePicker } from '#/core/files/useFilePicker';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { SampleRecord } from './SampleRecord';
import { Steps } from './Steps';
import { TravelRecordErrorCodes } from './TravelRecordErrors';
import type { UploadContent } from './travelRecordContent';
import { TRAVEL_RECORD_FILE_TYPE } from './uploadTravelRecord';
import './texts';

const FILE_RULES = {
  types: [TRAVEL_RECORD_FILE_TYPE],
  maxBytes: 10 * 1024 * 1024,
  tooLargeCode: TravelRecordErrorCodes.travelRecordDocumentSizeTooLarge,
};

type Props = { content: UploadContent; isUploading: boolean; onPick: (file: PickedFile) => Promise<unknown> };

export function TravelRecordUpload({ content, isUploading, onPick }: Props) {
  const t = useTranslation();
  const { pick, errorAlert } = useFilePicker(FILE_RULES);
  const [isPreviewVisible, setIsPreviewVisible] = useState(false);
  const closePreview = () => setIsPreviewVisible(false);

  async function upload() {
    const file = await pick(FileSource.Documents);
    if (file) await onPick(file);
  }

  return (
    <>
      <UserInputTemplate
        imageComponent={<Illustration imageType="travelRecord" imageSize="DRAWER" style={styles.picture} />}
        title={content.title}
        description={content.reminder}
        primaryBtn={{
          label: content.uploadButtonLabel,
          onPress: upload,
          isLoading: isUploading,
          isDisabled: isUploading,
        }}
        tertiaryBtn={{
          label: t('onboarding.travelRecord.cta.showPreview'),
          onPress: () => setIsPreviewVisible(true),
          isDisabled: isUploading,
        }}
      >
        <View style={styles.panel}>
          <Text type="H4BoldBlack" mb="SM">
            {content.stepsTitle}
          </Text>
          <Steps items={content.steps} />
        </View>
      </UserInputTemplate>
      <ScrollViewDrawer
        isVisible={isPreviewVisible}
        onDismiss={closePreview}
        title={t('onboarding.travelRecord.cta.showPreview')}
        contentContainerStyle={styles.preview}
        primaryBtn={{ label: content.previewButtonLabel, onPress: closePreview }}
      >
        <SampleRecord />
        <Text type="Label1LightGrey700" textAlign="center" mt="M">
          {t('onboarding.travelRecord.sample.hint')}
        </Text>
      </ScrollViewDrawer>
      {errorAlert}
    </>
  );
}

const styles = StyleSheet.create({
  picture: { marginTop: Spacings.S },
  panel: {
    marginHorizontal: Spacings.L,
    marginTop: Spacings.S,
    padding: Spacings.ML,
    borderRadius: 24,
    backgroundColor: Colors.Supporting.background,
  },
  preview: { paddingHorizontal: Spacings.L, paddingTop: Spacings.S },
});
