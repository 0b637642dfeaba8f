/*
 * Lays out the app's text, number, code and identity inputs as gallery specimens, with state held
 * by the section that needs it. Live fields are controlled: a change goes into useState or a hook
 * and comes back as the value, and for some of them Reported shows what the field handed over.
 * Fields that only show a state have a fixed value, with a do-nothing handler where one is passed.
 * The phone inputs also rely on a list of countries put into the store.
 */
import { useEffect, useState } from 'react';
import { HKIDInput } from '#/components/hkidInput/HKIDInput';
import { KRVNumericInput } from '#/components/krvNumericInput/KRVNumericInput';
import { NonemptyKRVNumericInput } from '#/components/krvNumericInput/NonemptyKRVNumericInput';
import { UncontrolledKRVNumericInput } from '#/components/krvNumericInput/UncontrolledKRVNumericInput';
import { PhoneNumberInput } from '#/components/phoneNumberInput/PhoneNumberInput';
import { usePhoneNumberInputState } from '#/components/phoneNumberInput/usePhoneNumberInputState';
import { InputSuggestions } from '#/components/plusMinusInput/InputSuggestions';
import { PatternInput } from '#/components/plusMinusInput/PatternInput';
import { PlusMinusNumericInput } from '#/components/plusMinusInput/PlusMinusNumericInput';
import { setCountries } from '#/core/referenceData/referenceDataSlice';
import { useTypedDispatch } from '#/core/state/hooks';
import { CodeSetupTemplate } from '#/designKit/codeSetupTemplate/CodeSetupTemplate';
import { MessageTypes } from '#/designKit/codeSetupTemplate/InputMessage';
import { CodeInput } from '#/designKit/numericInput/CodeInput';
import { NumericInput } from '#/designKit/numericInput/NumericInput';
import { PasscodeInput } from '#/designKit/numericInput/PasscodeInput';
import { TextInput } from '#/designKit/textInput/TextInput';
import { COUNTRIES } from '../../../bank/base/reference/countries';
import { Reported } from '../Reported';
import { Specimen, useSample } from '../Specimen';

/**
 * Keeps the state specimens as they are: a change is reported here, nothing is stored, and the
 * fixed value stays. One function serves text, codes and the right icon alike.
 */
const ignore = () => {};

export function TypedInputs() {
  return (
    <>
      <TextFields />
      <NumberFields />
      <CodeFields />
      <IdentityFields />
      <CodeSetup />
    </>
  );
}

/**
 * A pressed suggestion replaces whatever follows the first @ of the email and keeps what stands
 * before it. With amy, @ and exa typed, pressing example.org keeps amy and swaps exa for
 * example.org. In an empty field split yields one empty string, so only the @ and the domain are
 * set.
 */
function TextFields() {
  const sample = useSample();
  const [email, setEmail] = useState('');
  const [message, setMessage] = useState('');
  const [account, setAccount] = useState('');
  const name = sample('Full name', '全名');
  return (
    <>
      <Specimen name="TextInput">
        <TextInput
          title={sample('Email', '電郵地址')}
          value={email}
          onChangeText={setEmail}
          helperText={sample('We send your statements here', '我們會把月結單傳送到這裡')}
        />
        <InputSuggestions
          suggestions={['example.com', 'example.org', 'example.net'].map((domain) => ({
            label: `@${domain}`,
            value: domain,
          }))}
          onSuggestionPress={({ value }) => setEmail(`${email.split('@')[0]}@${value}`)}
        />
        <TextInput title={sample('Message', '訊息')} value={message} onChangeText={setMessage} multiline />
        <PatternInput
          title={sample('Account number', '戶口號碼')}
          pattern="###-######-###"
          value={account}
          onChangeText={setAccount}
        />
      </Specimen>
      <Specimen name="TextInput states">
        <TextInput
          title={name}
          value="Chan Tai Man"
          successMessage={sample('Matches your ID', '與身份證相符')}
          rightIcon="edit"
          onPressRightIcon={ignore}
        />
        <TextInput title={name} value="陳大文" errorMessage={sample('Use English letters only', '只可使用英文字母')} />
        <TextInput title={name} value="Chan Tai Man" isDisabled />
        <TextInput title={name} value="Chan Tai Man" isLoading />
      </Specimen>
    </>
  );
}

function NumberFields() {
  const sample = useSample();
  // Starts undefined rather than 0, so the specimen also covers the case in which no amount has
  // been entered.
  const [amount, setAmount] = useState<number>();
  // With an interval of 10 this start isn't a multiple of the step, so a press of plus or minus
  // shows how the input treats the odd 0.1.
  const [order, setOrder] = useState(10.1);
  const long = sample('Outstanding balance on all your other cards', '你所有其他信用卡及私人貸款的未償還結欠總額');
  return (
    <>
      <Specimen name="KRVNumericInput">
        <KRVNumericInput title={sample('Amount', '金額')} value={amount} onChangeNumber={setAmount} unit="HKD" />
        <Reported value={amount} />
      </Specimen>
      <Specimen name="Numeric states">
        <UncontrolledKRVNumericInput title={long} decimalPlace={0} />
        <NonemptyKRVNumericInput title={long} defaultValue={250} prefix="USD" unit=",000" decimalPlace={0} />
        <UncontrolledKRVNumericInput
          title={sample('Loan', '貸款額')}
          defaultValue={999999999999}
          prefix="HKD"
          unit=",000.00"
          errorMessage={sample('More than you can borrow', '超出可借金額')}
        />
        <NumericInput placeholder={sample('Miles', '里數')} value={12500} unit="ZEPHYR" decimalPlace={0} isDisabled />
      </Specimen>
      <Specimen name="PlusMinusNumericInput">
        <PlusMinusNumericInput
          placeholder={sample('Order (USD)', '買入金額（美元）')}
          value={order}
          onChangeValue={setOrder}
          interval={10}
        />
        <Reported value={order} />
      </Specimen>
    </>
  );
}

