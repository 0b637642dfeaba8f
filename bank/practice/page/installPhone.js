// The app's storage in a browser, as a binding leaves it. This page shares that storage with the app.

const settled = (target, success, failure) =>
  new Promise((resolve, reject) => {
    target[success] = () => resolve(target.result);
    target[failure] = () => reject(target.error);
  });

async function replaceSecrets(name, value) {
  const key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, new TextEncoder().encode(value));

  const opening = indexedDB.open('kiv.secure', 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore('secrets');
  const database = await settled(opening, 'onsuccess', 'onerror');
  const transaction = database.transaction('secrets', 'readwrite');
  transaction.objectStore('secrets').clear();
  transaction.objectStore('secrets').put({ key, iv, data }, name);
  await settled(transaction, 'oncomplete', 'onabort');
  database.close();
}

const KEPT = ['kiv.app.USER_LOCALE', 'kiv.app.TOOLTIPS_SHOWN'];

/**
 * Makes this browser the phone that the bank has just bound. Of its last customer only the language stays, and that
 * whoever sits here has seen the tutorial.
 */
export async function installPhone({ customerId, nickname, hasBiometrics, authenticator }, { pushes }) {
  for (const key of Object.keys(localStorage)) {
    if (key.startsWith('kiv.app.') && !KEPT.includes(key)) localStorage.removeItem(key);
  }
  const items = { CUSTOMER_ID: customerId, NICKNAME: nickname, BIO_LOGIN_METHOD: hasBiometrics && 'TOUCH' };
  for (const [key, value] of Object.entries(items)) {
    if (value) localStorage.setItem(`kiv.app.${key}`, JSON.stringify(value));
  }
  localStorage.setItem('kiv.permissions.AdTracking', 'BLOCKED');
  if (pushes) localStorage.setItem('kiv.permissions.Notifications', 'GRANTED');
  await replaceSecrets('authenticator.device', JSON.stringify(authenticator));
}
