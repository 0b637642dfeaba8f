export const saveTradingExperience = async (_hasExperience: boolean): Promise<void> => {};
