/*
 * Describes the remittance feature as one object: its reducers, routes and errors, with the types
 * of its flags and route parameters. The `declare module` blocks merge into shared interfaces, so
 * code elsewhere gets typed flags and parameters from them. Screens and errors sit behind dynamic
 * imports, while the two reducers are imported directly and come with the feature itself.
 */
import type { Day } from '#/components/dates/hongKongTime';
import type { Feature } from '#/core/features/feature';
import type { CurrencyCode, PaymentRailStatusColorCodeEnum } from '#/core/graphql/schema.generated';
import { routesOf } from '#/core/navigation/routesOf';
import type { PayeeIdentifier } from '#/domain/payments/payees/model/Payee';
import type { Frequency } from '#/domain/payments/rules/Frequency';
import type { CrossBorderSteps } from '#/domain/remit/crossBorder/CrossBorderSteps';
import { type CrossBorderSyncData, crossBorderReducer } from '#/domain/remit/crossBorder/crossBorderSlice';
import { remitReducer } from '#/domain/remit/remitSlice';
import type { InstructionSchedule } from './instructions/instructionSchedule';
import type { RecurringRemittanceInputType, RemitSide } from './transfer/RecurringRemittanceInputType';

/**
 * The hub reads `enable_recurring_remit` as `canSchedule`, which decides whether new instructions
 * can be set up.
 */
declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    disable_remit: true;
    enable_recurring_remit: true;
  }
}

/** What was typed on an input, on the side that it was typed on. */
export type CarriedAmounts = { originalSourceAmount?: number; originalTargetAmount?: number };

declare module '#/core/navigation/routes' {
  interface RouteParams {
    RemitActions: undefined;
    RemitStack: StackParams<
      'RemitInput' | 'OverseaTransferLimit' | 'RemitInstructionInput' | 'RemitInstructionDetail' | 'AddRemitRecipient'
    >;
    /** `toAccountId` is a recipient's id. */
    RemitInput:
      | (CarriedAmounts & { toAccountId?: string; buyCurrency?: CurrencyCode; sellCurrency?: CurrencyCode })
      | undefined;
    /** It gives way to the input: with `isScheduled` to that of an instruction. */
    OverseaTransferLimit: { toAccountId?: string; buyCurrency?: CurrencyCode; isScheduled?: boolean } | undefined;
    /**
     * The names differ from those of `RemitInput`. Whoever passes values on has to rename them, as
     * the limit screen does: `toAccountId` becomes `toRecipientId`, and `buyCurrency` becomes
     * `targetCurrency`.
     */
    RemitInstructionInput:
      | (CarriedAmounts & {
          sourceCurrency?: CurrencyCode;
          targetCurrency?: CurrencyCode;
          toRecipientId?: string;
          instructionType?: RecurringRemittanceInputType;
          schedule?: InstructionSchedule;
        })
      | undefined;
    RemitInstructionDetail: { instructionId: string };
    /**
     * Only `isRecurring` is required. The types do not tie the schedule fields to it, so the
     * screen has to cope with any of them being absent.
     */
    RemitComplete: {
      isRecurring: boolean;
      startDate?: Day;
      endDate?: Day;
      frequency?: Frequency;
      recurringRemitInputType?: RecurringRemittanceInputType;
      numberOfExecutions?: number;
    };
    /** With `lastInputType` it stands in for an input, to which it returns. `recipientId` is whom it edits. */
    AddRemitRecipient: CarriedAmounts & {
      fixedCurrency?: CurrencyCode;
      quoteId?: string;
      sourceCurrency?: CurrencyCode;
      lastInputType?: RemitSide;
      isEditMode: boolean;
      isRecurringMode: boolean;
      recipientId?: string;
      schedule?: InstructionSchedule;
    };
    /**
     * Takes no parameters, so it can be opened with the route alone, as the hub's list of
     * recipients does.
     */
    AddRecipientPortal: undefined;
    RemitRecipientDetail: { id: string; entryPoint: RouteName };
    RemitReceipt: { id: string };
    CrossBorderFpsFlowScreen: {
      syncStep: CrossBorderSteps;
      syncData?: CrossBorderSyncData;
      fpsStatusColor?: PaymentRailStatusColorCodeEnum;
    };
    /**
     * `identifierType` has to be given even with a `prefill`; the add-payee menu passes it alone.
     */
    AddCrossBorderContact: {
      identifierType: 'PHONE' | 'BANK';
      prefill?: { name: string; identifier: PayeeIdentifier };
    };
    EditCrossBorderContact: { contactId: string; entryPoint?: RouteName };
    CrossBorderInstructionDetail: { instructionId: string };
  }
}

/**
 * Routes given `{ stacks }` belong to `RemitStack`; those given `{}` name no stack.
 */
const stacks = ['RemitStack'] as const;

export const remitFeature: Feature = {
  name: 'remit',
  reducers: { remit: remitReducer, crossBorder: crossBorderReducer },
  routes: {
    RemitActions: {
      // The hub has an import of its own and does not go through './screens', so opening it does
      // not wait for the index of the other remittance screens.
      load: async () => (await import('./hub/RemitActionScreen')).RemitActionScreen,
      // Resolves only once `prefetchRemitHub` has finished, not as soon as its module is loaded.
      prefetch: async () => (await import('./hub/prefetchRemitHub')).prefetchRemitHub(),
    },
    ...routesOf(async () => (await import('./screens')).screens, {
      RemitStack: {},
      RemitInput: { stacks },
      OverseaTransferLimit: { stacks },
      RemitInstructionInput: { stacks },
      RemitInstructionDetail: { stacks },
      RemitComplete: { stacks },
      AddRemitRecipient: { stacks },
      AddRecipientPortal: {},
      RemitRecipientDetail: {},
      RemitReceipt: {},
    }),
    ...routesOf(async () => (await import('./crossBorder/screens')).screens, {
      CrossBorderFpsFlowScreen: {},
      AddCrossBorderContact: {},
      EditCrossBorderContact: {},
      CrossBorderInstructionDetail: {},
    }),
  },
  errors: async () => (await import('./RemitErrors')).RemitErrors,
};
