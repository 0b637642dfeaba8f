import type { DeviceContact } from './types';

/** A browser has no phone book. It keeps one under this key, as JSON, and starts with people whom the local bank knows. */
const STORAGE_KEY = 'phoneBook';

const person = (givenName: string, familyName: string, number?: string, email?: string): DeviceContact => ({
  givenName,
  familyName,
  phoneNumbers: number ? [{ number }] : [],
  emailAddresses: email ? [{ email }] : [],
});

const SAMPLE: DeviceContact[] = [
  person('Ada', 'Chan', '+852 5550 0101'),
  person('Ben', 'Wong', '5550 0102'),
  person('Carmen', 'Lee', '+852 5550-0103', 'carmen.lee@example.com'),
  person('Daniel', 'Ho', '+852 5550 0104'),
  person('Emily', 'Lam', '55500105'),
  person('慧玲', '張', '+852 5550 0107'),
  person('Ka Ho', 'Lau', '+852 5550 0202'),
  person('Hoi Yan', 'Tsang', undefined, 'hoiyan@example.com'),
  person('Oliver', 'Grant', '+44 7700 900123'),
  { ...person('', '', '5550 0204'), company: 'Brightway Power' },
];

export async function readContacts(): Promise<DeviceContact[]> {
  const stored = localStorage.getItem(STORAGE_KEY);
  return stored ? JSON.parse(stored) : SAMPLE;
}
