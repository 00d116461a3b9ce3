import type { Brand } from 'core-config';
import { createContext, type ReactNode, use } from 'react';
import { useColorScheme } from 'react-native';

import { generate } from './themes/generate';
import type { AppTheme } from './themes/types';

const ThemeContext = createContext<AppTheme>(generate('trovana').light);

export const useTheme = () => use(ThemeContext);

export function ThemeProviders({ app, children }: { app: Brand; children: ReactNode }) {
  const scheme = useColorScheme() === 'dark' ? 'dark' : 'light';
  const theme = generate(app)[scheme];
  return <ThemeContext value={theme}>{children}</ThemeContext>;
}
