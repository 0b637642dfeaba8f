/*
 * Shows full-page outcomes side by side: confirmations, success, refusal, errors, empty states and
 * a footer with a panel. Texts pass through s as an English and a Chinese version, and the result
 * goes into the page's props. The pages get handlers that do nothing, so a press leaves the
 * gallery as it is. Except for the footer, the specimens share one height worked out from the
 * window. The errors texts module is imported for its side effects alone, so it has no name to
 * search for, and its import must stay even though nothing here refers to it.
 */
import { View } from 'react-native';
import { ConfirmationFieldGroup } from '#/components/confirmationFieldGroup/ConfirmationFieldGroup';
import { DetailedErrorPage } from '#/components/errorPages/DetailedErrorPage';
import { ErrorAlertScreen } from '#/components/errorPages/ErrorAlertScreen';
import { ErrorScreenWithFooterTemplate } from '#/components/errorPages/ErrorScreenWithFooterTemplate';
import { CtaFooterWithExpandedContent } from '#/components/informationDrawer/CtaFooterWithExpandedContent';
import { GradientCircleSvg } from '#/components/successScreen/GradientCircleSvg';
import { SuccessScreen } from '#/components/successScreen/SuccessScreen';
import '#/core/errors/texts';
import { Gradients } from '#/designKit/colors/Gradients';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { NoItemsAnimatedView } from '#/designKit/emptyState/NoItemsAnimatedView';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { SorryScreen } from '#/designKit/sorryScreen/SorryScreen';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { Specimen, useSample } from '../Specimen';

/**
 * Stands in wherever a page wants a handler, including refetch on the detailed error page, so a
 * retry there starts no request.
 */
const noop = () => {};

/**
 * Hand-built route object, since the alert screen is rendered here directly and not reached
 * through a navigator. The as const keeps name as the literal 'ErrorAlert' and the two text keys
 * as literals; without it they would widen to string and could stop matching a stricter route
 * type. Kept outside the component so that each render passes the same object.
 */
const ALERT_ROUTE = {
  key: 'sample',
  name: 'ErrorAlert',
  params: {
    errorCode: 'PAY-0421',
    errorMessage: {
      titleTS: 'common.general.errorDialog.genericTitle',
      descriptionTS: 'common.general.errorDialog.genericDescription',
    },
  },
} as const;

/**
 * The amount of -1250000.5 brings together a minus sign, seven digits before the point and a
 * single decimal, which tests grouping and padding in one go. The date is in UTC: 01:49 is 09:49
 * on 12 March in Hong Kong but still the evening of 11 March in New York, so a screenshot that
 * shows local time depends on the time zone of the device.
 */
