/** Where the making of a goal starts: with its name, or with the saving simulator. */
export const CreateSavingSubAccountFlowType = { DEFAULT: 'DEFAULT', SAVING_SIMULATOR: 'SAVING_SIMULATOR' } as const;
export type CreateSavingSubAccountFlowType = keyof typeof CreateSavingSubAccountFlowType;
