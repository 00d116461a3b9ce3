/**
 * Gives the compiler types for reading raw qrcode matrices.
 */
declare module 'qrcode' {
  type Correction = 'L' | 'M' | 'Q' | 'H';
  export function create(
    text: string,
    options?: { errorCorrectionLevel?: Correction },
  ): { modules: { size: number; data: Uint8Array } };
}
