/** The first two parts of an address in one line, without the comma between them: "Main Street 5 Prague 1". */
export const normalize = (address: string) => address.split(',').slice(0, 2).join('');
