export const truncateString = (text: string, maxLength: number) => text.slice(0, maxLength);
