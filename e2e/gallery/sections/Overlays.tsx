/*
 * Gathers components that cover the screen (alerts, modals, drawers, menus, a loading overlay,
 * whole pages) along with the snackbar, hints and progress buttons that go with them. Most
 * overlays sit in an Opener, which holds one visibility state, draws the button that shows the
 * overlay and hands the state to a render function. An overlay closes when one of its own
 * callbacks calls hide. Overlays that need a timer, an async step or a different place in the
 * layout keep their visibility in the component that renders them. Most actions do no real work
 * and simply close what was opened.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { type ReactNode, use, useState } from 'react';
import { View } from 'react-native';
import { useCodeEntry } from '#/auth/factorPages/useCodeEntry';
import { useCopyToClipboard } from '#/components/hooks/useCopyToClipboard';
import { InformationDrawer } from '#/components/informationDrawer/InformationDrawer';
import { InformationDrawerSection } from '#/components/informationDrawer/InformationDrawerSection';
import { withBulletPoints } from '#/components/informationDrawer/withBulletPoints';
import { searchByText } from '#/components/strings/searchByText';
import { showSnackbar } from '#/core/state/appActions';
import { useTypedDispatch } from '#/core/state/hooks';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { Button } from '#/designKit/button/Button';
import { ConfirmationTemplateModal } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { KRVDrawer } from '#/designKit/drawer/KRVDrawer';
import { ResultsListDrawer } from '#/designKit/drawer/ResultsListDrawer';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { KeyValueField } from '#/designKit/keyValueField/KeyValueField';
import { FullScreenLoadingOverlay } from '#/designKit/loadingOverlay/FullScreenLoadingOverlay';
import { KRVProgressButton } from '#/designKit/loadingOverlay/KRVProgressButton';
import { VersionedDocumentProgressButton } from '#/designKit/loadingOverlay/VersionedDocumentProgressButton';
import { AnimatedBottomUpModal } from '#/designKit/modal/AnimatedBottomUpModal';
import { CodeInput } from '#/designKit/numericInput/CodeInput';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { useIsVisible, type Visibility } from '#/designKit/popupAlert/useIsVisible';
import { MoreInfoDrawer } from '#/designKit/scrollViewDrawer/MoreInfoDrawer';
import { ScrollToAgreeDrawer } from '#/designKit/scrollViewDrawer/ScrollToAgreeDrawer';
import { Hint } from '#/designKit/snackbar/Hint';
import { SorryScreenModal } from '#/designKit/sorryScreen/SorryScreen';
import { SuccessMenuModal } from '#/designKit/successMenu/SuccessMenuModal';
import { Text } from '#/designKit/text/Text';
import { TextInput } from '#/designKit/textInput/TextInput';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { Specimen, useSample } from '../Specimen';

/**
 * Branch codes from '0001' to '1000', padded to four digits so they are all the same length. They
 * are unique, which lets a code serve as its own list key.
 */
const BRANCHES = Array.from({ length: 1000 }, (_, index) => String(index + 1).padStart(4, '0'));
/**
 * Numbers 1 to 14. Every clause repeats the same sentence; the count is there to make the text
 * long enough to scroll.
 */
const CLAUSES = Array.from({ length: 14 }, (_, index) => index + 1);

/**
 * Takes its children as a function because the overlay needs state that lives in here. The
 * function is called on every render, also while the overlay is hidden, so the overlay component
 * stays mounted and receives isVisible as false. That gives it the chance to animate out, and it
 * means state kept inside such a component survives closing.
 */
function Opener({ name, children }: { name: string; children: (overlay: Visibility) => ReactNode }) {
  const overlay = useIsVisible();
  return (
    <>
      <Button type="secondary" size="SM" label={name} onPress={overlay.show} />
      {children(overlay)}
    </>
  );
}

function ScreenName() {
  // The route is read from React context, so the name appears only if the drawer's content is
  // still below the screen's provider in the React tree. Outside any route the context is
  // undefined, and the optional chaining leaves the name blank instead of throwing.
  return <Text type="Label2LightGrey700">Opened from {use(NavigationRouteContext)?.name}</Text>;
}

/**
 * A form inside a drawer, with a second drawer opened from within the first. The inner one has its
 * own Opener, so dismissing it calls info.hide and leaves the outer drawer's visibility alone.
 */
