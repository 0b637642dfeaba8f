/** What only developers may reach. Each is named by whatever imports it. */
export const DEVELOPER_CODE = /app\/playground|devLogin\/DevLoginScreen|videoDemo\/|clock\/followBankClock/;
