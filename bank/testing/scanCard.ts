import type { TestBank } from './startTestBank.ts';

/** Goes through an identity check with one of the sample documents. Answers the input field that names the check. */
export async function scanCard(api: ReturnType<TestBank['as']>, customerId: string, sample = 'adult') {
  const { scan } = await api.read(`mutation {
    scan: initJumiokyxTransaction(input: { customerId: "${customerId}" }) { identityVerificationId sdkToken dataCenter }
  }`);
  const body = JSON.stringify({ sdkToken: scan.sdkToken, sample, documentDigest: 'a', selfieDigest: 'b' });
  await fetch(scan.dataCenter, { method: 'POST', body });
  const check = `identityVerificationId: "${scan.identityVerificationId}"`;
  await api.send(`mutation { confirmIdvV2(input: { ${check} }) { result } }`);
  return check;
}
