/*
 * Lays out an order form: the navigation bar, then the header, the form's own fields, the
 * disclaimer and an offer, with one primary button. All of it sits in `SubmissionFrame`, which
 * also gets the submission state, the way out of the flow and the typed amount as its headline.
 * The page keeps no state; sides, amounts and button come from the form that renders it.
 */
import '#/domain/fx/texts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { useLeaveFlow } from '#/core/navigation/useLeaveFlow';
import type { SubmissionState } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ButtonRecord } from '#/designKit/button/types';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import type { ExchangeAmounts } from '#/domain/fx/calculator/ExchangeAmounts';
import { ExchangeDisclaimer } from '#/domain/fx/exchange/ExchangeDisclaimer';
import { TypedAmount } from '#/domain/fx/exchange/TypedAmount';
import type { ExchangeSidesState } from '#/domain/fx/pickers/useExchangeSides';
import type { CompletionOptions } from './completeFlow';

export type ExchangeFormProps = {
  sides: ExchangeSidesState;
  /** The choice between the kinds of order. */
  header?: ReactNode;
  /**
   * Says how the flow ends. That is the form's business, so the page's own props leave it out.
   */
  completion: CompletionOptions;
};

type Props = Omit<ExchangeFormProps, 'completion'> & {
  submission: SubmissionState;
  /**
   * Just the part that the headline needs, so a form can pass its whole input data.
   */
  amounts: Pick<ExchangeAmounts, 'inputType' | 'sellAmount' | 'buyAmount'>;
  primaryBtn: ButtonRecord;
  /**
   * The fields, along with any confirmation or alert that the form renders beside them.
   */
  children: ReactNode;
  /** Comes late, so it stands where it moves nothing. */
  offer?: ReactNode;
};

/** The frame of every order form. */
export function ExchangePage({ sides, header, submission, amounts, primaryBtn, children, offer }: Props) {
  const t = useTranslation();
  const leaveFlow = useLeaveFlow();

  return (
    <SubmissionFrame
      submission={submission}
      onLeave={leaveFlow}
      headline={<TypedAmount sides={sides} amounts={amounts} />}
    >
      <TopNavBar leftComponent={BackButtonProps} centerComponent={t('accounts.fx.exchange.title')} />
      <UserInputTemplate primaryBtn={primaryBtn} useDefaultVerticalPadding={false} disableEnteringAnimation>
        <View style={styles.form}>
          {header}
          {children}
          <ExchangeDisclaimer buyCurrency={sides.buy.currency} sellCurrency={sides.sell.currency} />
          {offer}
        </View>
      </UserInputTemplate>
    </SubmissionFrame>
  );
}

/**
 * Spacing comes from `gap`, so a header or offer that is absent leaves no hole.
 */
const styles = StyleSheet.create({
  form: { gap: Spacings.M, paddingHorizontal: Spacings.L, paddingVertical: Spacings.S },
});
