import { type ComponentRef, type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { useKeyboardOverlap } from '#/platform/keyboard/useKeyboardOverlap';
import { ChatBanner } from './ChatBanner';
import { ChatNotice } from './input/ChatNotice';
import { useChatSurveyEntry } from './input/useChatSurveyEntry';
import { useChatConnection } from './service/useChatConnection';
import './texts';

type Props = {
  subtitle?: string;
  hasEnded: boolean;
  /** Left out while nobody knows yet how high it is. */
  toolbar: ReactNode;
  children: ReactNode;
};

/** The frame of both generations: the bar, the conversation, and a toolbar that stays above the keyboard. */
export function ChatPage({ subtitle, hasEnded, toolbar, children }: Props) {
  const t = useTranslation();
  const page = useRef<ComponentRef<typeof View>>(null);
  const overlap = useKeyboardOverlap(page);
  const isInterrupted = useChatConnection((connection) => connection.isInterrupted);
  const survey = useChatSurveyEntry();

  return (
    <View ref={page} style={styles.page}>
      <TopNavBar
        headerBackgroundColor={Colors.Primary.white}
        leftComponent={BackButtonProps}
        centerComponent={
          <View>
            <Text type="H4MediumBlack" role="heading" aria-level={1} textAlign="center" numberOfLines={1}>
              {t('contactService.chat.title')}
            </Text>
            {subtitle ? (
              <Text type="Label2LightGrey700" textAlign="center" numberOfLines={1}>
                {subtitle}
              </Text>
            ) : null}
          </View>
        }
      />
      <View style={styles.conversation}>{children}</View>
      <ChatBanner
        isVisible={hasEnded && survey.hasTooltip}
        message={t('contactService.appSurvey.tooltip')}
        onDismiss={survey.dismissTooltip}
      />
      {toolbar && (
        <View style={[styles.toolbar, { paddingBottom: overlap ? overlap + Spacings.S : Theme.bottomSpace }]}>
          {isInterrupted && !hasEnded && <ChatNotice text={t('contactService.chat.reconnecting')} />}
          {toolbar}
        </View>
      )}
    </View>
  );
}

const hairline = { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.Supporting.grey200 };

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Primary.white },
  conversation: { flex: 1, ...hairline },
  toolbar: { gap: Spacings.S, paddingTop: Spacings.SM, paddingHorizontal: Spacings.M, ...hairline },
});
