/*
 * Holds the state of an endpoint test screen and the actions that change it. run sends one
 * request, turns the reply or the error into a listing row, and keeps isLoading true meanwhile.
 * Creating a consent also loads the accounts, and the later readings take the first of them, so
 * that method has to run first. Pressing a row fills the popup state for a success and opens a
 * system alert for a failure.
 */
import { useState } from 'react';
import { toHongKongTime } from '#/components/dates/hongKongTime';
import { errorCodeOf } from '#/core/errors/errorCodeOf';
import { showSystemAlert } from '#/platform/systemDialog/showSystemAlert';
import { toJson } from '../toJson';
import { createConsent, getAccounts, readings, type TestScope } from './endpointCalls';
import { EndpointStatus, IadsApiTestingMethod } from './IadsApiTestingMethod';

const SUCCESS_STATUS_CODE = '200';
const FAILED_STATUS_CODE = '500';

const timestamp = () => toHongKongTime().format('YYYY-MM-DD HH:mm:ss');

export type Popup = { typeName: IadsApiTestingMethod; modalData: string; timeStamp: string };
type ListingItem = { id: number; status: EndpointStatus; title: string; timeInfo: string; onPress: () => void };

/** Calls the endpoints one by one, and lists each call with its outcome, the newest first. */
export function useEndpointTester({ bankId, ...period }: Omit<TestScope, 'accountId'>) {
  const [items, setItems] = useState<readonly ListingItem[]>([]);
  const [isLoading, setIsLoading] = useState(false);
  const [consentId, setConsentId] = useState<string>();
  const [accounts, setAccounts] = useState<Awaited<ReturnType<typeof getAccounts>>>([]);
  const [popup, setPopup] = useState<Popup>();

  function addListingItem(status: EndpointStatus, code: string, method: IadsApiTestingMethod, data: string) {
    const title = `${method} (${code})`;
    // A popup is stamped when the row is pressed, while timeInfo below is stamped when the row is
    // added.
    const onPress = () =>
      status === EndpointStatus.SUCCESS
        ? setPopup({ typeName: method, modalData: data, timeStamp: timestamp() })
        : void showSystemAlert({ title, message: data, confirmLabel: 'OK' });
    const timeInfo = `Timestamp: ${timestamp()}`;
    // Rows are added and never removed, so the length is a fresh id: with rows 1 and 0 in the
    // list, the next gets 2 and goes on top.
    setItems((earlier) => [{ id: earlier.length, status, title, timeInfo, onPress }, ...earlier]);
  }

  const addSuccess = (method: IadsApiTestingMethod, reply: unknown) =>
    addListingItem(EndpointStatus.SUCCESS, SUCCESS_STATUS_CODE, method, JSON.stringify(reply));

  async function createAndRead() {
    const consent = await createConsent(bankId);
    if (consent) {
      setConsentId(consent.consentId);
      addSuccess(IadsApiTestingMethod.CREATE_CONSENT_ID, consent);
    }
    // Runs even if no consent came back. An error here reaches the catch in run, so it is listed
    // under CREATE_CONSENT_ID.
    setAccounts(await getAccounts({ bankId }));
  }

  async function run(method: IadsApiTestingMethod) {
    setIsLoading(true);
    try {
      if (method === IadsApiTestingMethod.CREATE_CONSENT_ID) await createAndRead();
      else addSuccess(method, await readings[method]({ bankId, accountId: accounts[0]?.accountId, ...period }));
    } catch (error) {
      // The fallback code is used only where errorCodeOf gives null or undefined.
      const code = errorCodeOf(error) ?? FAILED_STATUS_CODE;
      addListingItem(EndpointStatus.FAILED, code, method, toJson(error));
    } finally {
      setIsLoading(false);
    }
  }

  return { items, isLoading, consentId, accounts, popup, closePopup: () => setPopup(undefined), run };
}
