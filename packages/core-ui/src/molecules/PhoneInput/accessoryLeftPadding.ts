/** Where the number starts behind the dial-code button, by the dial code's length. */
export const accessoryLeftPadding: Record<number, number | undefined> = { 2: 103, 3: 112, 4: 121, 5: 130, 6: 139 };
