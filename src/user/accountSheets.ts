interface AccountSheets {
  openSignIn: () => unknown;
  openPhoneBinding: () => unknown;
}

/** The sheets that the account state may need to open; start-up hands them in. */
export const accountSheets: AccountSheets = {
  openSignIn: () => undefined,
  openPhoneBinding: () => undefined,
};

export function registerAccountSheets(sheets: AccountSheets): void {
  Object.assign(accountSheets, sheets);
}
