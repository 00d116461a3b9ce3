/** What tells the two brands' builds apart outside the app's own code. */
export const FLAVOURS = {
  trovana: { name: 'Trovana', id: 'com.example.trovana', splash: '#0b0b0c' },
  lumisse: { name: 'Lumisse', id: 'com.example.lumisse', splash: '#f6f1ec' },
} as const;

export type Flavour = keyof typeof FLAVOURS;
