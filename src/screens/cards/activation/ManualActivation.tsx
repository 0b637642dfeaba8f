import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { ACTIVATION_CODE_LENGTH, CardActivationInput } from './CardActivationInput';
import './texts';

type Props = { onSubmit: (code: string) => Promise<void>; isLoading: boolean; refusedCode?: string };

export function ManualActivation({ onSubmit, isLoading, refusedCode }: Props) {
  const t = useTranslation();
  const [code, setCode] = useState('');

  return (
    <UserInputTemplate
      subtitle={t('cards.activation.manual.title.v2', { codeLength: String(ACTIVATION_CODE_LENGTH) })}
      primaryBtn={{ label: t('common.cta.next'), isDisabled: !code, isLoading, onPress: () => code && onSubmit(code) }}
    >
      <View style={styles.content}>
        <Text type="BodyLightGrey700" textAlign="center">
          {t('cards.activation.manual.description')}
        </Text>
        <CardActivationInput
          onChange={setCode}
          errorMessage={code === refusedCode ? t('cards.activation.manual.wrong') : undefined}
        />
      </View>
    </UserInputTemplate>
  );
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 40,
    paddingTop: 40,
    paddingHorizontal: Spacings.L,
  },
});
