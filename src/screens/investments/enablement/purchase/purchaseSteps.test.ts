/*
 * Checks the order of steps for combinations of permissions and questions, and which declaration
 * belongs to a permission type. Each row of the table goes through the conversion from flags to
 * type and on into getSteps, so both are tested together.
 */
import {
  getAcknowledgementPermissionSectionId,
  getPermissionsRequiredFromType,
  getPermissionsRequiredType,
  getSteps,
} from './purchaseSteps';

/**
 * The pages each product adds, education before risk disclosure; the order counts because toEqual
 * compares arrays by position.
 */
const CRYPTO = ['CryptoEducation', 'CryptoRiskDisclosure'];
const DERIVATIVES = ['DerivativesEducation', 'DerivativesRiskDisclosure'];

test.each([
  [true, false, false, false, ['Start', ...CRYPTO, 'Acknowledgement', 'Submitted']],
  [false, true, true, false, ['Start', 'Liquidity', ...DERIVATIVES, 'Acknowledgement', 'Submitted']],
  [
    true,
    true,
    true,
    true,
    ['Start', 'Liquidity', ...CRYPTO, ...DERIVATIVES, 'Acknowledgement', 'Submitted', 'TradingExperience'],
  ],
  // Nothing but the question about experience pushes all others out.
  [false, false, true, true, ['TradingExperience']],
  [false, false, false, false, ['Start', ...CRYPTO, ...DERIVATIVES, 'Acknowledgement', 'Submitted']],
])('crypto %p, derivatives %p, liquidity %p, experience %p', (crypto, derivatives, liquidity, experience, steps) => {
  // Converting the flags to a type and back must give the same flags. The table covers the four
  // combinations, so no pair may collapse into another.
  const flags = { requireCryptoEtfPermission: crypto, requireDerivativesEtfPermission: derivatives };
  const permissionsRequired = getPermissionsRequiredType(flags);
  expect(getPermissionsRequiredFromType(permissionsRequired)).toEqual(flags);
  expect(
    getSteps({
      permissionsRequired,
      requireSufficientLiquidityQuestion: liquidity,
      requireTradingExperienceQuestion: experience,
    }),
  ).toEqual(steps);
});

test('the customer declares what they have read', () => {
  expect(getAcknowledgementPermissionSectionId('Crypto')).toBe('cryptoEnablementAcknowledgement');
  // The combined type has a declaration of its own and does not show the two single ones in turn.
  expect(getAcknowledgementPermissionSectionId('CryptoAndDerivatives')).toBe(
    'cryptoDerivativesEnablementAcknowledgement',
  );
});
