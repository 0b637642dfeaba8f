import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { toAppError } from '#/core/graphql/apolloErrorHandler';
import { NavigationService } from '#/core/navigation/NavigationService';
import { builtInText } from '#/core/texts/defineTexts';
import { SupportedLanguages } from '#/core/texts/languages';
import { createTestStore } from '#testing/createTestStore';
import { AppError, DefaultErrorHandler, FrontendErrorCodes } from './AppError';
import { AuthAppErrorCodes } from './codes/AuthAppErrors';
import { ErrorService } from './ErrorService';
import { deprecatedErrorHandler, errorHandler } from './errorHandler';
import { errorsMap, loadFeatureErrors } from './errorsMap';

const refusal = (errorCode: string, additionalData?: object) => ({
  message: `Refused: ${errorCode}`,
  extensions: { errorCode, additionalData },
});

test('of several refusals the first one counts, with its validation errors', () => {
  const errors = [refusal('ERR_CUST_050', { validationErrors: [] }), refusal('ERR_CUST_051')];
  expect(toAppError(new CombinedGraphQLErrors({ errors }))).toMatchObject({
    errorCode: 'ERR_CUST_050',
    debugMessage: 'Refused: ERR_CUST_050',
    validationErrors: [],
  });
});

test.each([new CombinedGraphQLErrors({ errors: [] }), new Error('broken'), { errorCode: 'ERR_PAY_205' }, null])(
  '%p has no code that the app trusts',
  (error) => expect(ErrorService.getErrorCode(error)).toBe('UNKNOWN_ERROR'),
);

describe('handleErrors', () => {
  test('gives the result of the handler, which already sees the default', () => {
    const handlers = { A: (error: AppError) => error.defaultHandler };
    expect(ErrorService.handleErrors(new AppError('A'), handlers, DefaultErrorHandler.Payments)).toBe('Payments');
  });

  test('takes an empty entry as handled', () => {
    expect(ErrorService.handleErrors(new AppError('A'), { A: undefined })).toBeUndefined();
  });

  test.each([new AppError('B'), new AppError('toString'), Object.assign(new Error('foreign'), { errorCode: 'A' })])(
    'throws %p on',
    (error) => expect(() => ErrorService.handleErrors(error, { A: () => 'handled' })).toThrow(error),
  );
});

describe('the global alert', () => {
  beforeAll(() => {
    createTestStore();
    return loadFeatureErrors();
  });

  test.each([
    [AuthAppErrorCodes.stepUpAuthenticationCancelled, { isVisible: false }],
    [FrontendErrorCodes.GqlOperationCanceled, { isVisible: false }],
    ['ERR_NOBODY_KNOWS', { isVisible: true, errorCode: 'UNKNOWN_ERROR_CODE' }],
    ['constructor', { isVisible: true, errorCode: 'UNKNOWN_ERROR_CODE' }],
    ['ERR_FXTRD_004', expect.objectContaining({ isVisible: true, primaryBtnTS: 'payment.fx.error.tryLater' })],
  ])('for %s', (errorCode, alert) => expect(errorHandler(new AppError(errorCode))).toEqual(alert));

  test.each(['ERR_NOBODY_KNOWS', FrontendErrorCodes.RequestNetworkError])(
    'gives way to the payments page for %s, which does not say to just try again',
    (errorCode) => {
      const replace = jest.spyOn(NavigationService, 'replace');
      expect(errorHandler({ errorCode, defaultHandler: DefaultErrorHandler.Payments })).toEqual({ isVisible: false });
      expect(replace).toHaveBeenLastCalledWith('ErrorAlert', {
        errorCode,
        errorMessage: { titleTS: 'payment.errors.ERR_PAY_001.title', descriptionTS: expect.any(String) },
      });
    },
  );

  test('in its older form reads the raw error of a hook', () => {
    const error = new CombinedGraphQLErrors({ errors: [refusal('ERR_NO_INTERNET')] });
    expect(deprecatedErrorHandler(error)).toMatchObject({ titleTS: 'errors.ERR_NO_INTERNET.title' });
  });
});

test('every code, the features’ too, comes with its texts loaded in both languages', async () => {
  createTestStore();
  await loadFeatureErrors();

  expect(errorsMap.has('ERR_IAM_118_004')).toBe(true);
  const keys = [...errorsMap.values()].flatMap(({ titleTransKey, descriptionTransKey }) => [
    titleTransKey,
    descriptionTransKey,
  ]);
  expect(keys.filter((key) => Object.values(SupportedLanguages).some((locale) => !builtInText(key, locale)))).toEqual(
    [],
  );
});
