import './texts';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ImageType } from '#/assets/images/imageTable';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { KivIcon } from '#/designKit/icon/KivIcon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { type IconLine, IconLines } from '../steps/IconLines';
import { AccountsList, type SubscriptionAccount } from './accountGroups';

export function CardOnFileAccountTypeError({
  hasCredit,
  onLinkToCredit,
  onCancel,
}: {
  hasCredit: boolean;
  onLinkToCredit: () => void;
  onCancel: () => void;
}) {
  const t = useTranslation();
  const action = hasCredit ? 'linkToCredit' : 'apply';
  return (
    <UserInputTemplate
      centerVertically
      disableEnteringAnimation
      primaryBtn={{ label: t(`cards.cardOnFile.accountTypeError.cta.${action}`), onPress: onLinkToCredit }}
      tertiaryBtn={{ label: t('common.cta.cancel'), onPress: onCancel }}
    >
      <View style={styles.sides}>
        <ErrorBlock
          imageSize="FULL_PAGE"
          titleWhenOnline={t('cards.cardOnFile.accountTypeError.title')}
          descriptionWhenOnline={t(`cards.cardOnFile.accountTypeError.body${hasCredit ? '' : '.noCredit'}`)}
        />
      </View>
    </UserInputTemplate>
  );
}

type IntroProps = {
  image: ImageType;
  title: string;
  items: readonly IconLine[];
  footer: string;
  buttonLabel: string;
  onPress: () => void;
};

function CardOnFileIntroScreen({ image, title, items, footer, buttonLabel, onPress }: IntroProps) {
  return (
    <UserInputTemplate
      disableEnteringAnimation
      imageComponent={<Illustration imageType={image} imageSize="FULL_PAGE" />}
      title={title}
      titleFontType="H3MediumBlack"
      topContent={
        <Text type="Label2LightGrey700" textAlign="center">
          {footer}
        </Text>
      }
      primaryBtn={{ label: buttonLabel, onPress }}
    >
      <IconLines items={items} />
    </UserInputTemplate>
  );
}

export function CardOnFileIntroService({ onNext }: { onNext: () => void }) {
  const t = useTranslation();
  return (
    <CardOnFileIntroScreen
      image="paymentSwitchBill"
      title={t('cards.cardOnFile.introService.title')}
      items={[
        { icon: 'billSwitch', text: t('cards.cardOnFile.introService.item1') },
        { icon: 'timer', text: t('cards.cardOnFile.introService.item2') },
        { icon: 'creditCard', text: t('cards.cardOnFile.introService.item3') },
      ]}
      footer={t('cards.cardOnFile.introService.note')}
      buttonLabel={t('common.cta.next')}
      onPress={onNext}
    />
  );
}

export function CardOnFileRequestConsent({ onConsent }: { onConsent: () => void }) {
  const t = useTranslation();
  return (
    <CardOnFileIntroScreen
      image="security"
      title={t('cards.cardOnFile.consent.title')}
      items={[
        { icon: 'search', text: t('cards.cardOnFile.consent.find') },
        { icon: 'creditCard', text: t('cards.cardOnFile.consent.share') },
      ]}
      footer={t('cards.cardOnFile.consent.note')}
      buttonLabel={t('cards.cardOnFile.consent.agree')}
      onPress={onConsent}
    />
  );
}

export function CardOnFileSuccess({ accounts }: { accounts: readonly SubscriptionAccount[] }) {
  const t = useTranslation();
  const { getResponsiveValue, selectOnScreenHeightSize } = useDimensions();
  const list = useComponentLayout();
  const [isExpanded, setIsExpanded] = useState(false);
  const lowest = getResponsiveValue(selectOnScreenHeightSize({ LARGE: 200, MEDIUM: 220, SMALL: 220 }), 'height');
  const highest = getResponsiveValue(selectOnScreenHeightSize({ LARGE: 370, MEDIUM: 290, SMALL: 240 }), 'height');

  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'tick',
        title: t('cards.cardOnFile.success.title'),
        description: t('cards.cardOnFile.success.description'),
      }}
      childrenStyle={styles.card}
      primaryBtn={{ label: t('common.cta.done'), onPress: NavigationService.goBack }}
    >
      <ScrollView
        nestedScrollEnabled
        scrollEnabled={isExpanded}
        tabIndex={isExpanded ? 0 : undefined}
        style={{ maxHeight: isExpanded ? highest : lowest }}
      >
        <View onLayout={list.onLayout}>
          <AccountsList accounts={accounts} />
        </View>
      </ScrollView>
      {list.height > lowest && (
        <View style={styles.centred}>
          <Button
            type="tertiary"
            size="SM"
            rightIcon={isExpanded ? 'chevronUp' : 'chevronDown'}
            aria-expanded={isExpanded}
            label={t('cards.cardOnFile.success.details')}
            onPress={() => setIsExpanded(!isExpanded)}
          />
        </View>
      )}
    </ConfirmationTemplate>
  );
}

export function CardOnFileSystemDown({ onChat, onQuit }: { onChat: () => void; onQuit: () => void }) {
  const t = useTranslation();
  return (
    <UserInputTemplate
      centerVertically
      disableEnteringAnimation
      imageComponent={
        <CircleView size={56} backgroundColor={Colors.State.negative}>
          <KivIcon name="exclamation" size={34} color={Colors.Primary.white} />
        </CircleView>
      }
      title={t('cards.cardOnFile.systemDown.title')}
      titleFontType="H2MediumBlack"
      description={t('cards.cardOnFile.systemDown.body')}
      descriptionFontType="BodyLightBlack"
      primaryBtn={{ label: t('cards.cardOnFile.systemDown.button.backToDashboard'), onPress: onQuit }}
      tertiaryBtn={{ label: t('cards.cardOnFile.systemDown.button.chatToSupport'), onPress: onChat }}
    />
  );
}

const styles = StyleSheet.create({
  sides: { paddingHorizontal: Spacings.L },
  /** The list brings its own margins. */
  card: { paddingHorizontal: Spacings.ZERO },
  centred: { alignItems: 'center' },
});
