/** The platform by which the server knows every phone, iPhones included: whether it takes another word is not known. */
export const SERVER_PLATFORM = 'android';
