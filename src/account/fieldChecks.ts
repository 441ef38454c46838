/** A mainland mobile number that a code can be sent to. */
export const isMobileNumber = (text: string): boolean => /^1[3-9]\d{9}/.test(text);

export const holdsPhoneNumber = (text: string): boolean => /\d{11}/.test(text);
