import './texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { inHkd } from '#/components/numbers/inHkd';
import { InfoTemplate } from '#/components/picturePage/InfoTemplate';
import { Slider } from '#/components/slider/Slider';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { shareMessage } from '#/platform/share/shareMessage';
import { IconLines } from '../steps/IconLines';

const LIMIT_STEP = 500;

type LimitProps = {
  name: string;
  creditLimit: number;
  value: number;
  onChange: (limit: number) => void;
  onNext: () => void;
};

export function SpendingLimit({ name, creditLimit, value, onChange, onNext }: LimitProps) {
  const t = useTranslation();
  const title = t('cards.supplementaryCard.limit.title', { name });
  return (
    <UserInputTemplate
      disableEnteringAnimation
      title={title}
      titleFontType="H3MediumBlack"
      description={t('cards.supplementaryCard.limit.description', {
        creditLimit: inHkd(creditLimit),
      })}
      primaryBtn={{ label: t('common.cta.next'), onPress: onNext }}
    >
      <View style={styles.section}>
        <View style={styles.amount}>
          <Amount fontSize="l" amount={value} currencyLabel="HKD" />
        </View>
        <Slider
          aria-label={title}
          minValue={LIMIT_STEP}
          maxValue={creditLimit}
          stepSize={LIMIT_STEP}
          value={value}
          onValueChange={onChange}
          getLabel={inHkd}
        />
      </View>
    </UserInputTemplate>
  );
}

export function InviteNonCustomer({ name }: { name: string }) {
  const t = useTranslation();
  return (
    <InfoTemplate
      image="supplementaryCard"
      title={t('cards.supplementaryCard.nonCustomer.title', { name })}
      description={t('cards.supplementaryCard.nonCustomer.description')}
      btnLabel={t('cards.supplementaryCard.nonCustomer.share')}
      onBtnPress={() => shareMessage(t('cards.supplementaryCard.nonCustomer.message'))}
    />
  );
}

type LegalProps = {
  name: string;
  maskedName: string | undefined;
  limit: number;
  isSending: boolean;
  onSend: () => void;
};

export function Legal({ name, maskedName, limit, isSending, onSend }: LegalProps) {
  const t = useTranslation();
  const [isAccepted, setIsAccepted] = useState(false);
  return (
    <UserInputTemplate
      disableEnteringAnimation
      title={t('cards.supplementaryCard.legal.title')}
      titleFontType="H3MediumBlack"
      primaryBtn={{
        label: t('cards.supplementaryCard.legal.send'),
        isDisabled: !isAccepted,
        isLoading: isSending,
        onPress: onSend,
      }}
    >
      <IconLines
        items={[
          { icon: 'people', text: t('cards.supplementaryCard.legal.holder', { name, maskedName }) },
          {
            icon: 'creditCard',
            text: t('cards.supplementaryCard.legal.limit', { name, limit: inHkd(limit) }),
          },
          { icon: 'statement', text: t('cards.supplementaryCard.legal.liability') },
          { icon: 'security', text: t('cards.supplementaryCard.legal.privacy') },
        ]}
      />
      <View style={styles.section}>
        <Checkbox
          checked={isAccepted}
          onChange={setIsAccepted}
          isDisabled={isSending}
          text={t('cards.supplementaryCard.legal.accept')}
        />
      </View>
    </UserInputTemplate>
  );
}

const styles = StyleSheet.create({
  section: { gap: Spacings.L, padding: Spacings.L },
  amount: { alignItems: 'center' },
});
