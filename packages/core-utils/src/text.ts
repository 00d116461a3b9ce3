export const truncateString = (text: string, maxLength: number) => text.slice(0, maxLength);

/** A product's name and its category in one title; what is missing adds nothing. */
export const concatOptionStrings = (...texts: (string | null | undefined)[]) => texts.filter(Boolean).join(' – ');

export const firstLetterToUpperCase = (text: string) => text.charAt(0).toLocaleUpperCase() + text.slice(1);

/** A list key for entries that are told apart only together with their position. */
export const compositionKey = (...parts: (string | number | null | undefined)[]) => parts.join('-');

/** 7 as "07". */
export const formatNumberToTwoDigits = (number: number) => String(number).padStart(2, '0');

export const toPx = (size: number) => `${size}px`;
