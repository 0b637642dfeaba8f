import { StakeholderStatus } from '#/core/graphql/schema.generated';
import { getMemberName } from './names';

const prospect = {
  __typename: 'SharedAccountStakeholder' as const,
  id: '',
  isExternal: true,
  prospectName: 'Aunt Kim',
  customerId: null,
  lastName: null,
  firstName: null,
};
const customer = { ...prospect, customerId: 'hoi', lastName: 'Tsang', firstName: 'Hoi Yan' };

test.each([
  [{ ...prospect, status: StakeholderStatus.Invited }, 'Aunt Kim'],
  [{ ...customer, status: StakeholderStatus.Onboarded }, 'Aunt Kim'],
  [{ ...customer, status: StakeholderStatus.Joined }, 'Tsang Hoi Yan'],
  [{ ...customer, status: StakeholderStatus.Left }, 'Tsang Hoi Yan'],
])('nobody is a member under a name that another one has chosen (%#)', (stakeholder, name) => {
  expect(getMemberName(stakeholder)).toBe(name);
});
