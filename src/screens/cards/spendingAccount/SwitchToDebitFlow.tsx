import { StyleSheet, View } from 'react-native';
import { HorizontalAutoHeightCarousel } from '#/components/carousel/HorizontalAutoHeightCarousel';
import { FlowController } from '#/components/flowController/FlowController';
import type { ScreenNode } from '#/components/flowController/flowGraph';
import { LinkedAccountType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { SwitchToDebitAnimation } from '#/domain/cards/spendingAccount/switchAnimations';
import { SwitchSuccess } from './SwitchSuccess';
import { useSwitchAccount } from './useSwitchAccount';
import './texts';

type SwitchToDebitScreen = ScreenNode<'INTRO' | 'CAROUSEL' | 'SUCCESS'>;

const SCREEN_SUCCESS: SwitchToDebitScreen = { type: 'SUCCESS', isExcludedFromProgressBar: true, hideHeader: true };
const SCREEN_CAROUSEL: SwitchToDebitScreen = {
  type: 'CAROUSEL',
  isExcludedFromProgressBar: true,
  destinations: [SCREEN_SUCCESS],
};
const SCREEN_INTRO: SwitchToDebitScreen = {
  type: 'INTRO',
  isExcludedFromProgressBar: true,
  destinations: [SCREEN_CAROUSEL],
};

const SLIDES = [
  ['balance', 'settingLimits'],
  ['owed', 'noRule'],
] as const;

export function SwitchToDebitFlow({ onDone, onExit }: { onDone: () => void; onExit: () => void }) {
  const t = useTranslation();
  const { send, isLoading, errorAlert } = useSwitchAccount(LinkedAccountType.Main);
  const exitButton = { label: t('cards.switchSpendingAccount.debit.exit'), isDisabled: isLoading, onPress: onExit };

  return (
    <>
      <FlowController titleTS="cards.switchSpendingAccount.title" initialScreen={SCREEN_INTRO} onExit={onExit}>
        {({ currentScreen, goNextHandlers: [goNext] }) => {
          if (currentScreen === SCREEN_SUCCESS) return <SwitchSuccess direction="debit" onDone={onDone} />;
          if (currentScreen === SCREEN_CAROUSEL) {
            return (
              <UserInputTemplate
                primaryBtn={{
                  label: t('cards.switchSpendingAccount.debit.confirm'),
                  isLoading,
                  onPress: () => send(goNext),
                }}
                tertiaryBtn={exitButton}
              >
                <Slides />
              </UserInputTemplate>
            );
          }
          return (
            <UserInputTemplate
              imageComponent={<SwitchToDebitAnimation isLoop={false} />}
              subtitle={t('cards.switchSpendingAccount.debit.intro.title')}
              description={t('cards.switchSpendingAccount.debit.intro.description')}
              primaryBtn={{ label: t('common.cta.next'), onPress: goNext }}
              tertiaryBtn={exitButton}
            />
          );
        }}
      </FlowController>
      {errorAlert}
    </>
  );
}

function Slides() {
  const t = useTranslation();
  const { width } = useDimensions();
  const pages = SLIDES.map(([key, picture]) => ({
    key,
    content: (
      <View tabIndex={0} style={styles.slide}>
        <Illustration imageType={picture} />
        <Text type="H3MediumBlack" role="heading" textAlign="center" mt="L">
          {t(`cards.switchSpendingAccount.debit.${key}.title`)}
        </Text>
        <Text type="BodyLightGrey700" textAlign="center" mt="S">
          {t(`cards.switchSpendingAccount.debit.${key}.description`)}
        </Text>
      </View>
    ),
  }));
  return <HorizontalAutoHeightCarousel pages={pages} width={width} />;
}

const styles = StyleSheet.create({ slide: { alignItems: 'center', padding: Spacings.L } });
