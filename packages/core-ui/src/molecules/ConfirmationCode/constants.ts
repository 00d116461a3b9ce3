/** A cell's size in points. */
export const HEIGHT = 56;
export const WIDTH = 48;

/** Android offers the code of a text message that has just arrived. */
export const autoComplete = 'sms-otp';
