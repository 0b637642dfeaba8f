/*
 * Fills the page with the message for a time deposit step that failed and one button to leave it.
 * The error code picks the texts from errorsMap, and the caller decides where the button leads.
 */
import { StyleSheet, View } from 'react-native';
import { errorsMap } from '#/core/errors/errorsMap';
import type { TextParams } from '#/core/texts/formatMessage';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Spacings } from '#/designKit/theme/Spacings';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';
import { TimeDepositErrorCodes, TimeDepositErrors } from '#/domain/deposits/TimeDepositErrors';

type Props = { errorCode?: string; descriptionParams?: TextParams; onPressDone: () => void };

export function TimeDepositFail({ errorCode = TimeDepositErrorCodes.generic, descriptionParams, onPressDone }: Props) {
  const t = useTranslation();
  // Two fallbacks lead to the generic texts: the default above for a missing code, and this one
  // for a code that errorsMap does not hold.
  const definition = errorsMap.get(errorCode) ?? TimeDepositErrors[TimeDepositErrorCodes.generic];

  return (
    <View style={styles.page}>
      <View style={styles.message}>
        <ErrorBlock
          imageSize="FULL_PAGE"
          customImage="sorry"
          backgroundColor={Colors.Supporting.background}
          titleWhenOnline={t(definition.titleTransKey)}
          descriptionWhenOnline={t(definition.descriptionTransKey, descriptionParams)}
        />
      </View>
      <View style={styles.rest} />
      <CtaFooter
        isBlurred={false}
        primaryBtn={{ label: t(definition.primaryBtnTransKey ?? 'common.cta.done'), onPress: onPressDone }}
      />
    </View>
  );
}

/**
 * The message and the rest share the free height 2 to 1, so of 600 the message gets 400 and sits
 * at the lower edge of it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Supporting.background },
  message: { flex: 2, justifyContent: 'flex-end', paddingHorizontal: Spacings.M },
  rest: { flex: 1 },
});