function NicknameDrawer({ isVisible, hide }: Visibility) {
  const s = useSample();

  // Lives outside KRVDrawer's content, in a component that stays mounted while the drawer is
  // closed, so a typed nickname is still there when the drawer opens again.
  const [nickname, setNickname] = useState('');
  // The hook is called with the current text on each render, so it follows what is typed.
  const copy = useCopyToClipboard(nickname);

  return (
    <KRVDrawer isVisible={isVisible} title={s('Nickname', '暱稱')} onDismiss={hide}>
      <View style={{ padding: 24, gap: 12 }}>
        <TextInput autoFocus title={s('Name', '名稱')} value={nickname} onChangeText={setNickname} />
        <ScreenName />
        <Opener name="Second drawer">
          {(info) => (
            <MoreInfoDrawer
              isVisible={info.isVisible}
              onDismiss={info.hide}
              title={s('About nicknames', '關於暱稱')}
              infoText={s(
                'Only you see your nickname. Payees see your full name.',
                '暱稱只有你看到，收款人會看到你的全名。',
              )}
            />
          )}
        </Opener>
        <Button label={s('Copy', '複製')} onPress={copy} />
      </View>
    </KRVDrawer>
  );
}

function BranchDrawer({ isVisible, hide }: Visibility) {
  const s = useSample();
  // Owned here and not by the drawer, because the results are worked out from it. Like the
  // nickname, it outlives closing: the drawer reopens with the last search still in place.
  const [query, setQuery] = useState('');

  // Filtering runs again on each render over all 1000 codes. String is passed both as the function
  // that gives an item's searchable text and as the key extractor; it turns a string into itself
  // and ignores further arguments, such as the index that a list passes along. The search sees
  // only the code, not the word in front of it in the row.
  return (
    <ResultsListDrawer
      isVisible={isVisible}
      onDismiss={hide}
      title={s('Choose a branch', '選擇分行')}
      searchText={query}
      onChangeSearchText={setQuery}
      results={searchByText(BRANCHES, query, String)}
      keyExtractor={String}
      renderItem={({ item }) => (
        <Text type="BodyLightBlack" px="L" py="SM">
          {s(`Branch ${item}`, `分行 ${item}`)}
        </Text>
      )}
    />
  );
}

/**
 * Shows the menu's loading state on its primary button's action. Visibility comes from the Opener,
 * while the loading flag is local, so the two change independently.
 */
function PaymentMenu({ isVisible, hide }: Visibility) {
  const s = useSample();
  const [isLoading, setIsLoading] = useState(false);
  // Stands in for a request: loading goes on at once and off after 2 seconds. It does not call
  // hide, so as far as this code decides, the menu is still open afterwards and can be confirmed
  // again or cancelled.
  const pay = () => {
    setIsLoading(true);
    setTimeout(() => setIsLoading(false), 2000);
  };

  return (
    <CustomMenuModal
      isVisible={isVisible}
      isLoading={isLoading}
      onClose={hide}
      title={s('Confirm your transfer', '確認轉賬')}
      cancelLabel={s('Cancel', '取消')}
      primaryBtn={{ label: s('Confirm', '確認'), onPress: pay }}
    >
      <View style={{ paddingHorizontal: 24, gap: 12 }}>
        <KeyValueField keyTitle={s('To', '收款人')} value="Chan Mei Ling" />
        <KeyValueField keyTitle={s('Amount', '金額')} value="1,250,000.00 HKD" />
      </View>
    </CustomMenuModal>
  );
}

/** Sends itself with its last digit, and the alert opens while the loading overlay is still leaving. */
function FailingCode() {
  const s = useSample();
  const alert = useIsVisible();
  const [isSending, setIsSending] = useState(false);
  // The order matters. The flag is raised first, the handler waits 600 ms, and then the flag is
  // lowered and the alert shown with no await between them. React batches those two updates into
  // one render, so the overlay is told to leave in the same pass that tells the alert to appear.
  // An await between them would separate the two and lose the overlap that this specimen is for.
  const entry = useCodeEntry(async () => {
    setIsSending(true);
    await new Promise((resolve) => setTimeout(resolve, 600));
    setIsSending(false);
    alert.show();
  });

  // autoFocus comes after the spread, so false wins over any value in entry and the field does not
  // take focus, and with it the keyboard, as the gallery section mounts. The overlay and the alert
  // are siblings, each driven by its own state.
  return (
    <>
      <CodeInput {...entry} autoFocus={false} label={s('A code that fails', '失敗的驗證碼')} />
      <FullScreenLoadingOverlay isVisible={isSending} />
      <PopupAlert
        isVisible={alert.isVisible}
        title={s('We couldn’t check the code', '未能核對驗證碼')}
        primaryButton={{ label: s('Got it', '知道了'), onPress: alert.hide }}
      />
    </>
  );
}