export function ResultPages() {
  const s = useSample();
  // Caps the window height at 844 before taking off 32, so tall devices give the same page size. A
  // window of 932 gives 844 - 32 = 812, while one of 667 stays under the cap and gives 635.
  const height = Math.min(useDimensions().height, 844) - 32;
  // Built during render because its label comes from s. Most pages take the whole object as their
  // primary button; the error with footer takes only done.label, as its handler is a separate
  // onDismiss prop.
  const done = { label: s('Done', '完成'), onPress: noop };

  // In the last specimen the empty flex: 1 view takes up the space the footer leaves free, which
  // pushes the footer to the bottom of the 240 high area. Without that view the footer would sit
  // at the top.
  return (
    <>
      <Specimen name="Confirmation: done" height={height}>
        <ConfirmationTemplate
          headerDisplay={{
            iconName: 'tick',
            title: s('Money sent', '轉賬完成'),
            description: s('It’s already in their account.', '款項已存入對方戶口。'),
          }}
          viewDetails={{ onPress: noop, rightIcon: 'chevronForward' }}
          primaryBtn={done}
        >
          <ConfirmationFieldGroup>
            <ConfirmationFieldGroup.TransactionDetails
              title={s('Japan in autumn with the whole family', '秋天一家人去日本旅行')}
              amount={-1250000.5}
              currency="HKD"
              category="OwnAccountTransfer"
              date="2026-03-12T01:49:00Z"
            />
            <ConfirmationFieldGroup.Divider />
            <ConfirmationFieldGroup.Category
              categories={[
                { keyTitle: s('From', '由'), value: s('Main account', '主要戶口') },
                { keyTitle: s('Category', '類別'), value: s('Between own accounts', '戶口間轉賬') },
              ]}
            />
          </ConfirmationFieldGroup>
        </ConfirmationTemplate>
      </Specimen>
      <Specimen name="Confirmation: pending" height={height}>
        <ConfirmationTemplate
          rightCornerButton={{ icon: 'close', onPress: noop }}
          headerDisplay={{ iconName: 'timer', title: s('We’re setting up your rule', '正在設定你的規則') }}
          hint={{ message: s('We’ll let you know when it’s ready.', '設定完成後我們會通知你。') }}
          primaryBtn={done}
        >
          <ConfirmationFieldGroup.RuleDetails
            rule={{
              title: s('Save monthly', '每月儲蓄'),
              description: s('From 1 March', '由3月1日起'),
              amount: 2000,
              currency: 'HKD',
            }}
          />
        </ConfirmationTemplate>
      </Specimen>
      <Specimen name="Success" height={height}>
        <SuccessScreen
          image="createdGoal"
          title={s('Your goal is ready', '目標已建立')}
          subtitle={s('Add money whenever you like.', '你可以隨時存入款項。')}
          primaryBtn={done}
          secondaryBtn={{ label: s('View my goal', '查看目標'), onPress: noop }}
        />
      </Specimen>
      <Specimen name="Sorry" height={height}>
        <SorryScreen
          title={s('We can’t offer you a loan today', '暫時未能為你批核貸款')}
          description={s('You can apply again in 90 days.', '你可於 90 日後再次申請。')}
          tooltipText={s(
            'Paying your salary into Kiv helps us know you better.',
            '以 Kiv 戶口出糧，有助我們更了解你。',
          )}
          tooltipIconType="addMoney"
          tooltipIconGradient={Gradients.Main.S2BluePurple}
          primaryBtn={done}
          tertiaryBtn={{ label: s('Common questions', '常見問題'), onPress: noop }}
        />
      </Specimen>
      <Specimen name="Error alert" height={height}>
        <ErrorAlertScreen route={ALERT_ROUTE} />
      </Specimen>
      <Specimen name="Error with footer" height={height}>
        <ErrorScreenWithFooterTemplate
          image="maintenance"
          title={s('Loans are taking a short break', '貸款服務暫停')}
          description={s('Please come back after 6 am.', '請於上午 6 時後再試。')}
          primaryButtonLabel={done.label}
          onDismiss={noop}
        />
      </Specimen>
      <Specimen name="Detailed error" height={height}>
        <DetailedErrorPage refetch={noop} />
      </Specimen>
      <Specimen name="Empty states" height={height}>
        <NoItemsView imageType="emptyState" imageSize="FULL_PAGE" title={s('No logins yet', '暫無登入紀錄')} />
        <NoItemsAnimatedView
          animationType="NoTimeDeposit"
          imageSize="MODULE"
          title={s('Let your money grow', '讓資金穩步增值')}
          description={s('Lock in a rate from one week.', '最短一星期，即可鎖定利率。')}
          buttonProps={{ label: s('Open a deposit', '開立定期存款'), onPress: noop }}
        />
      </Specimen>
      <Specimen name="Footer with a panel" height={240}>
        <View style={{ flex: 1 }} />
        <CtaFooterWithExpandedContent
          leftElement={<GradientCircleSvg size={40} colors={Gradients.Main.BrandDebit} />}
          title={s('Travel cover included', '已包括旅遊保障')}
          description={s('For trips of up to 30 days.', '適用於最長 30 日的旅程。')}
          primaryBtn={done}
        />
      </Specimen>
    </>
  );
}
