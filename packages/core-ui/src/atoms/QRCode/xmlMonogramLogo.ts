/** The monogram in the middle of a QR code; both brands show the same one. */
export const xmlMonogramLogo = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 400"><style>.a{fill:#fff}</style><path class="a" fill-rule="evenodd" d="M45 101h288l27 31-7 63-18 15 14 15-9 74h-45l7-60-8-9h-54l-8 69h-45l19-158h-67l-19 158H75l19-158H40zm206 40-6 49h54l10-9 4-31-8-9z"/></svg>`;
