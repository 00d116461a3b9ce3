/** The monogram in the middle of a QR code. Both brands show the same one, hence the initials of both. */
export const xmlMonogramLogo = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 400"><style>.a{fill:#fff}</style><path class="a" d="M52 101h158l-5 39h-56l-19 158H85l19-158H47zM240 101h45l-19 158h84l-5 39H216z"/></svg>`;
