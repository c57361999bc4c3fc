/**
 * The platform name that the server expects from every phone, iPhones included. It is not known whether it accepts
 * another one.
 */
export const SERVER_PLATFORM = 'android';
