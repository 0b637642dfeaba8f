import { randomUUID } from 'node:crypto';
import { CAST, type CastName } from '../customer/cast.ts';
import type { Bank } from '../frame/bank.ts';
import { daysAgo } from '../frame/seeding.ts';
import { answerInvitation, openSharedAccount } from './sharedAccounts.ts';

export function seed(bank: Bank): void {
  bank.state.sharedAccounts = [];
  bank.state.phoneLookUps = {};

  function open(owner: CastName, name: string, backgroundPattern: string, invited: CastName[], age: number) {
    const invitees = invited.flatMap((invitee) => {
      const phoneNumber = bank.state.customers[CAST[invitee].id]?.phoneNumber;
      return phoneNumber ? [{ phoneNumber }] : [];
    });
    const input = { requestId: randomUUID(), name, backgroundPattern, invitees };
    return daysAgo(bank, age, () => openSharedAccount(bank, CAST[owner].id, input));
  }

  const family = open('ada', 'Family', 'SharedAccount1', ['carmen'], 21);
  answerInvitation(bank, CAST.carmen.id, family.id, true);
  family.stakeholders.push(
    { id: randomUUID(), isExternal: true, prospectName: 'Cousin Ben', customerId: CAST.ben.id, status: 'ONBOARDED' },
    {
      id: randomUUID(),
      isExternal: true,
      prospectName: 'Ka Ho',
      phoneNumber: { countryCode: '+852', number: '55500202' },
      status: 'INVITED',
    },
  );

  const trip = open('carmen', 'Trip', 'SharedAccount3', ['ada', 'emily'], 3);
  answerInvitation(bank, CAST.emily.id, trip.id, true);
  open('emily', 'Book club', 'SharedAccount2', ['carmen'], 1);
}