/**
 * Three visibility states are held here and not in an Opener. The loading overlay needs a timer
 * started by the same press that shows it, and the confirmation and sorry pages have to sit beside
 * the padded View that holds their buttons, not inside it, so that its padding does not apply to
 * them.
 */
export function Overlays() {
  const s = useSample();
  const dispatch = useTypedDispatch();
  const waiting = useIsVisible();
  const confirmation = useIsVisible();
  const apology = useIsVisible();
  const done = s('Done', '完成');
  // Shared by the snackbar and the second hint. Pressing it runs an empty handler, so nothing is
  // restored.
  const undo = { label: s('Undo', '復原'), onPress: () => {} };
  // One message for the snackbar and both hints, so the same text can be compared in each, with
  // and without a button.
  const deleted = s('Chan Mei Ling was removed from your payees.', '已從收款人名單移除陳美玲。');

  // Some set-ups depend on a prop being left out. The drawer that stays has no onDismiss, so its
  // Done button is the only thing here that calls hide. The bulleted description relies on the {-
  // ...} markers, which both languages must keep for withBulletPoints to find. The progress
  // buttons step through 0 and 0.5, both disabled, then 1 enabled, and 1 while loading, which are
  // the stages a reader passes through when scrolling a document to its end.
  return (
    <>
      <Specimen name="Alerts and modals">
        <Opener name="Alert">
          {({ isVisible, hide }) => (
            <PopupAlert
              isVisible={isVisible}
              aboveComponent={<Illustration imageType="security" imageSize="MODULE" />}
              title={s('Still there?', '你還在嗎？')}
              description={s(
                'To keep your money safe, we’ll log you out in a minute.',
                '為保障你的戶口安全，我們將於一分鐘後為你登出。',
              )}
              primaryButton={{ label: s('Stay logged in', '保持登入'), onPress: hide }}
              secondaryButton={{ label: s('Log out', '登出'), onPress: hide }}
              onCancel={hide}
            />
          )}
        </Opener>
        <Opener name="Bottom-up page">
          {({ isVisible, hide }) => (
            <AnimatedBottomUpModal isVisible={isVisible} onBackButtonPress={hide}>
              <TopNavBar
                leftComponent={{ icon: 'close', onPress: hide }}
                centerComponent={s('Verify it’s you', '核實身份')}
              />
            </AnimatedBottomUpModal>
          )}
        </Opener>
        <Button
          type="secondary"
          size="SM"
          label="Loading overlay"
          onPress={() => {
            // The overlay is given no callback that could close it, so the timer is what takes it
            // away, 3 seconds after the press. Showing it without the timer would leave it up over
            // the screen.
            waiting.show();
            setTimeout(waiting.hide, 3000);
          }}
        />
        <FullScreenLoadingOverlay isVisible={waiting.isVisible} />
        <FailingCode />
      </Specimen>

      <Specimen name="Drawers">
        <Opener name="Form drawer">{(drawer) => <NicknameDrawer {...drawer} />}</Opener>
        <Opener name="Search drawer">{(drawer) => <BranchDrawer {...drawer} />}</Opener>
        <Opener name="Information drawer">
          {(drawer) => (
            <InformationDrawer modal={drawer} title={s('Annual premium', '每年保費')}>
              <InformationDrawerSection
                title={s('What it is', '甚麼是每年保費？')}
                description={s('What you pay for a year of cover.', '即你為一年保障所繳付的金額。')}
              />
              <InformationDrawerSection
                title={s('How it is set', '如何釐定？')}
                descriptionWithoutTextWrapper
                description={withBulletPoints(
                  s(
                    'It depends on:{- your age}{- the plan and the extra cover that you choose}',
                    '保費視乎：{- 你的年齡}{- 你選擇的計劃及附加保障}',
                  ),
                )}
              />
            </InformationDrawer>
          )}
        </Opener>
        <Opener name="Terms drawer">
          {({ isVisible, hide }) => (
            <ScrollToAgreeDrawer
              isVisible={isVisible}
              title={s('Terms and conditions', '條款及細則')}
              agreeLabel={s('I agree', '我同意')}
              scrollToContinueLabel={s('Scroll to continue', '向下捲動以繼續')}
              onDismiss={hide}
              onConfirm={hide}
            >
              {CLAUSES.map((clause) => (
                <Text key={clause} type="BodyLightGrey700" mb="M">
                  {clause}.{' '}
                  {s(
                    'Interest is worked out daily and paid when the deposit matures.',
                    '利息按日計算，並於存款到期日連同本金一併存入你的戶口。',
                  )}
                </Text>
              ))}
            </ScrollToAgreeDrawer>
          )}
        </Opener>
        <Opener name="Drawer that stays">
          {({ isVisible, hide }) => (
            <KRVDrawer isVisible={isVisible} title={s('Choose first', '請先選擇')}>
              <Button label={done} onPress={hide} m="L" />
            </KRVDrawer>
          )}
        </Opener>
      </Specimen>

      <Specimen name="Menus">
        <Opener name="Light menu">{(menu) => <PaymentMenu {...menu} />}</Opener>
        <Opener name="Dark menu">
          {({ isVisible, hide }) => (
            <CustomMenuModal
              theme="Dark"
              isVisible={isVisible}
              onClose={hide}
              title={s('Remove this payee?', '移除此收款人？')}
              cancelLabel={s('Keep it', '保留')}
              primaryBtn={{ label: s('Remove', '移除'), onPress: hide }}
            />
          )}
        </Opener>
        <Opener name="Success menu">
          {({ isVisible, hide }) => (
            <SuccessMenuModal
              isVisible={isVisible}
              onClose={hide}
              menuTitle={s('Your new phone is ready', '新手機已準備就緒')}
              menuDescription={s('From now on, log in with this phone.', '由現在起，請使用這部手機登入。')}
              primaryButton={{ label: done, onPress: hide }}
              secondaryButton={{ label: s('See my devices', '查看我的裝置'), onPress: hide }}
            />
          )}
        </Opener>
      </Specimen>

      <Specimen name="Snackbar and hint">
        <Button
          type="secondary"
          size="SM"
          label="Snackbar"
          onPress={() => dispatch(showSnackbar({ message: deleted, button: undo }))}
        />
        <Hint message={deleted} />
        <Hint message={deleted} button={undo} />
      </Specimen>

      <Specimen name="Progress button">
        <KRVProgressButton
          progress={0}
          buttonProps={{ label: s('Scroll to continue', '向下捲動以繼續'), isDisabled: true }}
        />
        <KRVProgressButton
          progress={0.5}
          buttonProps={{ label: s('Scroll to continue', '向下捲動以繼續'), isDisabled: true }}
        />
        <KRVProgressButton progress={1} buttonProps={{ label: s('I agree', '我同意') }} />
        <KRVProgressButton progress={1} buttonProps={{ label: done, isLoading: true, enableLoadingWheel: true }} />
      </Specimen>

      <Specimen name="Document footer" height={130}>
        <VersionedDocumentProgressButton
          isPdfDocument
          isDisabled
          progress={0.3}
          label={s('Scroll to continue', '向下捲動以繼續')}
          elementBeforeProgressButton={
            <Text type="Label2LightGrey700" textAlign="center">
              {s('Page 3 of 10', '第 3 頁，共 10 頁')}
            </Text>
          }
        />
      </Specimen>

      <Specimen name="Pages over their screen" height={560}>
        <View style={{ padding: 24, gap: 12 }}>
          <Button type="secondary" size="SM" label="Confirmation page" onPress={confirmation.show} />
          <Button type="secondary" size="SM" label="Sorry page" onPress={apology.show} />
        </View>
        <ConfirmationTemplateModal
          visible={confirmation.isVisible}
          headerDisplay={{ iconName: 'tick', title: s('Your rule is set', '規則已設定') }}
          primaryBtn={{ label: done, onPress: confirmation.hide }}
          secondaryBtn={{ label: s('Add another', '再新增一項'), onPress: confirmation.hide }}
        />
        <SorryScreenModal
          isVisible={apology.isVisible}
          title={s('We couldn’t create your goal', '未能建立目標')}
          description={s('Please try again later.', '請稍後再試。')}
          primaryBtn={{ label: done, onPress: apology.hide }}
        />
      </Specimen>
    </>
  );
}
