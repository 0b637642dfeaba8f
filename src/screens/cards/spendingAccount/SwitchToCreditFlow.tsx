import { FlowController } from '#/components/flowController/FlowController';
import type { ScreenNode } from '#/components/flowController/flowGraph';
import { LinkedAccountType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { SwitchToCreditAnimation } from '#/domain/cards/spendingAccount/switchAnimations';
import { SwitchSuccess } from './SwitchSuccess';
import { useSwitchAccount } from './useSwitchAccount';
import './texts';

type SwitchToCreditScreen = ScreenNode<'INTRO' | 'SUCCESS'>;

const SCREEN_SUCCESS: SwitchToCreditScreen = { type: 'SUCCESS', isExcludedFromProgressBar: true, hideHeader: true };
const SCREEN_INTRO: SwitchToCreditScreen = {
  type: 'INTRO',
  isExcludedFromProgressBar: true,
  destinations: [SCREEN_SUCCESS],
};

export function SwitchToCreditFlow({ onDone, onExit }: { onDone: () => void; onExit: () => void }) {
  const t = useTranslation();
  const { send, isLoading, errorAlert } = useSwitchAccount(LinkedAccountType.Credit);

  return (
    <>
      <FlowController titleTS="cards.switchSpendingAccount.title" initialScreen={SCREEN_INTRO} onExit={onExit}>
        {({ currentScreen, goNextHandlers: [goNext] }) =>
          currentScreen === SCREEN_SUCCESS ? (
            <SwitchSuccess direction="credit" onDone={onDone} />
          ) : (
            <UserInputTemplate
              imageComponent={<SwitchToCreditAnimation />}
              subtitle={t('cards.switchSpendingAccount.credit.intro.title')}
              description={t('cards.switchSpendingAccount.credit.intro.description')}
              primaryBtn={{
                label: t('cards.switchSpendingAccount.credit.confirm'),
                isLoading,
                onPress: () => send(goNext),
              }}
              tertiaryBtn={{
                label: t('cards.switchSpendingAccount.credit.exit'),
                isDisabled: isLoading,
                onPress: onExit,
              }}
            />
          )
        }
      </FlowController>
      {errorAlert}
    </>
  );
}
