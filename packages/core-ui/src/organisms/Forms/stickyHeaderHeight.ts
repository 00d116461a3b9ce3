/** The room that a form's section headers take at the top once they stick there. Fields in use stay below it. */
export const STICKY_HEADER_HEIGHT = 64;
