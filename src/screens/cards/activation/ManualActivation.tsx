import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { useLatestCard } from '#/domain/cards/data/useCardInfo';
import { ACTIVATION_CODE_LENGTH, CardActivationInput } from './CardActivationInput';
import './texts';

type Props = { onSubmit: (code: string) => Promise<void>; isLoading: boolean; refusedCode?: string };

export function ManualActivation({ onSubmit, isLoading, refusedCode }: Props) {
  const t = useTranslation();
  const { latestCard } = useLatestCard();
  const [code, setCode] = useState('');

  return (
    <UserInputTemplate
      title={t('cards.activation.manual.title.v2', { codeLength: String(ACTIVATION_CODE_LENGTH) })}
      description={t('cards.activation.manual.description')}
      primaryBtn={{ label: t('common.cta.next'), isDisabled: !code, isLoading, onPress: () => code && onSubmit(code) }}
    >
      <View style={styles.content}>
        <CardActivationInput
          onChange={setCode}
          errorMessage={
            code === refusedCode ? t('cards.activation.manual.wrong', { last4: latestCard?.last4 ?? '' }) : undefined
          }
        />
      </View>
    </UserInputTemplate>
  );
}

const styles = StyleSheet.create({ content: { marginTop: Spacings.M, paddingHorizontal: Spacings.L } });