function CodeFields() {
  const sample = useSample();
  const [code, setCode] = useState('');
  // Each completion is appended, so the same code completed twice appears twice in Reported.
  // Holding just the latest code would hide the second call.
  const [completed, setCompleted] = useState<string[]>([]);
  const [passcode, setPasscode] = useState('123');
  const wrong = sample('That code is wrong', '驗證碼不正確');
  return (
    <>
      <Specimen name="CodeInput">
        <CodeInput
          label={sample('Verification code', '驗證碼')}
          value={code}
          onChangeText={setCode}
          onComplete={(done) => setCompleted([...completed, done])}
        />
        <Reported value={completed} />
      </Specimen>
      <Specimen name="Code states">
        <CodeInput label={sample('Refused', '已拒絕')} value="481516" onChangeText={ignore} errorMessage={wrong} />
        <PasscodeInput label={sample('Refused', '已拒絕')} value="" onChangeText={ignore} errorMessage={wrong} />
      </Specimen>
      <Specimen name="PasscodeInput" isDark>
        <PasscodeInput label={sample('Passcode', '密碼')} theme="dark" value={passcode} onChangeText={setPasscode} />
      </Specimen>
    </>
  );
}

function IdentityFields() {
  const sample = useSample();
  const [hkid, setHkid] = useState('');
  const phone = usePhoneNumberInputState();
  const dispatch = useTypedDispatch();
  // Puts the countries into the store after the first render; until then the phone inputs work
  // with whatever the store already has. __typename is written before the spread, so a field of
  // that name in the country itself would win.
  useEffect(() => {
    dispatch(setCountries({ countries: COUNTRIES.map((country) => ({ __typename: 'Country', ...country })) }));
  }, [dispatch]);
  // The refused and the disabled phone field share these props, so they differ only in what
  // follows the spread.
  const fixed = { phoneNumber: '13800138000', selectedCode: '+86', onChangePhoneNumber: ignore, onSelectCode: ignore };
  return (
    <>
      <Specimen name="HKIDInput">
        <HKIDInput value={hkid} onChangeText={setHkid} />
        <Reported value={hkid} />
      </Specimen>
      <Specimen name="PhoneNumberInput">
        <PhoneNumberInput {...phone} />
        <Reported value={[phone.selectedCode, phone.nationalNumber, phone.isValid]} />
      </Specimen>
      <Specimen name="Identity states">
        <HKIDInput value="AB1234560" onChangeText={ignore} />
        <PhoneNumberInput {...fixed} errorMessage={sample('This number is already in use', '此號碼已被使用')} />
        <PhoneNumberInput {...fixed} isDisabled />
      </Specimen>
    </>
  );
}

function CodeSetup() {
  const sample = useSample();
  const [first, setFirst] = useState('');
  const [second, setSecond] = useState('');
  // Looks for a digit followed by three more of the same: 1111 fails anywhere in the code, while
  // 111222 passes because its longest run is three. An empty string passes too, which is why the
  // rule below gets no type until something is typed.
  const isVaried = !/(\d)\1{3}/.test(first);
  const verdict = isVaried ? MessageTypes.success : MessageTypes.error;
  // Validity is split in two. isCodeValid asks for six characters and two equal entries, and
  // isFirstInputValid carries the rule on repeats. So 111122 entered twice makes the first true
  // and the second false.
  return (
    <Specimen name="CodeSetupTemplate" height={560}>
      <CodeSetupTemplate
        title={sample('Choose a card PIN', '設定提款卡密碼')}
        submitButtonLabel={sample('Set PIN', '設定密碼')}
        firstInputLabel={sample('New PIN', '新密碼')}
        secondInputLabel={sample('Repeat PIN', '再次輸入密碼')}
        firstInputValue={first}
        secondInputValue={second}
        onFirstInputChange={setFirst}
        onSecondInputChange={setSecond}
        rules={[
          {
            message: sample('No digit four times in a row', '同一數字不可連續出現四次'),
            type: first ? verdict : undefined,
          },
        ]}
        isFirstInputValid={isVaried}
        isCodeValid={first.length === 6 && first === second}
        onSubmit={() => {
          // Clearing both entries returns the specimen to its start, with the rule neutral again,
          // so another PIN can be tried.
          setFirst('');
          setSecond('');
        }}
      />
    </Specimen>
  );
}
