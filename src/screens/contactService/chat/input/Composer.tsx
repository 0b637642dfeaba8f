import { type ComponentRef, useRef } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { inputStyles, PLATFORM_INPUT_PROPS } from '#/designKit/inputFrame/inputStyles';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { useGrowingInput } from '#/designKit/textInput/useGrowingInput';
import { Spacings } from '#/designKit/theme/Spacings';
import { useFont } from '#/designKit/typography/useFont';
import { sendWithEnter } from '#/platform/keyboard/sendWithEnter';
import { ConversationFileTransfer } from '../files/ConversationFileTransfer';
import type { MessageDraft } from '../service/chatMessages';
import { setDraft } from '../state/chatV3Slice';
import { AttachmentButton } from './AttachmentButton';
import '../texts';

export const TOOLBAR_HEIGHT = 45;
const SEND_ICON_SIZE = 27;
const LINE_HEIGHT = 21;
const MAX_LINES = 5;
const MAX_LENGTH = 2000;

export function Composer({ onSend }: { onSend: (draft: MessageDraft) => void }) {
  const t = useTranslation();
  const font = useFont('BodyLightBlack');
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  const dispatch = useTypedDispatch();
  const text = useTypedSelector(({ chatV3 }) => chatV3.draft);
  const uploadMenu = useIsVisible();
  useGrowingInput(input, text);

  const setText = (typed: string) => dispatch(setDraft(typed));
  const isEmpty = !text.trim();

  function send() {
    if (isEmpty) return;
    setText('');
    onSend({ text: text.trim() });
  }

  return (
    <View style={styles.row}>
      <View style={styles.box}>
        <TextInput
          {...PLATFORM_INPUT_PROPS}
          ref={input}
          aria-label={t('contactService.chat.input')}
          placeholder={t('contactService.chat.input')}
          placeholderTextColor={Colors.Supporting.grey700}
          {...sendWithEnter(send)}
          multiline
          maxLength={MAX_LENGTH}
          value={text}
          onChangeText={setText}
          style={[inputStyles.bare, font, styles.input]}
        />
        <AttachmentButton openUploadMenu={uploadMenu.show} />
      </View>
      <IconButton
        icon="arrowUp"
        aria-label={t('contactService.chat.send')}
        size={SEND_ICON_SIZE}
        padding={(TOOLBAR_HEIGHT - SEND_ICON_SIZE) / 2}
        color={Colors.Primary.white}
        backgroundColor={Colors.Primary.black}
        disabled={isEmpty}
        onPress={send}
      />
      <ConversationFileTransfer
        isVisible={uploadMenu.isVisible}
        onClose={uploadMenu.hide}
        onSend={(media) => onSend({ media })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: Spacings.S },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: Spacings.S,
    minHeight: TOOLBAR_HEIGHT,
    paddingVertical: Spacings.S + Spacings.XXS,
    paddingHorizontal: Spacings.M,
    borderRadius: TOOLBAR_HEIGHT / 2,
    backgroundColor: Colors.Supporting.background,
  },
  input: { flex: 1, alignSelf: 'center', lineHeight: LINE_HEIGHT, maxHeight: MAX_LINES * LINE_HEIGHT },
});
