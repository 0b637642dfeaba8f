import { WELCOME_OFFER as OFFER_OF_BANK } from '../../../../bank/insurance/accident/welcomeOffer.ts';
import { WELCOME_OFFER } from './welcomeOffer';

test('the app promises the welcome offer that the bank gives', () => expect(WELCOME_OFFER).toEqual(OFFER_OF_BANK));
