/*
 * Describes the analytics event for a press on the payroll banner. One constant serves as the
 * map's key, the event's name and the name in both provider blocks, so they cannot drift apart.
 */
import type { EventDefinition } from '#/core/analytics/EventDefinition';

export const PayrollHubEvents = {
  PAYROLL_HUB_BANNER_HKD_KIV_ACCOUNT: 'HKD Kiv Account Payroll Banner - PROL',
} as const;

const eventName = PayrollHubEvents.PAYROLL_HUB_BANNER_HKD_KIV_ACCOUNT;
const block = { eventName, parameters: [] } as const;

export const payrollHubTaggings = {
  [eventName]: {
    eventName,
    trigger: 'Click on the Payroll Switch Entry Banner in HKD kiv account page',
    description: 'Triggered when the user clicks the Payroll Switch Entry Banner',
    amplitude: block,
    moengage: block,
  } satisfies EventDefinition,
};
